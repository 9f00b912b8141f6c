using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Stands in the place of the top bar while a window counts up what the player gets.</summary>
public sealed partial class CurrencyCounters : UserControl
{
    public CurrencyCounters()
    {
        InitializeComponent();
        SpokenAmount.SetOf(HourPassCounter.amountText, "HourPass");
        SpokenAmount.SetOf(TicketsCounter.amountText, "Tickets");
        SpokenAmount.SetOf(KeysCounter.amountText, "Keys");
        SpokenAmount.SetOf(DiamondsCounter.amountText, "Diamonds");
    }

    /// <summary>The counter into which an item goes; none for a day pass.</summary>
    public TopMenuCounter? CounterOf(PurchaseItemVO.Type type) => type switch
    {
        PurchaseItemVO.Type.Diamonds => DiamondsCounter,
        PurchaseItemVO.Type.Keys => KeysCounter,
        PurchaseItemVO.Type.HourPass => HourPassCounter,
        PurchaseItemVO.Type.DayPass => null,
        _ => TicketsCounter,
    };
}
