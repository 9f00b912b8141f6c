/*
 * Runs the seasonal offer from a personalized broadcast to its purchase or timeout and keeps its
 * state in the saved record. Refresh, joined as an after-showing step, ends an expired offer,
 * tries to begin a new one, sets the piggy bank's block to match and loads the window and button
 * of the season. Their mediators read the offer from here and follow the notifications sent here.
 * A purchase comes back through OnOfferBought, which the constructor joins as the seller's
 * callback for both seasons.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The pack of a holiday, with a present on top, for players whom the server has chosen.</summary>
[Offer]
public sealed class SeasonalOfferProxy : StorageFileProxy<SeasonalOfferVO>
{
    public const string Name = "SeasonalOfferProxy";
    public const string ShowSeasonalOfferWindowNotification = "ShowSeasonalOfferWindowNotification";
    public const string OnRefreshedNotification = "OnRefreshedNotification";
    public const string OnDeactivatedNotification = "OnDeactivatedNotification";
    public const string AnalyticsSeasonalOfferBuy = "AnalyticsSeasonalOfferBuy";

    private const string BroadcastType = "seasonal_offer";

    /// <summary>
    /// Not part of the saved record, so each run shows the offer again; TryToActivateFromBroadcast
    /// clears it so that a new offer in the same run is shown too.
    /// </summary>
    private bool _startWindowIsShown;
    private PurchasedProductType _seasonOfWindows;

    public SeasonalOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        // The record is loaded before the sellers and the step are joined, because their callbacks
        // read proxyData.
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.ChristmasOffer, new Seller
        {
            WalletSource = "cristmas", AnalyticsFeature = "Xmas_offer", OnPaid = OnOfferBought,
        });
        facade.GetSellersProxy().Join(PurchasedProductType.StValentinesOffer, new Seller
        {
            WalletSource = "", AnalyticsFeature = "valentines_offer", OnPaid = OnOfferBought,
        });
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.SeasonalOffer, _ => Refresh());
    }

    protected override string _savePath => GetPath("co");

    /// <summary>Ends the offer in time, begins a new one, and shows it once in each run.</summary>
    public async Task Refresh()
    {
        // Expiry comes first, so the same pass can go on to the next broadcast.
        TryToDeactivateByTimer();
        if (!IsActive())
            TryToActivateFromBroadcast();
        // Called with false as well, which lifts a block left from an offer that is no longer
        // active.
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, IsActive());
        if (!IsActive())
            return;
        // Both seasons share the two mediator names, so the other season's window and button have
        // to go before these are loaded.
        RemoveWindowsOfOtherSeason();
        await facade.LoadWindow($"UISeasonal{GetOfferSeason()}Window", UISeasonalOfferWindowMediator.Name);
        await facade.LoadWindow($"UISeasonal{GetOfferSeason()}Button", UISeasonalOfferButtonMediator.Name);
        if (!_startWindowIsShown)
            facade.GetAfterShowingStepsProxy().ShowInTurn(ShowAtStart);
        // Sent after the loading, because the button shows itself on this notification and its
        // mediator must be there to hear it.
        SendNotification(OnRefreshedNotification);
    }

    public bool IsActive() => proxyData.isSeasonalOfferActive;

    public void TryToDeactivateByTimer()
    {
        // GetTimeLeft is cut off at zero, so the equality holds for any moment at or after the
        // end.
        if (IsActive() && GetTimeLeft() == TimeSpan.Zero)
            Deactivate();
    }

    public TimeSpan GetTimeLeft()
    {
        // With an end at 12:00 and the time at 12:05 this is minus five minutes, and zero is
        // returned.
        var left = proxyData.deactivationDate - Now();
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>
    /// The config outlives Deactivate, so the season is still known after the offer was bought or
    /// ran out; without a config it is Unknown.
    /// </summary>
    public PurchasedProductType GetOfferSeason() => proxyData.seasonalOfferConfig?.Season ?? PurchasedProductType.Unknown;

    /// <summary>Whether the time of a Saint Valentine's offer lasts, even if it was bought already.</summary>
    public bool IsTimeOfLove() => GetOfferSeason() == PurchasedProductType.StValentinesOffer && GetTimeLeft() > TimeSpan.Zero;

    public void ShowOffer() => SendNotification(ShowSeasonalOfferWindowNotification);

    /// <summary>The pack for the payment group that the player had at the beginning.</summary>
    public SeasonalOfferForPaymentGroupVO GetOffer() =>
        proxyData.seasonalOfferConfig!.offersForPaymentGroups[proxyData.seasonalActivationPaymentGroup]!;

    /// <summary>
    /// The payload is the last broadcast id, which belongs to the latest offer because activation
    /// appends it. OnOfferBought compares it to tell which offer was paid for.
    /// </summary>
    public PurchaseExecutor GetPurchaseExecutor()
    {
        var offer = GetOffer();
        return new PurchaseExecutor
        {
            originalSku = offer.sku!, product = GetOfferSeason(), payload = proxyData.seasonalOfferBroadcastIds.LastOrDefault(""),
            qeltRecommendationsOfferId = OfferId.SeasonalOffer,
            qeltRecommendationsOfferType = OfferType.Offer,
            qeltRecommendationsOfferWindow = GetOfferSeason() == PurchasedProductType.ChristmasOffer ? OfferWindow.ChristmasOffer : OfferWindow.StValentinesOffer,
        }.Holding(offer.GetItems());
    }

    /// <summary>Ends the offer that was bought; another one that runs meanwhile goes on.</summary>
    public void OnOfferBought(PurchaseExecutor bought)
    {
        // It may have been bought on another device before it came to this one.
        if (bought.payload.Length > 0 && !proxyData.seasonalOfferBroadcastIds.Contains(bought.payload))
        {
            // Put at the front because the last id marks the latest offer: with [a, b] and a
            // purchase of x the list becomes [x, a, b], and b stays current. Being listed also
            // keeps broadcast x from starting an offer here.
            proxyData.seasonalOfferBroadcastIds.Insert(0, bought.payload);
            Save();
        }
        // An empty payload doesn't tell which offer was bought, so a matching season is then
        // enough to end the running one.
        if (IsActive() && bought.product == GetOfferSeason()
            && (bought.payload.Length == 0 || bought.payload == proxyData.seasonalOfferBroadcastIds.LastOrDefault("")))
        {
            Deactivate();
        }
        SendNotification(AnalyticsSeasonalOfferBuy, bought.product == PurchasedProductType.StValentinesOffer ? "valentines_offer_buy" : "Xmas_offer_buy");
    }

    protected override SeasonalOfferVO GetDefault() => new();

    protected override void FitTimes(SeasonalOfferVO record, ClockChange change)
    {
        record.activationDate = change.NotAhead(record.activationDate);
        // The end normally lies ahead, so its limit is a full duration from change.Now rather than
        // change.Now itself; without a config the duration counts as zero hours.
        record.deactivationDate = change.NotAhead(record.deactivationDate, change.Now.PlusHours(record.seasonalOfferConfig?.durationHours ?? 0));
    }

    /// <summary>An offer without a pack is none.</summary>
    protected override void Mend(SeasonalOfferVO record) =>
        record.isSeasonalOfferActive &=
            record.seasonalOfferConfig?.offersForPaymentGroups.ElementAtOrDefault(record.seasonalActivationPaymentGroup) != null;

    /// <summary>The player's progress from elsewhere may be in another season than the one that was played here.</summary>
    private void RemoveWindowsOfOtherSeason()
    {
        if (_seasonOfWindows == GetOfferSeason())
            return;
        _seasonOfWindows = GetOfferSeason();
        facade.RemoveMediatorIfExists(UISeasonalOfferWindowMediator.Name);
        facade.RemoveMediatorIfExists(UISeasonalOfferButtonMediator.Name);
    }

    private void ShowAtStart()
    {
        // Checked again because this runs when its turn comes, and the offer may have ended since
        // it was queued.
        if (!IsActive())
            return;
        _startWindowIsShown = true;
        ShowOffer();
    }

    private void Deactivate()
    {
        // Only the flag is cleared. The broadcast ids must stay, or the same broadcast would begin
        // again, and the config and end date still serve IsTimeOfLove.
        proxyData.isSeasonalOfferActive = false;
        Save();
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, false);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        SendNotification(OnDeactivatedNotification);
    }

    private void TryToActivateFromBroadcast()
    {
        // The two offers exclude each other: StarterPackProxy.TryActivate likewise waits while a
        // seasonal offer is active.
        if (facade.GetStarterPackProxy().IsActive)
            return;
        var group = facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup();
        var message = facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType)
            .FirstOrDefault(one => !proxyData.seasonalOfferBroadcastIds.Contains(one.id));
        if (message == null || !message.TryParsePayload<SeasonalOfferConfigVO>(out var config))
            return;
        // Checked before the record is touched, so a broadcast without a pack for this group isn't
        // marked as used and is looked at again on the next Refresh.
        if (config.offersForPaymentGroups.ElementAtOrDefault(group) == null)
        {
            Ovrix.LogError($"Seasonal offer config error: couldn't find offer for payment group {group}", "Seasonal offer");
            return;
        }
        _startWindowIsShown = false;
        proxyData.isSeasonalOfferActive = true;
        // Appended, never inserted, since the last id is read as that of the current offer.
        proxyData.seasonalOfferBroadcastIds.Add(message.id);
        proxyData.seasonalOfferConfig = config;
        proxyData.activationDate = Now();
        proxyData.deactivationDate = Now().PlusHours(config.durationHours);
        // Kept for the whole offer, so a purchase that moves the player to another payment group
        // doesn't swap the pack halfway.
        proxyData.seasonalActivationPaymentGroup = group;
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
