/*
 * Lists Disabled and 2 as launch choices for new_players_shop_multiplier.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Analytics;

internal sealed class FirstPurchaseAmountMultiplierLaunchRow() : LaunchRow(
    "First Purchase Amount Multiplier", "new_players_shop_multiplier", null, ("Disabled", ""), ("2", "2"));
