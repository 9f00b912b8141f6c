namespace Storylamp.Game.Economy;

/// <summary>Welcomes a new subscriber, or says that it came to nothing.</summary>
public sealed class UIPurchaseCompletedSubscriptionWindowMediator(UIPurchaseCompletedSubscriptionWindow window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedSubscriptionWindow>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedSubscriptionWindowMediator";

    protected override void ApplyState(State state)
    {
        base.ApplyState(state);
        window.Describe(facade);
    }
}
