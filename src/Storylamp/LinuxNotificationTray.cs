/*
 * Sends notifications to the desktop over D-Bus and raises Clicked when the player activates one.
 * Show connects on first use, sends the message outside the game loop and files the notification
 * under the id that the desktop returns. The ActionInvoked signal brings that id back, and
 * OnClicked uses it to find the notification again.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Platform;
using Tmds.DBus.Protocol;

namespace Storylamp;

/// <summary>
/// Shows messages as every desktop on Linux does it, over the session's bus. Where there is no such bus, or nobody listens,
/// they are not seen.
/// </summary>
internal sealed class LinuxNotificationTray(GameHost host) : INotificationTray
{
    private const string Service = "org.freedesktop.Notifications";
    private const string Path = "/org/freedesktop/Notifications";

    /// <summary>What a click on the message itself is called.</summary>
    private const string DefaultAction = "default";

    /// <summary>
    /// Keyed by the desktop's id; an entry leaves when it is clicked, so one notification raises
    /// Clicked at most once.
    /// </summary>
    private readonly Dictionary<uint, QeltNotification> _shown = [];
    private DBusConnection? _bus;

    public event Action<QeltNotification>? Clicked;

    public void Show(QeltNotification notification) => host.Loop.Start(async () =>
    {
        try
        {
            // The field is set only after Connect succeeds, so after a failure the next
            // notification tries to connect again.
            _bus ??= await host.Loop.Outside(Connect);
            _shown[await host.Loop.Outside(() => Notify(_bus, notification))] = notification;
        }
        catch (Exception exception) when (exception is DBusExceptionBase or InvalidOperationException)
        {
            Ovrix.LogWarning($"The system shows no notifications: {exception.Message}");
        }
    });

    private static Task<uint> Notify(DBusConnection bus, QeltNotification notification)
    {
        using var writer = bus.GetMessageWriter();
        // The writes below must keep to this signature in order and type: string, unsigned number,
        // three strings, string array, dictionary, number.
        writer.WriteMethodCallHeader(Service, Path, Service, "Notify", "susssasa{sv}i");
        writer.WriteString("Storylamp");
        writer.WriteUInt32(0);
        writer.WriteString("");
        writer.WriteString(notification.Title);
        // An empty subtitle or body is left out, so that no blank line stands in its place.
        writer.WriteString(string.Join('\n', new[] { notification.Subtitle, notification.Body }.Where(text => text.Length > 0)));
        writer.WriteArray(new[] { DefaultAction, "" });
        writer.WriteDictionary(Array.Empty<KeyValuePair<string, VariantValue>>());
        writer.WriteInt32(-1);
        return bus.CallMethodAsync(writer.CreateMessage(), (message, _) => message.GetBodyReader().ReadUInt32());
    }

    private async Task<DBusConnection> Connect()
    {
        var bus = new DBusConnection(DBusAddress.Session ?? throw new InvalidOperationException("There is no session bus."));
        await bus.ConnectAsync();
        // The handler posts to the loop, so that OnClicked runs there and not where the connection
        // reads its messages.
        await bus.WatchSignalAsync(
            Service, Path, Service, "ActionInvoked", (message, _) => message.GetBodyReader().ReadUInt32(),
            signal => host.Loop.Post(() => OnClicked(signal.Value)), ObserverFlags.None);
        return bus;
    }

    private void OnClicked(uint id)
    {
        // The signal also tells of other programs' notifications; an id that is not in the table
        // is ignored.
        if (_shown.Remove(id, out var notification))
            Clicked?.Invoke(notification);
    }
}
