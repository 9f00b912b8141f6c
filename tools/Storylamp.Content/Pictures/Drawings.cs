namespace Storylamp.Content.Pictures;

/// <summary>Knows where drawings lie.</summary>
public sealed class Drawings(string content)
{
    public string PathOf(params string[] parts) => Path.Combine([content, "art", .. parts]);
}
