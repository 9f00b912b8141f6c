using System.Text.RegularExpressions;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the lobby has of the festival while it runs.</summary>
public sealed partial class NovelFestivalInLobby(NovelFestivalProxy festival, IFacade facade)
{
    private LobbyWindowMediator? _greetedIn;

    /// <summary>Loads what is needed now. A pack that was paid may come at any time, so its result can always be shown.</summary>
    public async Task LoadWindows()
    {
        await facade.LoadWindow("UIPurchaseCompletedWindowNovelFestival", UIPurchaseCompletedWindowNovelFestivalMediator.Name);
        if (!festival.IsFestivalActive())
            return;
        await facade.LoadWindow("UINovelPromoWindow", UINovelPromoWindowMediator.Name);
        await facade.LoadWindow("UINovelNotPurchasedDiscountWindow", UINovelNotPurchasedDiscountWindowMediator.Name);
        await facade.LoadWindow("UINovelPurchasedDiscountWindow", UINovelPurchasedDiscountWindowMediator.Name);
        await facade.LoadWindow("UINovelCooldownWindow", UINovelCooldownWindowMediator.Name);
        await facade.LoadWindow("UINovelReleasedWindow", UINovelReleasedWindowMediator.Name);
        await facade.LoadWindow("UINovellFestivallButton", UINovellFestivallButtonMediator.Name);
    }

    /// <summary>Fetches the covers that announce the festival. One that is missing leaves a gap, and the lobby is there all the same.</summary>
    public async Task LoadCovers()
    {
        if (!festival.IsFestivalActive() || facade.FindUINovelPromoWindowMediator() is not { } promo)
            return;
        var marker = facade.GetTimeMarkersProxy().StartMarkerAndReturnKey("load_festival_promo_books");
        var names = festival.novelFestival!.config.promoCovers.OfType<string>().Select(FindCoverBundle).ToList();
        var bundles = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundles(containsOptional: true, [.. names.OfType<string>()]);
        facade.GetTimeMarkersProxy().FinishMarker(marker);
        var covers = bundles.Select(bundle => bundle == null ? null : FindCover(bundle)).ToList();
        promo.window.ShowCovers([.. covers.OfType<Sprite>()]);
        if (!festival.IsFestivalStarted())
            TellMissing(names, covers);
    }

    /// <summary>Tells of the festival, and later, once for each lobby, of what can be bought.</summary>
    public void Enter()
    {
        var isFirst = _greetedIn != facade.GetLobbyWindowMediator();
        _greetedIn = facade.GetLobbyWindowMediator();
        if (!festival.IsFestivalActive())
            return;
        if (!festival.IsFestivalStarted())
        {
            facade.FindUINovelPromoWindowMediator()?.Show();
            festival.SetFestivalStarted();
        }
        else if (isFirst && (festival.IsDiscountAvailable() || festival.IsSpecialOfferAvailable()))
        {
            facade.SendNotification(OpenNovelFestivalInfoCommand.Name);
        }
    }

    /// <summary>The operator has promised these books; ids that are none were told already.</summary>
    private static void TellMissing(List<string?> names, List<Sprite?> covers)
    {
        foreach (var (name, cover) in names.OfType<string>().Zip(covers))
        {
            if (cover == null)
                Ovrix.LogError($"Cannot get book cover for book with index {names.IndexOf(name)}");
        }
    }

    private static string? FindCoverBundle(string fullBookId)
    {
        if (FullBookId().Match(fullBookId) is { Success: true } id && int.TryParse(id.Groups[2].ValueSpan, out var number))
        {
            return BookCovers.GetLoadingAndPreviewCoversBundleName(new LocalizedBookManifest
            {
                bookId = id.Groups[1].Value, bookInSeries = number, isExclusiveCollectionBook = true,
            });
        }
        Ovrix.LogError("Book id is not match for regex " + fullBookId, NovelFestivalProxy.LogChannel);
        return null;
    }

    private static Sprite? FindCover(Bundle bundle)
    {
        using var reader = new AssetBundleReader(bundle, shouldUnloadAssets: false);
        var name = reader.AllAssetNames.FirstOrDefault(name => name.EndsWith("loading.png", StringComparison.Ordinal));
        return name == null ? null : reader.LoadAsset<Sprite>(name);
    }

    [GeneratedRegex(@"\A([a-zA-Z]+)([0-9]+)\z")]
    private static partial Regex FullBookId();
}
