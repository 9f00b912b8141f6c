using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class EconomyScenes
{
    public static async Task TopMenu(IFacade facade)
    {
        await PreparedEconomy.Register(facade);
        await PreparedEconomy.ShowTopMenu(facade);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.OutfitTicket, 3, "gallery", default);
        facade.GetPlayerMonetaryDataProxy().ConsumeOneKey(default, out _);
        facade.GetTopMenuPanelMediator().SetCloseButtonActive(true);
    }
}
