using Avalonia.Controls;
using Storylamp.Engine.Controls;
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
        Offer(CloseButton, SimulatedStoreAnswer.Cancel);
        Offer(FailButton, SimulatedStoreAnswer.Fail);
        Offer(PendingButton, SimulatedStoreAnswer.LeavePending);
    }

    /// <param name="product">What is sold.</param>
    /// <param name="isForPlayers">Whether nothing can go wrong on purpose.</param>
    /// <param name="findTitle">Tells what is bought, if the game knows it.</param>
    public SimulatedStoreDialogue(QeltBankProduct product, bool isForPlayers, Func<IFacade, string?> findTitle)
        : this()
    {
        Troubles.IsVisible = !isForPlayers;
        // Packs are sold by their price, which is no name for a player.
        var title = product.Title.EndsWith("_dollars", StringComparison.Ordinal) ? "Storylamp" : product.Title;
        Price.Text = product.Price;
        Presence.Watch(this, () =>
        {
            var facade = GameView.GetFacade(this)!;
            title = findTitle(facade) ?? title;
            Product.SetText(title);
            BuyButton.SetSpokenName("#shop_buy".ToLocalized(facade), new[] { title, Price.Text }.JoinAsList(facade));
        }, () => { });
    }

    public event Action<SimulatedStoreAnswer>? Answered;

    public override void GoBack() => Answered?.Invoke(SimulatedStoreAnswer.Cancel);

    private void Offer(Button button, SimulatedStoreAnswer answer) => button.Click += (_, _) => Answered?.Invoke(answer);
}
