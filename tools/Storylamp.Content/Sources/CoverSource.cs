namespace Storylamp.Content.Sources;

/// <summary>How a book's cover is put together.</summary>
public sealed class CoverSource
{
    /// <summary>The drawing behind the people, such as "saltmere/night.svg".</summary>
    public string background = "";

    /// <summary>The point of the drawing that stands in the middle of the cover, in units of the drawing.</summary>
    public float[] focus = [810, 960];

    /// <summary>How close the drawing is looked at; 1 shows its whole height.</summary>
    public float zoom = 1;

    /// <summary>The colour of the shadows, from which the title rises.</summary>
    public string shade = "#1A1030";

    /// <summary>The colour of the light behind the people.</summary>
    public string light = "#FFC966";

    /// <summary>Who is on the cover, the hindmost first.</summary>
    public CoverPerson[] people = [];

    public CoverItem[] items = [];

    /// <summary>The typeface of the title in Latin letters: a file of art/fonts, without its ending.</summary>
    public string font = "PlayfairDisplay-Bold";
}
