using Avalonia;
using Avalonia.Controls;
using Storylamp.Game.Core;

/// <summary>
/// The runtime calls this inside the game, before the game's own beginning. From then on the game writes a line several times
/// a second: the buttons that are shown, each with its place on the screen. It closes when it gets a line.
/// </summary>
internal static class StartupHook
{
    public const string Mark = "Shown: ";

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.1);

    public static void Initialize()
    {
        Task.Run(ReportAgainAndAgain);
        Task.Run(CloseWhenTold);
    }

    private static async Task ReportAgainAndAgain()
    {
        for (; ; await Task.Delay(Pause))
        {
            if (Facade.HasInstance())
                Facade.GetInstance().host.Loop.Post(Report);
        }
    }

    private static async Task CloseWhenTold()
    {
        if (await Console.In.ReadLineAsync() != null)
            Facade.GetInstance().host.Loop.Post(() => Facade.GetInstance().host.Quit!());
    }

    private static void Report()
    {
        var buttons = Facade.GetInstance().host.Buttons.AllButtons
            .Where(button => button.Value.control is Button { IsEffectivelyVisible: true, IsEffectivelyEnabled: true })
            .Select(button => $"{button.Key} {PlaceOf(button.Value.control)}");
        Console.WriteLine(Mark + string.Join(';', buttons));
    }

    private static string PlaceOf(Control control)
    {
        var place = control.PointToScreen(new Point(control.Bounds.Width / 2, control.Bounds.Height / 2));
        return $"{place.X} {place.Y}";
    }
}
