using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// Shows several items side by side and, when the player collects them, lets them burst and fly to the window's counters,
/// which count up. The real top bar is hidden meanwhile. Call it when the items are in the wallet already.
/// </summary>
/// <param name="facade">The game.</param>
/// <param name="items">Where the items stand.</param>
/// <param name="counters">The window's own counters.</param>
/// <param name="sky">What the pictures fly over; it fills the window.</param>
public sealed class PurchasedItemsAnimation(IFacade facade, Panel items, CurrencyCounters counters, Canvas sky)
{
    private const double CountTime = 0.25;

    /// <summary>How large the items are drawn, by their number.</summary>
    private static readonly double[] Scales = [1, 1, 0.9375, 0.9375, 0.75, 0.65];

    private readonly Dictionary<TopMenuCounter, (int Start, int End)> _totals = [];

    /// <summary>The most items that one showing can hold.</summary>
    public static int SupportedElementsNum => Scales.Length;

    private Tweener Tweens => facade.host.Tweens;

    /// <summary>Begins a showing.</summary>
    public void ResetSequence(IReadOnlyList<PurchaseItemVO> gained, bool isFail)
    {
        sky.Children.Clear();
        DisplayItems(gained);
        counters.IsVisible = !isFail;
        items.Opacity = isFail ? 0.4 : 1;
        if (isFail)
            return;
        SetTopMenuPanelMediatorVisibility(false);
        ShowTotals(gained);
        Announce(gained);
    }

    /// <summary>Tells who hears the screen what there is.</summary>
    public void Announce(IReadOnlyList<PurchaseItemVO> gained) =>
        items.Announce(gained.ToSpokenText(facade));

    /// <summary>Lets the counters show what the player had before the gain, or without one what they have.</summary>
    public void ShowTotals(IReadOnlyList<PurchaseItemVO> gained)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        SetTotal(PurchaseItemVO.Type.Diamonds, wallet.seenDiamonds);
        SetTotal(PurchaseItemVO.Type.Keys, wallet.keys);
        SetTotal(PurchaseItemVO.Type.HourPass, facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount());
        SetTotal(PurchaseItemVO.Type.ChoiceTickets, facade.GetNeverendingSaleProxy().GetTotalTickets());

        void SetTotal(PurchaseItemVO.Type type, int end)
        {
            var counter = counters.CounterOf(type)!;
            var added = gained.Where(item => counters.CounterOf(item.type) == counter).Sum(item => item.amount);
            // Some of it may be spent already.
            var start = Math.Max(end - added, 0);
            _totals[counter] = (start, end);
            counter.amountText.Text = $"{start}";
            counter.IsVisible = end > 0 || type is PurchaseItemVO.Type.Diamonds or PurchaseItemVO.Type.Keys;
        }
    }

    public void DisplayItems(IReadOnlyList<PurchaseItemVO> shown)
    {
        items.Children.Clear();
        foreach (var item in shown)
        {
            var view = new PurchaseItem();
            items.Children.Add(view);
            view.SetVo(item);
            Pose.Of(view).Scale = Scales[shown.Count - 1];
        }
    }

    /// <summary>What happens when the player collects.</summary>
    public Sequence SuccessAnimation()
    {
        // Items and counters that have come just now need their places before anything flies.
        items.UpdateLayout();
        var all = Tweens.Sequence();
        var views = items.Children.OfType<PurchaseItem>().ToList();
        foreach (var view in views)
            Collect(all, view, counters.CounterOf(view.vo.type));
        var end = all.Duration;
        foreach (var counter in views.Select(view => counters.CounterOf(view.vo.type)).OfType<TopMenuCounter>().Distinct())
            CountUp(all, counter, end);
        return all;
    }

    /// <summary>Brings the real top bar back, or hides it.</summary>
    public void SetTopMenuPanelMediatorVisibility(bool isVisible)
    {
        facade.FindTopMenuPanelMediator()?.SetClear(!isVisible);
        counters.IsVisible = !isVisible;
    }

    private void Collect(Sequence all, PurchaseItem view, TopMenuCounter? counter)
    {
        var amount = view.vo.amount;
        all.Insert(0.25, Tweens.Between(amount, 0, CountTime, value => view.amount.Text = $"{Math.Round(value)}").Ease(Ease.Linear));
        all.Insert(0.25, Tweens.FadeTo(view.amount, 0, CountTime));
        all.Insert(0.25, Tweens.FadeTo(view.note, 0, CountTime));
        if (counter == null)
            all.Insert(0.25, Tweens.FadeTo(view.icon, 0, CountTime));
        else
            new IconStream(Tweens, sky).Fly(all, view.icon, counter.icon);
    }

    private void CountUp(Sequence all, TopMenuCounter counter, double at)
    {
        var (start, end) = _totals[counter];
        all.InsertCallback(at, counter.OnCountFinish);
        all.Insert(at, Tweens.ScaleTo(counter.icon, 1.5, 0.09));
        all.Insert(at + 0.09, Tweens.ScaleTo(counter.icon, 1, 1));
        all.Insert(at, Tweens.Between(start, end, CountTime, value => counter.amountText.Text = $"{Math.Round(value)}").Ease(Ease.Linear));
    }
}
