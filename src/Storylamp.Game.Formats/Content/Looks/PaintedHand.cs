namespace Storylamp.Game.Content;

/// <summary>Where somebody's hand is in a full picture, counted from its upper left.</summary>
public sealed class PaintedHand
{
    /// <summary>Whose it is, as <see cref="PaintedFace.person"/> has them.</summary>
    public string person = "";

    /// <summary>What it does, by the name of a movement; empty for a hand that has nothing to do.</summary>
    public string does = "";

    /// <summary>Whether it lies on something hard, such as a table or a board, which must not bend with it.</summary>
    public bool lies;

    /// <summary>How long it is seen.</summary>
    public float size;

    /// <summary>Where the elbow is, if the whole forearm has room to move; 0, 0 if something is near that must not bend with it.</summary>
    public CanvasPoint elbow;

    public CanvasPoint middle;
    public CanvasPoint wrist;

    /// <summary>Where the forefinger ends, and the little finger.</summary>
    public CanvasPoint forefinger;
    public CanvasPoint littleFinger;

    /// <summary>Where the far end is of what it works with, such as a broom, which moves as one with it; 0, 0 if it has nothing.</summary>
    public CanvasPoint tool;
}
