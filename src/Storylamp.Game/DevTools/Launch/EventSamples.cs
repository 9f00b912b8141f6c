using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Platform;
using static Storylamp.Game.LiveOps.Events.WeeklyCalendarProxy;

namespace Storylamp.Game.DevTools;

/// <summary>Events to try, as an operator would set them.</summary>
public static class EventSamples
{
    /// <summary>Gifts after one, two, five and ten minutes.</summary>
    public static WelcomeBackGiftProxy.Config WelcomeBackGift { get; } = new()
    {
        tiers =
        [
            new() { days = 0.000694f, keys = 1, diamonds = 1 },
            new() { days = 0.001388f, haircutTickets = 2, keys = 2, diamonds = 2 },
            new() { days = 0.00347f, keys = 5, diamonds = 5, outfitTickets = 5, haircutTickets = 5 },
            new() { days = 0.00694f, diamonds = 10, outfitTickets = 10, haircutTickets = 10, choiceTickets = 10, keys = 10 },
        ],
    };

    public static Config WeeklyCalendar { get; } = new()
    {
        gifts =
        [
            new() { type = GiftType.Keys, amount = 2 },
            new() { type = GiftType.Diamonds, amount = 12 },
            new() { type = GiftType.HaircutTicket, amount = 1 },
            new() { type = GiftType.Diamonds, amount = 25 },
            new() { type = GiftType.OutfitTicket, amount = 1 },
            new() { type = GiftType.ChoiceTicket, amount = 1 },
        ],
        exclusive = "jb9",
        rewardForUnsupportedLocales = 50,
    };

    /// <summary>Told of after one chapter, and again after five and ten minutes.</summary>
    public static BindRewardConfig BindReward { get; } = new()
    {
        rewardDiamonds = 100, rewardKeys = 10, chaptersBeforeFirstLaunch = 1, repeatsDelayDays = [Days(5), Days(10)],
    };

    /// <summary>One free wheel and one paid one, for everybody.</summary>
    public static WofConfig WheelOfFortune { get; } = new()
    {
        freeWheels = [Wheel(diamonds: [2, 3, 5, 10], keys: [1, 1, 2, 3])],
        paidWheels = [Wheel(diamonds: [15, 20, 30, 100], keys: [3, 4, 5, 10], StoreProducts.ApplicationId + ".1_99_dollars")],
    };

    /// <param name="minutes">How long the window stays away.</param>
    public static CrossPromoConfigVO CrossPromo(float minutes) => new()
    {
        storeLink = "https://apps.example", languages = ["en", "de", "es", "ar", "th"], windowShowDelayDays = Days(minutes),
    };

    private static float Days(float minutes) => minutes / (24 * 60);

    /// <summary>Diamonds and keys by turns; the last of each are rare.</summary>
    private static WofWheel Wheel(int[] diamonds, int[] keys, string? product = null) => new()
    {
        levelsUpTo = int.MaxValue,
        spinProductId = product,
        sectors = [.. diamonds.Zip(keys).SelectMany((pair, i) => (WofSector[])
        [
            new() { prize = new(PurchaseItemVO.Type.Diamonds, pair.First), successfulSpinChances = i == 3 ? [2, 4, 6] : [16] },
            new() { prize = new(PurchaseItemVO.Type.Keys, pair.Second), successfulSpinChances = i == 3 ? [2, 4, 6] : [16] },
        ])],
    };
}
