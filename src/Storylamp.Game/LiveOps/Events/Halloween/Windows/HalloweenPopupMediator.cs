using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A window that goes when the event has gone on. A derived class says when it stays, fills it, and shows it.</summary>
public abstract class HalloweenPopupMediator : ClosableWindowMediator<HalloweenPopup>
{
    protected HalloweenPopupMediator(string name, HalloweenPopup window, IFacade facade)
        : base(name, window, facade)
    {
        window.MainButton.Click += (_, _) => Act();
        On(HalloweenProxy.HalloweenStateChangedNotification, () =>
        {
            if (!fitsNow && facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
                Close();
        });
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (window.Timer.IsEffectivelyVisible)
                window.SetTimer(Proxy.GetTimeLeft());
        });
    }

    /// <summary>Whether the window fits what the event has come to.</summary>
    protected abstract bool fitsNow { get; }

    protected HalloweenProxy Proxy => facade.GetHalloweenProxy();

    public override bool HasAnotherCloseButton() => true;

    protected abstract void Act();

    protected string Localize(string key) => key.ToLocalized(facade);
}
