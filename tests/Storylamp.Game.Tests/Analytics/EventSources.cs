/*
 * Finds the parameters of events by reading the game's source code, without running it.
 * FindParameters compiles the files that deal with event tables in memory and looks for the calls
 * named in Reports. From the method or statement around each call, FindNames follows the methods
 * and properties used there and yields the names it meets.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Tests.Analytics;

/// <summary>The parameters of all events as the compiler reads them, so that constants and methods count for what they hold.</summary>
internal static class EventSources
{
    /// <summary>
    /// Calls are matched by name alone, so a method that is renamed or added must be entered here,
    /// or its events go unseen.
    /// </summary>
    private static readonly string[] Reports = ["Event", nameof(AnalyticsMediator.LogEventWithMainParameters)];

    /// <returns>The name of each parameter that is an event's own, null if only a running game knows it, and the typical ones beside it.</returns>
    public static IEnumerable<(string? Name, TypicalParameters Typical, string Line)> FindParameters()
    {
        // Parsed as one more tree, for the picked files rely on global usings that they do not
        // contain.
        const string usings = """
            global using System; global using System.Collections.Generic; global using System.Linq; global using Storylamp.Game.Core;
            """;
        // Parameters may also come from a method beside the feature.
        var tables = SourceFiles.In("").Select(File.ReadAllText)
            .Where(text => text.Contains("class EventTable(") || text.Contains(": EventTable") || text.Contains("(string, object?)"));
        // The references cover the runtime's and the test's own assemblies, so types from files
        // that were not picked can be resolved as well. Nothing is emitted.
        var compilation = CSharpCompilation.Create(
            "Events", tables.Append(usings).Select(text => CSharpSyntaxTree.ParseText(text)),
            $"{AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")}".Split(Path.PathSeparator).Select(file => MetadataReference.CreateFromFile(file)));
        // A model answers only for nodes of its own tree, and FindNames goes from one file to
        // another.
        var models = compilation.SyntaxTrees.ToDictionary(tree => tree, tree => compilation.GetSemanticModel(tree));
        // The flags come as constants of type long and are joined: 1 and 4 give 5, and a call
        // without any gives 0. Texts and ints among the arguments drop out, so the enum must stay
        // based on long.
        return
            from source in models
            where !source.Key.ToString().Contains("class EventTable(")
            from call in source.Key.GetRoot().DescendantNodes().OfType<InvocationExpressionSyntax>()
            where Reports.Contains(((call.Expression as MemberAccessExpressionSyntax)?.Name ?? call.Expression as SimpleNameSyntax)?.Identifier.Text)
            let typical = call.ArgumentList.Arguments.Select(argument => source.Value.GetConstantValue(argument.Expression).Value)
                .OfType<long>().Aggregate(0L, (all, one) => all | one)
            from name in FindNames(models, StatementOf(call))
            select (name, (TypicalParameters)typical, call.ToString());
    }

    /// <summary>A line of a table, or the whole method that reports something.</summary>
    private static SyntaxNode StatementOf(SyntaxNode call) =>
        call.Ancestors().OfType<MethodDeclarationSyntax>().FirstOrDefault() as SyntaxNode ?? call.Ancestors().OfType<StatementSyntax>().SkipLast(1).Last();

    private static IEnumerable<string?> FindNames(Dictionary<SyntaxTree, SemanticModel> models, SyntaxNode start)
    {
        // Remembers what has been queued, so that methods that call each other do not keep the
        // search going forever.
        var seen = new HashSet<SyntaxNode> { start };
        var open = new Queue<SyntaxNode>(seen);
        while (open.TryDequeue(out var node))
        {
            var model = models[node.SyntaxTree];
            // In a pair such as ("amount", 7) the first item is the name. Pairs that begin with
            // something other than a string are passed over.
            var names = node.DescendantNodes().OfType<TupleExpressionSyntax>().Select(tuple => tuple.Arguments[0].Expression);
            foreach (var name in names.Where(name => model.GetTypeInfo(name).Type?.SpecialType == SpecialType.System_String))
                yield return model.GetConstantValue(name).Value as string;
            // Where a call cannot be bound for certain, Symbol is null and the candidates take its
            // place. Members known only from a referenced assembly have no syntax, so the search
            // ends at them.
            var used = node.DescendantNodes().OfType<IdentifierNameSyntax>().Select(name => model.GetSymbolInfo(name))
                .SelectMany(info => info.CandidateSymbols.Append(info.Symbol)).OfType<ISymbol>()
                .Where(symbol => symbol is IMethodSymbol { Name: not "Special" } or IPropertySymbol)
                .SelectMany(symbol => symbol.DeclaringSyntaxReferences).Select(reference => reference.GetSyntax());
            // Add is true only the first time, so each declaration is searched once.
            foreach (var declaration in used.Where(seen.Add))
                open.Enqueue(declaration);
        }
    }
}
