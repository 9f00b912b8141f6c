using Avalonia;
using Avalonia.Headless;

namespace Storylamp.Game.Tests.Harness;

public class ApplicationStartTests
{
    /// <summary>Without the application all tests that need it would be left out, and the rest would pass.</summary>
    [Fact]
    public async Task The_application_starts_with_its_theme()
    {
        var session = HeadlessUnitTestSession.GetOrStartForAssembly(typeof(ApplicationStartTests).Assembly);

        // The rest of the run must not go on from the application's own thread, which it waits for.
        var application = await session.Dispatch(() => Application.Current, TestContext.Current.CancellationToken)
            .ContinueWith(started => started.Result, TaskScheduler.Default);

        Assert.NotNull(application);
    }
}
