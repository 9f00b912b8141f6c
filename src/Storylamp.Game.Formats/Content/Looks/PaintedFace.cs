namespace Storylamp.Game.Content;

/// <summary>Where somebody's face is in a full picture, counted from its upper left.</summary>
public sealed class PaintedFace
{
    public const string Heroine = "player";

    /// <summary>Who that is, in lower case, as "mira"; or the heroine.</summary>
    public string person = "";

    /// <summary>What their whole body does there, such as rowing, by the name of a movement; empty for nothing.</summary>
    public string does = "";

    public float x;
    public float y;

    /// <summary>How high the head is.</summary>
    public float height;

    /// <summary>Where the eyes are; none where only one is seen.</summary>
    public CanvasPoint[] eyes = [];

    /// <summary>How far away something long and hard is that would bend with it, such as a microphone's stand; 0 where nothing is near.</summary>
    public float free;

    /// <summary>The part of the picture in which nothing else is, from its top down to <c>down</c>. Heads that touch something have none, and move only with everybody.</summary>
    public float left;
    public float right;
    public float down;
}
