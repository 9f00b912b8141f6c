namespace Storylamp.Game.Platform;

/// <summary>Where the system shows the messages of all programs.</summary>
public interface INotificationTray
{
    /// <summary>The player has clicked a message. Raised on the game's thread.</summary>
    event Action<QeltNotification>? Clicked;

    void Show(QeltNotification notification);
}
