/*
 * Draws one pack of diamonds or keys and reports taps on it, without working out prices or amounts
 * itself. Product or SetPack first gives the card its bundleId; ShopCards then looks the pack up
 * by that id and passes the result to Show as a ShopCardState. A tap raises Pressed with the card,
 * and the listener reads bundleId from it.
 */
using Avalonia.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>A pack that the shop always sells.</summary>
public sealed partial class ShopCard : UserControl
{
    public ShopCard()
    {
        InitializeComponent();
        ItemButton.Click += (_, _) => Pressed?.Invoke(this);
    }

    public event Action<ShopCard>? Pressed;

    /// <summary>The product's id without that of the application, such as "120_diamonds".</summary>
    public string Product
    {
        // The extra 1 skips the dot that the setter puts between the two parts.
        get => bundleId[(StoreProducts.ApplicationId.Length + 1)..];
        set
        {
            bundleId = $"{StoreProducts.ApplicationId}.{value}";
            ButtonId.SetId(ItemButton, value);
        }
    }

    /// <summary>The product's whole id.</summary>
    public string bundleId { get; private set; } = "";

    /// <summary>How the pack looks: 1 is the smallest heap of diamonds.</summary>
    public int Diamonds { set => Goods.Heap = Heap.OfDiamonds(value); }

    /// <inheritdoc cref="Diamonds"/>
    public int Keys { set => Goods.Heap = Heap.OfKeys(value); }

    /// <summary>Lets the card sell this pack from now on.</summary>
    public void SetPack(PurchaseExecutor pack)
    {
        // The sku has to start with the application's id and a dot, since the cut goes by length
        // and compares nothing.
        Product = pack.originalSku[(StoreProducts.ApplicationId.Length + 1)..];
        Goods.Heap = Heap.Find(pack.GetItems()[0]);
    }

    public void SetSelected(bool isSelected) => Classes.Set("selected", isSelected);

    public void Show(ShopCardState state)
    {
        Classes.Set("popular", state.IsPopular);
        // Popular beats discounted: a card with both flags gets the popular badge and not the
        // discount one.
        Classes.Set("discounted", state is { IsDiscounted: true, IsPopular: false });
        Classes.Set("sale", state.IsOnSale);
        PopularBadge.IsVisible = state.IsPopular;
        DiscountBadge.IsVisible = state is { IsDiscounted: true, IsPopular: false };
        PiggyBadge.IsVisible = state.HasPiggyBank;
        MultiplierBadge.IsVisible = state.Multiplier.Length > 0;
        MultiplierText.SetText(state.Multiplier);
        Amount.Text = $"{state.Amount}";
        CrossedAmount.Text = $"{state.CrossedAmount}";
        CrossedAmount.IsVisible = state.CrossedAmount > 0;
        Price.Text = state.Price;
        // Without a facade the button keeps its earlier spoken name.
        if (GameView.GetFacade(this) is { } facade)
            ItemButton.SetSpokenName(new[] { state.Kind.ToAmount(facade, state.Amount), state.Price }.JoinAsList(facade));
    }
}
