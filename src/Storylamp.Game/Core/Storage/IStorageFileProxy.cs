namespace Storylamp.Game.Core;

/// <summary>A persisted record as the game state sees it.</summary>
public interface IStorageFileProxy
{
    object? data { get; }

    Type storageDataType { get; }

    void Save();

    void Reset();
}
