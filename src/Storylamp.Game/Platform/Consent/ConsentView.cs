/*
 * Names, by fixed numbers, the views that ShowPreferences can open.
 */
namespace Storylamp.Game.Platform;

public enum ConsentView
{
    Purposes = 0,
    SensitivePersonalInformation = 1,
    Vendors = 2,
}
