using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.DevTools;

/// <summary>Offers to try, as an operator would set them.</summary>
public static class OfferSamples
{
    public static PiggyBankAbTest.AbTestConfig PiggyBank { get; } = new()
    {
        paymentGroups =
        [
            Piggy([0], "2_99", 60, [20, 40], [3, 5], free: 1, paid: 3, book: 10),
            Piggy([1, 2], "4_99", 120, [40, 80], [3, 5], free: 1, paid: 3, book: 10),
            Piggy([3, 4], "9_99", 210, [70, 140], [5, 10], free: 2, paid: 6, book: 20),
            Piggy([5, 6], "49_99", 840, [280, 560], [10, 15], free: 5, paid: 20, book: 50),
            Piggy([7], "94_99", 1800, [600, 1200], [20, 50], free: 10, paid: 50, book: 100),
        ],
    };

    public static LongTermOfferAbTest.Config LongTermOffer { get; } = new()
    {
        id = "debug_lto_ab_test",
        configs =
        [
            Monthly(maxPayment: 3, reward: 20, dailyReward: 5, maxBonus: 400, "2_99"),
            Monthly(maxPayment: 6, reward: 50, dailyReward: 10, maxBonus: 300, "5_99"),
            Monthly(maxPayment: float.MaxValue, reward: 100, dailyReward: 20, maxBonus: 200, "9_99"),
        ],
    };

    public static GoldenPassConfig GoldenPass { get; } = new()
    {
        goldenPassSkuShortBook = Product("11_99"),
        goldenPassSkuLongBook = Product("23_99"),
    };

    public static PremiumSubscriptionConfig Subscription { get; } = new()
    {
        modifiers =
        [
            new() { type = PremiumSubscriptionProxy.ModifierType.PremiumDiscount, value = 0.6942f },
            new() { type = PremiumSubscriptionProxy.ModifierType.DailyDiamonds, value = 69.42f },
            new() { type = PremiumSubscriptionProxy.ModifierType.RewardMultiplier, value = 3.3f },
        ],
    };

    public static BookPassConfig Passes { get; } = new()
    {
        hourPass = new() { sku = Product("1_99"), minPaymentGroup = 0, maxDiamonds = int.MaxValue },
        dayPass = new() { sku = Product("4_99") },
    };

    public static StarterPackConfig StarterPack { get; } = new()
    {
        diamonds = 60, keys = 3, sku = Product("1_99"), fullPriceSku = Product("4_99"), discount = 60,
    };

    public static NeverendingSaleConfigVO NeverendingSale { get; } = new()
    {
        durationHours = 72,
        minValueOfPaidPack = 0.4f,
        maxValueOfPaidPack = 0.6f,
        diamondValue = 0.08f,
        keyValue = 0.4f,
        choiceTicketValue = 0.3f,
        outfitTicketValue = 0.3f,
        haircutTicketValue = 0.3f,
        firstPacksPreset =
        [
            new() { diamonds = 5 }, new() { keys = 1, choiceTickets = 1 }, new() { sku = Product("0_99"), keys = 2, outfitTickets = 2, haircutTickets = 1 },
        ],
        blockGenerationParameters =
        [
            new() { paidPackSku = Product("1_99"), maxBlockValueIncrease = 1.5f, freePacksAmount = 4, minDiamonds = 5 },
            new() { paidPackSku = Product("4_99"), maxBlockValueIncrease = 2, freePacksAmount = 4, minDiamonds = 10 },
            new() { paidPackSku = Product("9_99"), maxBlockValueIncrease = 3, freePacksAmount = 4, minDiamonds = 20 },
        ],
    };

    public static ConversionPromoConfig ConversionPacks { get; } = Conversion(hoursOfDay: 24);

    public static ConversionPromoConfig ShortConversionPacks { get; } = Conversion(hoursOfDay: 0.1f);

    public static SpecialOffersConfig SpecialOffers { get; } = new()
    {
        paymentGroups =
        [
            Special(0, "1_99", (25, 1, 0, 0, 0)),
            Special(1, "2_99", (40, 1, 0, 0, 0)),
            Special(2, "5_99", (90, 2, 1, 1, 1), (100, 2, 1, 1, 1)),
            Special(3, "10_99", (170, 2, 1, 2, 2), (180, 2, 1, 2, 2)),
            Special(4, "15_99", (220, 2, 1, 2, 3), (255, 3, 1, 2, 3)),
            Special(5, "24_99", (530, 3, 1, 3, 3), (570, 4, 1, 3, 3)),
            Special(6, "54_99", (885, 5, 4, 4, 4), (1020, 5, 4, 4, 4)),
            Special(7, "99_99", (1950, 5, 5, 5, 5), (2250, 5, 5, 5, 5)),
        ],
    };

    public static TargetBundlesConfig TargetBundles { get; } = new()
    {
        packs =
        [
            Rung("2_99", maxPaygroup: 1, bonus: 20, diamonds: 45, keys: 2),
            Rung("4_99", maxPaygroup: 2, bonus: 30, diamonds: 80, keys: 3),
            Rung("9_99", maxPaygroup: 3, bonus: 40, diamonds: 170, keys: 5),
            Rung("19_99", maxPaygroup: 5, bonus: 50, diamonds: 380, keys: 10),
            Rung("49_99", maxPaygroup: 7, bonus: 60, diamonds: 1000, keys: 20),
        ],
    };

    public static LuckyOfferProxy.PaymentGroupConfig LuckyOffer { get; } = new()
    {
        sku = Product("4_99"), crossedSku = Product("9_99"), discountPercent = 50, minutesOfActivity = 30, diamonds = 120,
    };

    public static SeasonalOfferForPaymentGroupVO SeasonalPack { get; } = new()
    {
        sku = Product("4_99"),
        resources = new() { diamondsNum = 100, keysNum = 5 },
        freeResources = new() { outfitTicketsNum = 2, choiceTicketsNum = 2, hourPassesNum = 1 },
    };

    public static ProgressOfferProxy.Config ProgressOffer { get; } = new()
    {
        hoursOfActivity = 48,
        totalChaptersToActivate = 2,
        diamondsForBuying = 50,
        sku = Product("4_99"),
        checkpoints =
        [
            new() { chaptersRequired = 2, diamondsReward = 30 }, new() { chaptersRequired = 5, diamondsReward = 50 },
            new() { chaptersRequired = 9, diamondsReward = 80 },
        ],
    };

    /// <param name="hasButton">Whether the settings lead there.</param>
    public static TopUpsConfig WebShop(bool hasButton) => new()
    {
        enabled = true, isProfileButtonEnabled = hasButton, timeBetweenUpdatesSeconds = 60, url = "https://shop.example",
    };

    private static string Product(string price) => $"{StoreProducts.ApplicationId}.{price}_dollars";

    /// <param name="group">The payment group.</param>
    /// <param name="price">Of each offer.</param>
    /// <param name="goods">What the first offer holds, and then the second, which lasts longer.</param>
    private static SpecialOffersConfig.PaymentGroupConfig Special(
        int group, string price, params (int Diamonds, int Keys, int Choices, int Outfits, int Haircuts)[] goods) => new()
    {
        paymentGroup = group, offers = [.. goods.Select((of, i) => SpecialOfferConfig.Of(price, hours: 24 + (12 * i), of))],
    };

    private static ConversionPromoConfig Conversion(float hoursOfDay) => new()
    {
        packs =
        [
            Pack("0_99", bonus: 1, hoursOfDay, diamonds: 15, keys: 1),
            Pack("0_99", bonus: 2, hoursOfDay, diamonds: 20, keys: 2),
            Pack("1_99", bonus: 2, hoursOfDay, diamonds: 45, keys: 2),
            Pack("1_99", bonus: 3, 2 * hoursOfDay, diamonds: 60, keys: 3),
            Pack("2_99", bonus: 3, 2 * hoursOfDay, diamonds: 100, keys: 5),
        ],
    };

    private static ConversionPackVO Pack(string price, int bonus, float hours, int diamonds, int keys) =>
        new() { sku = Product(price), bonus = bonus, durationHrs = hours, contents = OfferGoods.Of(diamonds, keys) };

    private static TargetBundlePackVO Rung(string price, int maxPaygroup, int bonus, int diamonds, int keys) => new()
    {
        sku = Product(price), maxPaygroup = maxPaygroup, bonus = bonus, diamondsNum = diamonds, keysNum = keys, durationHours = 72, cooldownHours = 72,
    };

    private static PiggyBankAbTest.AbTestPiggyBankConfig Piggy(
        int[] paymentGroups, string price, int totalSize, int[] checkpoints, int[] checkpointRewards,
        int free, int paid, int book) => new()
    {
        paymentGroups = paymentGroups,
        defaultPurchaseSku = Product(price),
        totalSize = totalSize,
        checkpoints = checkpoints,
        checkpointRewards = checkpointRewards,
        rewardFreeChoice = free,
        rewardDaily = free,
        rewardAchievements = free,
        rewardChapterFinished = free,
        rewardBookFinished = free,
        rewardPaidChoice = paid,
        rewardPaidOutfit = paid,
        rewardPaidHaircut = paid,
        rewardNewBookOpened = paid,
        rewardExclusiveBookPurchased = book,
    };

    private static LongTermOfferProxy.Config Monthly(
        float maxPayment, int reward, int dailyReward, int maxBonus, string price) => new()
    {
        minChaptersPlayed = 10,
        days = 14,
        maxPayment = maxPayment,
        reward = reward,
        dailyReward = dailyReward,
        maxBonus = maxBonus,
        sku = Product(price),
    };
}
