using Avalonia.Controls;
using Storylamp.Game.Analytics;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// An offer with a panel in the shop. Derive from one of the variants, register the mediator, and call
/// <see cref="SetAdded"/> whenever the offer may have begun or ended.
/// </summary>
public abstract class UIShopOfferMediator<T>(T ui, string name, IFacade facade) : Mediator(name, facade), IUIShopOfferMediator
    where T : Control
{
    private bool _isAdded;

    public abstract int priority { get; }

    protected T _ui { get; } = ui;

    protected UIShopWindowMediator Shop => facade.GetUIShopWindowMediator();

    public void Add() => SetAdded(true);

    public void Remove() => SetAdded(false);

    /// <summary>Puts the panel into the shop, or takes it out; nothing happens when it is so already.</summary>
    public void SetAdded(bool added)
    {
        if (added == _isAdded)
            return;
        _isAdded = added;
        if (added)
            AddInternal(this);
        else
            RemoveInternal(this);
    }

    public virtual Control GetShopPanelObject() => _ui;

    public virtual void OnShopShown() => SendQELTViewAnalytics();

    public void SendQELTViewAnalytics()
    {
        if (_isAdded)
            this.ReportOffer(ActionType.View, GetPurchaseExecutorOrNull());
    }

    public override void OnRemove()
    {
        Remove();
        _ui.Destroy();
    }

    /// <summary>What a tap on the panel would buy now.</summary>
    public abstract PurchaseExecutor? GetPurchaseExecutorOrNull();

    protected abstract void AddInternal(IUIShopOfferMediator offer);

    protected abstract void RemoveInternal(IUIShopOfferMediator offer);
}
