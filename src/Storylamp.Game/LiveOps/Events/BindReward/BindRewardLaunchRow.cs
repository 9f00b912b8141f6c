/*
 * Offers the sign-in reward in two settings, an empty value and a config with larger amounts and
 * short delays.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Events;

internal sealed class BindRewardLaunchRow() : LaunchRow(
    "Bind reward", "bind_reward", "More for signing in, and a reminder every few minutes.",
    ("Default", ""),
    ("Increased", new BindRewardConfig
    {
        rewardDiamonds = 100, rewardKeys = 10, chaptersBeforeFirstLaunch = 1, repeatsDelayDays = [Minutes(5), Minutes(10)],
    }))
{
    // The config counts in days, so 5 minutes become 5 / 1440, about 0.0035.
    private static float Minutes(float minutes) => minutes / (24 * 60);
}
