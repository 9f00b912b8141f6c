namespace Storylamp.Game.Core;

/// <summary>Carries out <see cref="IFacade.ChangeTogether"/>.</summary>
internal sealed class JointChange(GameHost host, IView view)
{
    private List<INotification>? _held;

    public T Make<T>(Func<T> change)
    {
        if (typeof(Task).IsAssignableFrom(typeof(T)))
            throw new ArgumentException("Records that change together change at once: the action cannot wait.", nameof(change));
        if (_held != null)
            return change();
        var held = _held = [];
        T result;
        host.Files.Begin();
        try
        {
            result = change();
            host.Files.Commit();
        }
        catch
        {
            host.Files.Cancel();
            throw;
        }
        finally
        {
            _held = null;
        }
        // The change holds already: a listener's fault must not keep the others from hearing of it.
        held.ForEach(notification => view.NotifyEach(notification, host.Try));
        return result;
    }

    /// <summary>Keeps a notification back while a change is being made.</summary>
    public bool TryHold(INotification notification)
    {
        _held?.Add(notification);
        return _held != null;
    }
}
