/*
 * Only loads its XAML layout and adds no state or logic.
 */
using Avalonia.Controls;

namespace Storylamp.Game.Ui;

public sealed partial class LampPicture : UserControl
{
    public LampPicture() => InitializeComponent();
}
