using System.Reflection.PortableExecutable;

namespace Storylamp.Tests;

public sealed class CompiledAheadTests
{
    /// <summary>It would start without that, too, but in twice the time.</summary>
    [Fact]
    public void The_build_leaves_the_game_as_machine_code()
    {
        using var program = new PEReader(File.OpenRead(BuiltProgram.Game));
        Assert.NotEqual(0, program.PEHeaders.CorHeader!.ManagedNativeHeaderDirectory.Size);
    }
}
