/*
 * Keeps the running sale in a save file and moves its chain on. RefreshNeverendingSaleStatus
 * starts a sale, TryBuyingNextPack claims a free pack at once or sends a paid one to the payment,
 * whose end comes back through ClaimPurchasedPackContent. Both ways meet in Claim, which removes
 * the pack, refills the chain, saves and gives the items. CheckTimeAndDeactivateIfNeeded ends the
 * sale and has to be called for that.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// A chain of packs that are taken one after another, most of them for nothing. It never ends before its time: new packs are
/// made as the player goes on. The tickets in them are spent here, too.
/// </summary>
[Offer]
public sealed class NeverendingSaleProxy : StorageFileProxy<NeverendingSaleProxyVO>
{
    public const string Name = "NeverendingSaleProxy";
    /// <summary>
    /// The fewest packs the chain may have; below it, a new block is added.
    /// </summary>
    public const int VisiblePacks = 3;
    public const string NeverendingSaleTimeIsOut = "NeverendingSaleTimeIsOut";

    /// <summary>Sent with the pack.</summary>
    public const string OnNeverendingSalePackClaimed = "OnNeverendingSalePackClaimed";

    public const string AnalyticsSaleStarted = "AnalyticsSaleStarted";
    public const string AnalyticsSaleBuy = "AnalyticsSaleBuy";
    public const string AnalyticsTicketGained = "AnalyticsTicketGained";
    public const string AnalyticsTicketUsed = "AnalyticsTicketUsed";
    public const string TicketsSpent = "TicketsSpent";

    private const string Source = "nes";

    private readonly NeverendingSaleBlocksGenerator _generator;

    public NeverendingSaleProxy(IFacade facade)
        : base(Name, facade)
    {
        _generator = new NeverendingSaleBlocksGenerator(facade.host.Random);
        LoadOrReset();
        // Joined whether or not a sale runs, because a payment may end after its sale. Title and
        // items come from the payload, not from the chain.
        facade.GetSellersProxy().Join(PurchasedProductType.NeverendingSale, new Seller
        {
            WalletSource = "nes", AnalyticsFeature = "nes",
            Title = bought => GetItemsFromPurchaseExecutorPayload(bought.payload).ToSpokenText(facade),
            ResultWindow = "UIPurchaseCompletedWindowNeverEndingSale", OnPaid = ClaimPurchasedPackContent,
        });
        var lobby = new NeverendingSaleInLobby(this, facade);
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.NeverendingSale, _ => lobby.LoadWindows());
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.NeverendingSale, _ => lobby.Show());
    }

    /// <summary>What is left of the chain; the first pack can be taken.</summary>
    public IReadOnlyList<NeverendingSalePackVO> Packs => proxyData.currentNeverendingSalePacks ?? [];

    protected override string _savePath => GetPath("nes");

    private NeverendingSaleConfigVO Config => proxyData.neverendingSaleConfig ?? new NeverendingSaleConfigVO();

    /// <summary>
    /// The time counts besides the flag, which stays set after the end until
    /// CheckTimeAndDeactivateIfNeeded clears it.
    /// </summary>
    public bool IsActive() => proxyData.neverendingSaleIsActive && GetTimeLeft() > TimeSpan.Zero;

    /// <summary>
    /// Falls below zero after the end. A sale of 48 hours that began 10 hours ago has 38 left;
    /// without a config the duration is 0.
    /// </summary>
    public TimeSpan GetTimeLeft() => proxyData.startDate.PlusHours(Config.durationHours) - Now();

    public string? GetBroadcastId() => proxyData.neverendingSaleBroadcastId;

    /// <summary>Starts a sale if there is a new one for this player. While it runs, the piggy bank waits.</summary>
    public void RefreshNeverendingSaleStatus()
    {
        if (!IsActive() && new NeverendingSaleChoice(facade).Find(proxyData.neverendingSaleBroadcastIds ?? []) is { } found)
            Start(found.BroadcastId, found.Config);
        // Set on each call, so the piggy bank is also released when no sale runs.
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, IsActive());
    }

    public void CheckTimeAndDeactivateIfNeeded()
    {
        // Goes on just when the flag is set but the time is up. As the flag is cleared next, the
        // notification goes out once for each sale.
        if (!proxyData.neverendingSaleIsActive || IsActive())
            return;
        proxyData.neverendingSaleIsActive = false;
        proxyData.finishDate = Now();
        Save();
        SendNotification(NeverendingSaleTimeIsOut);
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, false);
    }

    /// <summary>Takes the first pack, or lets the player pay for it.</summary>
    public void TryBuyingNextPack()
    {
        if (Packs is not [var pack, ..])
            return;
        if (!pack.isFree)
        {
            // The pack stays at the head of the chain until the payment is done, so leaving the
            // payment loses nothing.
            SendNotification(InitializePaymentCommand.Name, GetPurchaseExecutor(pack));
            return;
        }
        // The gift's name is made of the source, the broadcast and the pack's number, such as "nes
        // spring 4". The number does not repeat within a sale, so two packs do not share a name.
        Claim(pack, AddCurrencyObjectId.NeverendingSale, $"{Source} {GetBroadcastId()} {pack.imageId}");
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>
    /// The items travel in the payload, so what is given after the payment is what the pack held
    /// when it was bought.
    /// </summary>
    public PurchaseExecutor GetPurchaseExecutor(NeverendingSalePackVO pack) => new()
    {
        originalSku = pack.sku ?? "", product = PurchasedProductType.NeverendingSale, payload = pack.GetItems().ToJson(),
        source = AnalyticsMediator.SourceNeverEndingSalePopup, qeltRecommendationsOfferType = OfferType.Offer,
        qeltRecommendationsOfferId = OfferId.Nes, qeltRecommendationsOfferWindow = OfferWindow.NesMain,
    };

    /// <summary>
    /// An empty payload, or one that reads as null, gives no items.
    /// </summary>
    public static IReadOnlyList<PurchaseItemVO> GetItemsFromPurchaseExecutorPayload(string payload) =>
        payload.Length == 0 ? [] : payload.FromJson<List<PurchaseItemVO>>() ?? [];

    /// <summary>Gives what was paid, also when the sale has ended or gone on meanwhile.</summary>
    public void ClaimPurchasedPackContent(PurchaseExecutor bought) => Claim(
        NeverendingSalePackVO.Of(bought.originalSku, GetItemsFromPurchaseExecutorPayload(bought.payload)),
        AddCurrencyObjectId.Purchase, bought.GainId);

    public int GetTotalTickets() => facade.GetEventTicketProxy().GetTicketsAmount(Enum.GetValues<EventTicketType>());

    /// <summary>
    /// True means that the ticket was spent, also outside a chapter; the notifications are sent
    /// just when there is a current chapter to name.
    /// </summary>
    public bool TrySpendTicket(EventTicketType ticket, ConsumeCurrencyObjectId reason)
    {
        if (!facade.GetEventTicketProxy().TrySpendTicket(ticket, reason, out var spent))
            return false;
        if (facade.FindCurrentChapterManifestProxy() is { } chapter)
        {
            SendNotification(AnalyticsTicketUsed, new AnalyticsNesTickedUsedVO { type = ticket, chapterManifest = chapter.manifest });
            SendNotification(TicketsSpent, new TicketsSpentVO { type = ticket, amount = spent!.amount, sources = spent.sources });
        }
        return true;
    }

    protected override NeverendingSaleProxyVO GetDefault() => new();

    protected override void FitTimes(NeverendingSaleProxyVO record, ClockChange change)
    {
        record.startDate = change.NotAhead(record.startDate);
        record.finishDate = change.NotAhead(record.finishDate);
    }

    /// <summary>A sale that could not go on is none.</summary>
    protected override void Mend(NeverendingSaleProxyVO record)
    {
        // A missing list fails the count as well. A negative block number would give a negative
        // index into the parameters, and a negative pack number one into the card's palettes.
        if (record.neverendingSaleConfig != null && record.neverendingSaleNextBlockId >= 0
            && record.currentNeverendingSalePacks?.Count >= VisiblePacks
            && record.currentNeverendingSalePacks.All(pack => pack.imageId >= 0))
            return;
        // The used broadcasts are kept, so the broken sale's broadcast is not started again.
        record.neverendingSaleIsActive = false;
        record.currentNeverendingSalePacks = [];
    }

    /// <summary>
    /// Marks the broadcast as used right away, so it cannot start a second sale.
    /// </summary>
    private void Start(string broadcastId, NeverendingSaleConfigVO config)
    {
        proxyData.neverendingSaleIsActive = true;
        proxyData.neverendingSaleBroadcastId = broadcastId;
        (proxyData.neverendingSaleBroadcastIds ??= []).Add(broadcastId);
        proxyData.neverendingSaleConfig = config;
        proxyData.startDate = Now();
        proxyData.finishDate = default;
        // The counter and the list are reset before Append, which numbers from the one and adds to
        // the other.
        proxyData.packsCounter = proxyData.neverendingSaleNextBlockId = 0;
        proxyData.currentNeverendingSalePacks = [];
        Append(config.firstPacksPreset);
        Save();
        SendNotification(AnalyticsSaleStarted);
    }

    /// <param name="pack">The pack.</param>
    /// <param name="reason">For the recommendation service.</param>
    /// <param name="gift">Names what is in it, the same on each of the player's devices.</param>
    private void Claim(NeverendingSalePackVO pack, AddCurrencyObjectId reason, string gift)
    {
        // Taking the pack off the chain and giving its items are made as one change.
        facade.ChangeTogether(() =>
        {
            // A pack paid for earlier may no longer be the first. Then its items are given and the
            // chain stays as it is.
            if (Packs is [var first, ..] && first.sku == pack.sku)
            {
                proxyData.currentNeverendingSalePacks!.RemoveAt(0);
                // Refilled after the removal, as it counts what is left, and before the save, so
                // that the file holds the full chain that Mend asks for.
                GenerateNewBlockIfNeeded();
                Save();
            }
            Give(pack, reason, gift);
        });
        SendNotification(OnNeverendingSalePackClaimed, pack);
        // For a paid pack this is the price of the product after the multiplier, which may be
        // another one than the pack names; an unknown price counts as 0.
        SendNotification(AnalyticsSaleBuy, pack.isFree
            ? 0f
            : StoreProducts.PriceOf(facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnNewSku(pack.sku!)) ?? 0f);
    }

    /// <inheritdoc cref="Claim"/>
    private void Give(NeverendingSalePackVO pack, AddCurrencyObjectId reason, string gift)
    {
        foreach (var item in pack.GetItems())
            item.ClaimOnce(facade, Source, reason, gift, wasPurchased: !pack.isFree);
        // Each kind is reported with its new total, also when the pack held none of it.
        foreach (var type in Enum.GetValues<EventTicketType>())
            SendNotification(AnalyticsTicketGained, facade.GetEventTicketProxy().GetTicketsAmount(type), type.ToString());
    }

    private void GenerateNewBlockIfNeeded()
    {
        // With 3 packs, taking one leaves 2, so a block is added. With 4 free packs in its
        // parameters it brings 5, the paid one first, and the chain then has 7.
        if (Packs.Count >= VisiblePacks)
            return;
        var parameters = Config.blockGenerationParameters;
        // The block number grows without end and the remainder picks the parameters: with 2
        // entries the blocks take 0, 1, 0, 1.
        Append(_generator.GenerateBlock(parameters[proxyData.neverendingSaleNextBlockId % parameters.Count], Config));
        proxyData.neverendingSaleNextBlockId++;
    }

    private void Append(List<NeverendingSalePackVO> packs)
    {
        // Numbers run on through the sale: first packs 0 to 2 are followed by a block from 3 on.
        // They are written into the given packs themselves.
        foreach (var pack in packs)
            pack.imageId = proxyData.packsCounter++;
        proxyData.currentNeverendingSalePacks!.AddRange(packs);
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
