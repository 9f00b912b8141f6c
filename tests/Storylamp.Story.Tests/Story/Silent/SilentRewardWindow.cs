/*
 * Records a received reward as quantity and type, such as "[reward] 2 Keys", and calls back at
 * once, so nobody has to close it.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentRewardWindow(SilentStage stage, IFacade facade)
    : Mediator(IRandomRewardWindow.MediatorName, facade), IRandomRewardWindow
{
    public void ShowReceived(RewardType reward, int choiceIndex, int quantity, int amountBefore, Action? onComplete = null)
    {
        stage.Show($"[reward] {quantity} {reward}");
        onComplete?.Invoke();
    }
}
