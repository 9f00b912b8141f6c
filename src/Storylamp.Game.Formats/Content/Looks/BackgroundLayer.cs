using Storylamp.Engine.Bundles;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.Content;

/// <summary>
/// What lies over a place's picture, nearer than the place. Some layers show the heroine: of those with the same kind of look,
/// only the one is seen that she wears.
/// </summary>
public sealed class BackgroundLayer
{
    /// <summary>The kind of a light, whose look is how it burns: "breathes" or "flickers"; it "flashes" with a blow, or "marks" who was struck. A "shade" lies still.</summary>
    public const string Light = "light";
    public const string Shade = "shade";

    public const string Hair = "haircut";

    /// <summary>What is seen of a <see cref="person"/> for a moment: closed eyes, a mouth in the middle of a word, or a face that feels something.</summary>
    public const string Lids = "lids";
    public const string Mouth = "mouth";
    public const string Face = "face";

    /// <summary>"phenotype", "haircut" or "outfit" for the heroine; empty for a layer that is always seen.</summary>
    public string kind = "";

    /// <summary>The id of the look that it shows.</summary>
    public string look = "";

    /// <summary>Whose face changes, as lines name them in lower case, and how they look then; "neutral" is how they are painted.</summary>
    public string person = "";
    public string feeling = "";

    public Sprite? sprite;

    /// <summary>Where it lies on the place's picture, from that one's upper left.</summary>
    public Placement place;

    /// <summary>How much of its red, green and blue it keeps in the colours of that place.</summary>
    public float[] colours = [1, 1, 1];

    /// <summary>The shoulder of an arm that swings, on the place's picture; 0 for all that does not.</summary>
    public float shoulderX;
    public float shoulderY;

    /// <summary>Whether it is a thing that was drawn, such as a table, and nobody.</summary>
    public bool isDrawn;

    /// <summary>Whether it may show something of somebody: the heroine's looks are layers of their own, and the others share one.</summary>
    public bool Shows(string who) => !isDrawn && person != "" ? person == who : (kind != "") == (who == PaintedFace.Heroine);

    /// <summary>How it moves by itself without end, such as a flame; null for all that does not.</summary>
    public SkeletonData? movement;
}
