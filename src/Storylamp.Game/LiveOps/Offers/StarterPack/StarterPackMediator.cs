/*
 * Lives from the pack's activation to its end: registering it shows the icon, a check every second
 * times the pack out, and removing it hides the icon.
 */
namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Is there while the starter pack runs: shows its icon and ends it in time.</summary>
public sealed class StarterPackMediator : Mediator
{
    public const string Name = "StarterPackMediator";
    public const string ShowStarterPackIcon = "ShowStarterPackIcon";

    public StarterPackMediator(IFacade facade)
        : base(Name, facade)
    {
        On(TickerCommand.OneSecondHasPassed, CheckTime);
    }

    private StarterPackProxy Pack => facade.GetStarterPackProxy();

    public override void OnRegister() => SendNotification(ShowStarterPackIcon);

    public override void OnRemove() =>
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, UIStarterPackButtonMediator.Name);

    private void CheckTime()
    {
        // A pack that is no longer active needs only the mediator gone; timing it out here would
        // overwrite its status.
        if (!Pack.IsActive)
            facade.RemoveMediator(Name);
        else if (Pack.GetTimeLeft() <= TimeSpan.Zero)
            Pack.SetStarterPackTimedOut();
    }
}
