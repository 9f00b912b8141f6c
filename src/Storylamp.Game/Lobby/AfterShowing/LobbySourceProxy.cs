namespace Storylamp.Game.Lobby;

/// <summary>Why the lobby is about to be shown; forgotten once the steps after the showing have run.</summary>
public sealed class LobbySourceProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "LobbySourceProxy";

    public Source? currentSource;

    public enum Source
    {
        /// <summary>The new player's first questions were answered.</summary>
        SoftStart = 0,

        /// <summary>The game was started or reloaded.</summary>
        Startup = 1,

        /// <summary>A chapter was left.</summary>
        Book = 2,
    }
}
