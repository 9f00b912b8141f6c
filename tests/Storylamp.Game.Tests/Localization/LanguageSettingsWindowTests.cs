using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Tests.Localization;

public sealed class LanguageSettingsWindowTests
{
    [AvaloniaTheory]
    [InlineData("en", "English Deutsch Español", "es")]
    [InlineData("th", "", null)]
    public void The_list_offers_what_may_be_chosen_and_tells_of_another_language(string current, string shown, string? chosen)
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
        game.RunFor(1);
        Assert.Equal(shown, string.Join(' ', window.GetVisualDescendants().OfType<LanguageToggle>().Select(toggle => toggle.Content)));
        if (chosen != null)
            game.Screen.Tap("languages/" + chosen);
        game.Screen.Tap("languages/done");
        Assert.Equal(chosen == null ? [] : [chosen], heard);
    }
}
