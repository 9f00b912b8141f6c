using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// A window that shows what came of a purchase, or a gift that looks like one. Being registered is all it takes to be
/// asked whether it shows a purchase.
/// </summary>
public abstract class UIPurchaseCompletedWindowMediator(string name, IFacade facade) : UIWindowMediator(name, facade)
{
    public const string RegisterPurchaseCompletedWindow = "RegisterPurchaseCompletedWindow";
    public const string UnregisterPurchaseCompletedWindow = "UnregisterPurchaseCompletedWindow";

    public enum State
    {
        Success = 0,
        Fail = 1,
        Free = 2,
    }

    /// <summary>Null until the first showing.</summary>
    protected State? _lastState { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        SendNotification(RegisterPurchaseCompletedWindow, this);
    }

    public override void OnRemove()
    {
        base.OnRemove();
        SendNotification(UnregisterPurchaseCompletedWindow, this);
    }

    public override bool HasAnotherCloseButton() => true;

    public abstract void Show(State state, Action? onClose);

    public abstract void Show(PurchaseExecutor executor, State state, Action? onClose);

    public abstract bool ShouldShowFor(PurchaseExecutor executor);
}
