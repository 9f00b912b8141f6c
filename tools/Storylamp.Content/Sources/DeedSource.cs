namespace Storylamp.Content.Sources;

/// <summary>What somebody's hand does in a full picture.</summary>
public sealed class DeedSource
{
    /// <summary>Who, as stories call them in lower case; the heroine is "player".</summary>
    public string who = "";

    /// <summary>Their own "left" or "right" one; empty for all that are seen of theirs.</summary>
    public string hand = "";

    /// <summary>A name of backgrounds/hands.json.</summary>
    public string does = "";

    /// <summary>Where on the picture the far end is of a long thing that moves with the hand: x and y; empty for none.</summary>
    public float[] with = [];
}
