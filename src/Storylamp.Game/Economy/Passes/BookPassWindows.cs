using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The windows around the passes for an hour or a day.</summary>
public sealed class BookPassWindows(IFacade facade)
{
    /// <summary>Loads what is needed now. A pass that was paid may come at any time, so its result can always be shown.</summary>
    public async Task Load()
    {
        await Load("UIPurchaseCompletedWindowHourlyPass", UIPurchaseCompletedWindowHourlyPassMediator.Name);
        await Load("UIPurchaseCompletedWindowDailyPass", UIPurchaseCompletedWindowDailyPassMediator.Name);
        if (!facade.GetBookPassProxy().IsOfferAvailable())
            return;
        await Load("UIHourlyPassInfoWindow", UIHourlyPassInfoWindowMediator.Name);
        await Load("UIHourlyPassConfirmWindow", UIHourlyPassConfirmWindowMediator.Name);
        await Load("UIDailyPassPromoWindow", UIDailyPassPromoWindowMediator.Name);
    }

    private Task Load(string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
