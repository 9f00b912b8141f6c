/*
 * Reads the desktop's animation setting once over the session bus and sets the tweens to calm if
 * it is off. The question runs outside the game loop, and the answer is applied in the task that
 * the loop started.
 */
using Storylamp.Game.Core;
using Tmds.DBus.Protocol;

namespace Storylamp;

/// <summary>Asks the desktop whether the player wants its animations. One that cannot tell has them.</summary>
internal static class LinuxMotion
{
    private const string Service = "org.freedesktop.portal.Desktop";

    public static void Follow(GameHost host) => host.Loop.Start(async () =>
    {
        try
        {
            // If the question fails, the assignment is never reached, and IsCalm keeps the value
            // it had.
            host.Tweens.IsCalm = !await host.Loop.Outside(HasAnimations);
        }
        catch (Exception exception) when (exception is DBusExceptionBase or InvalidOperationException)
        {
            // Many desktops have no such service.
        }
    });

    private static async Task<bool> HasAnimations()
    {
        using var bus = new DBusConnection(DBusAddress.Session ?? throw new InvalidOperationException("There is no session bus."));
        await bus.ConnectAsync();
        return await Ask(bus);
    }

    private static Task<bool> Ask(DBusConnection bus)
    {
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, "/org/freedesktop/portal/desktop", "org.freedesktop.portal.Settings", "Read", "ss");
        writer.WriteString("org.gnome.desktop.interface");
        writer.WriteString("enable-animations");
        return bus.CallMethodAsync(writer.CreateMessage(), (message, _) =>
        {
            // The answer may be wrapped in further variants, so they are peeled off first. A
            // variant holding false gives false here, and IsCalm becomes true; anything but a
            // truth value counts as having animations.
            var value = message.GetBodyReader().ReadVariantValue();
            while (value.Type == VariantValueType.Variant)
                value = value.GetVariantValue();
            return value.Type != VariantValueType.Bool || value.GetBool();
        });
    }
}
