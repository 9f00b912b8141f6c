/*
 * Lists the drawing files that make up one person on a cover, in the order in which they are
 * painted. A person with an outfit is put together from the heroine's haircut, face and outfit
 * folders, anybody else from a single character folder. BookCover checks the same list that
 * CoverPainter paints, so the two cannot disagree about what a figure needs.
 */
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Covers;

/// <summary>The drawings that make up somebody on a cover.</summary>
public static class CoverFigure
{
    private static readonly string[] Optional = ["back", "hair_back", "arm", "sleeve", "overlay", "hand_neutral"];

    public static bool IsHeroine(CoverPerson person) => person.outfit.Length > 0;

    /// <summary>The figure's drawings, the hindmost first.</summary>
    public static IEnumerable<string> Drawings(CoverPerson person, Drawings art)
    {
        var face = $"face_{person.expression}";
        var character = art.PathOf("characters", person.id);
        string[] drawings = IsHeroine(person)
            ?
            [
                art.PathOf("heroine", "haircuts", person.haircut, "back"),
                art.PathOf("heroine", "faces", person.id, "body"),
                art.PathOf("heroine", "outfits", person.outfit, "outfit"),
                art.PathOf("heroine", "faces", person.id, "arm"),
                art.PathOf("heroine", "outfits", person.outfit, "sleeve"),
                art.PathOf("heroine", "faces", person.id, "head"),
                art.PathOf("heroine", "faces", person.id, face),
                art.PathOf("heroine", "outfits", person.outfit, "overlay"),
                art.PathOf("heroine", "haircuts", person.haircut, "front"),
            ]
            :
            [
                .. new[] { "hair_back", "body", "head", face, "hair", "overlay", "hand_neutral" }
                    .Select(drawing => Path.Combine(character, drawing)),
            ];
        // A missing drawing is dropped only if its bare file name is in Optional. A missing head
        // or face stays in the list, which lets BookCover.Check report it.
        return drawings.Select(Pictures.Drawings.LayerAt)
            .Where(drawing => !Optional.Contains(Path.GetFileNameWithoutExtension(drawing)) || File.Exists(drawing));
    }
}
