/*
 * Draws one pack from a NesCardVO and reports taps, leaving it to the listeners what a tap does.
 * SetVo puts the whole card into its locked or open state and may be called again for another
 * pack. Refuse and Unlock move the lock in between; they share _idle, the running rattle, which
 * has to be stopped before anything else turns the lock.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A pack of the neverending sale: what is in it, and the button that takes it once its turn has come.</summary>
public sealed partial class NesCard : UserControl
{
    private static readonly OfferPalette[] Backgrounds =
        [OfferPalette.Violet, OfferPalette.Lagoon, OfferPalette.Rose, OfferPalette.Midnight, OfferPalette.Lantern];

    private const double OpeningTime = 0.5;

    /// <summary>
    /// The last rattle of the lock, kept so that a second one does not start over it and so that
    /// SetVo and Unlock can stop it.
    /// </summary>
    private Tween? _idle;

    public NesCard()
    {
        InitializeComponent();
        // Both buttons raise the same event, so a listener has to look at the pack to tell a
        // locked one from an open one.
        AvailableButton.Click += (_, _) => ButtonClickAction?.Invoke(this);
        LockedButton.Click += (_, _) => ButtonClickAction?.Invoke(this);
    }

    public event Action<NesCard>? ButtonClickAction;

    /// <summary>Raised with the picture of an item that was tapped.</summary>
    public event Action<PurchaseItem>? ItemClickAction;

    /// <summary>What it shows.</summary>
    public NesCardVO? vo { get; private set; }

    public void SetVo(NesCardVO card)
    {
        vo = card;
        // The number picks the palette in turn: pack 7 gets 7 % 5 = 2, which is Rose. It must not
        // be negative, or the index falls outside the array.
        Backgrounds[card.id % Backgrounds.Length].Dress(this);
        AvailableButton.Content = LockedText.Text = card.priceText;
        AvailableButton.SetSpokenName(card.spokenText);
        LockedButton.SetSpokenName(card.spokenText);
        AvailableButton.IsVisible = !card.locked;
        LockedButton.IsVisible = card.locked;
        // Unlock leaves the lock and its button faded out, so a card that is used again needs them
        // back.
        LockedButton.Opacity = Lock.Opacity = 1;
        // The rattle goes before the pose is reset; otherwise it would keep turning the lock
        // afterwards.
        _idle?.Kill();
        Pose.Of(Lock).Reset();
        Items.Children.Clear();
        foreach (var item in card.itemsVo)
        {
            var view = new PurchaseItem();
            var button = new Button { Content = view };
            // Without a facade the item's button still works, but gets no spoken name.
            if (GameView.GetFacade(this) is { } facade)
                button.SetSpokenName(item.type.ToAmount(facade, item.amount));
            button.Click += (_, _) => ItemClickAction?.Invoke(view);
            Items.Children.Add(button);
            view.SetVo(item);
        }
    }

    /// <summary>The key of what an item is called.</summary>
    public static string NameOf(PurchaseItemVO.Type type) => type switch
    {
        PurchaseItemVO.Type.Diamonds => "#nes_diamonds_item",
        PurchaseItemVO.Type.Keys => "#nes_keys_item",
        PurchaseItemVO.Type.ChoiceTickets => "#nes_choice_ticket",
        PurchaseItemVO.Type.HaircutTickets => "#nes_hair_ticket",
        _ => "#nes_outfit_ticket",
    };

    /// <summary>Rattles at the lock: this one's turn has not come.</summary>
    public void Refuse()
    {
        // Taps during a rattle are ignored instead of piling up turns.
        if (_idle is { IsActive: true })
            return;
        var tweens = this.Tweens();
        var idle = tweens.Sequence();
        // The swings get smaller and end at 0, which leaves the lock upright. Five turns of 0.07
        // make 0.35 in all.
        foreach (var angle in new[] { -16, 14, -10, 6, 0 })
            idle.Append(tweens.TurnTo(Lock, angle, 0.07).Ease(Ease.InOutSine));
        _idle = idle;
    }

    /// <summary>The lock springs open, and the button beneath it appears.</summary>
    public Tween Unlock()
    {
        // A rattle still running would pull at the same angle as the opening.
        _idle?.Kill();
        var tweens = this.Tweens();
        var opening = tweens.Sequence();
        opening.Append(tweens.TurnTo(Lock, -18, OpeningTime * 0.3).Ease(Ease.OutQuad));
        opening.Append(tweens.TurnTo(Lock, 24, OpeningTime * 0.4).Ease(Ease.OutBack));
        // Joined, so the lock grows during its second turn, not after it.
        opening.Join(tweens.ScaleTo(Lock, 1.5, OpeningTime * 0.4).Ease(Ease.OutBack));
        opening.Append(tweens.FadeTo(Lock, 0, OpeningTime * 0.3));
        // The open button appears while the locked one still covers it, and shows through as that
        // one fades. The lock takes 0.15 + 0.2 + 0.15 = 0.5, the fade another 0.3.
        opening.AppendCallback(() => AvailableButton.IsVisible = true);
        opening.Append(tweens.FadeTo(LockedButton, 0, 0.3));
        opening.AppendCallback(() => LockedButton.IsVisible = false);
        return opening;
    }
}
