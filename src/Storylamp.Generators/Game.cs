using Microsoft.CodeAnalysis;

namespace Storylamp.Generators;

/// <summary>All projects get the records' forms, and the game alone the rest.</summary>
internal static class Game
{
    public static IncrementalValueProvider<bool> IsCompiled(IncrementalGeneratorInitializationContext context) =>
        context.CompilationProvider.Select((compilation, _) => compilation.AssemblyName == "Storylamp.Game");
}
