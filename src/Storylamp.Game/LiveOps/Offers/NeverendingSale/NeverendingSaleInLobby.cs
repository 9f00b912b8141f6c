using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows the sale in the lobby, and announces each one once.</summary>
internal sealed class NeverendingSaleInLobby(NeverendingSaleProxy sale, IFacade facade)
{
    private static readonly (string Template, string Mediator)[] Windows =
    [
        ("UINesPromoWindow", UINesPromoWindowMediator.Name),
        ("UINesCompletionWindow", UINesCompletionWindowMediator.Name),
        ("UINesInfoWindow", UINesInfoWindowMediator.Name),
        ("UINesMainWindow", UINesMainWindowMediator.Name),
        ("UINesButton", UINesButtonMediator.Name),
    ];

    /// <summary>Loads what is needed now. A pack that was paid may come at any time, so its result can always be shown.</summary>
    public async Task LoadWindows()
    {
        await facade.LoadWindow("UIPurchaseCompletedWindowNeverEndingSale", UIPurchaseCompletedWindowNeverEndingSaleMediator.Name);
        if (!sale.IsActive())
            return;
        foreach (var (template, mediator) in Windows)
            await facade.LoadWindow(template, mediator);
    }

    public async Task Show()
    {
        sale.RefreshNeverendingSaleStatus();
        if (!sale.IsActive())
            return;
        await LoadWindows();
        if (!facade.GetPlayerPlaythroughProgressProxy().IsPromoWindowViewed(sale.GetBroadcastId()!))
            facade.GetAfterShowingStepsProxy().ShowInTurn(Announce);
    }

    private void Announce()
    {
        if (sale.IsActive())
            facade.SendNotification(UINesPromoWindowMediator.ShowWindow);
    }
}
