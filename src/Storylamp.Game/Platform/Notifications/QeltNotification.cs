namespace Storylamp.Game.Platform;

/// <summary>A message that the system shows outside the game.</summary>
public sealed record QeltNotification(int Id, string Title, string Subtitle, string Body, QeltNotificationTrigger Trigger)
{
    /// <summary>What the game wants to know again when the player opens the message.</summary>
    public IReadOnlyDictionary<string, string> DeveloperPayload { get; init; } = new Dictionary<string, string>();
}
