namespace Storylamp.Game.Story;

public sealed record DialogueLineCmdData : ICmdData
{
    public const string CmdName = "DialogueLine";

    /// <summary>The speaker name of the heroine's lines.</summary>
    public const string Heroine = "Player";

    /// <summary>The expression of who looks at what hands hold, or at the floor.</summary>
    public const string LooksDown = "reads";

    /// <summary>The speaker as the story calls them.</summary>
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

    /// <summary>Whoever was there before steps out of the picture for this line, which tells of what they would hide.</summary>
    public bool isSeenAlone { get; init; }

    /// <summary>Who has gone of those who were there before, as <see cref="PersonOf"/> calls them.</summary>
    public IReadOnlyList<string>? without { get; init; }

    /// <summary>Who comes in with the line and listens, as <see cref="FindCalled"/> knows them.</summary>
    public IReadOnlyList<string>? listeners { get; init; }

    /// <summary>How others look from this line on: expressions by who has them, as <see cref="PersonOf"/> calls them.</summary>
    public IReadOnlyDictionary<string, string>? faces { get; init; }

    /// <summary>What people hold from this line on: things by who takes them, as <see cref="PersonOf"/> calls them. Null if nobody takes anything.</summary>
    public IReadOnlyDictionary<string, string>? things { get; init; }

    /// <summary>What people do once as the line comes: movements by who makes them, as <see cref="PersonOf"/> calls them.</summary>
    public IReadOnlyDictionary<string, string>? movements { get; init; }

    /// <summary>How the place changes before the line.</summary>
    public IPlaceCmdData? placeBefore { get; init; }

    public string cmdName => CmdName;

    public bool isHeroine => characterName == Heroine;

    /// <summary>The speaker stands on the other side than usual.</summary>
    public bool isInverted => isHeroine ? showPlayerAsNpc : showNpcAsPlayer;

    /// <summary>Who that is, by the name in lower case: "mira" is "Mira" as well as "Mira_wedding".</summary>
    public static string PersonOf(string name) => name.Split('_')[0].ToLowerInvariant();

    /// <summary>Whether somebody has left before this line.</summary>
    public bool IsWithout(string name) => without?.Contains(PersonOf(name)) == true;

    /// <summary>Whose faces or hands change with this line, and who moves though they say nothing.</summary>
    public IEnumerable<string> Acting => (faces?.Keys ?? []).Union(things?.Keys ?? []).Union((movements?.Keys ?? []).Except([PersonOf(characterName)]));

    /// <summary>Whether somebody is among those who are <see cref="Acting"/>.</summary>
    public bool Moves(string name) => Acting.Contains(PersonOf(name));

    /// <summary>Who comes in when an author names them in lower case: "mira" is "Mira", or "Mira_wedding" where she wears nothing else.</summary>
    /// <param name="called">The name.</param>
    /// <param name="names">Who there is.</param>
    public static IReadOnlyList<string> FindCalled(string called, IReadOnlyList<string> names) =>
        names.FirstOrDefault(name => name.ToLowerInvariant() == called) is { } exact ? [exact] : [.. names.Where(name => PersonOf(name) == called)];
}
