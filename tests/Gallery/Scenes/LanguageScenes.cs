/*
 * Shows the language settings with five languages to choose from, which are set before the window
 * opens so that it can list them.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Localization;

namespace Storylamp.Gallery.Scenes;

public static class LanguageScenes
{
    public static void Choice(IFacade facade)
    {
        var languages = new LanguageSettingsWindow();
        facade.GetLocalizationProxy().SetLocalizationData("en", ["en", "de", "es", "ar", "th"], null);
        facade.host.Canvas.uiRoot.Children.Add(languages);
        languages.Show(facade);
    }
}
