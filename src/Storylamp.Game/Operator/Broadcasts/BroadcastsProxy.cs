using Storylamp.Engine.Records;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Operator;

/// <summary>
/// What the operators tell the game. Public broadcasts are the same for all and are fetched once in a run, and until the server
/// answers those of the last time hold; personalised messages are for one player, and are fetched each time the lobby loads.
/// </summary>
public sealed class BroadcastsProxy : StorageFileProxy<BroadcastsVO>
{
    public const string Name = "BroadcastsProxy";
    public const string LogsChannel = "Broadcasts";

    private const string TooEarly = "You are calling GetBroadcasts before initialization was completed. "
        + "If you need broadcasts very early during initialization, call GetBroadcastsAsync instead";

    private List<BackendDtoClientSideBroadcast>? _broadcasts;
    private List<BackendDtoClientSideBroadcast>? _personalizedMessages;

    public BroadcastsProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    /// <summary>Whether the server has told them in this run.</summary>
    public bool AreKnown { get; private set; }

    protected override string _savePath => GetPath("bro");

    private GameStateMetadataProxy metadata => facade.GetGameStateMetadataProxy();

    /// <summary>Fetches the public broadcasts. Without an answer the game goes on with the last known ones.</summary>
    public Task Initialize() => AreKnown ? Task.CompletedTask : Update();

    /// <summary>Fetches them anew; without an answer those that are known hold on.</summary>
    public async Task Update()
    {
        try
        {
            _broadcasts = (await new GetBroadcastsRequest().SendAsync(facade))?.broadcasts ?? [];
            AreKnown = true;
        }
        catch (Exception exception)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogWarning($"Broadcasts request failed. Acting like no new broadcasts were recieved.\n{exception}", LogsChannel);
            _broadcasts ??= proxyData.lastKnown;
            return;
        }
        var before = RecordJson.Write(proxyData);
        proxyData.lastKnown = _broadcasts;
        if (RecordJson.Write(proxyData) != before)
            Save();
    }

    /// <summary>The public broadcasts of a kind that were not consumed here, as they are at the moment of reading.</summary>
    public IEnumerable<BackendDtoClientSideBroadcast> GetBroadcasts(string type)
    {
        if (_broadcasts == null)
            Ovrix.LogError(TooEarly, LogsChannel);
        foreach (var broadcast in _broadcasts ?? [])
        {
            if (broadcast.type == type && !IsBroadcastConsumed(broadcast.id) && (AreKnown || !IsOver(broadcast)))
                yield return broadcast;
        }
    }

    /// <summary>
    /// Those that the server has told in this run. What goes on by itself once it has begun asks for these: the operator may have
    /// taken the last known one back.
    /// </summary>
    public IEnumerable<BackendDtoClientSideBroadcast> GetNewBroadcasts(string type) => AreKnown ? GetBroadcasts(type) : [];

    public IEnumerable<BackendDtoClientSideBroadcast> GetPersonalizedBroadcasts(string type) =>
        ReadPersonalized(". Broadcast type = " + type).Where(message => message.type == type);

    public IEnumerable<BackendDtoClientSideBroadcast> GetPersonalizedMessages() => ReadPersonalized("");

    /// <summary>Fetches the player's messages; after a failure those of the last time stay.</summary>
    public async Task LoadPersonalizedMessages()
    {
        try
        {
            var request = new GetPersonalizedMessagesRequest { syncToken = metadata.GetToken() };
            var messages = (await request.SendAndHandleTokenErrorsAsync(facade))?.broadcasts ?? [];
            var userId = metadata.GetUserId();
            var consumed = messages.Where(message => HasCachedPersonalizedMessage(userId, message.id) || HasPresentOf(message)).ToList();
            _personalizedMessages = [.. messages.Except(consumed)];
            if (consumed.Count == 0)
                return;
            string[] ids = [.. consumed.Select(message => message.id)];
            Ovrix.LogWarning("Loaded already consumed messages: " + string.Join(", ", ids));
            await ConsumePersonalizedMessages(ids);
        }
        catch (Exception exception)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogError(exception, LogsChannel);
            _personalizedMessages ??= [];
        }
    }

    /// <summary>
    /// Tells the server that the player has had these messages. Until it knows, they are remembered here and told again.
    /// </summary>
    public async Task ConsumePersonalizedMessages(string[] messageIds)
    {
        try
        {
            CachePersonalizedMessages(metadata.GetUserId(), messageIds);
            var request = new ConsumeMessageOrBroadcastIdRequest { consumedIds = messageIds, syncToken = metadata.GetToken() };
            await request.SendAndHandleTokenErrorsAsync(facade);
            RemovePersonalizedMessagesFromCache(metadata.GetUserId(), messageIds);
        }
        catch (Exception exception)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogError($"Error while consuming personalized message: {exception.Message}\n{exception.StackTrace}", LogsChannel);
        }
    }

    /// <summary>Marks a public broadcast as done with, on this device and for good.</summary>
    public void ConsumeBroadcast(string broadcastId)
    {
        proxyData.consumedBroadcasts.AddIfNotPresent(broadcastId);
        Save();
    }

    public bool IsBroadcastConsumed(string broadcastId) => proxyData.consumedBroadcasts.Contains(broadcastId);

    public bool HasCachedPersonalizedMessage(string? userId, string messageId) =>
        proxyData.cachedPersonalizedMessages.Exists(cached => cached.userId == (userId ?? "") && cached.messageId == messageId);

    public void CachePersonalizedMessages(string? userId, IEnumerable<string> messageIds)
    {
        foreach (var id in messageIds.Where(id => !HasCachedPersonalizedMessage(userId, id)).ToList())
            proxyData.cachedPersonalizedMessages.Add(new CachedPersonalizedMessageVO { userId = userId ?? "", messageId = id });
        Save();
    }

    public void RemovePersonalizedMessagesFromCache(string? userId, IReadOnlyCollection<string> messageIds) =>
        RemoveFromCache(cached => cached.userId == (userId ?? "") && messageIds.ContainsIgnoreCase(cached.messageId));

    /// <summary>Forgets the messages of a player whose progress is wiped.</summary>
    public void ClearCachedPersonalizedMessages(string? userId) => RemoveFromCache(cached => cached.userId == (userId ?? ""));

    /// <summary>Look for mistakes in what the operators tell, one each.</summary>
    public IEnumerable<Action> GetChecks() =>
    [
        .. (AreKnown ? _broadcasts! : []).Select(one => (Action)(() => one.Check(SettingsForms.Broadcasts))),
        .. (_personalizedMessages ?? []).Select(one => (Action)(() => one.Check(SettingsForms.Messages))),
    ];

    protected override BroadcastsVO GetDefault() => new();

    /// <summary>The server leaves these out by itself.</summary>
    private bool IsOver(BackendDtoClientSideBroadcast broadcast) =>
        !broadcast.TryReadFinishDate(out var end) || end <= facade.GetTimeServerProxy().GetUtcDateNow();

    private void RemoveFromCache(Predicate<CachedPersonalizedMessageVO> predicate)
    {
        proxyData.cachedPersonalizedMessages.RemoveAll(predicate);
        Save();
    }

    private IEnumerable<BackendDtoClientSideBroadcast> ReadPersonalized(string details)
    {
        if (_personalizedMessages == null)
            Ovrix.LogError("You're trying to use personalized broadcasts before they were initialized" + details, LogsChannel);
        foreach (var message in _personalizedMessages ?? [])
        {
            if (!HasPresentOf(message))
                yield return message;
        }
    }

    /// <summary>Another device may have taken it, and its progress have come here since.</summary>
    private bool HasPresentOf(BackendDtoClientSideBroadcast message) =>
        facade.FindPlayerMonetaryDataProxy()?.proxyData.receivedPresents.Contains(message.id) == true;
}
