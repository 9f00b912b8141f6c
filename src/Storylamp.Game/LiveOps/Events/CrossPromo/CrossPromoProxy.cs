/*
 * Decides from a remote config and a saved time whether a promotion is due, and shows its window
 * in turn. The step joined in the constructor runs ShowIfDue, which calls Refresh first, because
 * both flags, the language check and the link rest on the config loaded there.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells players of another app now and then, and always in the shop, while the operators have a link for it.</summary>
public abstract class CrossPromoProxy : StorageFileProxy<CrossPromoProxyVO>
{
    private CrossPromoConfigVO? _config;

    protected CrossPromoProxy(string name, AfterShowingStep step, IFacade facade)
        : base(name, facade)
    {
        LoadOrReset();
        facade.GetAfterShowingStepsProxy().Join(step, _ => ShowIfDue());
    }

    public abstract CrossPromoApp App { get; }

    public bool needToShowWindow { get; private set; }

    public bool configIsCorrect { get; private set; }

    protected abstract string RemoteConfigName { get; }

    /// <summary>The template of the window.</summary>
    protected abstract string WindowName { get; }

    protected abstract string WindowMediatorName { get; }

    public void Refresh()
    {
        _config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<CrossPromoConfigVO?>(RemoteConfigName, null);
        configIsCorrect = _config is { storeLink.Length: > 0, languages.Count: > 0 };
        // The first test also guards the delay, since a correct config is not null. A delay of 1.5
        // days is 36 hours: seen at 08:00, the window is due after 20:00 the next day.
        needToShowWindow = configIsCorrect && ConfigContainsCurrentLanguage()
            && Now() > proxyData.quorvanePromoWindowLastSeenTime.PlusHours(24 * _config!.windowShowDelayDays);
    }

    public bool ConfigContainsCurrentLanguage() => _config?.languages.Contains(
        facade.GetLocalizationProxy().GetCurrentLanguageCode(), StringComparer.OrdinalIgnoreCase) == true;

    public void ShowWindow()
    {
        ((IOpenableWindow)facade.GetMediator(WindowMediatorName)!).Show();
        needToShowWindow = false;
        proxyData.quorvanePromoWindowLastSeenTime = Now();
        Save();
    }

    public void OpenUrl() => facade.host.Pages.Open(_config?.storeLink);

    protected override CrossPromoProxyVO GetDefault() => new();

    /// <summary>
    /// A last-seen time ahead of the clock would keep the window away for longer than the delay.
    /// </summary>
    protected override void FitTimes(CrossPromoProxyVO record, ClockChange change) =>
        record.quorvanePromoWindowLastSeenTime = change.NotAhead(record.quorvanePromoWindowLastSeenTime);

    private async Task ShowIfDue()
    {
        Refresh();
        // The shop panel needs neither the language nor the delay, and is registered once however
        // often the step runs.
        if (configIsCorrect && !facade.HasMediator(UICrossPromoShopPanelMediator.NameFor(App)))
            facade.RegisterMediator(new UICrossPromoShopPanelMediator(new UICrossPromoShopPanel(), this, facade));
        if (!needToShowWindow)
            return;
        // ShowWindow takes the mediator for granted, so loading has to end first.
        await facade.LoadWindow(WindowName, WindowMediatorName);
        facade.GetAfterShowingStepsProxy().ShowInTurn(ShowWindow);
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
