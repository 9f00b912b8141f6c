using System.Diagnostics.CodeAnalysis;
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Story;

/// <summary>Knows what experiments put in the place of a chapter's outfits and haircuts, and of its story.</summary>
[OperatorValue("ink_outfits_and_hairs", Form = typeof(OutfitAndHaircutChapterABData[]), Default = "[]")]
[OperatorValue("ink_chapter_dialogs", Form = typeof(DialogsChapterABData[]), Default = "[]")]
public sealed class ABTestAssetManagementProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "ABTestAssetManagementProxy";

    private const string LooksKey = "ink_outfits_and_hairs";
    private const string StoriesKey = "ink_chapter_dialogs";
    private const string Suffix = "_abtest";

    // As it was at the first chapter of this run: looks do not change under the player's eyes.
    private readonly OutfitAndHaircutChapterABData[] _experiments =
        facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig(LooksKey, Array.Empty<OutfitAndHaircutChapterABData>());

    public async Task<(List<string> Outfits, List<string> Haircuts)> GetOutfitsAndHaircutsBundles(ChapterManifest chapter)
    {
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        var experiment = Array.Find(_experiments, data => data.chapterID == chapter.GetFullId() && language.Equals(data.language, StringComparison.OrdinalIgnoreCase));
        var alternatives = await FindPublished(experiment?.bundlesName ?? []);
        return (BundlesOf("outfits", chapter.outfits), BundlesOf("haircuts", chapter.haircuts));

        List<string> BundlesOf(string folder, string[] looks) =>
        [
            .. looks.Select(look => alternatives.GetValueOrDefault(look + Suffix)
                ?? $"{chapter.bookId}/book{chapter.bookInSeries}/{folder}/{look}.hd"),
        ];
    }

    /// <summary>Finds the bundle with another story for a chapter. Whether it is published is another question.</summary>
    public bool TryToGetBundleId(string fullBookId, int chapterNumber, string language, [NotNullWhen(true)] out string? bundleName)
    {
        var stories = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig(StoriesKey, Array.Empty<DialogsChapterABData>());
        bundleName = Array.Find(
            stories, data => data.chapterID == $"{fullBookId}_ch{chapterNumber}" && language.Equals(data.language, StringComparison.OrdinalIgnoreCase))?.bundleName;
        return !string.IsNullOrEmpty(bundleName);
    }

    /// <summary>The bundle that holds a chapter's story: an experiment's, if it is published, or else the usual one.</summary>
    public async Task<string> GetStoryBundle(ChapterManifest chapter, string usual)
    {
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        if (!TryToGetBundleId(chapter.GetFullId(), chapter.chapterNumber, language, out var name))
            return usual;
        return (await FindPublished([name])).Values.FirstOrDefault(usual);
    }

    /// <summary>The bundles that the server has, by the names of their files. Of two with one name the first counts.</summary>
    private async Task<Dictionary<string, string>> FindPublished(string[] names)
    {
        var found = new Dictionary<string, string>();
        if (names.Length == 0)
            return found;
        foreach (var bundle in (await facade.GetRuntimeAssetManagementHelperProxy().GetBundlesData(names)).bundleList)
        {
            if (!bundle.isPublished)
                Ovrix.LogError("Can not find ab_bundle: " + bundle.id, RuntimeAssetManagementHelperProxy.LogChannel);
            else if (!found.TryAdd(FileName(bundle.id), bundle.id))
                Ovrix.LogError("There are two ab_bundles of one name: " + bundle.id, RuntimeAssetManagementHelperProxy.LogChannel);
        }
        return found;
    }

    private static string FileName(string bundleName) => bundleName[(bundleName.LastIndexOf('/') + 1)..].Split('.')[0];
}
