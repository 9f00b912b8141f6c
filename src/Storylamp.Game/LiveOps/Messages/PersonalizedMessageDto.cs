/*
 * Carries one message's content to UIPersonalizedMessageWindow.Fill, where a null icon hides its
 * image and RewardType.None hides the whole reward area.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Economy;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>What the message window shows.</summary>
public sealed record PersonalizedMessageDto(string title, string message, string buttonText)
{
    public Sprite? icon { get; init; }

    public Sprite? background { get; init; }

    public RewardType rewardType { get; init; }

    public int reward { get; init; }
}
