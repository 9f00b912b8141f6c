using Storylamp.Bench;
using Storylamp.Game.Core;

/// <summary>The runtime calls this inside the game, before the game's own beginning.</summary>
internal static class StartupHook
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(2);

    public static void Initialize()
    {
        FrameTimes.Prepare();
        Task.Run(BeginVisit);
    }

    private static async Task BeginVisit()
    {
        while (!Facade.HasInstance())
            await Task.Delay(Pause);
        var visit = new Visit(Facade.GetInstance());
        visit.Begin();
    }
}
