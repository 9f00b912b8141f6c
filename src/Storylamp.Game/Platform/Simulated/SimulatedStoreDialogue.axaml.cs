using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Lets the player say how a purchase ends.</summary>
internal sealed partial class SimulatedStoreDialogue : SimulatedWindow
{
    public SimulatedStoreDialogue()
    {
        InitializeComponent();
        Offer(BuyButton, SimulatedStoreAnswer.Buy);
        Offer(CancelButton, SimulatedStoreAnswer.Cancel);
        Offer(FailButton, SimulatedStoreAnswer.Fail);
        Offer(PendingButton, SimulatedStoreAnswer.LeavePending);
    }

    public SimulatedStoreDialogue(QeltBankProduct product, bool isForPlayers)
        : this()
    {
        Troubles.IsVisible = !isForPlayers;
        // Packs are sold by their price, and a subscription by its time, which are no names for a player.
        Product.Text = product switch
        {
            { ProductType: QeltBankProductType.Subscription } => "Storylamp Premium",
            _ when product.Title.EndsWith("_dollars", StringComparison.Ordinal) => "Storylamp",
            _ => product.Title,
        };
        Price.Text = product.Price;
        Presence.Watch(this, () => NameGoods(GameView.GetFacade(this)!), () => { });
    }

    public event Action<SimulatedStoreAnswer>? Answered;

    public override void GoBack() => Answered?.Invoke(SimulatedStoreAnswer.Cancel);

    /// <summary>Many packs share a price, and so a product; what is in this one stands in the game's own purchase.</summary>
    private void NameGoods(IFacade facade)
    {
        if (facade.FindPurchaseHelperProxy() is { } purchase && purchase.IsPurchaseInProgress()
            && purchase.GetCurrentPurchaseCustomExecutor()?.GetItems() is { Count: > 0 } items)
        {
            Product.Text = items.ToSpokenText(facade);
        }
        BuyButton.SetSpokenName("#shop_buy".ToLocalized(facade), $"{Product.Text}, {Price.Text}");
    }

    private void Offer(Button button, SimulatedStoreAnswer answer) => button.Click += (_, _) => Answered?.Invoke(answer);
}
