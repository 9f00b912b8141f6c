using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Shows the game's own top bar over a story for those windows that need it, and leaves the chapter when, after its end, the
/// last window has closed.
/// </summary>
internal sealed class StoryTopBar(IFacade facade)
{
    private static readonly string[] WindowsThatNeedIt =
    [
        IShopWindow.MediatorName, InstantPurchaseOfferPanelMediator.Name, UIBigPackOfferMediator.Name, UISale3xSeptember20WindowMediator.Name,
        UIInstantAdsOfferMediator.Name, UIPurchaseCompletedWindowDefaultMediator.Name,
    ];

    public void OnWindowStackChanged()
    {
        // A window of the lobby may still come while the chapter is being built.
        if (facade.FindStoryTopMenuPanelMediator() == null)
            return;
        var top = facade.GetCurrentClosableWindowStackProxy().GetTopStackWindowOrNull();
        if (facade.HasProxy(StoryEndedProxy.Name))
        {
            if (top == null && !facade.GetStoryEndedProxy().storyIsUnloading)
                facade.SendNotification(EndChapterCommand.UnloadStoryAndGoToLobby, true);
            return;
        }
        if (top is CustomMessageWindowMediator or CommonMessagePanelMediator)
            return;
        if (top != null && WindowsThatNeedIt.Contains(top.mediatorName))
            Show();
        else
            Hide(top);
    }

    private void Show()
    {
        var bar = facade.GetTopMenuPanelMediator();
        bar.PutOnTop();
        facade.GetUIStoryMediator().SetCurrencyRemainderActive(false);
        if (!bar.IsActive())
            bar.SetPanelActive(true);
    }

    private void Hide(UIWindowMediator? top)
    {
        var bar = facade.GetTopMenuPanelMediator();
        if (!bar.IsActive())
            return;
        if (top == null)
            bar.PutOnTop();
        bar.SetPanelActive(false, onCompleted: () =>
        {
            // A call has a counter of its own, and nothing may be for sale after it.
            if (top is UIAudioCallWindowMediator)
                facade.GetUIStoryMediator().RestoreTopBarState();
            else if (facade.GetLookClosetWindowMediator() is { isShown: true } closet)
                closet.RefreshConfirmButtonAndCurrencyRemainder();
            else
                facade.GetUIStoryMediator().SetCurrencyRemainderActive(true, EventTicketType.ChoiceTicket);
        });
    }
}
