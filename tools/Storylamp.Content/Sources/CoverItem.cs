namespace Storylamp.Content.Sources;

/// <summary>A thing in front of the people on a cover; places count as for <see cref="CoverPerson"/>.</summary>
public sealed class CoverItem
{
    public string id = "";

    /// <summary>The middle of the thing.</summary>
    public float x = 0.5f;
    public float y = 0.6f;

    /// <summary>Its width, as a part of the cover's.</summary>
    public float size = 0.3f;
}
