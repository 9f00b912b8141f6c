/*
 * Carries the server's answer to RecommendBooksRequest, one list per purpose.
 */
namespace Storylamp.Game.Lobby;

public sealed class RecBookListsResult
{
    public Dictionary<RecListPurposeType, RecBookListResult> results = [];
}
