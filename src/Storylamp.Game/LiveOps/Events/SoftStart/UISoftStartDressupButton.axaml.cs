using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Something to wear; checked while it is worn.</summary>
public sealed partial class UISoftStartDressupButton : RadioButton
{
    public UISoftStartDressupButton()
    {
        InitializeComponent();
        IsCheckedChanged += (_, _) => Face.Classes.Set("selected", IsChecked == true);
    }

    public string Id { get; private set; } = "";

    protected override Type StyleKeyOverride => typeof(Button);

    /// <param name="id">What the mascot calls it.</param>
    /// <param name="middle">Where it is on the mascot.</param>
    /// <param name="scale">How large it is drawn.</param>
    public void Show(string id, Point middle, double scale)
    {
        Id = id;
        ButtonId.SetId(this, id);
        Localized.SetName(this, "#sflaunch_wear_" + id);
        Garment.ShowOnly(id);
        Garment.RenderTransform = new MatrixTransform(
            Matrix.CreateTranslation(-middle.X, -middle.Y) * Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(Width / 2, Height / 2));
    }
}
