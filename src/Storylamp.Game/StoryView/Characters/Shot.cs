namespace Storylamp.Game.StoryView;

/// <summary>How one looks at people while a line is read, as a film is cut.</summary>
public enum Shot
{
    /// <summary>Everybody from afar, with the place around them.</summary>
    Wide,

    /// <summary>Everybody, and in front who speaks.</summary>
    Group,

    /// <summary>Who speaks, and whom they speak to.</summary>
    Pair,

    /// <summary>Who answers, with room before them to look to whom they answer.</summary>
    Answer,

    /// <summary>One face.</summary>
    Close,

    /// <summary>One person, and what they have in their hands.</summary>
    Hands,
}
