using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The pumpkin that asks the questions, and shows what it thinks of the answers.</summary>
public sealed partial class HalloweenPumpkin : UserControl
{
    public HalloweenPumpkin()
    {
        InitializeComponent();
        SetState(State.Neutral);
    }

    public enum State
    {
        Neutral = 0,
        Happy = 1,
        Sad = 2,
        Winking = 3,
    }

    public void SetState(State state) => Faces.ShowOnly(Faces.Children[(int)state]);
}
