/*
 * Ties the sale's icon to the sale proxy: the overrides pass on whether the sale is active, its
 * start and its time left, and a tap opens the main window. The icon shows itself on registration
 * and closes when the proxy says that time is out.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class UINesButtonMediator : OfferButtonMediator
{
    public const string Name = "UINesButtonMediator";
    public const string Clicked = "NeverendingSaleIconClick";

    public UINesButtonMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        On(NeverendingSaleProxy.NeverendingSaleTimeIsOut, () => Close());
    }

    protected override bool isActive => Sale.IsActive();

    protected override DateTime startDate => Sale.proxyData.startDate;

    protected override TimeSpan timeLeft => Sale.GetTimeLeft();

    private NeverendingSaleProxy Sale => facade.GetNeverendingSaleProxy();

    public override void OnRegister()
    {
        base.OnRegister();
        Show();
    }

    protected override void Open()
    {
        SendNotification(UINesMainWindowMediator.ShowWindow);
        SendNotification(Clicked);
    }
}
