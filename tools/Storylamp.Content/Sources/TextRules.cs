/*
 * Gathers the keys of all languages and reports, for each language, those that are absent or empty
 * in its table.
 */
using Storylamp.Content.Build;
using Storylamp.Game.Localization;

namespace Storylamp.Content.Sources;

/// <summary>Finds texts of the interface that one language has and another lacks: its players read English there.</summary>
public static class TextRules
{
    public static void Check(Catalogue catalogue, Problems problems)
    {
        // This must come before ToDictionary, which throws on a repeated key. Without a
        // repetition, FirstOrDefault gives a pair whose Key is null, and the pattern fails.
        if (catalogue.Languages.languages.CountBy(language => language).FirstOrDefault(language => language.Value > 1).Key is { } twice)
            throw ContentException.At(catalogue.LanguagesPath, $"\"{twice}\"", $"{twice} stands there twice");
        var texts = catalogue.Languages.languages.ToDictionary(language => language, catalogue.ReadTexts);
        // A key counts as soon as one table has it, even with an empty text.
        var keys = texts.Values.SelectMany(table => table.Keys).Except(LocalizationLanguageAsset.AllowedEmptyTags).ToHashSet();
        foreach (var (language, table) in texts)
        {
            foreach (var key in keys.Where(key => string.IsNullOrEmpty(table.GetValueOrDefault(key))))
                problems.MissForRelease(catalogue.TextsPath(language), 0, $"{key} is missing, which other languages have");
        }
    }
}
