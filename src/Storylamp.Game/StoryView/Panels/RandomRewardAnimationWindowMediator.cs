/*
 * Starts the reward animation for the story: it plays the coin sound, picks the picture and gives
 * the panel a start point taken from the choice button at the given index.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class RandomRewardAnimationWindowMediator(RandomRewardAnimationWindow panel, IFacade facade)
    : Mediator(Name, facade), IRandomRewardWindow
{
    public const string Name = IRandomRewardWindow.MediatorName;

    public RandomRewardAnimationWindow panel { get; } = panel;

    public bool isAnimationRunning => panel.isAnimationRunning;

    public override void OnRemove() => panel.Destroy();

    public void ShowReceived(RewardType reward, int choiceIndex, int quantity, int amountBefore, Action? onComplete = null)
    {
        facade.GetSoundEffectsMediator().Play("coins");
        // Any reward other than diamonds gets the key picture.
        var picture = (IImage)panel.FindResource(reward == RewardType.Diamonds ? "DiamondPicture" : "KeyPicture")!;
        panel.ShowReceived(picture, MiddleOf(choiceIndex), quantity, amountBefore, onComplete);
    }

    /// <summary>
    /// The button's middle is translated into the canvas's coordinates. Without a button, or when
    /// the translation gives null, the icons start from the middle of the stage.
    /// </summary>
    private Point MiddleOf(int choiceIndex) =>
        facade.GetUIStoryMediator().uiStory.ChoicePanel.ButtonOf(choiceIndex) is { } button
            && button.TranslatePoint(new Rect(button.Bounds.Size).Center, facade.host.Canvas) is { } middle
            ? middle
            : new Rect(Stage.Units).Center;
}
