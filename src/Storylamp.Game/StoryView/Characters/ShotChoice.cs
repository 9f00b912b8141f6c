using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Chooses how a line is seen. The camera rests while those who talk are in the picture. It comes near when somebody is struck, and
/// stays while they speak; between two such moments there is calm. So it does when they take or lay down something: nobody sees
/// things come out of nowhere, or vanish. The same lines are always seen in the same way.
/// </summary>
/// <param name="Line">What is about to be said.</param>
/// <param name="Speaker">Who says it; null for the narrator.</param>
/// <param name="Present">Everybody who is there.</param>
/// <param name="Meant">Those of the others whom the line is about: it names them, or changes their faces or what they hold.</param>
/// <param name="Partner">Whom the speaker speaks to.</param>
/// <param name="HasNewcomer">Whether somebody comes in with the line.</param>
/// <param name="HasLeaver">Whether the story sends somebody else away.</param>
/// <param name="Last">How one has looked at the same people with the last line; null if others were there.</param>
internal sealed record ShotChoice(
    DialogueLineCmdData Line,
    CommonSceneCharacterBehaviour? Speaker,
    List<CommonSceneCharacterBehaviour> Present,
    List<CommonSceneCharacterBehaviour> Meant,
    CommonSceneCharacterBehaviour? Partner,
    bool HasNewcomer,
    bool HasLeaver,
    Shot? Last)
{
    /// <summary>How many lines pass until one comes near again.</summary>
    private const int Calm = 4;

    private static readonly HashSet<string> Striking = ["sad", "shy", "angry", "surprised"];

    private CommonSceneCharacterBehaviour? LastSeenClose => Present.Find(view => view.LinesSinceClose == 1);

    private bool IsCalm => Present.TrueForAll(view => view.LinesSinceClose > Calm);

    /// <summary>Whether the speaker stands between others and looks at the wrong one: nobody turns round in sight.</summary>
    private bool HasToTurn => Speaker != null && Partner != null && Speaker.Place.LooksRight != Present.IndexOf(Partner) > Present.IndexOf(Speaker);

    /// <returns>The shot, and who is in front; null for nobody. There is no shot if the camera rests.</returns>
    public (Shot? Shot, CommonSceneCharacterBehaviour? Subject) Choose()
    {
        var (shot, subject) = Speaker == null ? ChooseForNarrator() : ChooseFor(Speaker);
        var rests = Last is Shot.Group or Shot.Pair && shot is Shot.Group or Shot.Pair
            && Meant.Append(Speaker).Append(Partner).All(view => view?.Place.IsInPicture != false) && !HasToTurn;
        return (rests ? null : shot, subject);
    }

    private (Shot Shot, CommonSceneCharacterBehaviour? Subject) ChooseFor(CommonSceneCharacterBehaviour speaker)
    {
        // Nobody wants to see people change places while somebody begins to speak, or another face where one has just been.
        if (HasNewcomer)
            return HasLeaver ? Near(speaker) : (Shot.Group, speaker);
        if (Line.instantEmotion || speaker.HasNewThing || speaker == LastSeenClose || (IsCalm && Striking.Contains(Line.facialExpression)))
            return Near(speaker);
        if (Partner == null || Meant.Exists(view => view != Partner))
            return (Shot.Group, speaker);
        // What somebody holds, or what their face tells, is not hidden.
        if (Partner is { HasJustSpoken: true, Thing: "" } && Partner == LastSeenClose && Meant.Count == 0)
            return (Shot.Answer, speaker);
        // Nobody is left out who stands between them.
        return (Math.Abs(Present.IndexOf(speaker) - Present.IndexOf(Partner)) == 1 ? Shot.Pair : Shot.Group, speaker);
    }

    private static (Shot Shot, CommonSceneCharacterBehaviour? Subject) Near(CommonSceneCharacterBehaviour subject) =>
        (subject.Thing.Length > 0 ? Shot.Hands : Shot.Close, subject);

    private bool LooksAtHandsOfOthers(CommonSceneCharacterBehaviour view) =>
        view is { Face: DialogueLineCmdData.LooksDown, Thing: "" } && Present.Exists(other => other.Thing.Length > 0);

    private (Shot Shot, CommonSceneCharacterBehaviour? Subject) ChooseForNarrator()
    {
        if (!HasNewcomer && Meant is [var meant] && (IsCalm || meant.HasNewThing || meant == LastSeenClose) && !LooksAtHandsOfOthers(meant))
            return Near(meant);
        if (!HasNewcomer && Meant.Count == 0 && LastSeenClose is { HasJustSpoken: true } speaker)
            return Near(speaker);
        // A word in passing changes little; who tells more tells of the place.
        return (Present.Exists(view => view.HasJustSpoken) ? Shot.Group : Shot.Wide, null);
    }
}
