using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>Shows the player's messages when the lobby opens, one after another and at most three.</summary>
public sealed class ShowLobbyStartupMessagesCommand : SimpleCommand
{
    public const string Name = "ShowLobbyStartupMessagesCommand";

    private const int MaxMessages = 3;

    private readonly PersonalizedMessageBroadcastHandler _handler;

    /// <summary>
    /// Each player's messages of this run. The list may still hold them when the server could not be told or asked, and
    /// no present is given twice.
    /// </summary>
    private readonly HashSet<(string? UserId, string MessageId)> _shown = [];

    private Task _running = Task.CompletedTask;

    public ShowLobbyStartupMessagesCommand(IFacade facade)
        : base(facade)
    {
        _handler = new PersonalizedMessageBroadcastHandler(facade, shouldConsumeBroadcast: true);
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.StartupMessages, _ =>
            facade.GetAfterShowingStepsProxy().ShowInTurn(() =>
            {
                SendNotification(Name);
                return facade.host.Loop.Until(
                    () => _running.IsCompleted || facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
            }, isOwed: true));
    }

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (_running.IsCompleted)
            facade.host.Loop.Start(() => _running = ShowMessages());
    }

    private async Task ShowMessages()
    {
        var userId = facade.GetGameStateMetadataProxy().GetUserId();
        var count = 0;
        foreach (var message in facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(_handler.broadcastType).ToList())
        {
            if (count == MaxMessages)
                return;
            if (!_shown.Add((userId, message.id)))
                continue;
            try
            {
                if (await _handler.TryShow(message))
                    count++;
                else
                    _shown.Remove((userId, message.id));
            }
            catch (OperationCanceledException)
            {
                // The lobby is gone; the next one shows it again.
                _shown.Remove((userId, message.id));
                return;
            }
            await facade.host.Loop.NextFrame();
        }
    }
}
