using System;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Storylamp.Generators;

/// <summary>
/// Tells for each class with public fields how it is stored, so that the game need not look at its records while it runs. Nobody
/// lists them: whatever can be a record has its form, and so has what its fields hold.
/// </summary>
[Generator]
public sealed class RecordFormsGenerator : IIncrementalGenerator
{
    private const string Records = "Storylamp.Engine.Records.";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var forms = context.SyntaxProvider
            .CreateSyntaxProvider(
                (node, _) => node is ClassDeclarationSyntax or StructDeclarationSyntax or RecordDeclarationSyntax,
                (syntax, cancel) => Describe(syntax.SemanticModel.GetDeclaredSymbol(syntax.Node, cancel) as INamedTypeSymbol))
            .Where(text => !string.IsNullOrEmpty(text))
            .Collect();
        var areRead = context.CompilationProvider.Select((compilation, _) => compilation.GetTypeByMetadataName(Records + "RecordForms") != null);
        context.RegisterSourceOutput(forms.Combine(areRead), (output, found) =>
        {
            if (found is { Right: true, Left.Length: > 0 })
                output.AddSource("RecordForms.g.cs", Write(found.Left));
        });
    }

    /// <summary>The forms of the record and of what it holds, a line each.</summary>
    private static string? Describe(INamedTypeSymbol? type)
    {
        if (type == null || !TypeForms.IsRecord(type))
            return null;
        var fields = TypeForms.Hierarchy(type).Reverse().SelectMany(part => part.GetMembers().OfType<IFieldSymbol>()).Where(MayBeStored).ToList();
        // One that has nothing at all is an answer that says no more than that it came.
        if (fields.Count == 0 && !type.GetMembers().All(member => member.IsImplicitlyDeclared))
            return null;
        var forms = new TypeForms();
        // What is left out of a record may still be stored by itself.
        var known = new HashSet<IFieldSymbol>(fields.Where(field => forms.Add(field.Type)), SymbolEqualityComparer.Default);
        var stored = fields.Where(field => !IsMarked(field, "NotInRecordAttribute")).ToList();
        if (stored.All(known.Contains))
            forms.AddRecord(type, stored);
        return string.Join("\n", forms.Lines);
    }

    private static bool MayBeStored(IFieldSymbol field) =>
        !field.IsStatic && !field.IsImplicitlyDeclared
        && (field.DeclaredAccessibility == Accessibility.Public ? !field.IsReadOnly : IsMarked(field, "RecordFieldAttribute"));

    private static bool IsMarked(IFieldSymbol field, string mark) => field.GetAttributes()
        .Any(found => found.AttributeClass is { } type && TypeForms.Hierarchy(type).Any(part => part.ToDisplayString() == Records + mark));

    private static SourceText Write(ImmutableArray<string?> found)
    {
        var forms = found.SelectMany(lines => lines!.Split('\n')).Distinct().Select(line => line.Split(['\t'], 2))
            .OrderBy(form => form[0], StringComparer.Ordinal).ToList();
        var text = new StringBuilder()
            .AppendLine("#nullable disable")
            .AppendLine("#pragma warning disable")
            .AppendLine("using System.Runtime.CompilerServices;")
            .AppendLine("using Storylamp.Engine.Records;")
            .AppendLine()
            .AppendLine("file sealed class Forms : RecordForms")
            .AppendLine("{")
            .AppendLine("    [ModuleInitializer]")
            .AppendLine("    internal static void Register() => Add(new Forms());")
            .AppendLine()
            .AppendLine("    protected override RecordForm Find(string type) => type switch")
            .AppendLine("    {");
        for (var i = 0; i < forms.Count; i++)
            text.AppendLine($"        \"{forms[i][0]}\" => Form{i}(),");
        text.AppendLine("        _ => null,").AppendLine("    };").AppendLine();
        // Each stands by itself, so that only those are compiled that are used.
        for (var i = 0; i < forms.Count; i++)
            text.AppendLine($$"""    private static RecordForm Form{{i}}() { {{forms[i][1].Replace("\t", "\n        ")}} }""");
        return SourceText.From(text.AppendLine("}").ToString(), Encoding.UTF8);
    }
}
