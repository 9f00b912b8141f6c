using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class StoryTopMenuPanelMediator : Mediator
{
    public const string Name = StoryPanels.TopMenu;

    private readonly StoryTopMenuPanel _panel;
    private int _diamonds;
    private int _tickets;

    public StoryTopMenuPanelMediator(StoryTopMenuPanel panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        panel.HomeButton.Click += (_, _) => OnHomeButtonPressed();
        panel.Diamonds.Click += (_, _) => facade.GetTopMenuPanelMediator().OpenShop();
        panel.Tickets.Click += (_, _) => SendNotification(TopMenuPanelMediator.ShowTicketsTooltip, panel.Tickets);
        OnAny(CheckMonetaryData, PlayerMonetaryDataProxy.DiamondsQuantityChanged, EventTicketProxy.EventTicketsAmountChanged);
        On(LookClosetWindowMediator.OnClosetWindowShown, () => panel.SetLeadsBack(facade.HasProxy(UserClosetIsOpenedMetaProxy.Name)));
        On(LookClosetWindowMediator.OnClosetWindowHidden, () => panel.SetLeadsBack(false));
        On(OnBackAreaPressedCommand.BackPressedWithoutWindow, OnBackPressed);
    }

    /// <summary>Whether a counter is wanted on the screen.</summary>
    public bool diamondsVisible { get; private set; }

    public override void OnRegister() => CheckMonetaryData();

    public override void OnRemove() => _panel.Destroy();

    public void PutOnTop() => _panel.PutOnTop();

    public void SetActive(bool isActive, bool isAnimated) => _panel.SetActive(isActive, isAnimated);

    /// <summary>Shows what the player has: tickets, if there are some for what is on offer, or else diamonds.</summary>
    public void SetDiamondsActive(bool isActive, bool hasTickets, bool isAnimated)
    {
        _panel.SetCounters(isActive && !hasTickets, isActive && hasTickets, isAnimated);
        diamondsVisible = isActive;
        SendNotification(AdBannerProxy.RefreshAdBannerVisibility);
    }

    private void CheckMonetaryData()
    {
        var (diamonds, tickets) = (facade.GetPlayerMonetaryDataProxy().totalDiamonds, facade.GetNeverendingSaleProxy().GetTotalTickets());
        _panel.DiamondsQuantity.Text = $"{diamonds}";
        _panel.TicketQuantity.Text = $"{tickets}";
        if (diamonds < _diamonds)
            TellWhatIsLeft("Diamonds", diamonds, () => _diamonds == diamonds);
        if (tickets < _tickets)
            TellWhatIsLeft("Tickets", tickets, () => _tickets == tickets);
        (_diamonds, _tickets) = (diamonds, tickets);
    }

    /// <summary>For who hears the screen; what comes in is told where it flies to the counter.</summary>
    private void TellWhatIsLeft(string kind, int amount, Func<bool> isTrue)
    {
        var text = "#spoken_left_format".ToLocalized(facade).Replace("${text}", kind.ToAmount(facade, amount));
        // The next line would cut it off, and it would talk over a recording that has begun.
        if (facade.GetStoryBlockedReasonOrNull() == AudioCallCmdDataVO.CmdName)
            _panel.Announce(text);
        else
            _panel.AnnounceWithNext(text, isTrue);
    }

    private void OnHomeButtonPressed()
    {
        if (facade.HasProxy(UserClosetIsOpenedMetaProxy.Name))
            SendNotification(ApplicationEvents.BackAreaPressed);
        else
            Leave();
    }

    private void Leave()
    {
        // The chapter is being left already; that takes a moment.
        if (facade.FindStoryEndedProxy()?.storyIsUnloading == true)
            return;
        SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        SendNotification(EndChapterCommand.UnloadStoryAndGoToLobby,
            facade.GetInkStoryStateProxy().state.currentState == InkStoryStateVO.State.StoryEnd);
    }

    private void OnBackPressed()
    {
        // A closet that is only on its way cannot be closed yet.
        if (facade.FindChapterControllerMediator() is { IsChapterInitialized: true } && !facade.HasProxy(UserClosetIsOpenedMetaProxy.Name))
            Leave();
    }
}
