/*
 * Drives the chapter loading screen through its mediator and the facade's notifications, then
 * checks the bar, percentage, tip, cover and announced text. xUnit builds the class anew for each
 * test, so the constructor gives each one its own game with the window loaded but hidden. A test
 * shows it with SetActive or ShowForBook, sends progress or data, moves game time on with Step or
 * RunFor, and reads the window.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class LoadingWindowTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ChapterLoadingScreen _window;
    private readonly ChapterLoadingScreenMediator _mediator;

    public LoadingWindowTests()
    {
        _game.Screen.Update();
        _mediator = (ChapterLoadingScreenMediator)_game.Run(() => _game.Facade.LoadAndRegisterWindowIfNotPresent<ChapterLoadingScreen>(
            "UIChapterLoadingScreen", ChapterLoadingScreenMediator.Name, _game.Host.Canvas.uiRoot, isActive: false));
        // The window is found by its place, so uiRoot must hold nothing before it when the
        // constructor runs.
        _window = (ChapterLoadingScreen)_game.Host.Canvas.uiRoot.Children[0];
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void The_bar_rises_step_by_step_and_never_goes_down_by_itself()
    {
        _mediator.SetActive(true);
        Progress(0.5f);
        _game.Step();
        // One step moves the bar by 0.01 towards 0.5, and nine decimals leave room for rounding.
        // The 0.5 below is exact in binary, so it needs no tolerance.
        Assert.Equal(0.01, _window.bar.Value, 9);
        _game.RunFor(1);
        Assert.Equal(0.5, _window.bar.Value);
        Progress(0.3f);
        _game.RunFor(1);
        Assert.Equal(0.5, _window.bar.Value);
        _game.Facade.SendNotification("ChangeLoadingProgressImmediately", 1f);
        Assert.Equal("100%", _window.textLoading.Text);
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_how_far_a_long_load_is()
    {
        _mediator.SetActive(true);
        _mediator.ForceSetProgress(0.4f);
        _game.RunFor(1);
        Assert.Null(_game.Screen.Announced);
        _game.RunFor(1);
        Assert.StartsWith("Loading: 40%", _game.Screen.Announced);
    }

    /// <summary>
    /// 12.5 must give 12 and 13.5 must give 14. Rounding halves up would give 13 for the first, so
    /// that row tells the two ways apart.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0.125f, "12%")]
    [InlineData(0.135f, "14%")]
    public void Halves_of_a_percent_go_to_the_even_neighbour(float progress, string shown)
    {
        _mediator.SetActive(true);
        _mediator.ForceSetProgress(progress);
        Assert.Equal(shown, _window.textLoading.Text);
    }

    [AvaloniaFact]
    public void A_hidden_window_ignores_progress_and_each_showing_starts_anew()
    {
        _game.Listen(CommonLoadingWindowMediator.LoadscreenShown, ActivePromotionsPanelMediator.ShowLockedSequence, ActivePromotionsPanelMediator.ResetLockStatus);
        Progress(0.5f);
        _mediator.SetActive(true);
        _game.RunFor(1);
        Assert.Equal(0, _window.bar.Value);
        _mediator.SetActive(true);
        _mediator.SetActive(false);
        // SetActive(true) runs twice, yet ShowLockedSequence is heard once while LoadscreenShown
        // comes twice.
        Assert.Equal(
            [ActivePromotionsPanelMediator.ShowLockedSequence, CommonLoadingWindowMediator.LoadscreenShown, CommonLoadingWindowMediator.LoadscreenShown, ActivePromotionsPanelMediator.ResetLockStatus],
            _game.Heard);
    }

    [AvaloniaFact]
    public void A_tip_comes_every_five_seconds_and_new_texts_start_that_rhythm_again()
    {
        _game.Facade.GetResourcesLocalizationProxy().resourcesLocalization.localizedTips.tips = ["tip"];
        _mediator.SetActive(true);
        _game.RunFor(2);
        _game.Facade.SendNotification(ResourcesLocalizationProxy.LocalizationRefreshedEvent);
        Assert.Equal("tip", _window.textTip.Text);
        // There is only one tip, so the label is emptied to make its next arrival visible. After
        // 4.9 more seconds the window has been open for 6.9, and a rhythm still counted from the
        // showing would have filled the label at 5.
        _window.SetTipText("");
        _game.RunFor(4.9);
        Assert.Equal("", _window.textTip.Text);
        _game.RunFor(0.2);
        Assert.Equal("tip", _window.textTip.Text);
    }

    [AvaloniaFact]
    public void Without_tips_the_window_shows_none()
    {
        _game.Facade.GetResourcesLocalizationProxy().resourcesLocalization.localizedTips.tips = [];
        _mediator.SetActive(true);
        // Six seconds reach past one five-second turn, so the empty list is tried there too.
        _game.RunFor(6);
        Assert.Equal(["0%"], _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void The_cover_may_come_later_but_only_that_of_the_book()
    {
        var cover = new DrawingImage();
        _mediator.ShowForBook(new Book("ml1", null));
        _game.Facade.SendNotification("BookDataChanged", new Book("other", new DrawingImage()));
        Assert.Null(_window.cover);
        // This is another Book object with the same id, so the match goes by GetFullId and not by
        // instance.
        _game.Facade.SendNotification("BookDataChanged", new Book("ml1", cover));
        Assert.Same(cover, _window.cover);
    }

    private void Progress(float value) => _game.Facade.SendNotification("ChangeLoadingProgress", value);

    private sealed record Book(string Id, IImage? loadingCover) : ILoadingBook
    {
        public string GetFullId() => Id;
    }
}
