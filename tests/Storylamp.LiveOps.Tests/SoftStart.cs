using Avalonia;
using Avalonia.Input;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Tests.LiveOps;

/// <summary>The first evening in a test, with a small catalogue.</summary>
internal static class SoftStart
{
    /// <summary>The step to which the player comes back from the first book, in the script that comes with the game.</summary>
    public const int AfterBook = 10;

    private static readonly Point Anywhere = new(540, 1100);

    /// <summary>Starts the game and waits until the player can do something.</summary>
    public static TestGame StartEvening(this TestGame game, string? settings = null)
    {
        game.Listen("LoadFirstChosenLandingBookCommand", "OnLobbyLoadedEvent");
        game.LaunchAgain(settings: settings ?? WholeGame.ShippedSettings);
        game.Publish("lobby_book_lists/v2/en", TestBooks.Files(TestBooks.List(
            TestBooks.Book("orchard1", groups: ("#lobby_category_fantasy", 1)), TestBooks.Book("velvet1", groups: ("#lobby_category_spicy", 1)),
            TestBooks.Book("ml1", groups: ("#lobby_category_sweet", 1)))));
        game.RunUntil(() => game.IsInEvening() || game.Heard.Count > 0);
        return game;
    }

    public static bool IsInEvening(this TestGame game) =>
        game.Host.Canvas.uiRoot.Children.OfType<UISoftStartWindow>().Any(window => window.IsVisible);

    /// <summary>Does what the current step asks for, and waits until that is done.</summary>
    public static void DoStep(this TestGame game, SoftStartGenre genre = SoftStartGenre.Sweet, int answer = 1)
    {
        var evening = game.Facade.GetSoftStartProxy();
        var (step, type) = (evening.proxyData.softStartStepId, evening.GetStep().type);
        game.RunFor(type == SoftStartStepType.Message ? 4 : 1.5);
        switch (type)
        {
            case SoftStartStepType.ScratchSurface:
                game.Screen.Press(PhysicalKey.Enter);
                break;
            case SoftStartStepType.Message:
                game.Screen.Tap(Anywhere);
                break;
            case SoftStartStepType.Dressup:
                game.TapAll("dressup/polo", "dressup/jeans", "dressup/confirm");
                break;
            case SoftStartStepType.GenreSelection:
                game.TapAll("genres/" + genre.ToString().ToLowerInvariant());
                break;
            case SoftStartStepType.Reward:
                game.TapAll("reward/collect");
                break;
            case SoftStartStepType.Choice:
                game.TapAll($"answers/answer{answer}");
                break;
        }
        game.RunUntil(() => evening.proxyData.softStartStepId != step || evening.IsCompleted());
    }

    /// <summary>Goes home from the first story, to Glim.</summary>
    public static void GoHome(this TestGame game)
    {
        game.Facade.SendNotification(ApplicationEvents.InitializeAndLoadLobby);
        game.RunUntil(game.IsInEvening);
    }

    public static void DoStepsTo(this TestGame game, int step, int answer = 1)
    {
        while (game.Facade.GetSoftStartProxy().proxyData.softStartStepId < step)
            game.DoStep(answer: answer);
    }

    private static void TapAll(this TestGame game, params string[] buttons)
    {
        foreach (var button in buttons)
            game.Screen.Tap(game.Screen.TappableButtons.Single(shown => shown.Name == "first_evening/" + button).Button);
    }
}
