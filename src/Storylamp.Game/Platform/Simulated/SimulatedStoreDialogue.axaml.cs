using Avalonia.Controls;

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

    public SimulatedStoreDialogue(QeltBankProduct product)
        : this()
    {
        // Packs are sold by their price, which is no name for a player.
        Product.Text = product.Title.EndsWith("_dollars", StringComparison.Ordinal) ? "Storylamp" : product.Title;
        Price.Text = product.Price;
    }

    public event Action<SimulatedStoreAnswer>? Answered;

    public override void GoBack() => Answered?.Invoke(SimulatedStoreAnswer.Cancel);

    private void Offer(Button button, SimulatedStoreAnswer answer) => button.Click += (_, _) => Answered?.Invoke(answer);
}
