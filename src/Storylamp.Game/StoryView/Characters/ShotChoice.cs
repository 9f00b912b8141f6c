using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Chooses how a line is seen. One comes near when somebody is struck, and stays for as long as that is answered; between two
/// such moments there is calm. The same lines are always seen in the same way.
/// </summary>
/// <param name="Line">What is about to be said.</param>
/// <param name="Speaker">Who says it; null for the narrator.</param>
/// <param name="Present">Everybody who is there.</param>
/// <param name="Meant">Those of the others whom the line is about: it names them, or changes their faces or what they hold.</param>
/// <param name="Partner">Whom the speaker speaks to.</param>
/// <param name="HasNewcomer">Whether somebody comes in with the line.</param>
/// <param name="HasLeaver">Whether one would see somebody else walk out.</param>
internal sealed record ShotChoice(
    DialogueLineCmdData Line,
    CommonSceneCharacterBehaviour? Speaker,
    List<CommonSceneCharacterBehaviour> Present,
    List<CommonSceneCharacterBehaviour> Meant,
    CommonSceneCharacterBehaviour? Partner,
    bool HasNewcomer,
    bool HasLeaver)
{
    /// <summary>How many lines pass until one comes near again.</summary>
    private const int Calm = 3;

    private static readonly HashSet<string> Striking = ["sad", "shy", "angry", "surprised"];

    private CommonSceneCharacterBehaviour? LastSeenClose => Present.Find(view => view.LinesSinceClose == 1);

    private bool IsCalm => Present.TrueForAll(view => view.LinesSinceClose > Calm);

    /// <returns>The shot, and who is in front; null for nobody.</returns>
    public (Shot Shot, CommonSceneCharacterBehaviour? Subject) Choose()
    {
        if (Speaker == null)
            return ChooseForNarrator();
        // Nobody wants to see people change places while somebody begins to speak.
        if (HasNewcomer)
            return HasLeaver ? Near(Speaker) : (Shot.Group, Speaker);
        if (Line.instantEmotion || (Striking.Contains(Line.facialExpression) && (IsCalm || LastSeenClose != null)))
            return Near(Speaker);
        if (Partner == null || Meant.Count > 1)
            return (Shot.Group, Speaker);
        // What somebody holds, or what their face tells, is not hidden.
        if (Partner is { HasJustSpoken: true, Thing: "" } && Meant.Count == 0)
            return (Shot.Answer, Speaker);
        // Nobody is left out who stands between them.
        return (Math.Abs(Present.IndexOf(Speaker) - Present.IndexOf(Partner)) == 1 ? Shot.Pair : Shot.Group, Speaker);
    }

    private static (Shot Shot, CommonSceneCharacterBehaviour? Subject) Near(CommonSceneCharacterBehaviour subject) =>
        (subject.Thing.Length > 0 ? Shot.Hands : Shot.Close, subject);

    private bool LooksAtHandsOfOthers(CommonSceneCharacterBehaviour view) =>
        view is { Face: DialogueLineCmdData.LooksDown, Thing: "" } && Present.Exists(other => other.Thing.Length > 0);

    private (Shot Shot, CommonSceneCharacterBehaviour? Subject) ChooseForNarrator()
    {
        if (!HasNewcomer && Meant is [var meant] && (IsCalm || meant == LastSeenClose) && !LooksAtHandsOfOthers(meant))
            return Near(meant);
        if (!HasNewcomer && Meant.Count == 0 && LastSeenClose is { HasJustSpoken: true } speaker)
            return Near(speaker);
        // A word in passing changes little; who tells more tells of the place.
        return (Present.Exists(view => view.HasJustSpoken) ? Shot.Group : Shot.Wide, null);
    }
}
