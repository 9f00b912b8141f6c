using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Counts the choices that the player makes, each once, however often its chapter is read.</summary>
public sealed class ChoicesAchievement(string name, string textKey, int reward, int maxStage, bool onlyPremium, IFacade facade)
    : StagedAchievement(name, textKey, reward, maxStage, SelectChoiceAndContinueCommand.OnChoiceChosen, facade)
{
    /// <summary>The questions with which a first chapter begins, such as for the player's name.</summary>
    private static readonly string[] ServiceChoices = ["CH01_00", "CH01_01"];

    private List<string> Chosen => onlyPremium ? Record.selectedPremiumChoices : Record.selectedChoices;

    protected override bool TryCount(INotification notification) => notification.body is InkChoiceVO { id: { } id } choice
        && !ServiceChoices.Any(service => id.EndsWith(service, StringComparison.Ordinal))
        && (choice.isPremium || !onlyPremium)
        && TryCountOnce(Chosen, id);

    protected override int CountDone() => Chosen.Count;
}
