/*
 * Holds the three texts as required values, while the pictures and the reward are optional and can
 * be set only at creation.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Server;

/// <summary>What the message window shows.</summary>
public sealed record PersonalizedMessageDto(string title, string message, string buttonText)
{
    public Sprite? icon { get; init; }

    public Sprite? background { get; init; }

    public RewardType rewardType { get; init; }

    public int reward { get; init; }
}
