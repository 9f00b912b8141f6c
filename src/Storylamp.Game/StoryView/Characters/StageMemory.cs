using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>What one has seen of a chapter's people so far, so that it goes on as one expects.</summary>
internal sealed class StageMemory
{
    private static readonly string Heroine = DialogueLineCmdData.PersonOf(DialogueLineCmdData.Heroine);

    /// <summary>Whether the heroine is on the right in the full pictures that have others beside her, by their names.</summary>
    private readonly Dictionary<string, bool> _sides = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Who has stood in the places of the chapter.</summary>
    private readonly HashSet<(string? Place, string Person)> _stages = [];
    private readonly Dictionary<string, CommonCharacterAsset> _clothes = [];
    private string? _place;

    /// <summary>Learns where people are in full pictures.</summary>
    public void Learn(BackgroundSet set)
    {
        foreach (var view in set.views)
        {
            var others = view.faces.Where(face => face.person != Heroine).Select(face => face.x).ToList();
            if (others.Count == 0 || Array.Find(view.faces, face => face.person == Heroine) is not { } heroine)
                continue;
            if (heroine.x < others.Min() || heroine.x > others.Max())
                _sides[view.name] = heroine.x > others.Max();
        }
    }

    /// <summary>Who has stood in this place before.</summary>
    public HashSet<string> PeopleHere => [.. _stages.Where(stage => stage.Place == _place).Select(stage => stage.Person)];

    /// <summary>Whether the heroine is to the right of the others in a picture; null if she is not, or between them.</summary>
    public bool? IsHeroineOnTheRight(string? picture) => picture != null && _sides.TryGetValue(picture, out var isRight) ? isRight : null;

    /// <summary>Goes to a place for the next line.</summary>
    /// <returns>Whether it is another one than that of the last line.</returns>
    public bool Enter(string? place)
    {
        var isNew = place != _place;
        _place = place;
        return isNew;
    }

    /// <summary>Takes note of who stands in the place, and in what.</summary>
    public void Remember(IEnumerable<CommonCharacterAsset> people)
    {
        foreach (var person in people.Where(person => person.characterType != CharacterType.Narrator))
        {
            _stages.Add((_place, DialogueLineCmdData.PersonOf(person.storyNameId)));
            _clothes[DialogueLineCmdData.PersonOf(person.storyNameId)] = person;
        }
    }

    /// <summary>
    /// Whose faces or hands a line tells of: they stand there wherever somebody has stood before. Other places may be pictures
    /// of things.
    /// </summary>
    public IEnumerable<string> FindActing(DialogueLineCmdData line) => line.isAlone || line.isSeenAlone || PeopleHere.Count == 0
        ? []
        : line.Acting.Where(person => !line.IsWithout(person));

    /// <summary>Somebody in the clothes that they wore last, or in the only ones.</summary>
    public CommonCharacterAsset? FindAsLastSeen(string person, List<CommonCharacterAsset> cast) => _clothes.GetValueOrDefault(person)
        ?? (cast.FindAll(one => DialogueLineCmdData.PersonOf(one.storyNameId) == person) is [var only] ? only : null);
}
