using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.DevTools;

/// <summary>Events that come after minutes where an operator would have days.</summary>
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

    /// <summary>Told of after one chapter, and again after five and ten minutes.</summary>
    public static BindRewardConfig BindReward { get; } = new()
    {
        rewardDiamonds = 100, rewardKeys = 10, chaptersBeforeFirstLaunch = 1, repeatsDelayDays = [Days(5), Days(10)],
    };

    /// <param name="minutes">How long the window stays away.</param>
    public static CrossPromoConfigVO CrossPromo(float minutes) => new()
    {
        storeLink = "https://apps.example", languages = ["en", "de", "es", "ar", "th"], windowShowDelayDays = Days(minutes),
    };

    private static float Days(float minutes) => minutes / (24 * 60);
}
