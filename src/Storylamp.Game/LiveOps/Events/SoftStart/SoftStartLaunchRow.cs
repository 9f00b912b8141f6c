/*
 * Offers two values for the script's key: an empty one, and the full sample script.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Events;

internal sealed class SoftStartLaunchRow() : LaunchRow(
    "Soft start", SoftStartConfig.Key, "A new player's first evening. On by default.",
    ("Disabled", ""), ("Long", SoftStartConfig.GetTestConfig()));
