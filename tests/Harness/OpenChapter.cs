using Storylamp.Gallery;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Harness;

/// <summary>A game in the first chapter of "Mooring Lights", with all its windows, where the first line is written.</summary>
internal static class OpenChapter
{
    public static TestGame Start()
    {
        var game = new TestGame();
        game.Screen.Update();
        game.Run(() => PreparedStage.PlayChapter(game.Facade));
        game.RunUntil(() => game.Facade.GetStoryBlockedReasonOrNull() == DialogueLineCmdData.CmdName);
        game.RunUntil(() => game.Facade.GetStoryBlockedReasonOrNull() == null);
        return game;
    }

    public static bool IsShown(this TestGame game, string buttonId) => game.Host.Buttons.GetButtonById(buttonId) != null;
}
