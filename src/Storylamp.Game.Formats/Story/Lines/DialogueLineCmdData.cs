namespace Storylamp.Game.Story;

public sealed record DialogueLineCmdData : ICmdData
{
    public const string CmdName = "DialogueLine";

    /// <summary>The speaker as the story calls them; "Player" is the heroine.</summary>
    public required string characterName { get; init; }

    public required string dialogueLine { get; init; }

    /// <summary>The speaker's name is shown as "???".</summary>
    public bool isNameHidden { get; init; }

    public string facialExpression { get; init; } = "neutral";

    /// <summary>The speaker stands on the heroine's side.</summary>
    public bool showNpcAsPlayer { get; init; }

    /// <summary>The heroine stands on the other's side.</summary>
    public bool showPlayerAsNpc { get; init; }

    /// <summary>The expression changes without a transition.</summary>
    public bool instantEmotion { get; init; }

    /// <summary>Whoever was there before has gone, or is elsewhere.</summary>
    public bool isAlone { get; init; }

    /// <summary>Who has gone of those who were there before, as <see cref="PersonOf"/> calls them.</summary>
    public IReadOnlyList<string>? without { get; init; }

    /// <summary>What people hold from this line on: things by who takes them, as <see cref="PersonOf"/> calls them. Null if nobody takes anything.</summary>
    public IReadOnlyDictionary<string, string>? things { get; init; }

    /// <summary>How the place changes before the line.</summary>
    public IPlaceCmdData? placeBefore { get; init; }

    public string cmdName => CmdName;

    /// <summary>Who that is, by the name in lower case: "mira" is "Mira" as well as "Mira_wedding".</summary>
    public static string PersonOf(string name) => name.Split('_')[0].ToLowerInvariant();
}
