using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>A picture of a place and the part of it that is looked at.</summary>
public sealed class BackgroundView
{
    /// <summary>The height of a picture that a view of size 5 shows whole.</summary>
    public const float PictureHeight = 1920;

    public const float PictureWidth = 1620;

    /// <summary>What the story calls the view.</summary>
    public string name = "";

    /// <summary>How much is seen: 5 is the picture's whole height, less is closer.</summary>
    public float size = 5;

    /// <summary>How far the view's centre lies from the picture's centre, in units of the picture.</summary>
    public float x;
    public float y;

    public Sprite? sprite;

    /// <summary>The set that the view is in, and those of the places that its picture shows: a full picture has the room around it.</summary>
    public string place = "";
    public string[] shows = [];

    public PlaceLight? light;

    /// <summary>How many degrees the people of a full picture sway to each side.</summary>
    public float sway;

    /// <summary>How many units a second the place goes past them, because they turn in it.</summary>
    public float turn;

    /// <summary>How strong the wind is there: 1 at sea, and 0 indoors.</summary>
    public float wind;

    /// <summary>How many units to the right a blow throws their heads when the picture has come.</summary>
    public float blow;

    /// <summary>What lies over the picture, from the lowest up.</summary>
    public BackgroundLayer[] layers = [];

    /// <summary>Whose faces are seen in a full picture.</summary>
    public PaintedFace[] faces = [];

    /// <summary>Whose hands are seen there.</summary>
    public PaintedHand[] hands = [];

    /// <summary>How far down, in the picture's units, hands are seen that do something there; 0 if there are none.</summary>
    public float handsDown;

    /// <summary>What the camera never leaves out there, beside the people; empty for nothing.</summary>
    public Placement keeps;

    /// <summary>What stands nearer than the people who speak there, such as the side of their boat.</summary>
    public BackgroundLayer? front;

    /// <summary>How many units lower those people are than where they stand: they sit.</summary>
    public float seat;

    /// <summary>What moves within the picture itself.</summary>
    public LivingPart[] living = [];

    public BackgroundSprite[] additionalSprites = [];
    public BackgroundParticles[] particles = [];
}
