/*
 * Names the tabs between which the navigation bar switches.
 */
namespace Storylamp.Game.Lobby;

public enum NavigationTab
{
    Books = 0,
    Rewards = 1,
    Settings = 2,
}
