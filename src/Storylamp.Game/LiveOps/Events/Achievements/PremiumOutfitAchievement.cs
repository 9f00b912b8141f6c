/*
 * Takes notifications whose body is a premium outfit and keeps each itemId once in the record's
 * selectedPremiumOutfits, whose length CountDone gives to the base class as the number done.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Counts the premium outfits that the player puts on, each once.</summary>
public sealed class PremiumOutfitAchievement(string name, string textKey, int reward, int maxStage, IFacade facade)
    : StagedAchievement(name, textKey, reward, maxStage, OnOutfitChosenCommand.OnOutfitSelected, facade)
{
    protected override bool TryCount(INotification notification) =>
        notification.body is OnOutfitChosenCommand { isPremium: true } outfit && TryCountOnce(Record.selectedPremiumOutfits, outfit.itemId);

    protected override int CountDone() => Record.selectedPremiumOutfits.Count;
}
