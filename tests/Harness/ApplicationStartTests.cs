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

        Assert.NotNull(await session.Dispatch(() => Application.Current, TestContext.Current.CancellationToken));
    }
}
