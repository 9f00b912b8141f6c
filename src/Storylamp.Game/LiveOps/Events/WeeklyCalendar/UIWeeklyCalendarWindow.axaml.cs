/*
 * Holds the week's window: six day cards made in code and an exclusive card for the last day. Init
 * labels the cards and puts them in place; the mediator later fills them through days, by the
 * index of the gift.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIWeeklyCalendarWindow")]
public sealed partial class UIWeeklyCalendarWindow : UIWindow
{
    /// <summary>
    /// The calendar's config is checked for the same number of gifts, so a change here needs one in
    /// WeeklyCalendarProxy too.
    /// </summary>
    private const int DailyGifts = 6;

    public UIWeeklyCalendarWindow() => InitializeComponent();

    public IReadOnlyList<UIWeeklyCalendarDay> days { get; } = [.. Enumerable.Range(0, DailyGifts).Select(_ => new UIWeeklyCalendarDay())];

    public override IMediator GetMediator(IFacade facade) => new UIWeeklyCalendarWindowMediator(this, facade);

    public override void Init(IFacade facade)
    {
        base.Init(facade);
        var day = "#7dcalendar_day".ToLocalized(facade);
        // The index counts from 0 and the label from 1, so the cards read 1 to 6 and the exclusive
        // one 7. A control can have one parent, so the cards can be added once per window.
        foreach (var (index, card) in days.Index())
        {
            card.dayText.SetText($"{day} {index + 1}");
            Days.Children.Add(card);
        }
        Exclusive.dayText.SetText($"{day} {DailyGifts + 1}");
    }

    /// <summary>Either there is a gift to take, or it says when the next one comes.</summary>
    public void ShowGiftAvailable(bool isAvailable)
    {
        ReceiveButton.IsVisible = isAvailable;
        Waiting.IsVisible = !isAvailable;
    }
}
