using Avalonia.Controls.ApplicationLifetimes;
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp;

internal sealed class App : StorylampApp
{
    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
            desktop.MainWindow = new MainWindow(Facade.GetInstance(new GameHost(DataFolder(desktop.Args ?? []))));
        base.OnFrameworkInitializationCompleted();
    }

    private static string? DataFolder(string[] args)
    {
        var option = Array.IndexOf(args, "--data");
        return option >= 0 && option + 1 < args.Length ? args[option + 1] : null;
    }
}
