namespace Storylamp.Game.Lobby;

/// <summary>The preview of all books but those of the exclusive collection.</summary>
public sealed class PlayBookPreviewWindowMediator(PlayBookPreviewWindow window, IFacade facade)
    : BookPreviewMediator(Name, "MoreBooksInSeriesPlayBookPreviewMediator", window, facade)
{
    public const string Name = "PlayBookPreviewWindowMediator";
    public const string OnPreviewWindowClosed = "OnPreviewWindowClosed";

    public override void Close(Action? onComplete = null)
    {
        base.Close(onComplete);
        SendNotification(OnPreviewWindowClosed);
    }
}
