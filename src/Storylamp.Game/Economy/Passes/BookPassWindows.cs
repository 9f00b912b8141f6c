using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The windows around the passes for an hour or a day.</summary>
public sealed class BookPassWindows(IFacade facade)
{
    /// <summary>Loads what is needed now. A pass that was paid may come at any time, so its result can always be shown.</summary>
    public async Task Load()
    {
        await facade.LoadWindow("UIPurchaseCompletedWindowHourlyPass", UIPurchaseCompletedWindowHourlyPassMediator.Name);
        await facade.LoadWindow("UIPurchaseCompletedWindowDailyPass", UIPurchaseCompletedWindowDailyPassMediator.Name);
        if (!facade.GetBookPassProxy().IsOfferAvailable())
            return;
        await facade.LoadWindow("UIHourlyPassInfoWindow", UIHourlyPassInfoWindowMediator.Name);
        await facade.LoadWindow("UIHourlyPassConfirmWindow", UIHourlyPassConfirmWindowMediator.Name);
        await facade.LoadWindow("UIDailyPassPromoWindow", UIDailyPassPromoWindowMediator.Name);
    }
}
