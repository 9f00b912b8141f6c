/*
 * Plays one profile, "ada", on two or three games that share the first one's server, and checks
 * who keeps which progress when they sign in, read on, sign out or lose the line. Actions go
 * through the screen as a player's would, while results are read as diamonds and the chapter to
 * read. The games run only when a test advances them, so the order of the RunFor calls decides
 * which device reaches the server first. The helpers at the end build the recurring situations.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Backend.Settings;
using Storylamp.Backend.Synchronization;
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

/// <summary>Two devices of one player, or of two who claim to be the same.</summary>
public sealed class ProfileTests : IDisposable
{
    /// <summary>
    /// Without the present, signing in adds no diamonds, and the amounts below can be followed
    /// exactly. This game's server serves the others too, so faults for any device are set here.
    /// </summary>
    private readonly TestGame _first = new TestGame().LaunchAgain(settings: Device.WithoutPresentForSigningIn).ReachLobby();
    private readonly TestGame _second;

    /// <summary>
    /// Each test starts from here: the first device is signed in as "ada" with 140 diamonds and
    /// chapter 2 to read, the second is a new player with 100 diamonds and not signed in.
    /// </summary>
    public ProfileTests()
    {
        _second = new TestGame().LaunchBeside(_first).ReachLobby();
        _first.Play();
        _first.SignIn("ada", "lamplight");
    }

    /// <summary>
    /// The second goes first, since it still talks to the first one's server.
    /// </summary>
    public void Dispose()
    {
        _second.Dispose();
        _first.Dispose();
    }

    [AvaloniaFact]
    public void A_new_device_goes_on_where_the_other_one_is()
    {
        _second.SignIn("ada", "lamplight");
        Assert.Equal((140, 2), (_second.ReachLobby().Diamonds(), _second.ChapterToRead()));

        _second.FinishChapter(2);
        _second.RunFor(1);
        // The first device has not heard of the finished chapter and reads on in the same book.
        // Now each side has something the other lacks, and the player must be asked.
        ReadOnWithGift(_first);
        _first.RunUntil(() => _first.Screen.Texts.Contains("Which story goes on?"));
        Assert.Superset(new HashSet<string> { "This device", "Saved online" }, _first.Screen.Texts.ToHashSet());

        // A purchase, for one, waits for the choice.
        var upload = _first.Facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync();
        // Long enough for an upload that did not wait to finish; it is checked below that it has
        // not.
        _first.RunFor(30);
        // Who reads on where the question comes up, tapping at one place, gives up nothing.
        var choice = _first.Host.Buttons.GetButtonById("conflict/local")!.control;
        // A point near the lower edge of the button, worked out once. The later taps hit the same
        // spot whatever has opened there meanwhile, and must not confirm the choice.
        var place = choice.TranslatePoint(new Point(choice.Bounds.Width / 2, choice.Bounds.Height * 0.9), _first.Host.Canvas)!.Value;
        for (var tap = 0; tap < 4; tap++)
        {
            _first.Screen.Tap(place);
            _first.RunFor(1.8);
        }
        Assert.False(upload.IsCompleted);
        // Choosing takes two steps, the button and the confirmation; only then may the waiting
        // upload end.
        _first.Screen.Tap("conflict/local");
        _first.RunFor(1);
        _first.Screen.Tap("question/positive");
        Assert.True(_first.Run(() => upload));
    }

    [AvaloniaFact]
    public void A_name_typed_with_a_capital_is_the_same_profile()
    {
        // The trailing blank is meant as well: it has to be ignored like the capital.
        _second.SignIn("Ada ", "lamplight");
        Assert.Equal((140, 2), (_second.ReachLobby().Diamonds(), _second.ChapterToRead()));
    }

    /// <summary>
    /// The second device has 100 + 7 = 107 and the profile 140. Choosing one side gives both that
    /// amount; cancelling leaves each with its own.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", 107, 107)]
    [InlineData("conflict/server", 140, 140)]
    [InlineData("conflict/cancel", 107, 140)]
    public void Who_has_played_on_both_chooses(string choice, int second, int profile)
    {
        _second.BeginFirstBook();
        _second.FinishChapter(1);
        _second.EarnDiamonds(7);
        _second.SignIn("ada", "lamplight");
        _second.RunFor(1);
        _second.Screen.Tap(choice);
        _second.RunFor(1);
        // Cancelling gives up nothing and so is not followed by a confirmation.
        if (choice != "conflict/cancel")
            _second.Screen.Tap("question/positive");
        _second.RunFor(3);
        Assert.Equal(second, _second.Diamonds());

        // A fresh device has no progress to weigh against the profile, so what it shows after
        // signing in is what the server holds.
        using var third = new TestGame().LaunchBeside(_first).ReachLobby();
        third.SignIn("ada", "lamplight");
        Assert.Equal(profile, third.ReachLobby().Diamonds());
    }

    [AvaloniaFact]
    public void Whoever_chooses_the_progress_with_which_another_device_goes_on_meanwhile_gets_it_as_it_is_now()
    {
        _second.BeginFirstBook();
        _second.FinishChapter(1);
        _second.SignIn("ada", "lamplight");
        _second.RunFor(1);
        // Changes the profile from 140 to 145 while the second device still has the choice open.
        // Taking the server's side must bring the 145.
        _first.EarnDiamonds(5);
        _first.RunFor(20);
        _second.Screen.Tap("conflict/server");
        _second.RunFor(1);
        _second.Screen.Tap("question/positive");
        _second.RunFor(3);
        Assert.Equal(145, _second.ReachLobby().Diamonds());
    }

    /// <summary>
    /// Finishing chapter 3 on the second device makes chapter 4 the next. Taking the server's side
    /// brings that; keeping this device stays at chapter 2, and is asked about once more if chapter
    /// 3 was finished meanwhile.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", false, 2)]
    [InlineData("conflict/local", true, 2)]
    [InlineData("conflict/server", true, 4)]
    public void Whoever_chooses_while_the_other_device_goes_on_is_asked_again_only_if_something_unseen_would_be_lost_and_told_why(
        string choice, bool readsOn, int chapter)
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby().FinishChapter(2);
        _second.RunFor(1);
        ReadOnWithGift(_first);
        _first.RunUntil(() => _first.Screen.Texts.Contains("Which story goes on?"));
        // A change that is no progress: it alters the state on the server, but keeping this device
        // loses nothing by it, so the question must not return.
        _second.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _second.Announce(SynchronizationRequestConfig.Important());
        if (readsOn)
            _second.FinishChapter(3);
        _second.RunFor(1);
        Choose();
        // Only keeping this device can throw away the chapter read meanwhile; choosing the
        // server's side takes it along.
        var isLost = readsOn && choice == "conflict/local";
        Assert.Equal(isLost, _first.Screen.Texts.Any(text => text.StartsWith("Meanwhile the story has gone on", StringComparison.Ordinal)));
        // The first choice was refused with an explanation, so it has to be made again, now with
        // the new chapter in view.
        if (isLost)
            Choose();
        Assert.DoesNotContain("Which story goes on?", _first.Screen.Texts);
        Assert.Equal(chapter, _first.ChapterToRead());

        void Choose()
        {
            _first.RunFor(1);
            _first.Screen.Tap(choice);
            _first.RunFor(1);
            _first.Screen.Tap("question/positive");
            _first.RunFor(20);
        }
    }

    [AvaloniaFact]
    public void Nothing_is_given_up_that_the_player_has_not_seen()
    {
        _second.BeginFirstBook();
        _second.FinishChapter(1);
        _second.EarnDiamonds(7);
        _second.SignIn("ada", "lamplight");
        _second.RunFor(1);
        _first.EarnDiamonds(5);
        _first.RunFor(20);
        // The player first sees 140 and decides for this device, but the profile has 145 by then.
        // The question returns with that amount, and only the second answer counts.
        foreach (var seen in (string[])["140", "145"])
        {
            _second.RunUntil(() => _second.Screen.Texts.Contains(seen));
            _second.Screen.Tap("conflict/local");
            _second.RunFor(1);
            _second.Screen.Tap("question/positive");
            _second.RunFor(3);
        }
        // The second device's own 100 + 7, although it was asked twice.
        Assert.Equal(107, _second.ReachLobby().Diamonds());
    }

    [AvaloniaFact]
    public void Whoever_is_asked_before_signing_in_and_answers_by_key_can_type_the_profile_at_once()
    {
        _first.OpenSaveProgress();
        _first.Screen.Tap("settings/saveProgressPage/facebook");
        _first.RunFor(1);
        var yes = _first.Host.Buttons.GetButtonById("question/positive")!.control;
        // The loop stops as soon as the button has the focus; its limit keeps a lost focus from
        // hanging the test.
        for (var tab = 0; tab < 5 && !yes.IsFocused; tab++)
            _first.Screen.Press(PhysicalKey.Tab);
        // Presses Enter until the login is there, at most three times, with a pause before and
        // after each press.
        for (var press = 0; press < 3 && _first.Host.Buttons.GetButtonById("simulated_login/login") == null; press++)
        {
            _first.RunFor(1);
            _first.Screen.Press(PhysicalKey.Enter);
            _first.RunFor(1);
        }
        _first.RunFor(1);
        // Typed without a tap first, so the text arrives only if the profile field has the focus.
        _first.Screen.Type("eve");
        Assert.Equal("eve", _first.Host.Canvas.GetVisualDescendants().OfType<TextBox>().Single(field => field.Name == "ProfileField").Text);
    }

    [AvaloniaFact]
    public void Whoever_leaves_the_choice_can_sign_in_with_another_profile()
    {
        _second.BeginFirstBook();
        _second.FinishChapter(1);
        _second.SignIn("ada", "lamplight");
        // Leaves the choice open without signing in; the next lines must then get a login for
        // another profile and not the old question.
        _second.Screen.Tap("conflict/cancel");
        _second.RunFor(1);
        _second.Screen.Tap("settings/saveProgressPage/google");
        _second.EnterProfile("eve", "moth wing");
        _second.RunUntil(() => _second.Facade.GetGameStateMetadataProxy().GetSocialNetworkInfo()!.id == "eve");
    }

    [AvaloniaFact]
    public void Whoever_is_signed_in_gets_the_present_for_it_even_if_the_server_is_gone_then()
    {
        var presents = 0;
        // Subscribes before signing in, or the event could be missed.
        _second.Facade.GetSynchronizationWrapperMediator().onBindRewardCanBeClaimed += () => presents++;
        // The sign-in itself still works, but each upload of the full state fails. The present
        // must not depend on it.
        _first.Server.Faults.Add(new FaultSettings { Method = "setStateGzip", Status = 503 });
        _second.SignIn("eve", "moth wing");
        Assert.Equal(1, presents);
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_how_to_choose_a_password()
    {
        _second.OpenSaveProgress();
        _second.Screen.Tap("settings/saveProgressPage/google");
        _second.RunFor(1);
        Assert.EndsWith("chooses its password, of 8 letters or more", _second.Screen.Announced);
    }

    [AvaloniaFact]
    public void A_name_alone_opens_nothing_and_the_last_word_is_of_the_password()
    {
        _second.SignIn("ada", "candlelight");
        // The second wrong password ends in a message, while the first leaves the login open to
        // type again.
        _second.EnterProfile("ada", "moth wing");
        Assert.Equal("message/close", Assert.Single(_second.Screen.TappableButtons).Name);
        Assert.Contains(_second.Screen.Texts, text => text.StartsWith("This password was not accepted", StringComparison.Ordinal));
        // The amount of a new player: nothing of the profile has come over.
        Assert.Equal(100, _second.Diamonds());
    }

    [AvaloniaFact]
    public void Whoever_mistypes_the_password_is_told_and_types_only_that_again()
    {
        _second.SignIn("ada", "candlelight");
        _second.RunUntil(() => _second.Screen.Texts.Any(text => text.StartsWith("This password was not accepted", StringComparison.Ordinal)));
        // Typed straight away: the focus must be in the password field, and the name still filled
        // in.
        _second.Screen.Type("lamplight");
        _second.Screen.Tap("simulated_login/login");
        Assert.Equal(140, _second.ReachLobby().Diamonds());
    }

    [AvaloniaFact]
    public void Whose_page_goes_because_of_another_device_is_told_before_a_tap_can_reach_anything_else()
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby().FinishChapter(2);
        _second.RunFor(1);
        _first.OpenSaveProgress();
        // The first device learns of the other's chapter only when it talks to the server. This
        // flag gives it something to send that is not progress.
        _first.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _first.Announce(SynchronizationRequestConfig.Important());
        _first.RunUntil(() => _first.Screen.Texts.Any(text => text.StartsWith("You have gone on with another device", StringComparison.Ordinal)));
        _first.RunFor(1);
        Assert.Equal(3, _first.ChapterToRead());
        // With one button left to tap, a tap meant for the vanished page can do nothing but close
        // the message.
        Assert.Equal("message/close", Assert.Single(_first.Screen.TappableButtons).Name);
    }

    [AvaloniaFact]
    public void An_open_game_to_which_the_player_comes_back_has_the_other_devices_progress_before_it_gives_them_anything()
    {
        _first.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        // Leaves the game untouched for a while, so that it counts as left alone when the other
        // device reads on.
        _first.RunFor(45);
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby().FinishChapter(2);
        _second.RunFor(1);
        _first.RunFor(20);
        // Without anybody at the device the new chapter is not fetched, even after 20 seconds.
        Assert.Equal(2, _first.ChapterToRead());
        // Any sign of the player will do; Tab changes nothing in the progress.
        _first.Screen.Press(PhysicalKey.Tab);
        _first.RunUntil(() => _first.Screen.Texts.Any(text => text.StartsWith("You have gone on with another device", StringComparison.Ordinal)));
        Assert.Equal(3, _first.ChapterToRead());
    }

    [AvaloniaFact]
    public void A_password_that_came_too_early_is_asked_for_again()
    {
        // The first attempt is turned away for its timing, whatever the password is; Times = 1
        // lets the next one through.
        _first.Server.Faults.Add(new FaultSettings { Method = "bindGoogle2", Status = 429, Code = "TOO_MANY_GUESSES", Times = 1 });
        _second.SignIn("ada", "candlelight");
        _second.RunUntil(() => _second.Screen.Texts.Any(text => text.StartsWith("That didn't work", StringComparison.Ordinal)));
        _second.Facade.GetCommonMessagePanelMediator().CloseButtonPressed();
        _second.SignIn("ada", "lamplight");
        Assert.Equal(140, _second.ReachLobby().Diamonds());
    }

    [AvaloniaFact]
    public void Operators_see_every_player_once_with_their_devices_and_nobody_who_is_gone()
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby();
        using var report = new StringWriter();
        Assert.True(PlayerReport.Write(_first.Host.BackendFolder, "", report));
        // The second device had a player of its own before it joined the profile. That one must be
        // gone, which leaves a single line that counts both devices.
        Assert.EndsWith("2 device(s), profile ada", Assert.Single(report.ToString().Trim().Split('\n')));
    }

    [AvaloniaFact]
    public void A_silent_server_keeps_nobody_before_a_message_that_cannot_be_closed()
    {
        // The answer would take 1000 seconds; the failure has to be shown long before.
        _first.Server.Faults.Add(new FaultSettings { Method = "unBindSn", DelaySeconds = 1000 });
        _first.SignOut();
        _first.RunUntil(() => _first.Screen.Texts.Any(text => text.StartsWith("That didn't work", StringComparison.Ordinal)));
    }

    [AvaloniaFact]
    public void Whoever_signs_out_keeps_the_progress_here_and_there()
    {
        _first.SignOut();
        _first.RunUntil(() => _first.Screen.Texts.Any(text => text.Contains("stays with Google Play")));
        _first.EarnDiamonds(9);
        _first.RunFor(1);

        _second.SignIn("ada", "lamplight");
        // The 9 diamonds earned after signing out stay on this device, 140 + 9 = 149, while the
        // profile remains at 140.
        Assert.Equal((149, 140), (_first.Diamonds(), _second.ReachLobby().Diamonds()));
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_signs_out_where_another_device_has_read_on_reads_of_both(bool hasReadOn)
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby();
        if (hasReadOn)
            _second.FinishChapter(2);
        // Changes the profile in both cases, but by something that is no reading. Alone it must
        // not bring up the message about another device.
        _second.Facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed("lamps");
        _second.Announce(SynchronizationRequestConfig.Important());
        _second.RunFor(1);
        _first.SignOut();
        _first.RunFor(5);
        string[] messages = ["You have gone on with another device", "You are signed out"];
        var told = new List<string>();
        // Closes one message after the other and notes which of the two each one was, so that the
        // order can be checked as well.
        while (_first.Facade.GetCommonMessagePanelMediator().panel.IsVisible)
        {
            told.AddRange(messages.Where(message => _first.Screen.Texts.Any(text => text.StartsWith(message, StringComparison.Ordinal))));
            _first.Screen.Tap("message/close");
            _first.RunFor(2);
        }
        // The news of the other device comes first, then the sign-out; without the chapter only
        // the latter is left.
        Assert.Equal(hasReadOn ? messages : messages[1..], told);
        Assert.False(_first.Facade.GetSynchronizationWrapperMediator().IsLoggedIn());
        Assert.Equal(hasReadOn ? 3 : 2, _first.ChapterToRead());
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_signed_out_without_the_answer_is_told_so_as_soon_as_there_is_a_line(bool isLineGone)
    {
        // The server carries out the sign-out but its answer never arrives, so the device cannot
        // know how it ended.
        _first.Server.Faults.Add(new FaultSettings { Method = "unBindSn", LosesAnswer = true });
        // The state upload fails too, which takes away the other way of finding out.
        if (isLineGone)
            _first.Server.Faults.Add(new FaultSettings { Method = "setStateGzip", Offline = true });
        _first.SignOut();
        if (isLineGone)
        {
            _first.RunUntil(() => _first.Screen.Texts.Any(text => text.StartsWith("That didn't work", StringComparison.Ordinal)));
            _first.Server.Faults.Clear();
        }
        // Looks at the screen after each second, since a wrong message could come and go before
        // the right one. Being signed out by somebody else is never the reason here, and a failure
        // may be shown only while the line was gone.
        while (!_first.Screen.Texts.Any(text => text.Contains("stays with Google Play")))
        {
            _first.RunFor(1);
            Assert.DoesNotContain(_first.Screen.Texts, text => text.StartsWith("You've been signed out", StringComparison.Ordinal)
                || (!isLineGone && text.StartsWith("That didn't work", StringComparison.Ordinal)));
        }
        Assert.False(_first.Facade.GetSynchronizationWrapperMediator().IsLoggedIn());
        Assert.DoesNotContain(_first.Screen.Texts, text => text.Contains("is saved with"));
    }

    [AvaloniaFact]
    public void Whoever_is_signed_in_without_the_answer_gets_to_know_it_and_the_present()
    {
        var presents = 0;
        _second.Facade.GetSynchronizationWrapperMediator().onBindRewardCanBeClaimed += () => presents++;
        _first.Server.Faults.Add(new FaultSettings { Method = "bindGoogle2", LosesAnswer = true });
        _second.SignIn("eve", "moth wing");
        // The fault has no limit, so repeated attempts in these 30 seconds lose their answers too.
        _second.RunFor(30);
        _first.Server.Faults.Clear();
        // Gives the device something to send once the line is back.
        _second.EarnDiamonds(1);
        _second.RunUntil(_second.Facade.GetSynchronizationWrapperMediator().IsLoggedIn);
        // One present, although the sign-in may have been tried more than once.
        Assert.Equal(1, presents);
    }

    [AvaloniaFact]
    public void Every_device_of_a_player_hears_that_somebody_else_took_their_profile()
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby();
        // The third device puts its own progress in the place of the profile's; both others then
        // have to be told.
        using var third = TakeProfile();
        HearOfIt(_first);
        HearOfIt(_second);
    }

    [AvaloniaFact]
    public void What_the_player_has_deleted_on_one_device_does_not_come_back_from_the_other()
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby();
        Assert.True(_second.Run(_second.Facade.GetSynchronizationWrapperMediator().DeleteUserDataAsync));
        // Makes the first device send to an account that is gone, which is how it finds out.
        _first.EarnDiamonds(9);
        _first.RunUntil(() => _first.Screen.Texts.Any(text => text.StartsWith("Your account is gone", StringComparison.Ordinal)));
        _first.RunFor(1);
        _first.Screen.Tap("message/close");
        _first.RunFor(20);
        // It is signed out but keeps its own progress, 140 + 9 = 149, and after 20 seconds has not
        // brought the profile back.
        Assert.Equal((false, 149), (_first.Facade.GetSynchronizationWrapperMediator().IsLoggedIn(), _first.Diamonds()));
        using var report = new StringWriter();
        PlayerReport.Write(_first.Host.BackendFolder, "", report);
        Assert.DoesNotContain("profile ada", report.ToString());
    }

    [AvaloniaFact]
    public void Whoever_is_not_signed_in_again_because_the_line_is_gone_is_told()
    {
        using var third = TakeProfile();
        HearOfIt(_first);
        _first.Server.Faults.Add(new FaultSettings { Method = "bindGoogle2", LosesAnswer = true });
        _first.RunFor(1);
        // Closing the message sets off a new sign-in by itself, and that is the one whose answer
        // gets lost.
        _first.Screen.Tap("message/close");
        _first.RunUntil(() => _first.Screen.Texts.Any(text => text.StartsWith("That didn't work", StringComparison.Ordinal)));
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_chose_the_accounts_story_gets_it_or_is_asked_again_when_the_answer_got_lost(bool readsOn)
    {
        ReadLines(_first, 10);
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby();
        _second.SignOut();
        _second.RunFor(5);
        _second.Screen.Tap("message/close");
        _second.RunFor(1);
        ReadLines(_first, 40);
        _second.EarnDiamonds(7);
        ReadLines(_second, 12);

        _second.SignIn("ada", "lamplight");
        _second.RunFor(1);
        _first.Server.Faults.Add(new FaultSettings { Method = "bindGoogle2", LosesAnswer = true });
        // Just 0.2 seconds, so that the first device can read on before the lost answer is
        // noticed.
        Choose(_second, "conflict/server", seconds: 0.2);
        if (readsOn)
            ReadLines(_first, 50);
        _second.RunUntil(() => _second.Screen.Texts.Any(text => text.StartsWith("That didn't work", StringComparison.Ordinal)));
        _first.Server.Faults.Clear();
        _second.RunFor(20);
        // A choice that came too late holds; otherwise it has to be made again.
        Assert.Equal(!readsOn, _second.Screen.Texts.Contains("Which story goes on?"));
        if (!readsOn)
            Choose(_second, "conflict/server");
        _second.RunFor(20);
        // Lets the first device exchange its state with the server, to see that the second one's
        // choice has changed nothing there.
        _first.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _first.Announce(SynchronizationRequestConfig.Important());
        _first.RunFor(20);
        var lines = readsOn ? 50 : 40;
        Assert.Equal((lines, 140, lines, 140), (LinesRead(_second), _second.Diamonds(), LinesRead(_first), _first.Diamonds()));
        Assert.True(_second.Facade.GetSynchronizationWrapperMediator().IsLoggedIn());
    }

    [AvaloniaFact]
    public void This_device_can_be_chosen_while_another_one_sends_again_and_again_since_it_hears_no_answer()
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby();
        // The server has the finished chapter, but the second device hears nothing of it and keeps
        // sending.
        WithoutAnswersTo("setPartialState", () => _second.FinishChapter(2));
        ReadOnWithGift(_first);
        _first.RunUntil(() => _first.Screen.Texts.Contains("Which story goes on?"));
        WithoutAnswersTo("setStateGzip", () => _second.EarnDiamonds(1));
        // Chosen once: uploads that only repeat what the player has already seen must not bring
        // the question back.
        Choose(_first, "conflict/local");
        _first.RunFor(20);
        Assert.DoesNotContain("Which story goes on?", _first.Screen.Texts);
        // This device's progress has won with 140 + 5 diamonds and chapter 2, over the chapter
        // that the second had finished.
        Assert.Equal((145, 2), (_first.Diamonds(), _first.ChapterToRead()));

        // Runs the second device for a minute so that its repeated uploads happen while the fault
        // lasts, then restores the line.
        void WithoutAnswersTo(string method, Action play)
        {
            _first.Server.Faults.Add(new FaultSettings { Method = method, LosesAnswer = true });
            play();
            _second.RunFor(60);
            _first.Server.Faults.Clear();
        }
    }

    [AvaloniaTheory]
    [InlineData(0, false)]
    [InlineData(5, true)]
    public void What_was_given_up_on_one_device_is_no_question_on_the_other_unless_that_has_more_since(int earned, bool isAsked)
    {
        ReadLines(_first, 10);
        using var third = TakeProfile();
        ReadLines(_first, 12);
        if (earned > 0)
            _first.EarnDiamonds(earned);
        HearOfIt(_first);
        _first.RunFor(1);
        // Closing the message signs the device in again, and this is where the question may come
        // up.
        _first.Screen.Tap("message/close");
        _first.RunFor(20);
        Assert.Equal(isAsked, _first.Screen.Texts.Contains("Which story goes on?"));
        Assert.Equal(isAsked ? 12 : 0, LinesRead(_first));
    }

    [AvaloniaFact]
    public void Nor_is_it_where_both_were_signed_in()
    {
        _second.SignIn("ada", "lamplight");
        _second.ReachLobby().FinishChapter(2);
        _second.RunFor(1);
        ReadOnWithGift(_first);
        _first.RunUntil(() => _first.Screen.Texts.Contains("Which story goes on?"));
        // Gives up the chapter that the second device has read.
        Choose(_first, "conflict/local");
        _first.RunFor(20);
        _second.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _second.Announce(SynchronizationRequestConfig.Important());
        _second.RunUntil(() => _second.Screen.Texts.Any(text => text.StartsWith("You have gone on with another device", StringComparison.Ordinal)));
        // The second device takes over 145 diamonds and chapter 2 with a mere message, though it
        // had been at chapter 3 itself.
        Assert.Equal((145, 2), (_second.Diamonds(), _second.ChapterToRead()));
    }

    /// <summary>
    /// A device hears that it was signed out only in an exchange with the server, so this sends a
    /// change that costs no progress and waits for the message.
    /// </summary>
    private static void HearOfIt(TestGame device)
    {
        device.Announce(SynchronizationRequestConfig.Important());
        device.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        device.RunUntil(() => device.Screen.Texts.Any(text => text.StartsWith("You've been signed out", StringComparison.Ordinal)));
    }

    /// <summary>Another player's device, with which the profile goes on.</summary>
    private TestGame TakeProfile()
    {
        // Plays on its own before signing in, so that there is a conflict, and settles it in
        // favour of this device. The caller has to dispose of the game, and before the first one,
        // whose server it uses.
        var third = new TestGame().LaunchBeside(_first).ReachLobby();
        third.Play();
        third.SignIn("ada", "lamplight");
        third.RunFor(1);
        third.Screen.Tap("conflict/local");
        third.RunFor(1);
        third.Screen.Tap("question/positive");
        third.RunFor(3);
        return third;
    }

    /// <summary>In the book that the other device reads, too.</summary>
    private static void ReadOnWithGift(TestGame device)
    {
        // Sets a story state that the other device does not have, and adds 5 diamonds: 145 on a
        // device that had 140.
        BookProgressUtility.SetStoryStateFor(
            device.Facade, WholeGame.PresentedBook, new StoryStateJsonDataVO { stateJson = """{"turn":3}""" }, null);
        device.EarnDiamonds(5);
    }

    /// <summary>
    /// Answers the open question and confirms it, with a second before each tap for the window to
    /// come up. The last parameter is the time that the game runs on afterwards; a short one lets a
    /// test act before the server's answer is dealt with.
    /// </summary>
    private static void Choose(TestGame device, string choice, double seconds = 3)
    {
        device.RunFor(1);
        device.Screen.Tap(choice);
        device.RunFor(1);
        device.Screen.Tap("question/positive");
        device.RunFor(seconds);
    }

    /// <summary>Reads the second chapter up to a line, without an answer, and lets the server know.</summary>
    private static void ReadLines(TestGame device, int lines)
    {
        // The line is stored twice, in the story's state and as the count that LinesRead returns,
        // and both must agree. For 10 lines the state is {"turn":0,"line":10}; turn stays 0 as no
        // answer was given.
        BookProgressUtility.SetStoryStateFor(
            device.Facade, WholeGame.PresentedBook, new StoryStateJsonDataVO { stateJson = $$"""{"turn":0,"line":{{lines}}}""" },
            new CurrentChapterCustomStateVO { linesRead = lines });
        BookProgressUtility.SetChapterProgressFor(
            device.Facade, WholeGame.PresentedBook, new BookProgressCurrentChapterVO { chapterNumber = 2, hasAlreadyStarted = true });
        device.Facade.GetGameStateMetadataProxy().UpdateLastRead(WholeGame.PresentedBook);
        // The changes above are local until they are announced, and the second after it lets them
        // reach the server.
        device.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
        device.RunFor(1);
    }

    /// <summary>
    /// A book without a stored state counts as 0 lines, as after taking over a story that has not
    /// recorded any.
    /// </summary>
    private static int LinesRead(TestGame device) =>
        BookProgressUtility.GetCustomStateFor(device.Facade, WholeGame.PresentedBook)?.linesRead ?? 0;
}
