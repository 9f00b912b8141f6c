/*
 * Adds loading tips to the language state, replaced together with the texts.
 */
namespace Storylamp.Game.Localization;

public sealed class ResourcesLocalizationVO : LocalizationVO
{
    public LocalizationLanguageTips localizedTips = new();
}
