/*
 * Describes one look for sale or given by default, and turns it into the mapping that the game
 * reads.
 */
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>An outfit or a haircut as a book offers it.</summary>
public sealed class LookSource
{
    public string id = "";
    public string? style;
    public int priceTier;
    public bool isDefault;
    public bool isInStarterPack;
    public bool isSpecial;
    public string[] belongsToSets = [];

    /// <summary>
    /// Leaves out priceTier, which must be read from the source itself.
    /// </summary>
    public CommonSetMapping ToMapping() => new()
    {
        id = id,
        style = style,
        isDefault = isDefault,
        isInStarterPack = isInStarterPack,
        isSpecial = isSpecial,
        belongsToSets = belongsToSets,
    };
}
