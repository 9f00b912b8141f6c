namespace Storylamp.Game.Books;

/// <summary>Somebody in the picture, as they are before the next line.</summary>
public sealed class PersonVO
{
    /// <summary>The speaker's id.</summary>
    public string name = "";

    /// <summary>What they hold; empty for nothing.</summary>
    public string thing = "";

    public string face = "neutral";

    /// <summary>The story wants this face for as long as they listen.</summary>
    public bool isFaceGiven;

    /// <summary>The last line was theirs.</summary>
    public bool hasJustSpoken;

    /// <summary>How many of those who are there have spoken since they did.</summary>
    public int othersSince;

    /// <summary>How many lines ago one looked at them from near. Who has just come is seen with the others for some lines.</summary>
    public int linesSinceClose = 4;

    /// <summary>They stand on the other side than people in their role usually do.</summary>
    public bool isInverted;
}
