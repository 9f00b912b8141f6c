using System.Security.Cryptography;
using System.Text;
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>
/// The codes that support gives to players. All attempts at a code have the same request id, on whichever of the player's
/// devices and however late, so that a present whose answer got lost is not lost with it.
/// </summary>
public sealed class PromoCodesProxy : StorageFileProxy<PromoCodesCacheVO>
{
    public const string Name = "PromoCodesProxy";

    private const string UnknownCode = "PRM_UNKNOWN_CODE";
    private const string UsedCode = "PRM_CODE_IS_CONSUMED";
    private const string Source = "support_code";

    public PromoCodesProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.HearAtOnce(GameStateProxy.StateGivenUp, state => facade.host.Try(() => TakeFrom((SyncPublicPlayerState)state.body!)));
    }

    protected override string _savePath => GetPath("pc");

    /// <summary>Exchanges a code for its present. Blanks and signs that came along when it was copied do no harm.</summary>
    /// <returns>Whether the player got it, and the key of the text that tells so.</returns>
    public async Task<(bool IsUsed, string Message)> Use(string code)
    {
        code = string.Concat(code.Where(char.IsLetterOrDigit));
        // The server would answer the player's own attempts again.
        if (facade.GetPlayerMonetaryDataProxy().proxyData.receivedPresents.Contains(NamePresent(code)))
            return (false, "#error_promo_code_already_consumed");
        var guid = GetCachedGuidOrCreateNew(code);
        try
        {
            var answer = await new ConsumePromoCodeRequest { promoCode = code, _reqId = guid }.SendAsync(facade);
            Give(code, answer!.payload.FromJson<SupportCodePayloadVO>());
            return (true, "#notification_promo_code_consumed");
        }
        catch (NetworkException refusal) when (refusal.code is UnknownCode or UsedCode)
        {
            RemoveGuidFromCache(code);
            return (false, refusal.code == UsedCode ? "#error_promo_code_already_consumed" : "#error_promo_code_unknown");
        }
        catch (Exception exception)
        {
            Ovrix.LogWarning($"The code '{code}' could not be used:\n{exception}");
            return (false, "#notification_something_went_wrong");
        }
    }

    protected override PromoCodesCacheVO GetDefault() => new();

    private void Give(string code, SupportCodePayloadVO present) => facade.ChangeTogether(() =>
    {
        facade.GetPlayerMonetaryDataProxy().proxyData.receivedPresents.Add(NamePresent(code));
        Give(PurchaseItemVO.Type.Diamonds, present.diamonds);
        Give(PurchaseItemVO.Type.Keys, present.keys);
        RemoveGuidFromCache(code);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());

        void Give(PurchaseItemVO.Type type, int? amount)
        {
            if (amount is { } some)
                new PurchaseItemVO(type, some).ClaimOnce(facade, Source, AddCurrencyObjectId.SupportCode, NamePresent(code));
        }
    });

    private string GetCachedGuidOrCreateNew(string code)
    {
        if (proxyData.cachedGuidsMap.TryGetValue(GetCacheKey(code), out var known))
            return known.guid;
        var player = facade.GetGameStateMetadataProxy().GetUserId() ?? facade.host.Device.UniqueIdentifier;
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{player} {GetCacheKey(code)}"));
        var id = new PromoCodeGuidVO { guid = new Guid(hash.AsSpan(0, 16)).ToString() };
        proxyData.cachedGuidsMap[GetCacheKey(code)] = id;
        Save();
        return id.guid;
    }

    private void RemoveGuidFromCache(string code)
    {
        if (proxyData.cachedGuidsMap.Remove(GetCacheKey(code)))
            Save();
    }

    /// <summary>What was tried before the player signed in would have another id now.</summary>
    private void TakeFrom(SyncPublicPlayerState givenUp)
    {
        var attempts = new PromoCodesCacheVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(givenUp, attempts);
        if (attempts.cachedGuidsMap.Count(attempt => proxyData.cachedGuidsMap.TryAdd(attempt.Key, attempt.Value)) > 0)
            Save();
    }

    private static string NamePresent(string code) => $"{Source} {GetCacheKey(code)}";

    /// <summary>Small and capital letters are the same to the server.</summary>
    private static string GetCacheKey(string code) => code.ToUpperInvariant();
}
