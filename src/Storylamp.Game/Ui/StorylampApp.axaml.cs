using Avalonia;
using Avalonia.Markup.Xaml;

namespace Storylamp.Game.Ui;

/// <summary>The application that carries the game's look: the launcher, the gallery and the tests all run in it.</summary>
public class StorylampApp : Application
{
    public override void Initialize() => AvaloniaXamlLoader.Load(this);
}
