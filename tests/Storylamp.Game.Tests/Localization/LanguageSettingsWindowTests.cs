/*
 * Shows the language window on a bare canvas, picks a language by tapping and checks what the
 * window reports. The window reads the offered languages and the current one from the
 * LocalizationProxy, so that has to be filled before ResetSelectedLanguage is called.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Localization;

public sealed class LanguageSettingsWindowTests
{
    [AvaloniaTheory]
    [InlineData("en", "es")]
    [InlineData("th", "en")]
    public void The_list_offers_every_language_and_tells_of_another_one(string current, string chosen)
    {
        using var game = new TestGame();
        game.Facade.RegisterProxy(new ResourcesLocalizationProxy(game.Facade, SystemLanguage.English));
        game.Facade.RegisterProxy(new LocalizationProxy(game.Facade, SystemLanguage.English));
        game.Facade.GetLocalizationProxy().SetLocalizationData(current, ["en", "de", "es", "ar", "th"], null);
        var window = new LanguageSettingsWindow();
        var heard = new List<string>();
        window.LanguageChanged += heard.Add;
        window.Done += () => window.uiPanel.SlideOut(withAnimation: true);
        game.Screen.Update();
        game.Host.Canvas.uiRoot.Children.Add(window);

        window.ResetSelectedLanguage(game.Facade.GetLocalizationProxy());
        window.uiPanel.SlideIn();
        // The window needs time to slide in before its buttons are tapped.
        game.RunFor(1);
        // Each language is named in its own words, in the order in which it was offered.
        Assert.Equal("English Deutsch Español العربية ไทย", string.Join(' ', window.GetVisualDescendants().OfType<LanguageToggle>().Select(toggle => toggle.Content)));
        game.Screen.Tap("languages/" + chosen);
        game.Screen.Tap("languages/done");
        // Choosing and confirming together must report the language once, not once for each tap.
        Assert.Equal([chosen], heard);
    }
}
