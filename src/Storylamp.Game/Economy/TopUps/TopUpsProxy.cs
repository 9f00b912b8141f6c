using System.Globalization;
using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>
/// Hands over what the player pays for in the web shop. Each payment is given and entered among the purchases in one change,
/// and then reported to the server, which lists it no more. One that was entered is never given again.
/// </summary>
public sealed class TopUpsProxy : StorageFileProxy<TopUpsProxy.Data>
{
    public const string Name = "TopUpsProxy";

    /// <summary>Sent with an <see cref="AnalyticsTopupPurchaseVO"/>.</summary>
    public const string PurchaseCompleted = "TopUpsProxy.PurchaseCompleted";

    private const double SecondsBetweenLooks = 1;
    private const string Source = "topup";

    private readonly PaymentServer _server;
    private readonly HashSet<string> _skippedPayments = [];
    private TopUpsConfig? _config;
    private bool _isInitialized;
    private double _nextUpdate;

    public TopUpsProxy(IFacade facade)
        : base(Name, facade)
    {
        _server = new PaymentServer(facade);
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.TopUp, new Seller
        {
            WalletSource = Source, AnalyticsFeature = Source, HandOver = HandOver,
        });
        facade.GetServicesStepsProxy().Join(ServicesStep.TopUps, _ => UpdateConfig());
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.TopUps, _ => Initialize());
    }

    public bool Enabled => _config?.enabled == true;

    /// <summary>Whether the settings lead to the web shop.</summary>
    public bool IsProfileButtonEnabled => Enabled && _config!.isProfileButtonEnabled && facade.host.Pages.CanOpen(URL);

    /// <summary>The web shop's address.</summary>
    public string URL => _config?.url ?? "";

    protected override string _savePath => GetPath("tpup");

    private PurchaseBook Purchases => facade.GetPlayerMonetaryDataProxy().purchases;

    public void UpdateConfig() =>
        _config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig("top_ups_config", new TopUpsConfig());

    /// <summary>Asks the server from now on, as long as the game runs.</summary>
    public void Initialize()
    {
        if (_isInitialized)
            return;
        _isInitialized = true;
        if (_config == null)
            UpdateConfig();
        facade.host.Loop.Start(KeepAsking);
    }

    protected override Data GetDefault() => new();

    private async Task KeepAsking()
    {
        var loop = facade.host.Loop;
        while (facade.FindTopUpsProxy() == this)
        {
            if (Enabled && facade.GetSynchronizeGameProgressProxy().progressSynchronized && loop.UnscaledTime >= _nextUpdate
                && await _server.Introduce())
            {
                await GetTopUps();
                _nextUpdate = loop.UnscaledTime + _config!.timeBetweenUpdatesSeconds;
            }
            await loop.RealSeconds(SecondsBetweenLooks);
        }
    }

    private async Task GetTopUps()
    {
        try
        {
            // The server still lists what was given before the game ended.
            if (proxyData.inProgressPaymentId.Length > 0 && !await Consume(proxyData.inProgressPaymentId))
                return;
            var answer = await _server.Ask(new GetAllUnconsumedPaymentsRequest());
            foreach (var payment in answer.payments ?? [])
            {
                if (!_skippedPayments.Contains(payment.paymentId) && !await CompleteOrSkip(payment))
                    return;
            }
        }
        catch (Exception exception)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogError($"Error sending top up info request:\n{exception}", Name);
        }
    }

    /// <summary>False when the payment was given, but the server does not know it yet; the next one has to wait.</summary>
    private async Task<bool> CompleteOrSkip(PmtPaymentContent payment)
    {
        var payload = TopUpPayload.Read(payment.developerPayload);
        if (payload == null)
            _server.Complain(payment.paymentId, "Bad payload: " + payment.developerPayload);
        else if (Core.Version.FromString(payload.version) is not { } version || version > Core.Version.Application)
            AskForUpdate();
        else if (payload.rewards is not { Count: > 0 } rewards)
            Ovrix.LogError($"Empty rewards in payment id: {payment.paymentId}, payload: {payment.developerPayload}", Name);
        else
            return await Complete(payment, rewards);
        _skippedPayments.Add(payment.paymentId);
        return true;
    }

    private async Task<bool> Complete(PmtPaymentContent payment, List<PurchaseItemVO> rewards)
    {
        // One window shows them all, so the next payment comes when the player has collected the last.
        await facade.host.Loop.Until(() => facade.FindUIPurchaseCompletedWindowDefaultMediator()?.window.IsVisible != true);
        if (!Purchases.IsCompleted(payment.paymentId))
            Give(payment, rewards);
        return await Consume(payment.paymentId);
    }

    private void Give(PmtPaymentContent payment, List<PurchaseItemVO> rewards)
    {
        SendNotification(QeltController.SavePaymentGroupBeforeTransaction);
        var bought = new PurchaseExecutor
        {
            product = PurchasedProductType.TopUp, source = Source, originalSku = payment.bundleId,
            payload = payment.amountUsdMilli.ToString(CultureInfo.InvariantCulture),
            internalId = Random.Shared.Next(int.MinValue, int.MaxValue),
        }.Holding(rewards);
        facade.ChangeTogether(() =>
        {
            Purchases.SetPurchaseCompleted(payment.bundleId, bought.ToJson(), payment.paymentId, bought);
            HandOver(bought);
            proxyData.inProgressPaymentId = payment.paymentId;
            Save();
            SendNotification(PurchaseCompleted, new AnalyticsTopupPurchaseVO
            {
                sku = payment.bundleId, payloadJson = payment.developerPayload, usdPrice = payment.amountUsdMilli / 100.0,
            });
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        });
        facade.FindUIPurchaseCompletedWindowDefaultMediator()?.ShowWithItems(
            rewards, UIPurchaseCompletedWindowMediator.State.Success, onClose: null);
    }

    private void HandOver(PurchaseExecutor bought)
    {
        foreach (var item in bought.GetItems())
            item.ClaimOnce(facade, Source, AddCurrencyObjectId.Ignored, bought.GainId);
        var cents = int.Parse(bought.payload, CultureInfo.InvariantCulture);
        facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalMoneySpend(cents / 100f);
    }

    /// <summary>Tells the server that the payment was given. False when that must be tried again.</summary>
    private async Task<bool> Consume(string paymentId)
    {
        try
        {
            await _server.Ask(new ConsumePaymentRequest { paymentId = paymentId });
        }
        catch (NetworkException refusal) when (refusal.code is "PAYMENT_ALREADY_CONSUMED" or "PAYMENT_NOT_FOUND")
        {
            // The server has nothing left to give for it.
        }
        catch (Exception exception)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogError($"Error consuming payment:\n{exception}", Name);
            return false;
        }
        proxyData.inProgressPaymentId = "";
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        return true;
    }

    private void AskForUpdate() => facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(
        "#topup_update_body", "#button_update", canCloseAsNegative: true, headerKey: "#topup_update_header", closeAction: isConfirmed =>
        {
            if (isConfirmed)
                SendNotification(UpdateGameCommand.UpdateGame);
        });

    public sealed class Data
    {
        /// <summary>A payment that was given, and of which the server has not been told yet.</summary>
        public string inProgressPaymentId = "";
    }
}
