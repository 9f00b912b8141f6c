using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>What a line has somebody do, wherever one sees them.</summary>
/// <param name="Name">The movement.</param>
/// <param name="Time">When they begin, counted from the first word.</param>
internal sealed record ToldMovement(string Name, double Time)
{
    /// <summary>Who only listens has made another face by then.</summary>
    private const double SecondsToTakeIn = 0.8;

    /// <summary>What somebody does with a line; null for nothing.</summary>
    public static ToldMovement? Find(DialogueLineCmdData line, string name)
    {
        var person = DialogueLineCmdData.PersonOf(name);
        return line.movements?.GetValueOrDefault(person) is { } movement
            ? new ToldMovement(movement, person == DialogueLineCmdData.PersonOf(line.characterName) ? 0 : SecondsToTakeIn) : null;
    }
}
