using Storylamp.Game.Sync;
using Result = Storylamp.Game.Sync.ConflictResolutionResult;

namespace Storylamp.Game.Tests.Sync;

public sealed class ConflictRulesTests
{
    private const string Played = "__version=1.0.1 firstOpenDate=2026-01-01 last_saved=2026-02-02 isUsedServerTime=true diamonds=50 keys=2 diamondsSpent=60 totalChaptersPlayed=3";
    private const string New = "__version=1.0.1 firstOpenDate=2026-02-01 isFirstLaunch=true diamonds=100";

    private const string Gift = "keys=3 keysReceivingSources=[{\"id\":\"new\",\"amountLeft\":1}]";
    private const string DailyGift = "diamonds=51 diamondsReceivingSources=[{\"source\":\"daily\",\"id\":\"a\",\"amountLeft\":1}]";
    private const string SameGift = "diamonds=51 diamondsReceivingSources=[{\"source\":\"daily\",\"id\":\"b\",\"amountLeft\":1}]";
    private const string OtherGift = "diamonds=51 diamondsReceivingSources=[{\"source\":\"video\",\"id\":\"c\",\"amountLeft\":1}]";
    private const string LargerGift = "diamonds=56 diamondsReceivingSources=[{\"source\":\"video\",\"id\":\"c\",\"amountLeft\":6}]";
    private const string SharedGift = "keysReceivingSources=[{\"id\":\"shared\"}]";

    private const string Opened = "ml1={\"chapterNumber\":\"2\",\"stateJson\":\"{\\\"turn\\\":0}\"}";
    private const string SomeLines = "ml1={\"chapterNumber\":\"2\",\"linesRead\":\"30\",\"stateJson\":\"{\\\"turn\\\":0}\"}";
    private const string FewLines = "ml1={\"chapterNumber\":\"2\",\"linesRead\":\"8\",\"stateJson\":\"{\\\"turn\\\":0}\"}";
    private const string ReadOn = "ml1={\"chapterNumber\":\"2\",\"stateJson\":\"{\\\"turn\\\":7}\"}";
    private const string SharedPlace = "ml1={\"chapterNumber\":\"2\",\"stateJson\":\"{\\\"turn\\\":5}\"}";
    private const string BegunAnew = "ml1={\"chapterNumber\":\"1\",\"stateJson\":\"{\\\"turn\\\":2}\"}";
    private const string PutBack = "ml1={\"chapterNumber\":\"1\",\"timesBegunAnew\":\"1\"}";
    private const string OtherBookOpened = "ml2={\"chapterNumber\":\"1\",\"linesRead\":\"2\",\"stateJson\":\"{\\\"turn\\\":0}\"}";
    private const string OtherBook = "ml2={\"chapterNumber\":\"1\",\"stateJson\":\"{\\\"turn\\\":1}\"}";

    /// <summary>Two devices of one player, each as it differs from the same state.</summary>
    [Theory]
    [InlineData(5, "", 5, "", Result.UpToDate)]
    [InlineData(5, "", 6, "", Result.Server)]
    [InlineData(0, "", 0, "", Result.Local)]
    [InlineData(5, "", 0, "", Result.Local)]
    [InlineData(0, New, 6, "", Result.Server)]
    [InlineData(0, "diamonds=51", 6, "", Result.ResolutionNotAvailable)]
    [InlineData(5, "firstOpenDate=2026-01-02 keys=1", 6, "", Result.ResolutionNotAvailable)]
    [InlineData(5, "", 6, "last_saved=2026-02-03", Result.Server)]
    [InlineData(5, "last_saved=2026-02-03", 6, "", Result.Local)]
    [InlineData(5, "isUsedServerTime=false last_saved=2026-02-03", 6, "", Result.Server)]
    [InlineData(5, "keys=1", 6, "", Result.ResolutionNotAvailable)]
    [InlineData(5, "__version=1.0.2", 6, "", Result.Local)]
    // A device that lay in a drawer does not win by being started, and takes what the other one has finished.
    [InlineData(5, "", 9, "last_saved=2026-02-09 totalChaptersPlayed=7 diamonds=20 diamondsSpent=90", Result.Server)]
    // What was finished, earned or bought on one of them alone goes on, whichever was there last; where both have some, it
    // takes a question.
    [InlineData(5, "totalChaptersPlayed=4", 6, "last_saved=2026-02-03", Result.Local)]
    [InlineData(5, "totalChaptersPlayed=4", 6, "last_saved=2026-02-03 " + Gift, Result.ResolutionNotAvailable)]
    [InlineData(5, "last_saved=2026-02-03", 6, "purchaseHistory=[{\"sku\":\"a\"}]", Result.Server)]
    [InlineData(5, "last_saved=2026-02-03 " + Gift, 6, "purchaseHistory=[{\"sku\":\"a\"}]", Result.ResolutionNotAvailable)]
    [InlineData(5, "ml1={\"chapterNumber\":\"2\",\"boughtPremiumChoices\":\"[\\\"lamp\\\"]\"}", 6,
        "last_saved=2026-02-03 ml1={\"chapterNumber\":\"3\",\"boughtPremiumChoices\":\"[]\"}", Result.ResolutionNotAvailable)]
    [InlineData(5, Gift, 6, "last_saved=2026-02-03 totalChaptersPlayed=4", Result.ResolutionNotAvailable)]
    [InlineData(5, "last_saved=2026-02-03 totalChaptersPlayed=4", 6, Gift, Result.ResolutionNotAvailable)]
    [InlineData(5, "last_saved=2026-02-03 " + Gift, 6, "bookPasses=[{\"state\":2,\"_startDate\":9}]", Result.ResolutionNotAvailable)]
    [InlineData(5, "last_saved=2026-02-03 " + Gift, 6, "ticketsReceivingSources={\"0\":[{\"id\":\"other\",\"amountLeft\":1}]}", Result.ResolutionNotAvailable)]
    // What both had and one has spent is no loss, nor is what comes with time.
    [InlineData(5, SharedGift, 6, "last_saved=2026-02-03", Result.Server)]
    [InlineData(5, "keysReceivingSources=[{\"id\":\"new\",\"source\":\"keys_restoration\"}]", 6, "last_saved=2026-02-03", Result.Server)]
    [InlineData(5, "ml1={\"chapterNumber\":\"2\"}", 6, "last_saved=2026-02-03 ml1={\"chapterNumber\":\"3\"}", Result.Server)]
    // Nobody has to read again what they have read, unless they began anew themselves.
    [InlineData(5, ReadOn, 6, "last_saved=2026-02-03 " + Opened, Result.Local)]
    [InlineData(5, "last_saved=2026-02-03 " + Opened, 6, ReadOn, Result.Server)]
    [InlineData(5, ReadOn, 6, "last_saved=2026-02-03 " + Opened + " " + OtherBook, Result.ResolutionNotAvailable)]
    [InlineData(5, ReadOn + " " + Gift, 6, "last_saved=2026-02-03 " + Opened, Result.Local)]
    [InlineData(5, "last_saved=2026-02-03 " + OtherBookOpened, 6, ReadOn + " " + Gift, Result.Server)]
    [InlineData(5, ReadOn, 6, "last_saved=2026-02-03 " + Opened + " " + Gift, Result.ResolutionNotAvailable)]
    [InlineData(5, SomeLines, 6, "last_saved=2026-02-03 " + Opened, Result.Local)]
    [InlineData(5, SomeLines, 6, "last_saved=2026-02-03 " + Opened + " " + OtherBook, Result.ResolutionNotAvailable)]
    [InlineData(5, FewLines, 6, "last_saved=2026-02-03 " + Opened + " " + OtherBook, Result.Server)]
    [InlineData(5, SharedPlace, 6, "last_saved=2026-02-03 " + Opened, Result.Server)]
    // Other answers in the same chapter are no less worth than more of them.
    [InlineData(5, "ml1={\"chapterNumber\":\"2\",\"answers\":\"0,1,\",\"stateJson\":\"{\\\"turn\\\":2}\"}", 6,
        "last_saved=2026-02-03 ml1={\"chapterNumber\":\"2\",\"answers\":\"0,1,0,\",\"stateJson\":\"{\\\"turn\\\":3}\"}", Result.Server)]
    [InlineData(5, "ml1={\"chapterNumber\":\"2\",\"answers\":\"0,0,\",\"stateJson\":\"{\\\"turn\\\":2}\"}", 6,
        "last_saved=2026-02-03 ml1={\"chapterNumber\":\"2\",\"answers\":\"0,1,0,\",\"stateJson\":\"{\\\"turn\\\":3}\"}", Result.ResolutionNotAvailable)]
    // They are so within one minute, too.
    [InlineData(5, "ml1={\"chapterNumber\":\"2\",\"answers\":\"0,0,\",\"stateJson\":\"{\\\"turn\\\":2}\"}", 6,
        "ml1={\"chapterNumber\":\"2\",\"answers\":\"0,1,\",\"stateJson\":\"{\\\"turn\\\":2}\"}", Result.ResolutionNotAvailable)]
    // Who began a book anew reads on in it, whatever the other device does that stayed where both were.
    [InlineData(5, BegunAnew, 6, "last_saved=2026-02-03 " + SharedPlace, Result.Local)]
    [InlineData(5, "last_saved=2026-02-03 " + SharedPlace, 6, BegunAnew, Result.Server)]
    [InlineData(5, BegunAnew, 6, "last_saved=2026-02-03 " + SharedPlace + " " + Gift, Result.ResolutionNotAvailable)]
    // They meant to, even if they have read nothing since.
    [InlineData(5, "last_saved=2026-02-03 " + SharedPlace, 6, PutBack, Result.Server)]
    [InlineData(5, ReadOn, 6, "last_saved=2026-02-03 " + PutBack, Result.ResolutionNotAvailable)]
    // A server that went back to a backup knows an earlier place, which nobody began anew.
    [InlineData(5, "last_saved=2026-02-03 " + SharedPlace, 4, BegunAnew, Result.Local)]
    // It is the last reading that counts, not a look into the lobby. Earlier versions only tell when they saved.
    [InlineData(5, "last_read=2026-02-02 " + SomeLines, 6, "last_saved=2026-02-03 last_read=2026-02-01 " + Opened + " " + OtherBookOpened, Result.Local)]
    [InlineData(5, "last_read=2026-02-02 " + SomeLines, 6, "last_saved=2026-02-03 " + Opened + " " + OtherBookOpened, Result.Local)]
    [InlineData(5, "last_read=2026-02-02 " + FewLines, 6, "last_saved=2026-02-03 " + Opened + " " + OtherBookOpened, Result.Server)]
    // A heroine has her name from the player.
    [InlineData(5, "ml2={\"chapterNumber\":\"1\",\"name\":\"Anna\"}", 6, "last_saved=2026-02-03 ml2={\"chapterNumber\":\"1\",\"name\":\"Berta\"}", Result.ResolutionNotAvailable)]
    // Nobody can choose where no difference can be seen, as with a gift that was taken on both devices.
    [InlineData(5, "last_saved=2026-02-03 " + DailyGift, 6, SameGift, Result.Local)]
    [InlineData(5, DailyGift, 6, OtherGift, Result.Server)]
    [InlineData(5, DailyGift, 6, LargerGift, Result.ResolutionNotAvailable)]
    // A device with damaged records takes what the server has, if that is all.
    [InlineData(0, "diamonds=40 diamondsSpent=60", 6, "last_saved=2026-02-01", Result.Server)]
    public void One_players_devices(int localId, string local, int serverId, string server, Result expected) =>
        Assert.Equal(expected, ConflictResolver.TryToResolveStateConflict(State(localId, local), State(serverId, server), ["shared", .. State(1, SharedPlace).playerState.GetPlaces()]));

    [Theory]
    [InlineData("__version=0.0.0", "", Result.Server)]
    [InlineData("", "__version=0.0.0", Result.Local)]
    [InlineData(New, New, Result.Server)]
    [InlineData("", New, Result.Local)]
    [InlineData("diamonds=51", "", Result.ResolutionNotAvailable)]
    [InlineData("", "diamonds=51", Result.Server)]
    [InlineData("", "", Result.Server)]
    // Whoever signs in on a new device may have begun a book there.
    [InlineData(New + " " + ReadOn, Opened, Result.ResolutionNotAvailable)]
    [InlineData(New + " " + Opened, ReadOn, Result.Server)]
    [InlineData(New + " " + PutBack, ReadOn, Result.Server)]
    public void A_profile_with_progress_of_its_own(string local, string server, Result expected) =>
        Assert.Equal(expected, ConflictResolver.TryToResolveBindConflict(State(5, local), State(6, server)));

    private static SyncRestLongUserState State(int id, string differences)
    {
        var state = new SyncPublicPlayerState();
        var basis = differences.StartsWith(New, StringComparison.Ordinal) || differences.StartsWith("__version=0", StringComparison.Ordinal) ? "" : Played;
        foreach (var entry in $"{basis} {differences}".Split(' ', StringSplitOptions.RemoveEmptyEntries))
            state[entry[..entry.IndexOf('=')]] = entry[(entry.IndexOf('=') + 1)..];
        return new SyncRestLongUserState { stateId = id, playerState = state };
    }
}
