using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Covers;

/// <summary>The drawings that make up somebody on a cover.</summary>
public static class CoverFigure
{
    private static readonly string[] Optional = ["back.svg", "hair_back.svg", "arm.svg", "sleeve.svg", "overlay.svg"];

    public static bool IsHeroine(CoverPerson person) => person.outfit.Length > 0;

    /// <summary>The figure's drawings, the hindmost first.</summary>
    public static IEnumerable<string> Drawings(CoverPerson person, Drawings art)
    {
        var face = $"face_{person.expression}.svg";
        var character = art.PathOf("characters", person.id);
        string[] drawings = IsHeroine(person)
            ?
            [
                art.PathOf("heroine", "haircuts", person.haircut, "back.svg"),
                art.PathOf("heroine", "faces", person.id, "arm.svg"),
                art.PathOf("heroine", "faces", person.id, "body.svg"),
                art.PathOf("heroine", "outfits", person.outfit, "sleeve.svg"),
                art.PathOf("heroine", "outfits", person.outfit, "outfit.svg"),
                art.PathOf("heroine", "faces", person.id, "head.svg"),
                art.PathOf("heroine", "faces", person.id, face),
                art.PathOf("heroine", "haircuts", person.haircut, "front.svg"),
                art.PathOf("heroine", "outfits", person.outfit, "overlay.svg"),
            ]
            :
            [
                .. new[] { "hair_back.svg", "body.svg", "head.svg", face, "hair.svg", "overlay.svg" }
                    .Select(drawing => Path.Combine(character, drawing)),
            ];
        return drawings.Where(drawing => !Optional.Contains(Path.GetFileName(drawing)) || File.Exists(drawing));
    }
}
