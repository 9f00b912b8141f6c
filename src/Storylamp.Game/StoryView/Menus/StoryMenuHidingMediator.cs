/*
 * Decides when the menus over a story are seen, from one state and one count of seconds. Ticks,
 * taps, the closet window and the course of the chapter arrive as notifications and lead to
 * SetAllActive or SetAllInactive. These move the menus, inform the promotions and the ad banner,
 * and restart the count through SetState. While the state is NotInitialized, ticks and taps move
 * nothing.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Keeps the menus away from the story: they go after some seconds, come at a tap near the upper or lower edge, and offer
/// themselves to a reader who has not tapped for a while.
/// </summary>
public sealed class StoryMenuHidingMediator : Mediator
{
    public const string Name = StoryPanels.MenuHiding;

    private const int SecondsToHide = 6;
    private const int SecondsToShow = 10;

    // The icons of promotions come and go with the menus.

    private readonly StoryMenuHidingPanel _panel;
    private PanelState _state;
    private int _timerSeconds;
    private bool _isClosetWindowShown;

    public StoryMenuHidingMediator(StoryMenuHidingPanel panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        On(TickerCommand.OneSecondHasPassed, CountSecond);
        On(LoadChapterContentsCommand.OnChapterLoadingCompleted, HideAllImmediatelyAfterLoading);
        On(ChapterControllerMediator.ChapterInitialized, () => SetAllActive(PanelState.Visible));
        On<bool>(EmptyTapZone.OnActuallyTappedOnScreen, OnTapped);
        On<bool>(LookClosetWindowMediator.OnLookStateChanged, isLookOn => SendNotification(ActivePromotionsPanelMediator.SetVisibility, !isLookOn));
        On(LookClosetWindowMediator.OnClosetWindowShown, OnClosetShown);
        On(LookClosetWindowMediator.OnClosetWindowHidden, OnClosetHidden);
        On(ParseNextCmdAndContinueCommand.StoryEnded, SetAllInactive);
    }

    public bool isVisible => _state is PanelState.Visible or PanelState.PerpetuallyVisible;

    private bool HasStoryEnded => facade.HasProxy(StoryEndedProxy.Name);

    public override void OnRegister() => SendNotification(ActivePromotionsPanelMediator.SetVisibility, false, bool.TrueString);

    public override void OnRemove()
    {
        SendNotification(ActivePromotionsPanelMediator.SetVisibility, false, bool.TrueString);
        _panel.Destroy();
    }

    public void HideAllImmediatelyAfterLoading()
    {
        MoveMenus(isIn: false, isAnimated: false);
        SendNotification(ActivePromotionsPanelMediator.SetVisibility, false, bool.TrueString);
        // The count may keep its old value, because ticks are ignored in this state and SetState
        // clears it on the way out.
        _state = PanelState.NotInitialized;
    }

    public void SetAllInactive()
    {
        MoveMenus(isIn: false, isAnimated: true);
        SendNotification(ActivePromotionsPanelMediator.SetVisibility, false);
        SetState(PanelState.NotVisible);
        // The banner takes turns with the menus: it is requested when they go and hidden when they
        // come.
        SendNotification(AdBannerProxy.ShowAdBanner);
    }

    private void SetAllActive(PanelState state)
    {
        MoveMenus(isIn: true, isAnimated: true);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
        SetState(state);
        SendNotification(AdBannerProxy.HideAdBanner);
    }

    private void SetState(PanelState state) => (_state, _timerSeconds) = (state, 0);

    private void MoveMenus(bool isIn, bool isAnimated)
    {
        // A chapter that is being loaded has not got all of them yet.
        facade.FindStoryTopMenuPanelMediator()?.SetActive(isIn, isAnimated);
        facade.FindCallAndClosetButtonsPanelMedator()?.SetActive(isIn, isAnimated);
    }

    private void CountSecond()
    {
        if (_state is PanelState.NotInitialized or PanelState.PerpetuallyVisible || HasStoryEnded)
            return;
        // Visible menus go at the sixth tick without a tap. Ten more ticks bring them back as
        // PerpetuallyVisible, where counting stops until a tap outside the band hides them.
        _timerSeconds++;
        if (_state == PanelState.Visible && _timerSeconds >= SecondsToHide)
            SetAllInactive();
        else if (_state == PanelState.NotVisible && _timerSeconds >= SecondsToShow)
            SetAllActive(PanelState.PerpetuallyVisible);
    }

    private void OnTapped(bool isInBand)
    {
        if (_isClosetWindowShown || HasStoryEnded)
            return;
        // Restarts the count even if the tap moves nothing, so tapping in the band keeps visible
        // menus from going.
        _timerSeconds = 0;
        if (isInBand && _state == PanelState.NotVisible)
            SetAllActive(PanelState.Visible);
        else if (!isInBand && isVisible)
            SetAllInactive();
    }

    private void OnClosetShown()
    {
        _isClosetWindowShown = true;
        // This state stops the ticks and the flag above stops the taps, so neither can hide the
        // menus while the closet window is open.
        SetAllActive(PanelState.PerpetuallyVisible);
    }

    private void OnClosetHidden()
    {
        // The state stays PerpetuallyVisible, so from now on a tap outside the band can hide the
        // menus.
        _isClosetWindowShown = false;
        SendNotification(ActivePromotionsPanelMediator.SetVisibility, true);
    }
}
