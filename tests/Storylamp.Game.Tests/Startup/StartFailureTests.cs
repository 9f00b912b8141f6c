/*
 * Breaks the start at different points, namely a part that throws, a refused or silent server, an
 * old version and a failing login, and checks what the player is shown and whether the next try
 * reaches the lobby. Faults have no limit here, so they last until a test clears them, which has
 * to happen before the answer that starts the next try. AwaitError, AnswerError and
 * AssertReachesLobby carry the common steps.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Backend.Settings;
using Storylamp.Game.Content;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Startup;

/// <summary>Whatever keeps the game from starting, the player is told, and another try may succeed.</summary>
public sealed class StartFailureTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_part_that_cannot_be_made_leaves_a_screen_with_another_try()
    {
        var hasFailed = false;
        using var troublemaker = new NotificationObserver(_game.Facade, SplashLoadingWindowMediator.ShowInitialSplashEvent);
        troublemaker.onNotificationReceived += _ =>
        {
            // The flag is set while the exception's message is being built, so only the first
            // notification throws and the next try gets through.
            if (!hasFailed)
                throw new InvalidOperationException("broken " + (hasFailed = true));
        };
        _game.LaunchAgain();
        _game.RunUntil(() => _game.Host.Buttons.GetButtonById("failure/restart") != null);
        // Pressed without a Tab or a tap before it, so the restart button must have the focus
        // already.
        _game.Screen.Press(PhysicalKey.Enter);
        AssertReachesLobby();
    }

    [AvaloniaFact]
    public void Another_try_keeps_what_was_downloaded_unless_the_player_wants_it_afresh()
    {
        _game.Listen(ClearBundlesCacheCommand.ClearBundlesCache);
        _game.LaunchAgain(settings: """{ "faults": [ { "method": "getChangedPublishedBundles", "status": 400, "code": "GONE" } ] }""");
        AnswerError();
        // A plain new try must not empty the cache.
        Assert.Empty(_game.Heard);
        // Declining leads to a second question, whose positive answer empties the cache and tries
        // again. The faults go before that answer, or the new try would fail too.
        AnswerError("question/negative");
        _game.Server.Faults.Clear();
        _game.Screen.Tap("question/positive");
        AssertReachesLobby();
        Assert.Single(_game.Heard);
    }

    /// <summary>Whoever starts here for the first time may have progress on the server: that is no reason to begin anew.</summary>
    [AvaloniaTheory]
    [InlineData("*")]
    [InlineData("install")]
    public void A_server_that_keeps_silent_is_given_up_within_half_a_minute(string method)
    {
        // The delay is far longer than the test runs, so the method in effect never answers. "*"
        // silences all methods, "install" just that one.
        _game.LaunchAgain(settings: $$"""{ "faults": [ { "method": "{{method}}", "delaySeconds": 10000 } ] }""");
        AwaitError(withinSeconds: 30);
        _game.Server.Faults.Clear();
        // Answers by keys alone: after Escape, Space must still lead to another try.
        _game.Screen.Press(PhysicalKey.Escape);
        _game.Screen.Press(PhysicalKey.Space);
        AssertReachesLobby();
    }

    [AvaloniaTheory]
    [InlineData("getBroadcasts")]
    [InlineData("getPersonalizedMessages")]
    public void What_the_game_can_do_without_holds_it_up_no_longer(string method)
    {
        // The same silence as above, but for a call the start can do without: the lobby must come
        // with no question answered.
        _game.LaunchAgain(settings: $$"""{ "faults": [ { "method": "{{method}}", "delaySeconds": 10000 } ] }""");
        AssertReachesLobby(withinSeconds: 30);
    }

    [AvaloniaFact]
    public void A_game_that_is_too_old_names_the_version_that_it_takes()
    {
        _game.Listen(ApplicationEvents.InitializeAndLoadLobby);
        _game.LaunchAgain(minimumVersion: "1.0.1");
        _game.RunUntil(() => _game.Screen.Texts.Any(text => text.Contains("update to 1.0.1")));
        // Five more seconds show that the start stays held, not merely that it is late.
        _game.RunFor(5);
        Assert.Empty(_game.Heard);
    }

    /// <summary>
    /// A refused login must be reported within a second, a silent one within 32, which leaves room
    /// for a timeout.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, 1)]
    [InlineData(true, 32)]
    public void A_login_that_fails_or_never_ends_can_be_tried_again(bool isSilent, double withinSeconds)
    {
        var session = new UnwillingSession { IsSilent = isSilent };
        _game.Listen(ApplicationEvents.ErrorLoadingLobby, ApplicationEvents.InitializeAndLoadLobby);
        _game.LaunchAgain(platform => platform with { Session = session });
        // Waits for the loading to begin first, so that the limit in the next line measures the
        // login and not the launch.
        _game.RunUntil(() => _game.Heard.Contains(ApplicationEvents.InitializeAndLoadLobby));
        _game.RunUntil(() => _game.Heard.Contains(ApplicationEvents.ErrorLoadingLobby), withinSeconds);
        AwaitError();
        (session.IsSilent, session.IsWilling) = (false, true);
        // The retry uses the same session object, which by now answers and gives back the id it
        // was given.
        _game.Screen.Tap("question/positive");
        AssertReachesLobby();
    }

    /// <summary>
    /// Waits until the error offers another try, then one more second before the caller answers it.
    /// </summary>
    private void AwaitError(double withinSeconds = 60)
    {
        _game.RunUntil(() => _game.Screen.Texts.Contains("Try again"), withinSeconds);
        _game.RunFor(1);
    }

    private void AnswerError(string button = "question/positive")
    {
        AwaitError();
        _game.Screen.Tap(button);
        _game.RunFor(1);
    }

    /// <summary>
    /// Uses its own observer instead of Listen, so the lists in Heard that some tests count stay as
    /// they are. It subscribes when called, so a lobby reported earlier does not count.
    /// </summary>
    private void AssertReachesLobby(double withinSeconds = 60)
    {
        var isComplete = false;
        using var observer = new NotificationObserver(_game.Facade, OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        observer.onNotificationReceived += _ => isComplete = true;
        _game.RunUntil(() => isComplete, withinSeconds);
    }

    /// <summary>
    /// Fails the login in one of two ways: silent, it never delivers the device id; unwilling, it
    /// names another user than the one set. Both can be switched while the game runs.
    /// </summary>
    private sealed class UnwillingSession : IPlatformSession
    {
        private string _userId = "";

        public bool IsSilent { get; set; }

        public bool IsWilling { get; set; }

        public void Start(QeltServiceParams parameters)
        {
        }

        /// <summary>
        /// Nobody completes the new source, so whoever awaits its task waits for good.
        /// </summary>
        public Task<string> GetOpenUDIDAsync() => IsSilent ? new TaskCompletionSource<string>().Task : Task.FromResult("device");

        public void SetUserId(string userId) => _userId = userId;

        public string GetAdvertisingId() => "";

        /// <summary>
        /// While unwilling, the answer differs from the id passed to SetUserId.
        /// </summary>
        public string GetCurrentUserId() => IsWilling ? _userId : "somebody else";

        public void ReportAd(string name, IReadOnlyDictionary<string, object?> parameters)
        {
        }

        public Task<string> CheckIntegrationAsync() => Task.FromResult("");
    }
}
