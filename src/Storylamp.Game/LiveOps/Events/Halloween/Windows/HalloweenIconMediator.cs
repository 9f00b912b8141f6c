/*
 * Reruns RefreshState at each state change of the event, and takes the icon's dates from the
 * proxy. The derived class decides through isActive when the icon belongs on screen. _isShown
 * keeps the last outcome, so an icon that was not up is not closed.
 */
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows one of the quiz's icons while the event is where the icon belongs.</summary>
public abstract class HalloweenIconMediator : OfferButtonMediator
{
    private bool _isShown;

    protected HalloweenIconMediator(string name, OfferButton button, IFacade facade)
        : base(name, button, facade)
    {
        On(HalloweenProxy.HalloweenStateChangedNotification, RefreshState);
    }

    protected override DateTime startDate => Proxy.GetActivationDate();

    protected override TimeSpan timeLeft => Proxy.GetTimeLeft();

    protected HalloweenProxy Proxy => facade.GetHalloweenProxy();

    public virtual void RefreshState()
    {
        // Show runs at each refresh while active, not just at the first.
        if (isActive)
            Show();
        else if (_isShown)
            Close();
        _isShown = isActive;
    }
}
