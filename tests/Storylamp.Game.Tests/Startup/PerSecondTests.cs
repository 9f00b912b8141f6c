/*
 * Holds FoundParts.MakePerSecondCommands against reflection: the types it makes must be exactly
 * the subclasses of PerSecondCommand in that assembly.
 */
namespace Storylamp.Game.Tests.Startup;

public sealed class PerSecondTests
{
    [Fact]
    public void What_may_fall_due_at_any_second_is_asked_each_second()
    {
        using var game = new TestGame();
        Assert.Equal(
            typeof(PerSecondCommand).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(PerSecondCommand))).ToHashSet(),
            FoundParts.MakePerSecondCommands(game.Facade).Select(command => command.GetType()).ToHashSet());
    }
}
