namespace Storylamp.Game.LiveOps.Events;

/// <summary>Finds what is wrong with a script. One slip refuses it whole, since a new player must not get stuck in it.</summary>
internal static class SoftStartScriptCheck
{
    private const int Genres = 3;

    public static bool IsValid(SoftStartConfig config) =>
        config.softStartSteps is { Length: > 0 } steps
        && Enumerable.Range(0, steps.Length).All(index => IsValidStep(config, index) || Refuse($"soft_start.softStartSteps[{index}] is wrong"))
        && (AreFilled(config.softStartLanguages) || Refuse("soft_start.softStartLanguages is wrong"))
        && (AreBooks(config.softStartFirstBooks) || Refuse($"soft_start.softStartFirstBooks needs {Genres} books"))
        && (AreOverrides(config.softStartLanguageOverrides) || Refuse("soft_start.softStartLanguageOverrides is wrong"))
        && (config.softStartPlayersChoiceGenre != SoftStartGenre.Other || Refuse("soft_start.softStartPlayersChoiceGenre is no genre"));

    public static bool IsValidStep(SoftStartConfig config, int index) => config.softStartSteps![index] switch
    {
        null => false,
        { type: SoftStartStepType.Message } step => !string.IsNullOrEmpty(step.content),
        { type: SoftStartStepType.Choice } step => AreValidAnswers(step, config, index),
        var step => Enum.IsDefined(step.type),
    };

    private static bool AreValidAnswers(SoftStartConfigStep step, SoftStartConfig config, int index)
    {
        if (step.ReadAnswers() is not { } answers)
            return Refuse($"Couldn't deserialize {step.content} to string array");
        if (answers.Length == 0)
            return Refuse($"Missing choices for step {index}");
        var tags = config.softStartSteps!.Skip(index + 1).Select(later => later?.tag).ToList();
        return Array.Find(answers, answer => answer == null || !tags.Contains(answer)) is not { } missing
            ? !answers.Contains(null)
            : Refuse($"Missing a step with {missing} tag");
    }

    private static bool Refuse(string reason)
    {
        Ovrix.LogError(reason, SoftStartProxy.LogChannel);
        return false;
    }

    private static bool AreOverrides(SoftStartConfigLanguageOverrides?[]? overrides) =>
        overrides != null && Array.TrueForAll(overrides, other => !string.IsNullOrEmpty(other?.language) && AreBooks(other.books));

    private static bool AreFilled(string?[]? texts) => texts != null && !texts.Any(string.IsNullOrEmpty);

    private static bool AreBooks(string?[]? ids) => AreFilled(ids) && ids!.Length >= Genres;
}
