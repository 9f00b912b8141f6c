using Storylamp.Engine.Loop;

namespace Storylamp.Game.Core;

/// <summary>What parts of the game often do with the facade, beside its typed accessors.</summary>
public static class FacadeHelpers
{
    public static void RemoveProxyIfExists(this IFacade facade, string proxyName)
    {
        if (facade.HasProxy(proxyName))
            facade.RemoveProxy(proxyName);
    }

    public static void RemoveMediatorIfExists(this IFacade facade, string mediatorName)
    {
        if (facade.HasMediator(mediatorName))
            facade.RemoveMediator(mediatorName);
    }

    /// <inheritdoc cref="IFacade.ChangeTogether{T}"/>
    public static void ChangeTogether(this IFacade facade, Action change) => facade.ChangeTogether(() =>
    {
        change();
        return true;
    });

    /// <summary>The frame loop, which runs routines for objects that nobody else moves.</summary>
    public static FrameLoop GetRoutineRunner(this IFacade facade) => facade.host.Loop;

    /// <summary>Waits for the next notification of a name; for ever, if none comes.</summary>
    public static async Task<INotification> WaitForNotification(this IFacade facade, string notificationName)
    {
        var received = new TaskCompletionSource<INotification>();
        using var observer = new NotificationObserver(facade, notificationName);
        observer.onNotificationReceived += notification => received.TrySetResult(notification);
        return await received.Task;
    }
}
