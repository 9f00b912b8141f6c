/*
 * Runs a test game against a server whose settings hold personalized messages, and checks which of
 * them reach the lobby window, when a present reaches the wallet and what is noted in the saved
 * files. A test calls Start first, because it connects the server and registers the proxies,
 * window and command that the other helpers look up. OpenLobby then fetches the messages and asks
 * for them to be shown, and ReadAll closes them by their button and collects the titles. Faults
 * set for "broadcasts" cut off that server method alone, which separates what the game remembers
 * from what the server has been told.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Backend.Settings;
using Storylamp.Gallery;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Server;

/// <summary>Messages to a player, from the operators' file to the wallet.</summary>
public sealed class MessagesTests : IDisposable
{
    /// <summary>
    /// Given to the game as its disk, so that a test can hook Stepping and look at the saved files
    /// while the game is still writing.
    /// </summary>
    private readonly WatchedDisk _disk = new();
    private readonly TestGame _game;

    public MessagesTests() => _game = new TestGame(disk: _disk);

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Three_are_shown_one_after_another_and_the_fourth_waits_for_the_next_lobby()
    {
        Start(Message("1", "One"), Message("2", "Two"), Message("3", "Three"), Message("4", "Four"));
        OpenLobby();
        Assert.Equal(["One", "Two", "Three"], ReadAll());
        // The lobby shows three messages at most for one opening, so the fourth needs this second
        // one. The first three must not come back with it.
        OpenLobby();
        Assert.Equal(["Four"], ReadAll());
    }

    [AvaloniaFact]
    public void A_present_is_shown_and_then_given()
    {
        Start(Message("gift", "A gift", "add_diamonds", "50"));
        _game.Listen(SynchronizationRequestConfig.SynchronizeGameState);
        var before = Diamonds;
        OpenLobby();
        Assert.Contains("50", _game.Screen.Texts);
        // The window already shows the 50, but the wallet is untouched: the present is given when
        // the message is closed, not when it appears.
        Assert.Equal(before, Diamonds);
        ReadAll();
        Assert.Equal(before + 50, Diamonds);
        // Giving the present asks for one synchronization of the game state. Listening began
        // before the lobby opened, so an early or a second request would fail here too.
        Assert.Single(_game.Heard);
    }

    [AvaloniaTheory]
    [InlineData("Escape", false)]
    [InlineData("the button", true)]
    public void One_that_leads_to_a_book_does_so_only_by_its_button(string way, bool isOpened)
    {
        Start(Message("1", "A book", "open_book_preview", "ml1"));
        _game.Facade.RegisterProxy(new BooksListProxy(_game.Facade));
        _game.Facade.GetBooksListProxy().SetBooksList(TestBooks.List(TestBooks.Book("ml1")));
        // Without the real command the notification is only recorded, and no preview opens on top
        // of the window under test.
        _game.Facade.RemoveCommand(new OpenBookPreviewCommand(_game.Facade));
        _game.Listen(OpenBookPreviewCommand.Name);
        OpenLobby();
        if (way == "Escape")
            _game.Screen.Press(PhysicalKey.Escape);
        else
            _game.Screen.Tap("personal_message/close");
        _game.RunFor(1);
        Assert.False(_game.Facade.GetUIPersonalizedMessageWindowMediator().window.IsVisible);
        Assert.Equal(isOpened, _game.Heard.Count > 0);
    }

    [AvaloniaFact]
    public void A_present_that_the_game_takes_off_the_screen_is_not_given_and_comes_again()
    {
        Start(Message("gift", "A gift", "add_diamonds", "50"));
        var before = Diamonds;
        OpenLobby();
        // Takes the window down without the player having read it. This must count neither as
        // given nor as noted, so the next lobby shows the message again.
        _game.Facade.GetUIPersonalizedMessageWindowMediator().Abandon();
        _game.RunFor(1);
        Assert.Equal(before, Diamonds);
        OpenLobby();
        Assert.Equal(["A gift"], ReadAll());
        Assert.Equal(before + 50, Diamonds);
        // The diamonds are booked under the id of the message, so their source can be traced.
        Assert.Equal("gift", _game.Facade.GetCurrencyTrackingProxy().proxyData.diamondsReceivingSources.Peek().id);
    }

    [AvaloniaFact]
    public void A_present_is_given_once_even_when_the_server_can_neither_be_told_nor_asked()
    {
        Start(Message("gift", "A gift", "add_diamonds", "50"));
        var before = Diamonds;
        OpenLobby();
        // The fault is set only after the message has been loaded and shown. Closing it therefore
        // cannot be reported, and the next OpenLobby cannot fetch a new list either.
        _game.Server.Faults.Add(new FaultSettings { Method = "broadcasts", Offline = true });
        Assert.Equal(["A gift"], ReadAll());
        OpenLobby();
        Assert.Empty(ReadAll());
        _game.Server.Faults.Clear();
        // The server answers again but was not told of the reading, so only the game's own note
        // can keep the present from being shown and given twice.
        OpenLobby();
        Assert.Empty(ReadAll());
        Assert.Equal(before + 50, Diamonds);
    }

    [AvaloniaFact]
    public void No_kill_comes_between_a_present_and_the_note_that_it_was_given()
    {
        Start(Message("gift", "A gift", "add_diamonds", "50"));
        var before = Diamonds;
        OpenLobby();
        _game.Server.Faults.Add(new FaultSettings { Method = "broadcasts", Offline = true });
        var states = new HashSet<(bool IsGiven, bool IsNoted)>();
        // Reads both facts from the saved files and not from memory, since a killed game has only
        // the files left. A missing record gives null, and both comparisons with null are false,
        // so it counts as not given and not noted.
        void Look() => states.Add((
            Saved<PlayerMonetaryDataVO>("pm")?.diamonds == before + 50,
            Saved<BroadcastsVO>("bro")?.cachedPersonalizedMessages.Count > 0));

        _disk.Stepping += Look;
        ReadAll();
        // One more look after the last step, so that the finished state is among those seen.
        Look();
        // Without this check the next one would also pass if nothing had been saved at all.
        Assert.Contains((true, true), states);
        Assert.DoesNotContain(states, state => state.IsGiven != state.IsNoted);
    }

    [AvaloniaFact]
    public void A_present_that_came_with_another_devices_progress_is_not_given_again()
    {
        Start(Message("gift", "A gift", "add_diamonds", "50"));
        OpenLobby();
        _game.Server.Faults.Add(new FaultSettings { Method = "broadcasts", Offline = true });
        ReadAll();
        // Taken after the present was given, so these entries carry the trace of it that the
        // second device has to recognise.
        var progress = SaveStateDataConverter.ConvertDataObjectsToDictionary(_game.Facade.GetPlayerMonetaryDataProxy().proxyData);
        _game.Server.Faults.Clear();

        // Another device: it knows of the present by the progress alone.
        _game.Facade.GetBroadcastsProxy().Reset();
        _game.Facade.GetPlayerMonetaryDataProxy().Reset();
        // A new command object, so that nothing the first one may have held in its fields helps to
        // recognise the message.
        _game.Facade.RegisterCommand(new ShowLobbyStartupMessagesCommand(_game.Facade));
        // Only the wallet's data comes back; the broadcasts proxy stays reset and has no note of
        // the message.
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(progress, _game.Facade.GetPlayerMonetaryDataProxy().proxyData);
        OpenLobby();
        Assert.Empty(ReadAll());
    }

    /// <summary>
    /// The cases are zero, a negative amount, a number that can be parsed but is too large, an
    /// amount that is no number, an unknown product and an unknown action.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("add_diamonds", "0")]
    [InlineData("add_diamonds", "-5")]
    [InlineData("add_diamonds", "1000000000")]
    [InlineData("add_keys", "many")]
    [InlineData("open_shop", "no_such_product")]
    [InlineData("sing", "")]
    public void One_that_promises_what_cannot_be_is_not_shown_and_stays_with_the_server(string action, string argument)
    {
        Start(Message("1", "Broken", action, argument), Message("2", "Fine"));
        OpenLobby();
        Assert.Equal(["Fine"], ReadAll());
        // Asks the server afresh. Message 2 was read and is gone, while the refused message 1 is
        // still listed.
        _game.Run(_game.Facade.GetBroadcastsProxy().LoadPersonalizedMessages);
        Assert.Equal(["1"], _game.Facade.GetBroadcastsProxy().GetPersonalizedMessages().Select(message => message.id));
    }

    [AvaloniaFact]
    public void One_with_a_text_that_nobody_wrote_is_not_shown()
    {
        Start(Message("1", "#nobody_wrote_this"));
        OpenLobby();
        Assert.Empty(ReadAll());
    }

    [AvaloniaFact]
    public void One_without_a_name_for_its_button_says_ok_and_one_without_words_is_not_shown()
    {
        // Message 1 has a valid present but no title. In message 2 the Replace empties
        // button_name, so its button has to fall back to the localized "#button_ok".
        Start(Message("1", "", "add_diamonds", "50"), Message("2", "Fine").Replace("#button_ok", ""));
        var before = Diamonds;
        OpenLobby();
        Assert.Contains("#button_ok".ToLocalized(_game.Facade), _game.Screen.Texts);
        Assert.Equal(["Fine"], ReadAll());
        // The present of a message that is not shown is not given in silence.
        Assert.Equal(before, Diamonds);
        _game.Run(_game.Facade.GetBroadcastsProxy().LoadPersonalizedMessages);
        Assert.Equal(["1"], _game.Facade.GetBroadcastsProxy().GetPersonalizedMessages().Select(message => message.id));
    }

    /// <summary>
    /// Builds one entry of the "messages" array. With two dollar signs only double braces are
    /// filled in, so single ones stay as JSON. The values go in unescaped, so a quote or backslash
    /// in an argument would break the JSON.
    /// </summary>
    private static string Message(string id, string title, string action = "", string argument = "") => $$"""
        { "type": "personalized_message", "id": "{{id}}", "payload": {
          "title": "{{title}}", "button_name": "#button_ok", "action_name": "{{action}}", "action_arg": "{{argument}}" } }
        """;

    private T? Saved<T>(string record) where T : class =>
        _game.Host.Files.GetFromFileOrNull<T>(Path.Combine(_game.Host.PlayerFolder, record));

    /// <summary>
    /// Joins the entries into the server's settings and then builds up the game. The window is
    /// loaded inactive, so it is visible only once a message is shown. The user id and token come
    /// from the server's own accounts, so that it knows the player who asks.
    /// </summary>
    private void Start(params string[] messages)
    {
        _game.ConnectServer($$"""{ "messages": [ {{string.Join(',', messages)}} ] }""");
        _game.Screen.Update();
        _game.Run(() => PreparedGame.Register(_game.Facade));
        _game.Run(() => PreparedEconomy.ShowTopMenu(_game.Facade));
        _game.Run(() => _game.Facade.LoadAndRegisterWindowIfNotPresent<UIPersonalizedMessageWindow>(
            "UIPersonalizedMessage", UIPersonalizedMessageWindowMediator.Name, _game.Host.Canvas, isActive: false));
        _game.Facade.RegisterProxy(new BroadcastsProxy(_game.Facade));
        _game.Facade.RegisterMediator(new SynchronizationWrapperMediator(_game.Facade));
        _game.Facade.RegisterCommand(new ShowLobbyStartupMessagesCommand(_game.Facade));
        var record = _game.Facade.GetGameStateMetadataProxy().proxyData;
        (record.userId, record.syncToken) = _game.Server.Accounts.Install();
    }

    /// <summary>
    /// Loads before it notifies, because the command shows what the proxy holds at that moment. The
    /// half second afterwards lets the first window appear.
    /// </summary>
    private void OpenLobby()
    {
        _game.Run(_game.Facade.GetBroadcastsProxy().LoadPersonalizedMessages);
        _game.Facade.SendNotification(ShowLobbyStartupMessagesCommand.Name);
        _game.RunFor(0.5);
    }

    /// <summary>Closes each message that appears, and tells their titles.</summary>
    private List<string> ReadAll()
    {
        // The same window serves message after message, so its title is read before the tap. The
        // second after the tap is for the closing and for the next message to appear. If nothing
        // is visible at the start, the list is empty.
        var window = _game.Facade.GetUIPersonalizedMessageWindowMediator().window;
        var titles = new List<string>();
        while (window.IsVisible)
        {
            titles.Add(window.title.Text!);
            _game.Screen.Tap("personal_message/close");
            _game.RunFor(1);
        }
        return titles;
    }
}
