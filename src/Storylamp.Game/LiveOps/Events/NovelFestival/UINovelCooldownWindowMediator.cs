/*
 * Shows the configured texts, or default keys, with the time left until the next release. A
 * notification each second then either closes the window or redraws the timer.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Counts down to the next novel.</summary>
public sealed class UINovelCooldownWindowMediator : ClosableWindowMediator<UINovelCooldownWindow>
{
    public const string Name = "UINovelCooldownWindowMediator";

    private readonly NovelFestivalProxy _festival;

    public UINovelCooldownWindowMediator(UINovelCooldownWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _festival = facade.GetNovelFestivalProxy();
        window.MainButton.Click += (_, _) => Close();
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // Once the time is over the window closes, and the timer is left alone.
            if (!this.CloseWhenOver(_festival.GetNextReleaseTimeLeft(), facade))
                RefreshTimer();
        });
    }

    public override void Show(Action? onShown = null)
    {
        // Without a festival there is no config to read: nothing opens and onShown is not called.
        if (_festival.novelFestival is not { } festival)
            return;
        window.ShowTexts(
            festival.config.infoHeader.OrDefault("#festival_title"), festival.config.infoDescription.OrDefault("#festival_cooldown"), facade);
        // Filled before the window shows, so the first second has a time too.
        RefreshTimer();
        base.Show(onShown);
    }

    private void RefreshTimer()
    {
        // At zero or below, the last text stays.
        if (_festival.GetNextReleaseTimeLeft() is var left && left > TimeSpan.Zero)
            window.ShowTimer(left.ConvertToLocalizedTimerText(facade));
    }
}
