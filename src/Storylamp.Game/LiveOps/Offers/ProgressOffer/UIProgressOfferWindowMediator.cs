/*
 * Fills one window for both halves of the offer: the sale before the purchase, and the checkpoints
 * with their rewards after it. Clicks only call ProgressOfferProxy; its notifications for a
 * purchase or a collected checkpoint lead back to Refresh, which redraws from the proxy's state.
 * Show and Close must stay paired, because between them deactivation by timer is blocked.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;
using State = Storylamp.Game.LiveOps.Offers.ProgressOfferProxy.CheckpointState;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Sells the offer, and later gives what was read for.</summary>
public sealed class UIProgressOfferWindowMediator : ClosableWindowMediator<UIProgressOfferWindow>
{
    public const string Name = "UIProgressOfferWindowMediator";

    public UIProgressOfferWindowMediator(UIProgressOfferWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.BuyButton.Click += (_, _) => Offer.Buy();
        On(ProgressOfferProxy.ShowWindowNotification, () => Show());
        On(ProgressOfferProxy.OnDeactivated, CloseIfOpen);
        OnAny(Refresh, ProgressOfferProxy.OnBought, ProgressOfferProxy.OnCheckpointCollected);
        On(TickerCommand.OneSecondHasPassed, RefreshTimer);
        // The window closes while its mediator is still registered. After a purchase the mediator
        // stays, so that the window can be shown again without the lobby.
        On(UnloadLobbyCommand.UnloadLobby, () =>
        {
            CloseIfOpen();
            if (!Offer.isBought)
                facade.RemoveMediator(Name);
        });
    }

    private ProgressOfferProxy Offer => facade.GetProgressOfferProxy();

    public override void Show(Action? onShown = null)
    {
        // Blocked before anything is filled in, so that the offer does not run out by timer under
        // an open window; Close lifts this.
        Offer.BlockDeactivationByTimer();
        Refresh();
        RefreshTimer();
        base.Show(onShown);
        if (!Offer.isBought)
            this.ReportOffer(ActionType.View, Offer.GetPurchaseExecutorOrNull());
    }

    public override void Close(Action? onComplete = null)
    {
        base.Close(onComplete);
        Offer.UnblockDeactivationByTimer();
    }

    private void CloseIfOpen()
    {
        // Without this check a notification that comes while the window is not in the stack would
        // run Close, and with it the unblocking, without a Show before it.
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }

    private void Refresh()
    {
        var config = Offer.config;
        window.Total.Text = $"{config.TotalDiamonds}";
        window.Value.SetText($"{"#progress_offer_value".ToLocalized(facade)} {config.Bonus} %");
        window.ValueBadge.IsVisible = config.Bonus > 0;
        window.Description.SetText("#progress_offer_desc".ToCounted(facade, config.diamondsForBuying, "{$amount}"));
        window.BuyButton.Content = "#shop_buy".ToLocalized(facade) + " "
            + facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(config.sku).KeepLeftToRight();
        window.Collected.Text = "#progress_offer_collected".ToLocalized(facade).Replace("{$amount}", $"{Offer.GetCollectedDiamonds()}");
        // The last checkpoint supplies the goal, so the list must not be empty: 7 chapters read
        // with a last requirement of 20 give "7/20".
        window.Progress.Text = $"{"#progress_offer_chapters".ToLocalized(facade)} {Offer.proxyData.chaptersCounter}/{config.checkpoints[^1].chaptersRequired}";
        window.BoughtState.IsVisible = Offer.isBought;
        window.NotBoughtState.IsVisible = window.Description.IsVisible = !Offer.isBought;
        ShowCheckpoints();
    }

    private void ShowCheckpoints()
    {
        // Rows are rebuilt at each refresh; without clearing, they would pile up.
        window.Checkpoints.Children.Clear();
        foreach (var (index, state) in Offer.GetCheckpointStates().Index())
        {
            // Skipping leaves the index alone, so it still points into config.checkpoints: if the
            // first is collected, the first row shown has index 1, and its button collects
            // checkpoint 1.
            if (state == State.Collected)
                continue;
            var checkpoint = new UIProgressOfferCheckpoint();
            window.Checkpoints.Children.Add(checkpoint);
            checkpoint.Initialize(Offer.config.checkpoints[index], state, Offer.proxyData.chaptersCounter);
            checkpoint.CollectButton.SetSpokenName("#spoken_collect_format".ToLocalized(facade)
                .Replace("${text}", "Diamonds".ToAmount(facade, Offer.config.checkpoints[index].diamondsReward)));
            checkpoint.CollectButton.Click += (_, _) => Offer.CollectCheckpoint(index);
        }
    }

    private void RefreshTimer()
    {
        // Only a bought offer in a hidden window is passed over.
        if (window.IsVisible || !Offer.isBought)
        {
            window.Timer.Text = "#progress_offer_active".ToLocalized(facade) + " "
                + Offer.GetActivityTimeLeft().ConvertToLocalizedTimerText(facade, maxCounters: 1);
        }
    }
}
