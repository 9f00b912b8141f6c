/*
 * Asks the server for book lists by purpose, just RECOMMENDED_BOOKS by default, and receives them
 * as RecBookListsResult.
 */
using Storylamp.Game.Server;

namespace Storylamp.Game.Lobby;

public sealed class RecommendBooksRequest : ClientRequestWithToken<RecBookListsResult>
{
    public List<RecListPurposeType> purposes = [RecListPurposeType.RECOMMENDED_BOOKS];

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "recommend/recommendBooks";
}
