namespace Storylamp.Game.Content;

/// <summary>Something painted in a place that lives a little within its picture, such as somebody in a crowd.</summary>
public sealed class LivingPart
{
    public const string Sways = "sways";
    public const string Waves = "waves";
    public const string Drifts = "drifts";
    public const string Burns = "burns";

    /// <summary>What it does, by one of these names.</summary>
    public string does = "";

    /// <summary>The line on the picture that moves as one, and turns about its beginning: from hips to head, or from elbow to hand.</summary>
    public CanvasPoint begin;
    public CanvasPoint end;

    /// <summary>How far from that line something comes along, or how far a flame shines.</summary>
    public float reach;
}
