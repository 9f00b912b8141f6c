namespace Storylamp.Game.Core;

/// <summary>A persisted record as the game state sees it.</summary>
public interface IStorageFileProxy
{
    object? data { get; }

    Type storageDataType { get; }

    /// <summary>Whether there was a record, of which nothing could be read: the defaults stand in its place.</summary>
    bool isLost { get; }

    void Save();

    void Reset();

    /// <summary>Puts right what cannot be in a record that was filled from elsewhere.</summary>
    void Mend();
}
