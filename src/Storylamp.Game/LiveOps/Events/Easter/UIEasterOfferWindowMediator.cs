/*
 * Connects the egg hunt's window with EasterOfferProxy. Collecting goes to the proxy, whose
 * notifications come back here and lead to Refresh, so the window is redrawn from the proxy's data
 * and not from the click. When the hunt completes, the mediator closes the window and removes
 * itself.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows how far the hunt has come, and gives its rewards one after another.</summary>
public sealed class UIEasterOfferWindowMediator : ClosableWindowMediator<UIEasterOfferWindow>
{
    public const string Name = "UIEasterOfferWindowMediator";

    private readonly EasterOfferProxy _hunt;

    public UIEasterOfferWindowMediator(UIEasterOfferWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _hunt = facade.GetEasterOfferProxy();
        window.ConfirmButton.Click += (_, _) => Close();
        window.CollectButton.Click += (_, _) => Collect();
        On(EasterOfferProxy.ShowEasterOfferWindow, () => Show());
        OnAny(Refresh, EasterOfferProxy.OnEggsAmountChanged, EasterOfferProxy.OnRewardClaimed);
        On(EasterOfferProxy.EasterOfferCompleted, Leave);
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // Only the countdown needs a redraw each second; Show brings it up to date when a
            // hidden window opens.
            if (window.IsVisible)
                RefreshTimer();
        });
    }

    public override void Show(Action? onShown = null)
    {
        if (!_hunt.IsActive)
            return;
        Refresh();
        RefreshTimer();
        base.Show(onShown);
        facade.GetSoundEffectsMediator().Play("egg_hunt");
    }

    private void Collect()
    {
        _hunt.CollectReward();
        // Stays open while another reached reward waits. After the last reward the hunt is no
        // longer active, and Leave does the closing.
        if (_hunt.IsActive && !_hunt.RewardAvailable)
            Close();
    }

    private void Refresh()
    {
        // Once the last reward is claimed no flag is false, so IndexOf below would give -1 and the
        // reads by index would throw.
        if (!_hunt.IsActive)
            return;
        var config = _hunt.Config;
        var next = Array.IndexOf(_hunt.proxyData.easterCheckpointRewardsReceived, false);
        window.ShowProgress(_hunt.proxyData.easterEggsCollected, config.checkpoints);
        window.ShowNext(
            "#egg_hunt_next".ToCounted(facade, config.checkpoints[next], "{0}"),
            config.checkpointRewards[next].rewards.Where(item => item.CanBeGiven()));
        window.CollectButton.IsVisible = _hunt.RewardAvailable;
        window.ConfirmButton.IsVisible = !_hunt.RewardAvailable;
    }

    private void RefreshTimer() =>
        window.TimerText.SetText("#offer_ends_in".ToLocalized(facade).Replace("{0}", _hunt.GetOfferTimeLeft().ConvertToShortTimerText()));

    private void Leave()
    {
        // A visible window is closed first, and the mediator is removed in the callback.
        if (window.IsVisible)
            Close(() => facade.RemoveMediator(Name));
        else
            facade.RemoveMediator(Name);
    }
}
