using Storylamp.Game.Economy;

namespace Storylamp.Game.Story;

/// <param name="id">A book grants the reward of an id once.</param>
public sealed record RandomRewardCmdDataVO(string id, RewardType rewardType, int quantity) : ICmdData
{
    public const string CmdName = "RandomReward";

    public string cmdName => CmdName;
}
