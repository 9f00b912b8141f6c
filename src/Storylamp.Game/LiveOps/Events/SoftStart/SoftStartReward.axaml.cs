/*
 * Shows the starting diamonds and keys as a gift and plays their flight to the counters. Start
 * builds the animation and fades the control in, the button leads to Collect, and onCollected is
 * raised once the flight is over. Stop ends it early. Start has to come first, because the
 * animation that the others use is made there.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Presents what the new player's wallet holds already, and lets it fly there.</summary>
public sealed partial class SoftStartReward : UserControl
{
    private const double FadeTime = 0.5;

    private static readonly PurchaseItemVO[] Welcome =
    [
        new(PurchaseItemVO.Type.Diamonds, PlayerMonetaryDataVO.StartingDiamonds),
        new(PurchaseItemVO.Type.Keys, PlayerMonetaryDataVO.StartingKeys),
    ];

    private PurchasedItemsAnimation _animation = null!;

    public SoftStartReward()
    {
        InitializeComponent();
        CollectButton.Click += (_, _) => Collect();
    }

    public event Action? onCollected;

    public void Start(IFacade facade)
    {
        _animation = new PurchasedItemsAnimation(facade, Items, Counters, Sky);
        this.Announce("#spoken_gift".ToLocalized(facade));
        _animation.ResetSequence(Welcome, isFail: false);
        IsVisible = CollectButton.IsEnabled = true;
        Opacity = 0;
        Sheet.Opacity = 1;
        this.Tweens().FadeTo(this, 1, FadeTime);
    }

    /// <summary>Gives the real counters back when the window goes in the middle of it.</summary>
    public void Stop()
    {
        // Once Collect has hidden the control, the counters are back already.
        if (!IsVisible)
            return;
        this.Tweens().Kill(this);
        _animation.SetTopMenuPanelMediatorVisibility(true);
    }

    private void Collect()
    {
        // Disabled at once, so that a second click cannot start the flight again; Start enables it
        // for the next round.
        CollectButton.IsEnabled = false;
        this.Tweens().FadeTo(Sheet, 0, FadeTime);
        // Bound to this control, which is also the target that Stop kills.
        _animation.SuccessAnimation().On(this).OnComplete(() =>
        {
            _animation.SetTopMenuPanelMediatorVisibility(true);
            IsVisible = false;
            onCollected?.Invoke();
        });
    }
}
