/*
 * Plans one job for the list of languages, then one for each language in that list. The jobs come
 * one by one as the caller enumerates them, and a job's records are built only when its delegate
 * is invoked.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Sources;
using Storylamp.Game.Localization;

namespace Storylamp.Content.Bundles;

/// <summary>The interface's texts, a bundle for each language, and the list of languages.</summary>
public static class TextBundles
{
    public static IEnumerable<BundleJob> Plan(Catalogue catalogue)
    {
        var languages = catalogue.Languages;
        yield return new BundleJob("available_languages", catalogue.LanguagesPath,
            () => [AssetJson.Record("available_languages", new AvailableLanguagesManifest { languages = languages.languages })]);
        foreach (var language in languages.languages)
        {
            yield return new BundleJob("localization/" + language, catalogue.TextsPath(language), () =>
            {
                // Reading waits until the job runs, so planning alone does not call ReadTexts.
                var texts = catalogue.ReadTexts(language);
                return [AssetJson.Record(language, LocalizationLanguageAsset.From(languages.generationDate, texts))];
            });
        }
    }
}
