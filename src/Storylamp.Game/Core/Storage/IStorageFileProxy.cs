namespace Storylamp.Game.Core;

/// <summary>A persisted record as the game state sees it.</summary>
public interface IStorageFileProxy
{
    object? data { get; }

    Type storageDataType { get; }

    /// <summary>Whether the record is not as it was saved last: that was damaged, and the one before it taken, or the defaults.</summary>
    bool isBehind { get; }

    void Save();

    void Reset();

    /// <summary>Puts right what cannot be in a record that was filled from elsewhere.</summary>
    void Mend();

    /// <summary>Fits the stored instants to the clock, and saves if that changed any.</summary>
    void FitTimes(ClockChange change);
}
