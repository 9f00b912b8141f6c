using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>One view: a drawing, and the part of it that is seen.</summary>
public sealed class ViewSource
{
    public string name = "";
    public string picture = "";
    public float x;
    public float y;
    public float size = 5;

    /// <summary>The drawing of what stands before the people there; empty for nothing.</summary>
    public string front = "";

    /// <summary>How many units lower they are than where they stand, because they sit.</summary>
    public float seat;

    /// <summary>The colour in which they see a white cloth there, such as "#7C88C8"; empty for what the picture tells.</summary>
    public string light = "";

    /// <summary>How many degrees the people of a full picture sway to each side: who dances, or sits in a boat.</summary>
    public float sway;

    /// <summary>How many units a second the place goes past them, because they turn in it.</summary>
    public float turn;

    /// <summary>How many units to the right a blow throws their heads when the picture has come.</summary>
    public float blow;

    /// <summary>What a full picture is about beside its people, such as a light at sea: the camera never leaves it out.</summary>
    public Placement keeps;

    /// <summary>What hands do in a full picture; the others only live.</summary>
    public DeedSource[] deeds = [];

    /// <summary>What is seen there, by language, for players who do not see it.</summary>
    public Dictionary<string, string> shows = [];
}
