namespace Storylamp.Game.Tests.Startup;

public sealed class PerSecondTests
{
    [Fact]
    public void What_may_fall_due_at_any_second_is_asked_each_second()
    {
        var asked = File.ReadAllText(SourceFiles.In("Startup").Single(file => Path.GetFileName(file) == "OneSecondHasPassedMacroCommand.cs"));
        Rules.Hold(
            from file in SourceFiles.In("")
            let command = Path.GetFileNameWithoutExtension(file)
            where File.ReadAllText(file).Contains(": PerSecondCommand(") && !asked.Contains($"new {command}(")
            select $"{command} never runs: add it to OneSecondHasPassedMacroCommand.");
    }
}
