/*
 * Turns the types marked with the attribute named in Mark into one source file, whose AddTo
 * registers a factory under each template name. Describe reduces a marked type to finished lines
 * of code, Collect gathers them and Write wraps them in a class. Strings, not symbols, pass
 * between these steps: they compare by value, so an edit that leaves them equal needs no new
 * output.
 */
using System.Collections.Immutable;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Storylamp.Generators;

/// <summary>Collects the views that carry a template name, so that nobody keeps a list of them.</summary>
[Generator]
public sealed class WindowTemplatesGenerator : IIncrementalGenerator
{
    private const string Mark = "Storylamp.Game.Ui.WindowTemplateAttribute";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var templates = context.SyntaxProvider
            .ForAttributeWithMetadataName(Mark, (_, _) => true, (found, _) => Describe(found))
            .Collect();
        context.RegisterSourceOutput(templates.Combine(Game.IsCompiled(context)), (output, found) =>
        {
            if (found.Right)
                output.AddSource("BuiltWindowTemplates.g.cs", Write(found.Left));
        });
    }

    private static string Describe(GeneratorAttributeSyntaxContext found)
    {
        var type = found.TargetSymbol.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);
        var names = found.Attributes.Select(mark => SymbolDisplay(mark.ConstructorArguments[0].Value));
        // A type with two marks gives two lines. The name "Map" on Demo.MapView becomes
        // templates.Register("Map", () => new global::Demo.MapView()), so the type needs a
        // constructor without arguments that the generated class can reach.
        return string.Join("\n", names.Select(name => $"        templates.Register({name}, () => new {type}());"));
    }

    private static string SymbolDisplay(object? name) => Microsoft.CodeAnalysis.CSharp.SymbolDisplay.FormatLiteral((string)name!, true);

    private static SourceText Write(ImmutableArray<string> registrations)
    {
        var text = new StringBuilder()
            .AppendLine("namespace Storylamp.Game.Ui;")
            .AppendLine()
            .AppendLine("internal static class BuiltWindowTemplates")
            .AppendLine("{")
            .AppendLine("    public static void AddTo(WindowTemplates templates)")
            .AppendLine("    {");
        // Ordinal sorting keeps the output the same whatever order the types were found in.
        foreach (var line in registrations.Distinct().OrderBy(line => line, System.StringComparer.Ordinal))
            text.AppendLine(line);
        return SourceText.From(text.AppendLine("    }").AppendLine("}").ToString(), Encoding.UTF8);
    }
}
