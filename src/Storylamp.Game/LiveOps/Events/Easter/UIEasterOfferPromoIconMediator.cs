/*
 * Ties the running of the egg hunt to the life of its icon. From OnRegister to OnRemove the game
 * loop calls the proxy's OnTimePassed, which ends a hunt that is over and otherwise updates the
 * eggs. When the proxy reports the end, the icon closes.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Opens the hunt's window, and keeps the hunt going as long as it runs, in chapters too.</summary>
public sealed class UIEasterOfferPromoIconMediator : OfferButtonMediator
{
    public const string Name = "UIEasterOfferPromoIconMediator";

    private readonly EasterOfferProxy _hunt;

    public UIEasterOfferPromoIconMediator(UIEasterOfferPromoIcon icon, IFacade facade)
        : base(Name, icon, facade)
    {
        _hunt = facade.GetEasterOfferProxy();
        icon.EachFrame(_ => icon.AnimateGlow(_hunt.RewardAvailable));
        On(EasterOfferProxy.EasterOfferCompleted, () => Close());
        // The eggs have no subscription of their own here: they learn of loading screens through
        // this mediator.
        On(CommonLoadingWindowMediator.LoadscreenShown, _hunt.Eggs.OnLoadscreenShown);
        On(CommonLoadingWindowMediator.LoadscreenHidden, _hunt.Eggs.OnLoadscreenHidden);
    }

    protected override bool isActive => _hunt.IsActive;

    protected override DateTime startDate => default;

    protected override TimeSpan timeLeft => _hunt.GetOfferTimeLeft();

    public override void OnRegister()
    {
        base.OnRegister();
        facade.host.Loop.Updating += _hunt.OnTimePassed;
        Show();
    }

    public override void OnRemove()
    {
        // Must match the subscription in OnRegister, or the loop would keep calling the hunt for a
        // removed icon.
        facade.host.Loop.Updating -= _hunt.OnTimePassed;
        base.OnRemove();
    }

    protected override void Open() => SendNotification(EasterOfferProxy.ShowEasterOfferWindow);
}
