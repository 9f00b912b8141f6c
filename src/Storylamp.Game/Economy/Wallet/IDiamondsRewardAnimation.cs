namespace Storylamp.Game.Economy;

/// <summary>Shows how diamonds come to those that the player has; its mediator has this.</summary>
public interface IDiamondsRewardAnimation
{
    const string MediatorName = "UIDiamondsRewardAnimationWindowMediator";

    void Show(int oldAmount, int newAmount, Action onFinished);
}
