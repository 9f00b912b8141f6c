using Storylamp.Game.Ui;

// Whoever has the host finds its screen, and Core need not know of it.
namespace Storylamp.Game.Core;

/// <summary>What the interface keeps for each running game.</summary>
public static class ScreenOfHost
{
    extension(GameHost host)
    {
        /// <summary>What the player sees; made when first asked for, so that a game without a window needs none.</summary>
        public CommonCanvas Canvas => host.Keep(() => new CommonCanvas(host.Tweens));

        /// <summary>Makes views by the names of their templates.</summary>
        public WindowTemplates Windows => host.Keep(() => new WindowTemplates());

        /// <summary>The buttons with an id that are shown now.</summary>
        public IdentifiedButtons Buttons => host.Keep(() => new IdentifiedButtons());
    }
}
