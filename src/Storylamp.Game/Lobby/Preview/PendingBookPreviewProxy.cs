namespace Storylamp.Game.Lobby;

/// <summary>The book whose preview opens as soon as the lobby is shown.</summary>
public sealed class PendingBookPreviewProxy : Proxy
{
    public const string Name = "PendingBookPreviewProxy";

    public PendingBookPreviewProxy(string fullBookId, IFacade facade)
        : base(Name, facade)
    {
        data = fullBookId;
    }

    public string fullBookId => (string)data!;
}
