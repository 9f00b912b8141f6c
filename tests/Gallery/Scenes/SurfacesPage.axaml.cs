/*
 * Builds its content from XAML on construction; ThemeScenes.Surfaces shows it.
 */
using Avalonia.Controls;

namespace Storylamp.Gallery.Scenes;

public sealed partial class SurfacesPage : UserControl
{
    public SurfacesPage() => InitializeComponent();
}
