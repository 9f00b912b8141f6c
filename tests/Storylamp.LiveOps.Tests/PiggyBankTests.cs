/*
 * Plays the piggy bank offer in a headless game, from filling and checkpoint rewards to purchase,
 * collection, suspension and lobby icons. Start saves a player, launches with a broadcast that
 * carries the bank and runs to the lobby; the tests then call the bank's proxy or tap buttons by
 * name. Game time has to be run on after such steps before windows and icons are checked. Pig,
 * Wallet and Icons look everything up through _game, so they follow when a test replaces it with a
 * second game on the first one's data.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using static Storylamp.Game.LiveOps.Offers.PiggyBankProxy.RewardType;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class PiggyBankTests : IDisposable
{
    /// <summary>
    /// JSON members without the enclosing braces, so the same text fits into a broadcast payload
    /// and into an experiment group. Checkpoint 0 lies at 100 diamonds and pays 10, checkpoint 1
    /// lies at 300 and pays 30.
    /// </summary>
    private const string Bank = """
        "totalSize": 500, "checkpoints": [100, 300], "checkpointRewards": [10, 30], "rewardFreeChoice": 1, "rewardPaidChoice": 5,
        "rewardNewBookOpened": 10, "defaultPurchaseSku": "app.storylamp.250_diamonds",
        "purchasingSkus": ["app.storylamp.250_diamonds", "app.storylamp.19_99_dollars"]
        """;

    /// <summary>
    /// Ends in a comma because Start puts it directly before "broadcasts" in the settings object.
    /// </summary>
    private const string Experiment = $$""" "remoteConfig": { "piggy_bank": { "paymentGroups": [{ "paymentGroups": [0], {{Bank}} }] } }, """;
    private const string ExperimentForOthers = $$""" "remoteConfig": { "piggy_bank": { "paymentGroups": [{ "paymentGroups": [5], {{Bank}} }] } }, """;

    private readonly TestGame _first = new();
    private TestGame _game;

    public PiggyBankTests() => _game = _first;

    private PiggyBankProxy Pig => _game.Facade.GetPiggyBankProxy();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    /// <summary>
    /// The panel is picked by its layout type, and First throws if no main panel has been loaded
    /// yet.
    /// </summary>
    private ActivePromotionsPanel Icons => _game.Host.Canvas.uiRoot.Children.OfType<ActivePromotionsPanel>().First(panel => panel.layoutType == PromoPanelLayout.Main);

    public void Dispose()
    {
        // Most tests never replace the game, and the comparison keeps that one object from being
        // disposed twice. A second game works on data of the first, so it goes first.
        if (_game != _first)
            _game.Dispose();
        _first.Dispose();
    }

    /// <summary>
    /// 640 is the 100 diamonds at the start, 10 and 30 from the checkpoints and 500 from the bank,
    /// because 700 added diamonds stop at totalSize. Without the experiment the purchase brings 250
    /// more and a result window of its own to collect.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("", false, 890)]
    [InlineData("", true, 890)]
    [InlineData(Experiment, false, 640)]
    [InlineData(Experiment, true, 640)]
    public void A_full_bank_is_bought_and_collected_even_if_another_offer_comes_in_between(string experiment, bool isBlocked, int diamonds)
    {
        Start(experiment);
        Tap("piggy_bank_promo/close");
        Pig.AddDiamonds(700);
        Pig.ClaimAvailableCheckpointReward();
        Pig.ShowPiggyBankCurrentMilestoneIfNeeded();
        _game.RunFor(1);
        Tap("piggy_bank_checkpoint/claim");
        _game.RunFor(4);
        Tap("piggy_bank_buyout/buy");
        // The suspension falls between the buyout window and the store's confirmation, so a
        // purchase already under way has to survive it.
        if (isBlocked)
            Pig.SetBlockedBy("LuckyOfferProxy", true);
        Tap("simulated_store/buy");
        if (experiment.Length == 0)
            Tap("purchase_result/collect");
        _game.RunFor(2);
        Tap("piggy_bank_final/collect");
        _game.RunFor(4);
        Assert.Equal((diamonds, false), (Wallet.totalDiamonds, Pig.HasBank));
        // The broadcast is still in the settings, so a refresh could begin the same bank again
        // after it was collected.
        Pig.RefreshPiggyBankStatus();
        Assert.False(Pig.HasBank);
    }

    [AvaloniaTheory]
    [InlineData("app.storylamp.250_diamonds")]
    [InlineData("app.storylamp.19_99_dollars")]
    [InlineData("app.storylamp.4_99_dollars")]
    public void What_the_banks_window_sells_brings_the_bank_however_the_list_names_it(string listed)
    {
        Start();
        Tap("piggy_bank_promo/close");
        // The list is cut to one SKU, which in two of the cases is not the default. The payment
        // then starts from whatever GetPurchaseSku returns, as the window would do it, and must
        // still count as buying the bank.
        Pig.proxyData.piggyBankConfig!.purchasingSkus = [listed];
        Pig.AddDiamonds(500);
        _game.Facade.SendNotification(
            InitializePaymentCommand.Name, _game.Facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(Pig.GetPurchaseSku(), canUseMultiplier: true));
        _game.RunFor(1);
        Tap("simulated_store/buy");
        Assert.True(Pig.IsPiggyBankPurchased());
    }

    [AvaloniaFact]
    public void A_bank_that_is_collected_in_the_next_run_keeps_no_present_back_and_leaves_no_icon()
    {
        Start();
        Tap("piggy_bank_promo/close");
        Pig.AddDiamonds(500);
        Pig.ClaimAvailableCheckpointReward();
        // Marks the bank as bought without the store, and the first run ends before anything is
        // collected.
        Pig.PurchasePiggyBank(new PurchaseExecutor { piggyBankDiamonds = 500 });
        _game = new TestGame(_first.Data);
        Start();
        Tap("piggy_bank_final/collect");
        // Only one claim was made, yet the 30 of the second checkpoint is in the sum: collecting
        // the bank has to hand out rewards still waiting.
        Assert.Equal(100 + 10 + 30 + 500, Wallet.totalDiamonds);
        Assert.Null(_game.Facade.FindUIPiggyBankButtonMediator());
    }

    [AvaloniaFact]
    public void Of_two_reached_checkpoints_the_second_waits_for_the_first()
    {
        Start();
        _game.Listen(PiggyBankProxy.AnalyticsMilestone);
        Pig.AddDiamonds(350);
        // 350 passes both 100 and 300, so two milestones are reported, but the lowest unclaimed
        // checkpoint is the one on offer.
        Assert.Equal((2, 0), (_game.Heard.Count, Pig.GetAvailableCheckpointId()));
        // Claimed out of turn, this pays nothing and the wallet stays at 100.
        Pig.ClaimCheckpointReward(1);
        Assert.Equal(100, Wallet.totalDiamonds);
        Pig.ClaimCheckpointReward(0);
        Assert.Equal((110, 1), (Wallet.totalDiamonds, Pig.GetAvailableCheckpointId()));
        Pig.AddDiamonds(200);
        // 350 + 200 would be 550, but the bank holds 500. Filling it up is reported as a third
        // milestone.
        Assert.Equal((3, 500), (_game.Heard.Count, Pig.GetCollectedDiamondsCount()));
    }

    [AvaloniaFact]
    public void Reading_fills_the_bank_but_a_book_counts_as_new_only_once_and_not_while_the_bank_is_suspended()
    {
        Start();
        Pig.AddRewardFor(FreeChoice);
        Pig.AddRewardFor(PaidChoice);
        Pig.AddRewardFor(NewBookOpened, "ml1");
        Pig.AddRewardFor(NewBookOpened, "ml1");
        // 1 for the free choice, 5 for the paid one and 10 for ml1, whose second opening adds
        // nothing.
        Assert.Equal(16, Pig.GetCollectedDiamondsCount());
        Pig.SetBlockedBy("LuckyOfferProxy", true);
        Pig.AddRewardFor(PaidChoice);
        // Earns nothing during the suspension but still uses up ml2 as a new book, which is why
        // the same call after the suspension leaves the count at 16.
        Pig.AddRewardFor(NewBookOpened, "ml2");
        Pig.SetBlockedBy("LuckyOfferProxy", false);
        Pig.AddRewardFor(NewBookOpened, "ml2");
        Assert.Equal(16, Pig.GetCollectedDiamondsCount());
    }

    [AvaloniaFact]
    public void Two_gains_in_a_row_show_the_pig_alone_and_then_all_icons_again()
    {
        Start();
        Tap("piggy_bank_promo/close");
        _game.Facade.SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
        _game.RunFor(1);
        Assert.Equal(LobbyWindowMediator.Name, Icons.CurrentWindow);
        Pig.AddDiamonds(5);
        _game.RunFor(1);
        // This gain comes while the pig from the first one is still alone on show. The view must
        // not fall back in between, and returns to the lobby's icons only after the longer wait.
        Pig.AddDiamonds(5);
        Assert.Equal(UIPiggyBankButtonMediator.Name, Icons.CurrentWindow);
        _game.RunFor(6);
        Assert.Equal(LobbyWindowMediator.Name, Icons.CurrentWindow);
        Pig.AddDiamonds(0);
        _game.RunFor(1);
        Assert.Equal(LobbyWindowMediator.Name, Icons.CurrentWindow);
    }

    [AvaloniaFact]
    public void A_player_without_a_variant_of_the_experiment_keeps_the_broadcast_for_later()
    {
        Start(ExperimentForOthers);
        Assert.False(Pig.HasBank);
        // The id stays unrecorded, since a recorded broadcast would count as used and could not
        // begin once a variant fits the player.
        Assert.Empty(Pig.proxyData.piggyBankBroadcastIds);
    }

    [AvaloniaFact]
    public void A_bank_that_comes_with_no_pack_of_the_shop_does_not_begin()
    {
        // Only the default SKU changes; purchasingSkus still lists two others, and they do not
        // rescue the bank.
        Start(bank: Bank.Replace("\"defaultPurchaseSku\": \"app.storylamp.250_diamonds\"", "\"defaultPurchaseSku\": \"app.storylamp.4_99_dollars\""));
        Assert.False(Pig.HasBank);
    }

    /// <summary>
    /// The progress file must be written before LaunchAgain, which loads the saved player. A test
    /// that calls this again on a second game rewrites the progress only and keeps the bank saved
    /// by the first.
    /// </summary>
    private void Start(string experiment = "", string bank = Bank)
    {
        _game.Host.Files.SaveObjectToFile(
            Path.Combine(_game.Host.PlayerFolder, "plthr"), new PlayerPlaythroughProgressVO { isFirstLaunch = false, totalChaptersPlayed = 1 });
        _game.LaunchAgain(settings: $$"""{ {{experiment}} "broadcasts": [{ "type": "piggy_bank", "id": "pig-1", "payload": { {{bank}} } }] }""").RunToLobby();
        _game.RunFor(1);
    }

    private void Tap(string button)
    {
        _game.Screen.Tap(button);
        _game.RunFor(1);
    }
}
