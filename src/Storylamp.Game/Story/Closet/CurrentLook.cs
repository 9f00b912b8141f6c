/*
 * Turns the phenotype, haircut and outfit ids stored for the player into loaded assets. The record
 * is a snapshot from the moment Of is called: a look put on later needs a new one.
 */
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>What the heroine wears now, as pictures.</summary>
public sealed record CurrentLook(FullPlayerAsset phenotype, PlayerHaircutAsset? haircut, PlayerOutfitAsset? outfit)
{
    public static CurrentLook Of(IFacade facade)
    {
        var player = facade.GetPlayerOverallDataProxy().playerData;
        return new CurrentLook(
            facade.GetLoadedPlayerPhenotypesProxy().GetPhenotype(player.phenotype),
            facade.GetLoadedPlayerHaircutsProxy().GetHaircut(player.haircut),
            facade.GetLoadedPlayerOutfitsProxy().GetOutfitOrDefault(player.outfit));
    }
}
