using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows in the lobby that there is a sale, opens its window, and ends the sale in time.</summary>
public sealed class Sale3xButtonPanelMediator : OfferButtonMediator
{
    public const string Name = "Sale3xButtonPanelMediator";

    private bool _wasShown;

    public Sale3xButtonPanelMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        promotion.promotionId = nameof(Sale3xType.sept20);
        facade.GetLobbyEntryStepsProxy().Join(LobbyEntryStep.Sale3xButton, _ => TryShow());
        facade.GetLobbyEntryStepsProxy().Join(LobbyEntryStep.Sale3xWindow, _ => OpenOnce());
        On(Sale3xProxy.Sale3xStarted, TryShow);
        On(Sale3xProxy.Sale3xEnded, () => Close());
        On(TickerCommand.OneSecondHasPassed, () => Sale.IsAnySaleStillActive());
    }

    protected override bool isActive => Sale.activeSale != null;

    protected override DateTime startDate => default;

    protected override TimeSpan timeLeft => Sale.GetActiveSaleTimeLeft();

    private Sale3xProxy Sale => facade.GetSale3xProxy();

    protected override void Open() => facade.host.Loop.Start(() => OpenWindow(Sale3xEventBuilder.Icon));

    private void TryShow()
    {
        if (facade.GetCurrentGameStateProxy().IsLobby() && Sale.IsAnySaleStillActive())
            Show();
    }

    /// <summary>The window comes by itself once in a run, before all others; what the player is owed that day comes after it.</summary>
    private void OpenOnce()
    {
        if (!_wasShown && Sale.IsAnySaleStillActive())
            facade.GetAfterShowingStepsProxy().ShowInTurn(() => OpenWindow(Sale3xEventBuilder.Popup));
    }

    private async Task OpenWindow(string source)
    {
        _wasShown = true;
        await facade.LoadWindow("UISale3xSeptember20Window", UISale3xSeptember20WindowMediator.Name);
        if (Sale.IsAnySaleStillActive())
            facade.GetUISale3xSeptember20WindowMediator().ShowFrom(source);
    }
}
