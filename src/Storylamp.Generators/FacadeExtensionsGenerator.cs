/*
 * Gives the public, top-level, non-generic classes that descend from the game's Proxy or Mediator
 * their extension methods on IFacade, all in one generated file. Initialize passes class
 * declarations to Describe, which answers with finished source text or null; the texts are
 * collected, paired with the answer of Game.IsCompiled and put together by Write. Between the
 * steps only strings travel, not symbols, so the incremental pipeline can compare results by value
 * and reuse earlier output.
 */
using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Storylamp.Generators;

/// <summary>
/// Writes two typed accessors for each proxy and mediator class of the game: "Get" and the class's name for one that must be
/// there, "Find" for one that may be missing. The object is looked up under the class's constant "Name" where it has one,
/// else under the class's name.
/// </summary>
[Generator]
public sealed class FacadeExtensionsGenerator : IIncrementalGenerator
{
    private const string Core = "Storylamp.Game.Core.";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // The syntax test is a cheap filter before the semantic model is asked. A partial class
        // needs its base list on just one of its declarations to be found.
        var accessors = context.SyntaxProvider
            .CreateSyntaxProvider(
                (node, _) => node is ClassDeclarationSyntax { BaseList: not null },
                (syntax, cancel) => Describe(syntax.SemanticModel.GetDeclaredSymbol(syntax.Node, cancel) as INamedTypeSymbol))
            .Where(accessor => accessor != null)
            .Collect();
        context.RegisterSourceOutput(accessors.Combine(Game.IsCompiled(context)), (output, found) =>
        {
            // An empty result is written too, so the game has the FacadeExtensions class even when
            // nothing was found.
            if (found.Right)
                output.AddSource("FacadeExtensions.g.cs", Write(found.Left));
        });
    }

    private static string? Describe(INamedTypeSymbol? type)
    {
        if (type == null || type.IsGenericType || type.ContainingType != null || IsLeftOut(type))
            return null;
        // Full names are compared over the whole base chain, so an indirect descendant counts and
        // a Proxy class of another namespace does not.
        var kind = Bases(type).Contains(Core + "Proxy") ? "Proxy" : Bases(type).Contains(Core + "Mediator") ? "Mediator" : null;
        if (kind == null)
            return null;
        var fullName = type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);
        // GetMembers leaves out inherited members, so a class that merely inherits a constant Name
        // is looked up under its own class name.
        var hasName = type.GetMembers("Name").OfType<IFieldSymbol>().Any(field => field.IsConst);
        var key = hasName ? fullName + ".Name" : "\"" + type.Name + "\"";
        // With another type under the key, the cast in Get throws, while the "as" in Find gives
        // null.
        return $"""
                public static {fullName} Get{type.Name}(this IFacade facade) => ({fullName})facade.Get{kind}({key})!;
                public static {fullName}? Find{type.Name}(this IFacade facade) =>
                    facade.Has{kind}({key}) ? facade.Get{kind}({key}) as {fullName} : null;
            """;
    }

    private static bool IsLeftOut(INamedTypeSymbol type)
    {
        var isMarked = type.GetAttributes().Any(mark => mark.AttributeClass?.Name == "DontGenerateFacadeExtensionAttribute");
        // An abstract base such as UIWindowMediator has no entry of its own to look up. An
        // abstract class that declares a Name field keeps its accessors.
        var isFamily = type.IsAbstract && !type.GetMembers("Name").OfType<IFieldSymbol>().Any();
        // The accessors are public, and a public method cannot return a less accessible type.
        return isMarked || isFamily || type.DeclaredAccessibility != Accessibility.Public;
    }

    private static IEnumerable<string> Bases(INamedTypeSymbol type)
    {
        for (var parent = type.BaseType; parent != null; parent = parent.BaseType)
            yield return parent.OriginalDefinition.ToDisplayString();
    }

    private static SourceText Write(ImmutableArray<string?> accessors)
    {
        var text = new StringBuilder()
            .AppendLine("#nullable enable")
            .AppendLine("namespace Storylamp.Game.Core;")
            .AppendLine()
            .AppendLine("/// <summary>")
            .AppendLine("/// The registered proxies and mediators by their types. \"Get\" takes them to be there; \"Find\" gives null where")
            .AppendLine("/// they are not, or where something else stands in their place.")
            .AppendLine("/// </summary>")
            .AppendLine("public static class FacadeExtensions")
            .AppendLine("{");
        // A partial class with several base lists yields the same text more than once, which would
        // declare its methods twice. Sorting makes the output independent of the order of
        // discovery.
        foreach (var accessor in accessors.Distinct().OrderBy(line => line, System.StringComparer.Ordinal))
            text.AppendLine(accessor);
        return SourceText.From(text.AppendLine("}").ToString(), Encoding.UTF8);
    }
}
