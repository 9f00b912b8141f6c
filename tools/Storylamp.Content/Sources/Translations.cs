using System.Diagnostics.CodeAnalysis;

namespace Storylamp.Content.Sources;

/// <summary>Texts by language. A draft may have one language only, which all players then read.</summary>
public static class Translations
{
    /// <summary>The language that is read where the player's own is missing, if there is a text in it.</summary>
    public const string Usual = "en";

    public static T In<T>(this IReadOnlyDictionary<string, T> texts, string language) =>
        texts.TryFindIn(language, out var text) ? text : throw new KeyNotFoundException($"There is no text in any language, nor in {language}");

    public static bool TryFindIn<T>(this IReadOnlyDictionary<string, T> texts, string language, [MaybeNullWhen(false)] out T text) =>
        texts.TryGetValue(language, out text) || texts.TryGetValue(Usual, out text) || TryFindAny(texts, out text);

    private static bool TryFindAny<T>(IReadOnlyDictionary<string, T> texts, [MaybeNullWhen(false)] out T text)
    {
        text = texts.Values.FirstOrDefault();
        return texts.Count > 0;
    }
}
