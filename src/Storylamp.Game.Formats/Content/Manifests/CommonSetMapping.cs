namespace Storylamp.Game.Content;

/// <summary>One outfit or haircut of a book: who gets it, and where.</summary>
public sealed class CommonSetMapping
{
    public string id = "";
    public string? style;

    /// <summary>In the wardrobe from the first chapter on.</summary>
    public bool isInStarterPack;

    /// <summary>Worn as long as nothing else was chosen.</summary>
    public bool isDefault;

    /// <summary>Put on by the story alone; never in the player's own wardrobe.</summary>
    public bool isSpecial;

    /// <summary>The closet sets that offer this look.</summary>
    public string[] belongsToSets = [];
}
