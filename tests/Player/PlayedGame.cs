using Storylamp.Game.Story;

namespace Storylamp.Play.Tests;

internal static class PlayedGame
{
    /// <summary>Whether a chapter is open.</summary>
    public static bool IsReading(this TestGame game) =>
        game.Facade.HasProxy(CurrentGameStateProxy.Name) && game.Facade.GetCurrentGameStateProxy().IsChapter();

    /// <summary>Where in a story the player is, or else what is offered.</summary>
    public static object FindPlace(this TestGame game) =>
        game.IsReading() && game.Facade.GetInkStoryStateProxy().state.currentStateData is { } line
            ? line
            : string.Join(' ', game.Screen.TappableButtons.Select(button => button.Name));
}
