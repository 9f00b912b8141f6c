using Storylamp.Engine.Records;

namespace Storylamp.Game.Sync;

/// <summary>What the synchronisation remembers of the server, the player's token among it.</summary>
public sealed class GameStateMetadataVO : IRecordHooks
{
    public string? syncToken;
    public SyncSnInfo? syncSocialNetworkInfo;

    [SaveStateProperty("__version")]
    public Core.Version stateVersion = GameStateMetadataProxy.CurrentStateVersion;

    [NotInRecord, SaveStateProperty("last_saved")]
    public DateTime lastSaveDate;

    /// <summary>When the player last did something in a story. Games that did not write that down yet only know when they saved.</summary>
    [NotInRecord, SaveStateProperty("last_read")]
    public DateTime lastReadDate;

    /// <summary>The book in which that was. Games that did not write that down yet only know which one they opened last.</summary>
    [SaveStateProperty("last_read_book")]
    public string? lastReadBook;

    public long stateId;
    public string? userId;

    /// <summary>
    /// What that state had of <see cref="ProgressComparison.GetGains"/> and <see cref="ProgressComparison.GetPlaces"/>: every
    /// device that went on from it knows of them.
    /// </summary>
    public List<string> sharedGains = [];

    /// <summary>The same of <see cref="CombinedProgress.CountAmounts"/>; empty where an earlier version wrote this.</summary>
    public Dictionary<string, int> sharedAmounts = [];

    /// <summary>
    /// The same two as they were before the player chose this device's progress, until the server has it: whatever was chosen, that
    /// much both devices had in common.
    /// </summary>
    public List<string>? gainsBeforeChoice;

    /// <inheritdoc cref="gainsBeforeChoice"/>
    public Dictionary<string, int>? amountsBeforeChoice;

    /// <summary>Names all that this device sends until it hears that some of it has arrived.</summary>
    [SaveStateProperty(GameStateMetadataProxy.UploadKey)]
    public string? upload;

    /// <summary>The same of the state that the progress goes on from, whichever device sent it.</summary>
    public string? sharedUpload;

    /// <summary>What <see cref="ProgressComparison.GetWorth"/> tells of the progress that the player gave up last for this one.</summary>
    [SaveStateProperty(GameStateMetadataProxy.GivenUpKey)]
    public string? givenUp;

    /// <summary>
    /// The progress as it was when the player asked to be signed out. It says nothing while they are signed in, and is null where the
    /// progress was never with a profile.
    /// </summary>
    public Dictionary<string, string>? left;

    [RecordField]
    private long _lastSaveDateTicks;

    [RecordField]
    private long? _lastReadDateTicks;

    /// <summary>Whether the stored instants count in server time.</summary>
    [SaveStateProperty]
    public bool isUsedServerTime;

    public bool isDeveloper;

    public void BeforeWriting() => (_lastSaveDateTicks, _lastReadDateTicks) = (lastSaveDate.Ticks, lastReadDate.Ticks);

    public void AfterReading()
    {
        lastSaveDate = _lastSaveDateTicks.ToUtcDate();
        lastReadDate = _lastReadDateTicks?.ToUtcDate() ?? lastSaveDate;
    }
}
