using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Has minutes where an operator would have days.</summary>
internal sealed class WelcomeBackGiftLaunchRow() : LaunchRow(
    "Welcome back gift", "welcome_back_gift", "The reminders come after 1, 2, 5 and 10 minutes.",
    ("Disabled", ""),
    ("Enabled", new WelcomeBackGiftProxy.Config
    {
        tiers =
        [
            new() { days = 0.000694f, keys = 1, diamonds = 1 },
            new() { days = 0.001388f, haircutTickets = 2, keys = 2, diamonds = 2 },
            new() { days = 0.00347f, keys = 5, diamonds = 5, outfitTickets = 5, haircutTickets = 5 },
            new() { days = 0.00694f, diamonds = 10, outfitTickets = 10, haircutTickets = 10, choiceTickets = 10, keys = 10 },
        ],
    }));
