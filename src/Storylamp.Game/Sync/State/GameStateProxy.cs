using System.Reflection;
using Storylamp.Engine.Records;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Sync;

/// <summary>The player's records as one state, for the server, and a state of the server as the player's records.</summary>
public sealed class GameStateProxy : Proxy
{
    public const string Name = "GameStateManagerProxy";

    /// <summary>Another state has taken the place of the player's.</summary>
    public const string OnStateChanged = "OnSaveStateChanged";

    /// <summary>
    /// Sent with a state with which the player does not go on. Whoever hears it at once takes over what must not be lost with it.
    /// </summary>
    public const string StateGivenUp = "StateGivenUp";

    private const string PresentedBooks = "all_presented_books";

    /// <summary>The metadata are told with each upload anyway; the other one's record has the keys of its sister's.</summary>
    private static readonly string[] LeftOut = [GameStateMetadataProxy.Name, PelliwinkCrossPromoProxy.Name];

    public GameStateProxy(IFacade facade)
        : base(Name, facade)
    {
        RuntimeFileProxiesToSync = [.. facade.GetProxies<IStorageFileProxy>().Where(IsOfState)];
    }

    /// <summary>All records with a <see cref="SaveStatePropertyAttribute"/> that were registered before this one.</summary>
    public IReadOnlyList<IStorageFileProxy> RuntimeFileProxiesToSync { get; }

    /// <summary>The classes of those that tell which gifts were taken.</summary>
    public IEnumerable<Type> GiftRecords =>
        RuntimeFileProxiesToSync.Select(record => record.storageDataType).Where(typeof(IGiftsRecord).IsAssignableFrom);

    /// <summary>The full ids of the books whose progress belongs to the state; none until they are loaded.</summary>
    public IReadOnlyList<string> Books { get; private set; } = [];

    public async Task UpdateBooksToSynchronizeProgressAsync()
    {
        var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(PresentedBooks);
        using var reader = new AssetBundleReader(bundle ?? throw new BundleNotFoundException(PresentedBooks));
        Books = [.. reader.ReadText<AllPresentedBooksManifest>()!.books.Where(SafeName.IsId)];
    }

    public SyncPublicPlayerState BuildFullGameState() => BuildPartialGameState(Books);

    /// <summary>All that is not of one book, and the books that are named.</summary>
    public SyncPublicPlayerState BuildPartialGameState(IEnumerable<string> fullBookIds)
    {
        var state = SaveStateDataConverter.ConvertDataObjectsToDictionary(RuntimeFileProxiesToSync.Select(record => record.data));
        foreach (var id in fullBookIds)
        {
            if (BookRecords.Read(facade, id) is { Count: > 0 } book)
                state.Add(id, book.ToJson());
        }
        return state;
    }

    /// <summary>Whether a part of the state that was read is not as it was saved last, since that was damaged.</summary>
    public bool IsBehind() =>
        RuntimeFileProxiesToSync.Any(record => record.isBehind) || Books.Any(book => BookProgressUtility.IsBehind(facade, book));

    /// <summary>
    /// A wallet that was damaged still holds what was spent last. To compare the player's state with another one, it takes the
    /// other's wallet then; what was earned or paid since is known from the other records, if those are whole.
    /// </summary>
    public SyncPublicPlayerState WithoutDamagedWallet(SyncPublicPlayerState own, SyncPublicPlayerState other)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        if (!wallet.isBehind || facade.GetCurrencyTrackingProxy().isBehind)
            return own;
        var keys = SaveStateDataConverter.FieldsOf(wallet.storageDataType).Select(entry => entry.Key).ToHashSet();
        return new SyncPublicPlayerState(own.Where(pair => !keys.Contains(pair.Key)).Concat(other.Where(pair => keys.Contains(pair.Key))));
    }

    /// <summary>What is told with each upload, whatever has changed.</summary>
    public SyncPublicPlayerState BuildStateMetadata()
    {
        var metadata = SaveStateDataConverter.ConvertDataObjectsToDictionary(facade.GetGameStateMetadataProxy().proxyData);
        metadata["broadcast_features"] = DescribePlayer().ToJson();
        return metadata;
    }

    /// <summary>Makes sure that a state can be read to its end.</summary>
    /// <exception cref="FormatException">It cannot, or there is nothing in it.</exception>
    public void Check(SyncPublicPlayerState state)
    {
        if (state.IsEmpty())
            throw new FormatException("The state is empty.");
        var records = RuntimeFileProxiesToSync.Select(record => Activator.CreateInstance(record.storageDataType)!);
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, records);
        foreach (var id in Books)
            BookRecords.Decode(facade, id, state.GetValueOrDefault(id));
    }

    /// <summary>Puts a state in the place of the player's records: all of them, or none if it cannot be read.</summary>
    public void ApplyState(SyncPublicPlayerState state)
    {
        Check(state);
        facade.ChangeTogether(() =>
        {
            var player = facade.GetPlayerPlaythroughProgressProxy();
            // What the player reads in is the device's own affair.
            var (lastLanguage, language) = (player.GetLastOpenedLanguage(), player.GetCurrentLanguage());
            foreach (var record in RuntimeFileProxiesToSync)
            {
                record.Reset();
                record.Save();
            }
            (player.proxyData.lastOpenedLanguage, player.proxyData.currentLanguage) = (lastLanguage, language);
            SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, RuntimeFileProxiesToSync.Select(record => record.data!));
            foreach (var id in Books)
                BookRecords.Decode(facade, id, state.GetValueOrDefault(id)).Write();
            foreach (var record in RuntimeFileProxiesToSync)
            {
                record.Mend();
                record.Save();
            }
            SendNotification(OnStateChanged);
        });
    }

    /// <summary>Puts single values and whole books into the player's records.</summary>
    /// <param name="changes">These values and books.</param>
    /// <param name="gone">The keys of values that are there no more.</param>
    public void ApplyChanges(SyncPublicPlayerState changes, params IReadOnlyCollection<string> gone) => facade.ChangeTogether(() =>
    {
        foreach (var record in RuntimeFileProxiesToSync)
        {
            var fields = SaveStateDataConverter.FieldsOf(record.storageDataType);
            var emptied = fields.Where(entry => gone.Contains(entry.Key)).ToList();
            if (emptied.Count == 0 && !fields.Any(entry => changes.ContainsKey(entry.Key)))
                continue;
            var empty = Activator.CreateInstance(record.storageDataType);
            emptied.ForEach(entry => entry.Field.SetValue(record.data, entry.Field.GetValue(empty)));
            SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(changes, record.data!);
            record.Mend();
            record.Save();
        }
        foreach (var id in Books.Where(changes.ContainsKey))
            BookRecords.Decode(facade, id, changes[id]).Write();
    });

    /// <summary>The keys whose change alone is no reason for an upload.</summary>
    public IReadOnlySet<string> GetKeysToIgnoreInNotImportantPartialRequests() => RuntimeFileProxiesToSync
        .SelectMany(record => SaveStateDataConverter.FieldsOf(record.storageDataType))
        .Where(entry => entry.Field.GetCustomAttribute<SaveStatePropertyAttribute>()!.willNotTriggerPartialRequests)
        .Select(entry => entry.Key)
        .ToHashSet();

    /// <summary>What the game keeps about the player, a line for each value, with markup for dark letters on a light ground.</summary>
    public string GetGDPRData() => string.Concat(new PersonalData(facade, RuntimeFileProxiesToSync).Build()
        .Select(pair => $"{pair.Key}: <b><color=#34204A>{pair.Value}</color></b>\n"));

    /// <summary>A multiplier has no key, but begins anew with other progress.</summary>
    private static bool IsOfState(IStorageFileProxy record) => record is PurchaseMultiplierProxy
        || (SaveStateDataConverter.FieldsOf(record.storageDataType).Count > 0 && !LeftOut.Contains(((IProxy)record).proxyName));

    private BroadcastFeaturesVO DescribePlayer()
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        var wallet = facade.GetPlayerMonetaryDataProxy();
        return new BroadcastFeaturesVO
        {
            reg_date = new DateTimeOffset(player.GetFirstOpenDate()).ToUnixTimeMilliseconds(),
            chapters_played = player.totalChaptersPlayed,
            payed_actions = player.proxyData.payedActions,
            language_code = facade.GetLocalizationProxy().GetCurrentLanguageCode(),
            resource_keys = wallet.keys,
            resource_diamonds = wallet.totalDiamonds,
            second_book_open = player.proxyData.secondBookOpen,
            last_engaged_book = player.proxyData.lastEngagedBook,
            last_finished_book = player.proxyData.lastFinishedBook,
            payment_group = $"{wallet.purchases.CalculateCurrentPaymentGroup():D}",
        };
    }
}
