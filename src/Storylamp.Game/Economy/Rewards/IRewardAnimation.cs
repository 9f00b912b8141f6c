using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>The window that lets a gain of one kind fly into its counter.</summary>
public interface IRewardAnimation
{
    /// <summary>Where the gain was shown before; it counts for the next showing only.</summary>
    void SetStartPositions(Control picture, Control amount);

    /// <param name="oldValue">What the counter shows at first.</param>
    /// <param name="newValue">What it shows in the end.</param>
    /// <param name="onFinished">Runs once, also when the player goes back in the middle.</param>
    void Show(int oldValue, int newValue, Action? onFinished);
}
