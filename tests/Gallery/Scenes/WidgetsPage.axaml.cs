/*
 * Builds its content from XAML on construction; WidgetScenes.Small shows it.
 */
using Avalonia.Controls;

namespace Storylamp.Gallery.Scenes;

public sealed partial class WidgetsPage : UserControl
{
    public WidgetsPage() => InitializeComponent();
}
