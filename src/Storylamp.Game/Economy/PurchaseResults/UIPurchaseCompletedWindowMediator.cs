using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// A window that shows what came of a purchase, or a gift that looks like one. A <see cref="Seller"/> names the one
/// that shows what it sells.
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

    /// <summary>The name of the mediator that belongs to a <see cref="Seller.ResultWindow"/>.</summary>
    public static string NameFor(string template) => template[(template.LastIndexOf('/') + 1)..] + "Mediator";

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

    /// <summary>Whether it is the window that the seller has named.</summary>
    public virtual bool ShouldShowFor(PurchaseExecutor executor) =>
        facade.GetSellersProxy().Find(executor.product)?.ResultWindow is { } template && NameFor(template) == mediatorName;
}
