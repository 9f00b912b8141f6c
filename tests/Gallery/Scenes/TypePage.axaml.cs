/*
 * Builds its content from XAML on construction; ThemeScenes.Type shows it.
 */
using Avalonia.Controls;

namespace Storylamp.Gallery.Scenes;

public sealed partial class TypePage : UserControl
{
    public TypePage() => InitializeComponent();
}
