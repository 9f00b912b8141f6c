using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Harness;

/// <summary>What a player does on a device that the server should hear of.</summary>
internal static class Device
{
    /// <summary>Signing in brings no diamonds then: they tell whose progress it is.</summary>
    public const string WithoutPresentForSigningIn = """{ "remoteConfig": { "bind_reward": { "rewardDiamonds": 0, "rewardKeys": 0 } } }""";

    public static int Diamonds(this TestGame game) => game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public static TestGame ReachLobby(this TestGame game)
    {
        game.RunUntil(() => game.Facade.HasProxy(SynchronizeGameProgressProxy.Name)
            && game.Facade.GetSynchronizeGameProgressProxy().progressSynchronized);
        game.RunFor(1);
        return game;
    }

    /// <summary>Belongs to the other device's player without a profile, as a copy of that device does.</summary>
    public static void PassFor(this TestGame game, TestGame other) =>
        game.Host.Preferences.Set("device_secret", new DeviceIdStorage(other.Host.Preferences).GetSecret());

    /// <summary>Earns 40 diamonds and finishes the first chapter, and lets the server know.</summary>
    public static void Play(this TestGame game)
    {
        game.BeginFirstBook();
        game.EarnDiamonds(40);
        game.FinishChapter(1);
        game.RunFor(1);
    }

    /// <summary>Ends the first launch, after which the player counts as one who has played.</summary>
    public static void BeginFirstBook(this TestGame game) =>
        game.Facade.GetPlayerPlaythroughProgressProxy().SetAlreadyLaunchedAndChosenFirstBook();

    public static void EarnDiamonds(this TestGame game, int amount)
    {
        game.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(amount, "test", AddCurrencyObjectId.AdReward);
        game.Announce(SynchronizationRequestConfig.Important());
    }

    public static void SpendDiamonds(this TestGame game, int amount)
    {
        game.Facade.GetPlayerMonetaryDataProxy().ConsumeDiamonds(amount, ConsumeCurrencyObjectId.Outfit, out _);
        game.Announce(SynchronizationRequestConfig.Important());
    }

    public static void FinishChapter(this TestGame game, int number)
    {
        game.Facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalChapterPlayed();
        BookProgressUtility.SetChapterProgressFor(
            game.Facade, WholeGame.PresentedBook, new BookProgressCurrentChapterVO { chapterNumber = number + 1 });
        game.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
    }

    public static int ChapterToRead(this TestGame game) =>
        BookProgressUtility.GetChapterProgressFor(game.Facade, WholeGame.PresentedBook)?.chapterNumber ?? 1;

    public static void OpenSaveProgress(this TestGame game)
    {
        game.Facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Settings);
        game.RunFor(1);
        game.Screen.Tap("settings/saveProgress");
        game.RunFor(1);
    }

    /// <summary>Binds the progress to a profile, up to whatever is asked next.</summary>
    public static void SignIn(this TestGame game, string profile, string password)
    {
        game.OpenSaveProgress();
        game.Screen.Tap("settings/saveProgressPage/google");
        game.EnterProfile(profile, password);
    }

    /// <summary>Asks to be signed out, and says yes.</summary>
    public static void SignOut(this TestGame game)
    {
        game.OpenSaveProgress();
        game.Screen.Tap("settings/saveProgressPage/logOut");
        game.RunFor(1);
        game.Screen.Tap("question/positive");
    }

    public static void EnterProfile(this TestGame game, string profile, string password)
    {
        game.RunUntil(() => game.Host.Buttons.GetButtonById("simulated_login/login") != null);
        game.Screen.Type(profile);
        game.Screen.Press(Avalonia.Input.PhysicalKey.Tab);
        game.Screen.Type(password);
        game.Screen.Tap("simulated_login/login");
        Assert.Null(game.Host.Buttons.GetButtonById("simulated_login/login"));
        game.RunFor(2);
    }

    public static void Announce(this TestGame game, SynchronizationRequestConfig request) =>
        game.Facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, request);
}
