namespace Storylamp.Game.Core;

/// <summary>
/// One long-lived instance for each notification name: it may run many times, and its fields keep their values.
/// </summary>
public interface ICommand
{
    string executeOnNotification { get; }

    void InitializeNotifier();

    void Execute(INotification notification);
}
