using Storylamp.Engine.Records;
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>The heroine of one book: her name, her looks and what the story remembers of her.</summary>
public sealed class PlayerOverallDataVO : IRecordHooks
{
    public const string NameOfPhenotype = "phenotype";
    public const string NameOfHaircut = "haircut";
    public const string NameOfOutfit = "outfit";
    public const string NameOfSomePreviousOutfit = "somePreviousOutfit";
    public const string NameOfSomePreviousHaircut = "somePreviousHaircut";

    [SaveStateProperty]
    public string name = "";

    [SaveStateProperty]
    public string haircut = "";

    /// <summary>What was worn before the story last forced another outfit.</summary>
    [SaveStateProperty]
    public string somePreviousOutfit = "";

    /// <inheritdoc cref="somePreviousOutfit"/>
    [SaveStateProperty]
    public string somePreviousHaircut = "";

    [SaveStateProperty]
    public string outfit = "";

    [SaveStateProperty]
    public string phenotype = "";

    /// <summary>The outfits that the player was offered, sorted by their numbers.</summary>
    [SaveStateProperty]
    public List<string> seenOutfits = [];

    /// <summary>The story variables in the file, where the looks are left out.</summary>
    public List<string> customVariableNames = [];

    /// <inheritdoc cref="customVariableNames"/>
    public List<string> customVariableValues = [];

    /// <summary>The story variables by name, the looks among them.</summary>
    [NotInRecord, SaveStateProperty]
    public Dictionary<string, string> customVariablesMapping = [];

    [SaveStateProperty]
    public string lastChapterOutfit = "";

    [SaveStateProperty]
    public string lastChapterHaircut = "";

    [SaveStateProperty]
    public bool isClosetVisible;

    [SaveStateProperty]
    public bool isClosetLocked = true;

    /// <summary>The next chapter to start remembers how it found the closet and the story variables.</summary>
    [SaveStateProperty]
    public bool needSaveClosetStatus = true;

    [SaveStateProperty]
    public bool onBeginClosetVisible;

    [SaveStateProperty]
    public bool onBeginClosetLocked = true;

    /// <summary>The story variables as the chapter found them.</summary>
    [SaveStateProperty]
    public Dictionary<string, string>? onBeginVariables;

    private (string Name, string Value)[] Looks =>
    [
        (NameOfPhenotype, phenotype),
        (NameOfHaircut, haircut),
        (NameOfOutfit, outfit),
        (NameOfSomePreviousOutfit, somePreviousOutfit),
        (NameOfSomePreviousHaircut, somePreviousHaircut),
    ];

    /// <summary>Whether a story variable stands for a part of the look, which has a field of its own here.</summary>
    public static bool IsLook(string variable) => variable
        is NameOfPhenotype or NameOfHaircut or NameOfOutfit or NameOfSomePreviousOutfit or NameOfSomePreviousHaircut;

    /// <summary>Takes the looks over into the story variables.</summary>
    public void UpdateCustomVariablesMapping()
    {
        foreach (var (look, value) in Looks)
            customVariablesMapping[look] = value;
    }

    public override string ToString() => $"{outfit} {haircut} {name}";

    void IRecordHooks.BeforeWriting()
    {
        var variables = customVariablesMapping.Where(variable => !IsLook(variable.Key)).ToList();
        customVariableNames = [.. variables.Select(variable => variable.Key)];
        customVariableValues = [.. variables.Select(variable => variable.Value)];
    }

    void IRecordHooks.AfterReading()
    {
        customVariablesMapping = [];
        foreach (var (variable, value) in customVariableNames.Zip(customVariableValues))
            customVariablesMapping[variable] = value;
        UpdateCustomVariablesMapping();
    }
}
