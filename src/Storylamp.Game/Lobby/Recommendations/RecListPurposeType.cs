namespace Storylamp.Game.Lobby;

/// <summary>What a list of recommended books is for.</summary>
public enum RecListPurposeType
{
    FIRST_BOOK = 0,
    RECOMMENDED_BOOKS = 1,
}
