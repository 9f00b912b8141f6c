using Storylamp.Game.Economy;

namespace Storylamp.Game.Story;

/// <summary>Lets a reward burst out of a choice; the mediator "RandomRewardAnimationWindowMediator".</summary>
public interface IRandomRewardWindow
{
    const string MediatorName = "RandomRewardAnimationWindowMediator";

    /// <param name="reward">Diamonds burst as diamonds, all else as keys.</param>
    /// <param name="choiceIndex">The choice button that it bursts from.</param>
    /// <param name="quantity">How much there is.</param>
    /// <param name="amountBefore">What the counter shows at first.</param>
    /// <param name="onComplete">Runs when all of it has arrived.</param>
    void ShowReceived(RewardType reward, int choiceIndex, int quantity, int amountBefore, Action? onComplete = null);
}
