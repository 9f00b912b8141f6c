namespace Storylamp.Game.Sync;

/// <summary>The record of an event for which the player collects something bit by bit. What they found on two devices adds up.</summary>
public interface ICollectionRecord : IGiftsRecord
{
    /// <summary>Names what is collected, and the event. For another one it begins anew.</summary>
    string Collection { get; }

    int Collected { get; set; }

    string IGiftsRecord.Worth => $"{Collected}";
}
