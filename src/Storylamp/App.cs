using Avalonia.Controls.ApplicationLifetimes;
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp;

internal sealed class App : StorylampApp
{
    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
            desktop.MainWindow = new MainWindow(Facade.GetInstance());
        base.OnFrameworkInitializationCompleted();
    }
}
