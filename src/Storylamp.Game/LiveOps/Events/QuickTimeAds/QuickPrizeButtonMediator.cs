using Storylamp.Engine.Controls;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Lets the column of icons show the button alone, as long as its prize can be had.</summary>
public abstract class QuickPrizeButtonMediator : UIWindowMediator
{
    private readonly QuickPrizeButton _button;
    private readonly ActivePromotionDataVO _promotion;

    protected QuickPrizeButtonMediator(string name, QuickPrizeButton button, IFacade facade)
        : base(name, facade)
    {
        _button = button;
        // At the edge where no page has its title.
        _promotion = new ActivePromotionDataVO
        {
            promotionId = name, icon = button, layout = PromoPanelLayout.Alternative, windowFilterPredicate = _ => false,
        };
        button.TakeButton.Click += (_, _) => Take();
        button.EachFrame(_ => button.ShowTimeLeft(timeLeft));
    }

    /// <summary>From 1 at the start to 0 at the end.</summary>
    protected abstract double timeLeft { get; }

    public override void OnRemove()
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, mediatorName);
        _button.Destroy();
    }

    public override void Close(Action? onComplete = null)
    {
    }

    protected abstract void Take();

    protected void Show()
    {
        _button.IsVisible = true;
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, _promotion);
        SendNotification(ActivePromotionsPanelMediator.ShowLockedSequence, _promotion);
    }

    /// <param name="unlocksColumn">Whether the other icons come back now.</param>
    protected void Hide(bool unlocksColumn = true)
    {
        _button.IsVisible = false;
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, mediatorName);
        if (unlocksColumn)
            SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, false);
    }
}
