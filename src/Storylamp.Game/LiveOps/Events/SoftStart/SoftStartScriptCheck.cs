/*
 * Checks a script in two stages, which SoftStartProxy runs in order. IsValid looks at the script
 * alone: each step, then languages, books, overrides and the favoured genre. KnowsAll then
 * compares its texts and books with what the game has, and relies on the first stage for steps
 * that are not null and answers that can be read. The first slip ends a check; Refuse logs the
 * reason and gives the false that the caller returns.
 */
using Storylamp.Game.Localization;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Finds what is wrong with a script. One slip refuses it whole, since a new player must not get stuck in it.</summary>
internal static class SoftStartScriptCheck
{
    /// <summary>
    /// SoftStartProxy.GetBook uses the genre, 0 to 2, as an index, so a shorter list would leave a
    /// genre without a book.
    /// </summary>
    private const int Genres = 3;

    /// <summary>
    /// The order matters: steps must exist before they are checked one by one, and the first
    /// failure stops the chain, so the log names one slip at a time.
    /// </summary>
    public static bool IsValid(SoftStartConfig config) =>
        config.softStartSteps is { Length: > 0 } steps
        && Enumerable.Range(0, steps.Length).All(index => IsValidStep(config, index))
        && (AreFilled(config.softStartLanguages) || Refuse("soft_start.softStartLanguages is wrong"))
        && (AreBooks(config.softStartFirstBooks) || Refuse($"soft_start.softStartFirstBooks needs {Genres} books"))
        && (AreOverrides(config.softStartLanguageOverrides) || Refuse("soft_start.softStartLanguageOverrides is wrong"))
        && (config.softStartPlayersChoiceGenre != SoftStartGenre.Other || Refuse("soft_start.softStartPlayersChoiceGenre is no genre"));

    public static bool IsValidStep(SoftStartConfig config, int index) =>
        FindSlip(config, index) is not { } slip || Refuse($"soft_start.softStartSteps[{index}]: {slip}");

    /// <summary>Whether all is there that the script names.</summary>
    /// <param name="config">A script that is valid by itself.</param>
    /// <param name="books">Its first books in the player's language.</param>
    /// <param name="facade">The game. It may not have loaded its catalogue yet.</param>
    public static bool KnowsAll(SoftStartConfig config, IReadOnlyList<string?> books, IFacade facade)
    {
        // A key counts as unknown when its localized text is empty; FirstOrDefault gives null when
        // there is no such key, and the check goes on.
        if (config.softStartSteps!.SelectMany(KeysIn).FirstOrDefault(key => key.ToLocalized(facade).Length == 0) is { } text)
            return Refuse($"soft_start.softStartSteps: there is no text \"{text}\"");
        // Passes when the catalogue is absent or still empty, or when each book has a manifest;
        // only then is Refuse reached, with the first book that has none.
        return facade.FindBooksListProxy() is not { booksList.books.Count: > 0 } catalogue
            || books.FirstOrDefault(book => catalogue.GetManifestForBookOrNull(book!) == null) is not { } missing
            || Refuse($"soft_start: there is no book \"{missing}\" in this language");
    }

    /// <summary>
    /// The second text of a message is optional, so null and empty keys are dropped here instead of
    /// being reported as missing.
    /// </summary>
    private static IEnumerable<string> KeysIn(SoftStartConfigStep? step) => step!.type switch
    {
        SoftStartStepType.Message => ((string?[])[step.content, step.unreadContent]).OfType<string>().Where(key => key.Length > 0),
        SoftStartStepType.Choice => step.ReadAnswers()!,
        _ => [],
    };

    /// <summary>
    /// Null means that the step is sound. The null entry is matched first, so the arms below can
    /// read the step; the last one takes the remaining types and only asks whether the number is
    /// defined.
    /// </summary>
    private static string? FindSlip(SoftStartConfig config, int index) => config.softStartSteps![index] switch
    {
        null => "here is nothing",
        { type: SoftStartStepType.Message } step => string.IsNullOrEmpty(step.content) ? "a message needs a text (content)" : null,
        { type: SoftStartStepType.Choice } step => FindSlipInAnswers(step, config.softStartSteps.Skip(index + 1)),
        var step => Enum.IsDefined(step.type) ? null : "there is no such step (type)",
    };

    /// <summary>
    /// Only later steps count, because CompleteStep searches forwards. With the answers "a" and "b"
    /// and only "a" among the later tags, Except leaves "b", and the slip names it.
    /// </summary>
    private static string? FindSlipInAnswers(SoftStartConfigStep step, IEnumerable<SoftStartConfigStep?> later)
    {
        if (step.ReadAnswers() is not { Length: > 0 } answers)
            return "a question needs a list of answers (content)";
        var missing = answers.Except(later.Select(one => one?.tag)).FirstOrDefault();
        return missing == null ? null : $"no later step has the tag \"{missing}\" of this answer (content)";
    }

    /// <summary>
    /// Returns false so that it can stand behind "||" in a check.
    /// </summary>
    private static bool Refuse(string reason)
    {
        Ovrix.LogError(reason, SoftStartProxy.LogChannel);
        return false;
    }

    /// <summary>
    /// The list may be empty but not null; a null entry fails through its missing language.
    /// </summary>
    private static bool AreOverrides(SoftStartConfigLanguageOverrides?[]? overrides) =>
        overrides != null && Array.TrueForAll(overrides, other => !string.IsNullOrEmpty(other?.language) && AreBooks(other.books));

    /// <summary>
    /// An empty array passes here; AreBooks adds the least length, and more books than genres are
    /// allowed.
    /// </summary>
    private static bool AreFilled(string?[]? texts) => texts != null && !texts.Any(string.IsNullOrEmpty);

    private static bool AreBooks(string?[]? ids) => AreFilled(ids) && ids!.Length >= Genres;
}
