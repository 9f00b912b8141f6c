namespace Storylamp.Game.Books;

/// <summary>What the heroine wears at one moment of the story, and what she wore before she was last made to change.</summary>
public sealed class LookVO
{
    public string phenotype = "";
    public string outfit = "";
    public string haircut = "";
    public string somePreviousOutfit = "";
    public string somePreviousHaircut = "";

    public static LookVO Of(PlayerOverallDataVO player) => new()
    {
        phenotype = player.phenotype,
        outfit = player.outfit,
        haircut = player.haircut,
        somePreviousOutfit = player.somePreviousOutfit,
        somePreviousHaircut = player.somePreviousHaircut,
    };

    public void PutOn(PlayerOverallDataVO player)
    {
        player.phenotype = phenotype;
        player.outfit = outfit;
        player.haircut = haircut;
        player.somePreviousOutfit = somePreviousOutfit;
        player.somePreviousHaircut = somePreviousHaircut;
    }
}
