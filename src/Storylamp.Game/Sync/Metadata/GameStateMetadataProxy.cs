namespace Storylamp.Game.Sync;

/// <summary>Keeps the server token, the user id and what is known of the server's state.</summary>
public sealed class GameStateMetadataProxy : StorageFileProxy<GameStateMetadataVO>
{
    public const string Name = "GameStateMetadataProxy";
    public const string UserUpdated = "UserUpdated";
    public const string BinderChanged = "BinderChanged";

    /// <summary>Under this key, a state names the upload that it came with.</summary>
    public const string UploadKey = "upload";

    /// <summary>Under this key, a state tells which other one the player has given up for it.</summary>
    public const string GivenUpKey = "given_up";

    public static readonly Core.Version CurrentStateVersion = new(1, 0, 1);

    public GameStateMetadataProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    /// <summary>The network of the profile that the player's progress is bound to.</summary>
    public SyncSNType socialNetworkType => proxyData.syncSocialNetworkInfo?.type ?? SyncSNType.NONE;

    /// <summary>The profile that the player was signed in with and, without having asked for it, is no more.</summary>
    public LostProfile? lostProfile { get; set; }

    /// <summary>
    /// What the player has left with their profile, who has signed out: this device goes on with a copy of it. Whoever signs in next may
    /// be somebody else, who has nothing to do with what was read and paid there. Null where nobody has.
    /// </summary>
    public SyncPublicPlayerState? Left =>
        socialNetworkType == SyncSNType.NONE && proxyData.left is { } left ? new SyncPublicPlayerState(left) : null;

    protected override string _savePath => GetPath("csst");

    public string? GetToken() => proxyData.syncToken;

    public string? GetUserId() => proxyData.userId;

    public long GetStateId() => proxyData.stateId;

    public SyncSnInfo? GetSocialNetworkInfo() => proxyData.syncSocialNetworkInfo;

    public void UpdateToken(string token)
    {
        proxyData.syncToken = token;
        Save();
    }

    /// <summary>Notes which of the server's states the progress of this device goes on from.</summary>
    public void GoOnFrom(long stateId, SyncPublicPlayerState state)
    {
        (proxyData.stateId, proxyData.sharedGains) = (stateId, [.. state.GetGains(), .. state.GetPlaces()]);
        proxyData.sharedAmounts = state.CountAmounts(facade.GetGameStateProxy().GiftRecords);
        (proxyData.gainsBeforeChoice, proxyData.amountsBeforeChoice) = (null, null);
        proxyData.sharedUpload = state.GetValueOrDefault(UploadKey);
        facade.host.Files.ForgetDamage();
        Save();
    }

    /// <summary>
    /// Names what is sent now, and writes the name down: by it the game knows its own state again, should the answer never
    /// reach it.
    /// </summary>
    public void NameUpload()
    {
        if (proxyData.upload == proxyData.sharedUpload)
            proxyData.upload = Guid.NewGuid().ToString("N");
        Save();
    }

    /// <summary>Whether the player has chosen this device's progress, and the server does not have it yet.</summary>
    public bool IsChoiceOnItsWay() => proxyData.gainsBeforeChoice != null;

    /// <summary>What the progress here and that on the server both went on from, whatever the player has chosen since.</summary>
    public (List<string> Gains, Dictionary<string, int> Amounts) GetCommon() =>
        (proxyData.gainsBeforeChoice ?? proxyData.sharedGains, proxyData.amountsBeforeChoice ?? proxyData.sharedAmounts);

    /// <summary>The progress here goes on in place of the state that it counts as gone on from, and does not contain it.</summary>
    /// <param name="common">What <see cref="GetCommon"/> told before.</param>
    public void NoteChoice((List<string> Gains, Dictionary<string, int> Amounts) common)
    {
        (proxyData.gainsBeforeChoice, proxyData.amountsBeforeChoice) = common;
        Save();
    }

    /// <summary>The choice has reached the server, though no answer told: what was given up is in neither progress any more.</summary>
    public void OnChoiceArrived()
    {
        (proxyData.sharedGains, proxyData.sharedAmounts) = GetCommon();
        (proxyData.gainsBeforeChoice, proxyData.amountsBeforeChoice) = (null, null);
        Save();
    }

    /// <summary>Whether the progress of this device contains a state of the server, and went on from there.</summary>
    public bool HasGoneOnFrom(SyncPublicPlayerState state) => proxyData.stateId != 0
        && state.GetValueOrDefault(UploadKey) is { } upload && (upload == proxyData.upload || upload == proxyData.sharedUpload);

    /// <summary>The player has chosen their progress here in place of this one; a device on which it still lies need not ask again.</summary>
    public void NoteGivenUp(SyncPublicPlayerState state)
    {
        proxyData.givenUp = state.GetWorth();
        Save();
    }

    /// <summary>What the player has given up on the other device is given up here, too, since all that they chose has come here.</summary>
    public void TakeGivenUp(SyncPublicPlayerState state)
    {
        proxyData.givenUp = state.GetValueOrDefault(GivenUpKey) ?? proxyData.givenUp;
        Save();
    }

    /// <summary>The player is about to leave their progress with their profile; null if there is none any more.</summary>
    public void NoteLeft(SyncPublicPlayerState? state)
    {
        proxyData.left = state;
        Save();
    }

    /// <summary>The progress of this device goes on from none of the server's states any more.</summary>
    public void ForgetStateId()
    {
        (proxyData.stateId, proxyData.gainsBeforeChoice, proxyData.amountsBeforeChoice) = (0, null, null);
        Save();
    }

    /// <summary>The player's progress has changed just now. It is written down with the next save.</summary>
    public void UpdateLastSavedDate() => proxyData.lastSaveDate = facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>The player has just read on, chosen or dressed in a story. It is written down with the next save.</summary>
    public void UpdateLastRead(string fullBookId) =>
        (proxyData.lastReadDate, proxyData.lastReadBook) = (facade.GetTimeServerProxy().GetUtcDateNow(), fullBookId);

    /// <summary>The progress is another one now. What it tells of itself is written down with the next save.</summary>
    public void GoOverTo(SyncPublicPlayerState state) =>
        (proxyData.lastSaveDate, proxyData.lastReadDate, proxyData.lastReadBook, proxyData.givenUp, proxyData.upload) =
        (state.GetLastSaveDate(), state.GetLastReadDate(), state.GetLastReadBook(), state.GetValueOrDefault(GivenUpKey), state.GetValueOrDefault(UploadKey));

    /// <summary>Plays for the account of an answer from now on. The progress stays as it is.</summary>
    public void TakeAccount(SyncRestInstallResult answer)
    {
        proxyData.syncToken = answer.token;
        TakeOwner(answer.playerState.userId, answer.playerState.sn);
    }

    /// <summary>Notes whose the progress on the server is, and which profile it is bound to.</summary>
    public void TakeOwner(string user, SyncSnInfo? profile)
    {
        var (userId, network) = (proxyData.userId, socialNetworkType);
        proxyData.userId = user;
        proxyData.syncSocialNetworkInfo = profile ?? new SyncSnInfo();
        if (socialNetworkType != SyncSNType.NONE)
            proxyData.left = null;
        Save();
        if (proxyData.userId != userId)
            SendNotification(UserUpdated);
        if (socialNetworkType != network)
        {
            lostProfile = socialNetworkType == SyncSNType.NONE ? new LostProfile(network) : null;
            SendNotification(BinderChanged, new AnalyticsBinderChangedVO
            {
                oldNetworkTypeName = SyncSnInfo.GetSocialNetworkTypeName(network),
                newNetworkTypeName = SyncSnInfo.GetSocialNetworkTypeName(socialNetworkType),
            });
        }
    }

    protected override GameStateMetadataVO GetDefault() => new();

    protected override void FitTimes(GameStateMetadataVO record, ClockChange change) =>
        record.lastReadDate = change.NotAhead(record.lastReadDate);
}
