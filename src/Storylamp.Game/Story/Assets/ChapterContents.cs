/*
 * Loads a chapter in two phases that must run in order. Download settles which bundles are wanted,
 * keeps the names that depend on publication or experiments in fields, and fetches them all.
 * Register then opens the bundles by those names and fills the screen, the players and the
 * chapter's proxies. Every bundle is opened through Open, which also records it in the shared list
 * of loaded story bundles.
 */
using Storylamp.Engine.Audio;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Story;

/// <summary>Brings all content of a chapter up to date, and gives it to the screen and to the proxies of the chapter.</summary>
internal sealed class ChapterContents
{
    private readonly IFacade _facade;
    private readonly ChapterManifest _chapter;
    private readonly ChapterBundleNames _names;
    private readonly RuntimeAssetManagementHelperProxy _bundles;
    /// <summary>
    /// This field and the next three are filled by Download and read by Register; the other names
    /// can be worked out from the manifest at any time.
    /// </summary>
    private IReadOnlyList<string> _characters = [];
    private string _story = "";
    private List<string> _outfits = [];
    private List<string> _haircuts = [];

    public ChapterContents(ChapterManifest chapter, IFacade facade)
    {
        _facade = facade;
        _chapter = chapter;
        // The language is read once, so both phases use the same names even if the player changes
        // it in between.
        _names = new ChapterBundleNames(chapter, facade.GetLocalizationProxy().GetCurrentLanguageCode());
        _bundles = facade.GetRuntimeAssetManagementHelperProxy();
    }

    /// <summary>Downloads what is missing, and opens everything.</summary>
    /// <exception cref="BundleNotFoundException">Something that the chapter needs is not published.</exception>
    public async Task<(ulong DownloadedBytes, float Seconds)> Download()
    {
        // Both searches must end before the list below is put together, since it contains their
        // results.
        _characters = await FindCharacters();
        await FindExperiments();
        string[] all =
        [
            .. _names.Items, .. _names.AudioCalls.Select(_names.Of), _story, .. _names.Backgrounds, .. _characters,
            .. _names.MusicTracks, .. _names.Phenotypes, .. _haircuts, .. _outfits,
            _names.SpeakerNames, _names.HaircutsManifest, _names.OutfitsManifest,
        ];
        var progress = _facade.GetLoadingProgressTrackerProxy();
        progress.Reset();
        // Tracking begins before the download and is given the same names.
        progress.StartLoadingTracking(1, all);
        return await _bundles.EnsureLatestVersions(all);
    }

    /// <summary>Hands out what was downloaded. The screen of the story is there by now.</summary>
    public async Task Register()
    {
        AddBackgrounds();
        _facade.GetStoryScreen().characters.AddRange(_characters.Select(First<NpcAsset>));
        AddMusic();
        await RegisterStory();
        // Must come before InitializeForChapter below, which reads the outfit and haircut
        // manifests from proxies registered here.
        RegisterLooks();
        RegisterItems();
        RegisterAudioCalls();
        _facade.GetPremiumContentSaveDataProxy().InitializeForChapter(
            _chapter, _facade.GetCurrentChapterOutfitsManifestProxy().manifest, _facade.GetCurrentChapterHaircutsManifestProxy().manifest);
    }

    /// <summary>A character who moves, where there is one; else the still picture.</summary>
    private async Task<IReadOnlyList<string>> FindCharacters()
    {
        // Asks about all animated versions in one request. For characters "a" and "b" of book "k",
        // with only the first animated and published, the result is "k/characters/anim/a.hd" and
        // "k/characters/b.hd".
        var animated = _chapter.characterStoryIdNames.Select(_names.AnimatedCharacter).ToList();
        var published = (await _bundles.GetBundlesData(animated)).bundleList
            .Where(bundle => bundle.isPublished).Select(bundle => bundle.id).ToHashSet();
        return
        [
            .. _chapter.characterStoryIdNames.Select(id =>
                published.Contains(_names.AnimatedCharacter(id)) ? _names.AnimatedCharacter(id) : _names.StillCharacter(id)),
        ];
    }

    private async Task FindExperiments()
    {
        // Registered by the first chapter that needs it and reused by later ones.
        if (!_facade.HasProxy(ABTestAssetManagementProxy.Name))
            _facade.RegisterProxy(new ABTestAssetManagementProxy(_facade));
        var experiments = _facade.GetABTestAssetManagementProxy();
        (_outfits, _haircuts) = await experiments.GetOutfitsAndHaircutsBundles(_chapter);
        // An experiment may replace the usual story bundle, so later steps must use _story and not
        // _names.Story.
        _story = await experiments.GetStoryBundle(_chapter, _names.Story);
    }

    private void AddBackgrounds()
    {
        var (backgrounds, screen) = (_facade.GetStoryBackgrounds(), _facade.GetStoryScreen());
        foreach (var (set, name) in _chapter.backgrounds.Zip(_names.Backgrounds))
        {
            // The asset is looked up by the name of its set, not taken as the first in the bundle.
            // One that can't be loaded is logged and the chapter goes on without it, while a
            // missing bundle throws in Open.
            if (Open(name).Load<BackgroundSet>(set) is { } views)
            {
                backgrounds.AddBackgroundViewsFromSet(views);
                screen.AddPictures(views);
            }
            else
            {
                Ovrix.LogError("Loading background asset from bundle failed: " + set);
            }
        }
    }

    private void AddMusic()
    {
        var player = _facade.GetMusicPlayer();
        // Without this the tracks already in the player would stay among the new ones.
        player.Clear();
        foreach (var track in _names.MusicTracks)
            player.AddAudioClip(First<AudioClip>(track));
    }

    private async Task RegisterStory()
    {
        var text = First<string>(_story);
        // The text is taken from its bundle beforehand, so only the parsing happens inside
        // Outside.
        var story = await _facade.host.Loop.Outside(() => Task.FromResult(Ink.Story.Load(text)));
        _facade.RegisterProxy(new InkStoryProxy(story, _facade));
        _facade.RegisterProxy(new DisplayNamesMappingProxy(First<ChapterDisplayNames>(_names.SpeakerNames), _facade));
    }

    private void RegisterLooks()
    {
        _facade.RegisterProxy(new LoadedPlayerPhenotypesProxy(
            Load<FullPlayerAsset>(_names.Phenotypes, _chapter.phenotypes, (asset, id) => asset.id = id), _facade));
        _facade.RegisterProxy(new CurrentChapterHaircutsManifestProxy(First<PlayerHaircutsManifest>(_names.HaircutsManifest), _facade));
        // Bundles and ids are paired by position, so _haircuts must have the order and length of
        // the chapter's haircuts; the same holds for the outfits below. Zip would silently drop a
        // surplus on either side.
        _facade.RegisterProxy(new LoadedPlayerHaircutsProxy(
            Load<PlayerHaircutAsset>(_haircuts, _chapter.haircuts, (asset, id) => asset.id = id), _facade));
        _facade.RegisterProxy(new CurrentChapterOutfitsManifestProxy(First<PlayerOutfitsManifest>(_names.OutfitsManifest), _facade));
        _facade.RegisterProxy(new LoadedPlayerOutfitsProxy(
            Load<PlayerOutfitAsset>(_outfits, _chapter.outfits, (asset, id) => asset.id = id), _facade));
    }

    private void RegisterItems()
    {
        var items = new Dictionary<string, ShowItemAsset>();
        // An item listed twice replaces its earlier entry instead of throwing.
        foreach (var (item, name) in _chapter.showItems.Zip(_names.Items))
            items[item] = First<ShowItemAsset>(name);
        // A chapter without items registers no proxy, so readers must allow for its absence; audio
        // calls work the same way.
        if (items.Count > 0)
            _facade.RegisterProxy(new LoadedChapterItemsProxy(items, _facade));
    }

    private void RegisterAudioCalls()
    {
        // Comes before the early return, so that clips from earlier don't remain when this chapter
        // has no calls.
        _facade.GetCallsPlayer().Clear();
        if (_names.AudioCalls.Count == 0)
            return;
        var calls = new LoadedAudioCallsProxy(_facade);
        // Clips are filed under the call's bundle name, which is the same whatever language was
        // picked.
        foreach (var call in _names.AudioCalls)
            calls.AddAudioClipName(First<AudioClip>(_names.Of(call)), call.bundle);
        _facade.RegisterProxy(calls);
    }

    private List<T> Load<T>(IEnumerable<string> bundles, IEnumerable<string> ids, Action<T, string> setId) where T : class =>
    [
        .. bundles.Zip(ids, (bundle, id) =>
        {
            // The asset gets its id from the manifest, because the bundle name may come from an
            // experiment.
            var asset = First<T>(bundle);
            setId(asset, id);
            return asset;
        }),
    ];

    /// <summary>
    /// Takes the first asset that the bundle lists. An empty bundle, or a first asset that can't be
    /// loaded as T, throws, so callers never receive null.
    /// </summary>
    private T First<T>(string bundleName) where T : class =>
        Open(bundleName) is { AssetNames: [var first, ..] } bundle && bundle.Load<T>(first) is { } asset
            ? asset
            : throw new InvalidDataException($"The bundle {bundleName} does not begin with a {typeof(T).Name}.");

    private Bundle Open(string name)
    {
        // Only finds what Download has made ready; it fetches nothing itself, and a missing bundle
        // ends the registration.
        var bundle = _bundles.GetAssetBundleOrNull(name) ?? throw new BundleNotFoundException(name);
        _facade.GetLoadedStoryBundlesProxy().loadedBundles.Add(bundle);
        return bundle;
    }
}
