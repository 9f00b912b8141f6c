using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The script of the first evening, as an operator writes it.</summary>
[OperatorValue("soft_start")]
public sealed class SoftStartConfig : ICheckedRecord
{
    public const string Key = "soft_start";

    // The game does not ask for these three: the answers stand in the steps, and a second genre leads to "conditionalTag".
    public string? sfLaunchBookReselection1;
    public string? sfLaunchBookReselection2;
    public string? otherStoriesConditionaltag;

    /// <summary>Players who are on their way when this changes begin again.</summary>
    public int softStartVersion;

    /// <summary>The genre whose card says that others like it best.</summary>
    public SoftStartGenre softStartPlayersChoiceGenre;

    public SoftStartConfigStep?[]? softStartSteps;

    /// <summary>The languages in which there is a first evening.</summary>
    public string?[]? softStartLanguages;

    /// <summary>The full ids of the first books, in the order of the genres.</summary>
    public string?[]? softStartFirstBooks;

    public SoftStartConfigLanguageOverrides?[]? softStartLanguageOverrides;

    /// <summary>The check of the script tells what is wrong in these.</summary>
    public IReadOnlyCollection<string> MayBeNegative => [nameof(softStartPlayersChoiceGenre), nameof(SoftStartConfigStep.type)];

    public IEnumerable<string?> FindDoubts() =>
    [
        Slip.OfLanguages(softStartLanguages ?? [], nameof(softStartLanguages)),
        Slip.OfLanguages((softStartLanguageOverrides ?? []).Select(other => other?.language), nameof(softStartLanguageOverrides)),
    ];

    /// <summary>A complete script to try things with.</summary>
    public static SoftStartConfig GetTestConfig() => SoftStartSample.Make();
}
