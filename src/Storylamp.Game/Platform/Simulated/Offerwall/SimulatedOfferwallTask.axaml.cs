/*
 * Shows one offer wall task with its payment and button. Keys count from 1: number 0 with payment
 * 10 gives the text #offerwall_task_1, the button id task1 and the payment +10.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

internal sealed partial class SimulatedOfferwallTask : UserControl
{
    public SimulatedOfferwallTask()
        : this(0, 0)
    {
    }

    /// <param name="number">Counted from 0; its text belongs to it.</param>
    /// <param name="payment">In diamonds.</param>
    public SimulatedOfferwallTask(int number, int payment)
    {
        InitializeComponent();
        var text = $"#offerwall_task_{number + 1}";
        Localized.SetKey(Description, text);
        Localized.SetName(DoButton, text);
        ButtonId.SetId(DoButton, $"task{number + 1}");
        Payment.Text = $"+{payment}";
    }
}
