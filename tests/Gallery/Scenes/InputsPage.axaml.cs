/*
 * Loads the page's content from its XAML when it is constructed.
 */
using Avalonia.Controls;

namespace Storylamp.Gallery.Scenes;

public sealed partial class InputsPage : UserControl
{
    public InputsPage() => InitializeComponent();
}
