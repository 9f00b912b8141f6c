/*
 * Drives the settings through taps, keys and notifications, and checks what the player sees and
 * what is stored afterwards. Most tests open a lobby, enter the settings with OpenSettings and let
 * the game run after each step, because pages and questions need time to appear. Restarts are
 * played either by a second game over the same data folder or by waiting for the lobby to load
 * again.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Backend.Settings;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Platform;

public sealed class SettingsTests
{
    private const string LobbyLoaded = "OnLobbyLoadedEvent";

    /// <summary>
    /// Music is off at -80 decibels and on at 0. Switching it off must not touch the effects.
    /// </summary>
    [AvaloniaFact]
    public void Music_that_was_switched_off_stays_off_after_a_restart()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"));
        OpenSettings(game);
        game.Screen.Tap("settings/music");
        Assert.Equal(-80, game.Host.Sound.Music.Decibels);
        Assert.Equal(0, game.Host.Sound.Effects.Decibels);

        // The second game reads the same data folder, so it knows of the choice only through what
        // was stored.
        using var next = new TestGame(game.Data);
        var music = new MusicMixerGroupMediator(next.Host.Sound.Music, next.Facade);
        // An advertisement silences the music and gives it back as it was.
        music.Mute();
        music.Unmute();
        Assert.Equal(-80, next.Host.Sound.Music.Decibels);
        music.SetMusicEnabled(true);
        Assert.Equal(0, next.Host.Sound.Music.Decibels);
    }

    /// <summary>
    /// In spite of the key's name the stored number is a switch and not a volume: 1 or nothing
    /// means on, and both 0 and 2 mean off.
    /// </summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(1, true)]
    [InlineData(0, false)]
    [InlineData(2, false)]
    public void Music_plays_unless_something_else_was_stored(int? stored, bool isOn)
    {
        using var game = new TestGame();
        if (stored is { } value)
            game.Host.Preferences.Set(MusicMixerGroupMediator.MusicDecibelsPrefsKey, value);
        Assert.Equal(isOn, new MusicMixerGroupMediator(game.Host.Sound.Music, game.Facade).isMusicEnabled);
    }

    /// <summary>
    /// The list of spoken parts must leave out whatever is covered by a page or stands inside
    /// something fully transparent.
    /// </summary>
    [AvaloniaFact]
    public void Who_hears_the_screen_finds_the_page_over_the_settings_and_not_what_it_covers()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"));
        OpenSettings(game);
        // The button is looked up while it can still be seen, so that the same control can be
        // searched for again once the help page covers it.
        var help = game.Host.Buttons.GetButtonById("settings/help")!.control;
        var root = TopLevel.GetTopLevel(help)!;
        Assert.Contains(help, SpokenParts.InFront(root));
        Assert.DoesNotContain(SpokenParts.InFront(root), part => part.GetSelfAndVisualAncestors().Any(seen => seen.Opacity == 0));
        game.Screen.Tap(help);
        game.RunFor(1);
        game.Screen.Press(PhysicalKey.Tab);
        var told = SpokenParts.InFront(root).ToList();
        Assert.Contains(told, part => part is TextBlock { Text: "Help" });
        Assert.DoesNotContain(help, told);
    }

    [AvaloniaFact]
    public void Another_language_is_asked_for_and_then_the_game_starts_anew_in_it()
    {
        using var game = new TestGame().LaunchWithBooks(TestBooks.List(TestBooks.Book("ml1")));
        game.Publish("available_languages", "available_languages", new AvailableLanguagesManifest { languages = ["en", "de"] });
        game.Publish("localization/de", "de", LocalizationLanguageAsset.From(0, [new("#test", "test")]));
        // The game starts anew with the German book list, so there has to be one on the server.
        game.Publish("lobby_book_lists/v2/de", TestBooks.Files(TestBooks.List(TestBooks.Book("ml1"))));
        game.Listen(LobbyLoaded);
        game.RunUntil(() => game.Heard.Count > 0);
        OpenSettings(game);
        Choose(game, "question/negative");
        Assert.Contains("Language", game.Screen.Texts);
        // Answering no keeps the language, and the lobby has still been loaded just once.
        Assert.Single(game.Heard);

        game.Screen.Tap("settings/back");
        game.RunFor(1);
        Choose(game, "question/positive");
        // The second lobby event shows that the restart is complete.
        game.RunUntil(() => game.Heard.Count == 2);
        OpenSettings(game);
        // The published German table holds just "#test", so this word has to come from the
        // built-in texts.
        Assert.Contains("Sprache", game.Screen.Texts);

        // Goes from the first page of the settings to the question and answers it. The game runs
        // on after each change of page, so that the next button is there to be tapped.
        static void Choose(TestGame game, string answer)
        {
            game.Screen.Tap("settings/language");
            game.RunFor(1);
            game.Screen.Tap("settings/languages/de");
            game.Screen.Tap("settings/languages/done");
            game.RunFor(1);
            game.Screen.Tap(answer);
            game.RunFor(1);
        }
    }

    /// <summary>
    /// The first step back closes the help page and the second leaves the settings. Opened again,
    /// they show their first page.
    /// </summary>
    [AvaloniaFact]
    public void Back_leaves_a_page_first_and_then_the_settings_for_the_books()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"));
        OpenSettings(game);
        game.Screen.Tap("settings/help");
        game.RunFor(1);
        Assert.Contains("Player ID", game.Screen.Texts);

        Back(game);
        Assert.DoesNotContain("Player ID", game.Screen.Texts);
        Assert.Contains("Music", game.Screen.Texts);
        Back(game);
        Assert.DoesNotContain("Music", game.Screen.Texts);
        Assert.True(game.Facade.GetLobbyWindowMediator().window.IsVisible);
        OpenSettings(game);
        Assert.Contains("Music", game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Whoever_goes_on_before_a_question_was_drawn_stays_where_they_asked_for_it()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"));
        OpenSettings(game);
        // The test's own keys and taps come only after a picture.
        var row = game.Host.Buttons.GetButtonById("settings/reload")!.control;
        // The click and the Escape key are raised directly, with no frame between them. The
        // question has been asked for but not drawn yet, and the key must neither dismiss it nor
        // leave the settings.
        row.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        TopLevel.GetTopLevel(row)!.RaiseEvent(new KeyEventArgs { RoutedEvent = InputElement.KeyDownEvent, Key = Key.Escape });
        game.RunFor(1);
        Assert.Contains("#reload_bundles".ToLocalized(game.Facade), game.Screen.Texts);
        Assert.Contains("Music", game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Deleted_data_is_gone_from_the_server_and_does_not_come_back_from_memory()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"));
        // The token is kept from before the deletion, because the server is asked about it
        // afterwards.
        var token = game.Facade.GetGameStateMetadataProxy().GetToken()!;
        Assert.NotNull(game.Server.Accounts.FindUser(token));
        DeleteData(game);
        // Neither going back nor choosing a tab may lead away from the last screen, where Enter
        // must still close the game.
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.Facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Books);
        game.RunFor(1);
        game.Listen(ApplicationEvents.CloseApplication);
        game.Screen.Press(PhysicalKey.Enter);
        Assert.Equal([ApplicationEvents.CloseApplication], game.Heard);
        // The progress in memory changes and the game loses focus, and neither may write the
        // deleted folder again.
        game.Facade.GetPlayerPlaythroughProgressProxy().SetLastBook("ml1");
        game.Facade.SendNotification(ApplicationEvents.FocusChanged, false);
        game.RunFor(2);

        Assert.Null(game.Server.Accounts.FindUser(token));
        Assert.False(Directory.Exists(game.Host.PlayerFolder));
        Assert.False(File.Exists(game.Host.Events.Path));
    }

    [AvaloniaFact]
    public void Without_the_server_nothing_is_deleted_and_the_player_is_told()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"));
        // The server refuses the deletion once. The local files must then stay, and the player
        // must be back in a lobby that can be used.
        game.Server.Faults.Add(new FaultSettings { Method = "sync/archiveMe", Status = 404, Times = 1 });
        DeleteData(game);

        Assert.Contains("#server_connection_issues_message".ToLocalized(game.Facade), game.Screen.Texts);
        Assert.NotEmpty(Directory.GetFiles(game.Host.PlayerFolder));
        Assert.True(game.Facade.GetLobbyWindowMediator().window.IsVisible);
        Assert.True(game.Facade.GetTopMenuPanelMediator().IsActive());
    }

    /// <summary>
    /// Waits before the tap and after it, so that neither the lobby nor the settings are still in
    /// motion.
    /// </summary>
    private static void OpenSettings(TestGame game)
    {
        game.RunFor(1);
        game.Screen.Tap("navigation/settings");
        game.RunFor(1);
    }

    private static void Back(TestGame game)
    {
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.RunFor(1);
    }

    /// <summary>
    /// Goes all the way to the confirmed deletion and checks on the way that the page names the
    /// player's id.
    /// </summary>
    private static void DeleteData(TestGame game)
    {
        OpenSettings(game);
        game.Screen.Tap("settings/myData");
        game.RunFor(1);
        Assert.Contains(game.Screen.Texts, text => text.Contains(game.Facade.GetGameStateMetadataProxy().GetUserId()!));
        game.Screen.Tap("settings/myDataPage/delete");
        game.RunFor(1);
        // The Enter key must leave the question open, so the deletion needs the tap that follows.
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(1);
        Assert.True(game.Facade.GetCustomMessageWindowMediator().Window.IsVisible, "Enter alone must not delete anything.");
        game.Screen.Tap("question/positive");
        // The answer of the server and the screen that follows it need longer than a change of
        // page.
        game.RunFor(3);
    }
}
