/*
 * Turns the OperatorValue and Broadcast attributes found in a compilation into the static fields
 * of MarkedSettings: an array of values and two dictionaries from a name to a type. Find makes
 * source lines from the attributes, with a pattern that Initialize supplies for each kind, and
 * Write sorts the lines into the fields. A compilation without operator values gets no file.
 */
using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Text;

namespace Storylamp.Generators;

/// <summary>Collects the records that an operator can write, so that nobody keeps a list of them.</summary>
[Generator]
public sealed class MarkedSettingsGenerator : IIncrementalGenerator
{
    private const string Operator = "Storylamp.Game.Operator.";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // The constructor arguments are read by position, so a change to the parameter order of
        // the attribute must be repeated here. A Default that is not given becomes an empty
        // string, the other missing texts become null.
        var values = Find(context, "OperatorValueAttribute", (form, mark, named) =>
            $"new({Literal(mark[0])}, {form}, {Literal(named("Default"), "\"\"")}, {Literal(mark[1])}, {Literal(mark[2])}),");
        // The leading letter tells Write which dictionary the line belongs to and is cut off
        // there. With "x" and true as arguments, M["x"] = typeof(...) ends up in Messages as ["x"]
        // = typeof(...).
        var broadcasts = Find(context, "BroadcastAttribute", (form, mark, _) =>
            $"{(mark[1].Value is true ? "M" : "B")}[{Literal(mark[0])}] = {form},");
        context.RegisterSourceOutput(values.Combine(broadcasts), (output, found) =>
        {
            if (found.Left.Length > 0)
                output.AddSource("MarkedSettings.g.cs", Write(found.Left, found.Right));
        });
    }

    /// <summary>
    /// One result stands for one marked target, which may carry the attribute several times. Its
    /// lines are therefore joined here and taken apart again by Lines.
    /// </summary>
    private static IncrementalValueProvider<ImmutableArray<string>> Find(
        IncrementalGeneratorInitializationContext context, string mark,
        System.Func<string, ImmutableArray<TypedConstant>, System.Func<string, TypedConstant>, string> describe) =>
        context.SyntaxProvider.ForAttributeWithMetadataName(Operator + mark, (_, _) => true, (found, _) =>
            string.Join("\n", found.Attributes.Select(one =>
            {
                // A type given as Form takes precedence over the declaration that carries the
                // attribute.
                var form = (ISymbol?)Named("Form").Value ?? found.TargetSymbol;
                return describe($"typeof({form.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat)})", one.ConstructorArguments, Named);

                // An argument that is not given yields a default constant, whose Value is null.
                TypedConstant Named(string name) => one.NamedArguments.FirstOrDefault(argument => argument.Key == name).Value;
            }))).Collect();

    /// <summary>
    /// The literal comes out quoted and escaped, so a line break within a text cannot split its
    /// line in Lines.
    /// </summary>
    private static string Literal(TypedConstant text, string missing = "null") =>
        text.Value is string value ? SymbolDisplay.FormatLiteral(value, true) : missing;

    private static SourceText Write(ImmutableArray<string> values, ImmutableArray<string> broadcasts)
    {
        var text = new StringBuilder()
            .AppendLine("#nullable enable")
            .AppendLine("using System;")
            .AppendLine("using System.Collections.Generic;")
            .AppendLine()
            .AppendLine("namespace Storylamp.Game.Operator;")
            .AppendLine()
            .AppendLine("internal static class MarkedSettings")
            .AppendLine("{");
        Add("OperatorValue[] RemoteConfig = new OperatorValue[]", Lines(values));
        Add("Dictionary<string, Type> Broadcasts = new()", Lines(broadcasts).Where(line => line[0] == 'B').Select(line => line.Substring(1)));
        Add("Dictionary<string, Type> Messages = new()", Lines(broadcasts).Where(line => line[0] == 'M').Select(line => line.Substring(1)));
        return SourceText.From(text.AppendLine("}").ToString(), Encoding.UTF8);

        void Add(string field, IEnumerable<string> lines)
        {
            text.AppendLine($"    public static readonly {field}").AppendLine("    {");
            foreach (var line in lines)
                text.AppendLine("        " + line);
            text.AppendLine("    };");
        }
    }

    /// <summary>
    /// Distinct and the ordinal sort come after the split, so equal lines from different targets
    /// merge and the order does not depend on where they were declared.
    /// </summary>
    private static IEnumerable<string> Lines(ImmutableArray<string> found) =>
        found.SelectMany(lines => lines.Split('\n')).Distinct().OrderBy(line => line, System.StringComparer.Ordinal);
}
