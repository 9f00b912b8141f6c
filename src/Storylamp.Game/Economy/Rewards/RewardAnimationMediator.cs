namespace Storylamp.Game.Economy;

/// <summary>Lets diamonds fly to the player's counter, in the lobby and in a chapter.</summary>
public sealed class RewardAnimationMediator : Mediator
{
    public const string Name = "RewardAnimationMediator";

    public RewardAnimationMediator(IFacade facade)
        : base(Name, facade)
    {
        RewardWindows.AddTo(facade.host.Windows);
    }

    /// <param name="oldDiamonds">What the counter shows at first.</param>
    /// <param name="newDiamonds">What it shows in the end.</param>
    /// <param name="onCompleted">Runs once, whatever happens to the animation.</param>
    public void ShowDiamondRewardAnimation(int oldDiamonds, int newDiamonds, Action? onCompleted)
    {
        SetCounterActive(false);
        facade.FindRewardAnimation(RewardType.Diamonds)!.Show(oldDiamonds, newDiamonds, () =>
        {
            SetCounterActive(true);
            onCompleted?.Invoke();
        });
    }

    private void SetCounterActive(bool active)
    {
        if (!facade.GetCurrentGameStateProxy().IsChapter())
            facade.GetTopMenuPanelMediator().SetCurrencyActive(active, hasTickets: false);
        else if (active)
            facade.GetUIStoryMediator().RestoreTopBarState();
        else
            facade.GetUIStoryMediator().SetCurrencyRemainderActive(false);
    }
}
