/*
 * Offers three launch choices for a promotion: an empty value, or a full config whose delay is
 * turned from minutes into days, so that 5 minutes become 5 / 1440, about 0.0035.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Events;

internal abstract class CrossPromoLaunchRow(string name, string key) : LaunchRow(
    name, key, "A window that comes again after that time, and a card in the shop.",
    ("Disabled", ""), ("No delay", MakePromotion(minutes: 0)), ("5 min", MakePromotion(minutes: 5)))
{
    /// <param name="minutes">How long the window stays away.</param>
    private static CrossPromoConfigVO MakePromotion(float minutes) => new()
    {
        storeLink = "https://apps.example", languages = ["en", "de", "es", "ar", "th"], windowShowDelayDays = minutes / (24 * 60),
    };
}
