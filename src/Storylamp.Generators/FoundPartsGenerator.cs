/*
 * Writes a static class with one factory method for each row of Kinds; the method returns an array
 * with a new instance of each class found for that row. Find pairs a class with the Mark it
 * carries as an attribute or has among its base classes, and Write groups the pairs by that mark.
 * A class joins by being declared, and its constructor must accept the arguments that its row
 * passes.
 */
using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Storylamp.Generators;

/// <summary>Collects the parts that stand beside their features and are made by themselves, so that nobody keeps a list of them.</summary>
[Generator]
public sealed class FoundPartsGenerator : IIncrementalGenerator
{
    /// <summary>What is found: all classes derived from a base, or marked by an attribute, and how they are made.</summary>
    private static readonly (string Mark, string Method, string Arguments)[] Kinds =
    [
        ("Storylamp.Game.LiveOps.Offers.OfferAttribute", "IProxy[] MakeOffers(IFacade facade)", "facade"),
        ("Storylamp.Game.Core.PerSecondCommand", "PerSecondCommand[] MakePerSecondCommands(IFacade facade)", "facade"),
        ("Storylamp.Game.Analytics.EventTable", "Analytics.EventTable[] MakeEventTables(Analytics.AnalyticsMediator hub, IFacade facade)", "hub, facade"),
        ("Storylamp.Game.DevTools.DebugPanel", "DevTools.DebugPanel[] MakeDebugPanels(IFacade facade)", "facade"),
        ("Storylamp.Game.DevTools.LaunchRow", "DevTools.LaunchRow[] MakeLaunchRows()", ""),
    ];

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // A class that is marked by an attribute alone is not seen: one of its declarations must
        // also name a base class or an interface.
        var parts = context.SyntaxProvider
            .CreateSyntaxProvider(
                (node, _) => node is ClassDeclarationSyntax { BaseList: not null },
                (syntax, cancel) => Find(syntax.SemanticModel.GetDeclaredSymbol(syntax.Node, cancel) as INamedTypeSymbol))
            .Where(part => part.Mark != null)
            .Collect();
        context.RegisterSourceOutput(parts.Combine(Game.IsCompiled(context)), (output, found) =>
        {
            // Methods without any parts still come out, with empty arrays, so their callers
            // compile.
            if (found.Right)
                output.AddSource("FoundParts.g.cs", Write(found.Left));
        });
    }

    private static (string? Mark, string Type) Find(INamedTypeSymbol? type)
    {
        // An abstract class cannot be made with "new"; the null mark has it filtered out.
        if (type == null || type.IsAbstract)
            return (null, "");
        // Attributes count when they stand on the class itself, while base classes count at any
        // distance. Both become full names, which must equal a Mark in Kinds exactly.
        var marks = new HashSet<string>(type.GetAttributes().Select(mark => $"{mark.AttributeClass}"));
        for (var parent = type.BaseType; parent != null; parent = parent.BaseType)
            marks.Add($"{parent}");
        // A class that fits several rows goes to the first of them in the order of Kinds.
        return (Kinds.Select(kind => kind.Mark).FirstOrDefault(marks.Contains), type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat));
    }

    private static SourceText Write(ImmutableArray<(string? Mark, string Type)> parts)
    {
        var text = new StringBuilder()
            .AppendLine("namespace Storylamp.Game.Core;")
            .AppendLine()
            .AppendLine("public static class FoundParts")
            .AppendLine("{");
        foreach (var (mark, method, arguments) in Kinds)
        {
            text.AppendLine($"    public static {method} =>").AppendLine("    [");
            // Distinct keeps a partial class from being made twice. The ordinal order of the full
            // type names is also the order of the instances in the array.
            foreach (var type in parts.Where(part => part.Mark == mark).Select(part => part.Type).Distinct().OrderBy(type => type, System.StringComparer.Ordinal))
                text.AppendLine($"        new {type}({arguments}),");
            text.AppendLine("    ];");
        }
        return SourceText.From(text.AppendLine("}").ToString(), Encoding.UTF8);
    }
}
