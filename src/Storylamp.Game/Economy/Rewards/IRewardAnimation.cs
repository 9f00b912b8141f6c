namespace Storylamp.Game.Economy;

/// <summary>The window that lets a gain of one kind fly into its counter.</summary>
public interface IRewardAnimation
{
    const string DiamondsMediatorName = "UIDiamondsRewardAnimationWindowMediator";
    const string KeysMediatorName = "UIKeysRewardAnimationWindowMediator";

    /// <summary>Where the gain was shown before.</summary>
    void SetStartPositions(RewardUIHolder holder);

    void Show(int oldValue, int newValue, Action onFinished);
}
