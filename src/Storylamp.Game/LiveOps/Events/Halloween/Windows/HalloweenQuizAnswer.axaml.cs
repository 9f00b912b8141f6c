/*
 * A quiz button whose look follows its state; Show also makes it visible, while hiding it is left
 * to the window.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Something to answer. Once taken, it says whether it was right.</summary>
public sealed partial class HalloweenQuizAnswer : Button
{
    public HalloweenQuizAnswer() => InitializeComponent();

    public enum State
    {
        Default = 0,
        Right = 1,
        Wrong = 2,
        Buy = 3,
    }

    /// <summary>
    /// Without this key the derived type would not pick up the theme of a plain Button.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    public void Show(State state, string text)
    {
        // Clears the class of the state before, as buttons are used again for later questions. The
        // styles must use the enum's names.
        foreach (var other in Enum.GetValues<State>())
            Face.Classes.Set($"{other}", other == state);
        Caption.SetText(text);
        IsVisible = true;
    }
}
