/*
 * Decides which types can be stored and gathers the code that makes their forms, keyed by the name
 * a type has at run time. RecordFormsGenerator uses one instance for each type it describes: it
 * calls Add for the field types, then AddRecord if the stored ones were all accepted, and reads
 * Lines at the end. Add works through element types and type arguments and fills _bodies on the
 * way; plain types and other records are accepted without an entry.
 */
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;

namespace Storylamp.Generators;

/// <summary>Gathers how types are stored, each as the body of a method that makes its form.</summary>
internal sealed class TypeForms
{
    /// <summary>
    /// Entries made before a refusal stay: Dictionary&lt;int[], Uri&gt; is refused because of Uri,
    /// but the form of int[] has been added by then. A type met twice just overwrites its entry
    /// with the same body.
    /// </summary>
    private readonly Dictionary<string, string> _bodies = [];

    /// <summary>A type's name as the running game tells it, and after a tab the body, in which tabs begin a new line.</summary>
    public IEnumerable<string> Lines => _bodies.Select(body => $"{body.Key}\t{body.Value}");

    /// <summary>
    /// Starts with the type itself and ends with object. An interface has no base type, so it
    /// yields only itself.
    /// </summary>
    public static IEnumerable<INamedTypeSymbol> Hierarchy(INamedTypeSymbol type)
    {
        for (INamedTypeSymbol? part = type; part != null; part = part.BaseType)
            yield return part;
    }

    /// <summary>Whether it is a plain class or structure of this game, which others in its assembly see.</summary>
    public static bool IsRecord(INamedTypeSymbol type) =>
        type is { TypeKind: TypeKind.Class or TypeKind.Struct, IsStatic: false, IsRefLikeType: false, IsAnonymousType: false }
        && IsSeen(type)
        && Hierarchy(type).All(part => part.SpecialType is SpecialType.System_Object or SpecialType.System_ValueType || IsOwn(part));

    /// <summary>
    /// Expects field types that Add has accepted, base class fields first as the caller orders
    /// them. The array and the List of the record get forms as well, without a field that asks for
    /// them.
    /// </summary>
    public void AddRecord(INamedTypeSymbol type, IReadOnlyList<IFieldSymbol> fields)
    {
        var code = Code(type);
        // The implicit constructor of a structure counts here. A type that cannot be made this way
        // passes null in place of a factory.
        var isMade = !type.IsAbstract && type.InstanceConstructors.Any(made =>
            made is { Parameters.Length: 0, DeclaredAccessibility: Accessibility.Public });
        // Generated code cannot name a field that is not public, so a local extern accessor
        // reaches it. Its parameter is the declaring type, because the runtime does not search
        // base classes for the field. The tab at the end becomes a line break later.
        var hidden = fields.Where(field => field.DeclaredAccessibility != Accessibility.Public).Select(field =>
            $"[UnsafeAccessor(UnsafeAccessorKind.Field, Name = \"{field.Name}\")] static extern ref {Code(field.Type)} {field.Name}({Code(field.ContainingType)} record);\t");
        var make = isMade ? $"() => new {code}()" : "null";
        // A class N.A with the public string field B gives Record<global::N.A>(() => new
        // global::N.A(), Field<string>("B", record => ref ((global::N.A)record).B)).
        _bodies[NameOf(type)] = string.Concat(hidden)
            + $"return {string.Join(",\t    ", [$"Record<{code}>({make}", .. fields.Select(field => Describe(field, code, type.IsValueType))])});";
        Add($"{NameOf(type)}[]", $"Array<{code}>()");
        Add($"System.Collections.Generic.List`1[{NameOf(type)}]", $"List<global::System.Collections.Generic.List<{code}>, {code}>()");
    }

    /// <summary>False for what cannot be stored.</summary>
    public bool Add(ITypeSymbol type)
    {
        // Jagged arrays work through the recursion: int[][] first adds int[], then itself. An
        // array with more dimensions falls through to the next test and is refused there.
        if (type is IArrayTypeSymbol { Rank: 1 } array)
            return Add(array.ElementType) && Add(NameOf(type), $"Array<{Code(array.ElementType)}>()");
        if (type is not INamedTypeSymbol named || !IsSeen(named))
            return false;
        if (type.TypeKind == TypeKind.Enum)
            return Add(NameOf(type), $"Enumeration<{Code(type)}>()");
        // Comes before the collections and records, so a converter on the type decides even if the
        // type is also one of those.
        if (FindConverter(type) is { } converter)
            return Add(NameOf(type), $"By(new {Code(converter)}())");
        // Base classes are searched too: a class Ids derived from List<int> becomes
        // List<global::Ids, int>(), which keeps the actual type beside that of its elements.
        if (Hierarchy(named).FirstOrDefault(part => Collection(part, Code(type)) != null) is { } collection)
            return collection.TypeArguments.All(Add) && Add(NameOf(type), Collection(collection, Code(type))!);
        // A record is merely accepted; its entry is added when its own declaration is described.
        return IsPlain(named) || (!named.IsGenericType && IsRecord(named));
    }

    private static string? Collection(INamedTypeSymbol type, string whole)
    {
        var parts = string.Join(", ", type.TypeArguments.Select(Code));
        // The definition is compared, so the names show type parameters such as T and not the
        // actual arguments. Nullable is told by its special type, since it displays as "T?".
        return type.OriginalDefinition.ToDisplayString() switch
        {
            _ when type.OriginalDefinition.SpecialType == SpecialType.System_Nullable_T => $"Optional<{parts}>()",
            "System.Collections.Generic.Stack<T>" => $"Stack<{parts}>()",
            "System.Collections.Generic.List<T>" => $"List<{whole}, {parts}>()",
            "System.Collections.Generic.IReadOnlyList<T>" => $"Sequence<{whole}, {parts}>()",
            "System.Collections.Generic.Dictionary<TKey, TValue>" or "System.Collections.Generic.OrderedDictionary<TKey, TValue>" =>
                $"Dictionary<{whole}, {parts}>()",
            _ => null,
        };
    }

    private static bool IsPlain(INamedTypeSymbol type) =>
        type.SpecialType is SpecialType.System_Object or SpecialType.System_String or SpecialType.System_Boolean or SpecialType.System_Byte
            or SpecialType.System_Int32 or SpecialType.System_UInt32 or SpecialType.System_Int64 or SpecialType.System_Single
            or SpecialType.System_Double or SpecialType.System_DateTime
        || type.ToDisplayString() is "System.TimeSpan" or "System.Text.Json.JsonElement";

    private static ITypeSymbol? FindConverter(ITypeSymbol type) => type.GetAttributes()
        .FirstOrDefault(mark => mark.AttributeClass?.Name == "JsonConverterAttribute")?.ConstructorArguments[0].Value as ITypeSymbol;

    private static bool IsOwn(INamedTypeSymbol type) =>
        type.Locations.Any(place => place.IsInSource) || type.ContainingAssembly.Name.StartsWith("Storylamp", System.StringComparison.Ordinal);

    /// <summary>
    /// Generated code stands outside the type, so each enclosing type must be reachable as well: a
    /// public class inside a private one is refused. Generic types of the game's own are refused
    /// too, those of the framework are not.
    /// </summary>
    private static bool IsSeen(ITypeSymbol type)
    {
        for (var part = type; part != null; part = part.ContainingType)
        {
            if (part.DeclaredAccessibility is Accessibility.Private or Accessibility.Protected or Accessibility.ProtectedAndInternal
                || (part is INamedTypeSymbol named && (named.IsFileLocal || (named.IsGenericType && IsOwn(named)))))
                return false;
        }
        return true;
    }

    private static string Code(ITypeSymbol type) => type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);

    /// <summary>The name that the type tells of itself.</summary>
    private static string NameOf(ITypeSymbol type)
    {
        // The result must match the name by which a form is asked for at run time.
        // Dictionary<string, int[]> becomes
        // System.Collections.Generic.Dictionary`2[System.String,System.Int32[]], and a nested type
        // is joined to its outer one by a plus sign.
        if (type is IArrayTypeSymbol array)
            return NameOf(array.ElementType) + "[]";
        var parts = (type as INamedTypeSymbol)?.TypeArguments is { Length: > 0 } arguments ? $"[{string.Join(",", arguments.Select(NameOf))}]" : "";
        var home = type.ContainingType != null ? NameOf(type.ContainingType) + "+"
            : type.ContainingNamespace.IsGlobalNamespace ? "" : type.ContainingNamespace.ToDisplayString() + ".";
        return home + type.MetadataName + parts;
    }

    private static string Describe(IFieldSymbol field, string record, bool isValue)
    {
        // The lambda returns a reference into the record itself. A structure arrives boxed, and a
        // cast would copy it, so Unbox points into the box instead.
        var place = field.DeclaredAccessibility != Accessibility.Public ? $"{field.Name}(({record})record)"
            : isValue ? $"Unsafe.Unbox<{record}>(record).{field.Name}"
            : $"(({record})record).{field.Name}";
        var type = Code(field.Type);
        // As a plain number, an enumeration needs no code of its own.
        if (field.Type is INamedTypeSymbol { EnumUnderlyingType.SpecialType: SpecialType.System_Int32 })
            (type, place) = ("int", $"Unsafe.As<{type}, int>(ref {place})");
        // The type's code leaves out the question mark of reference types, so flags carry it: a
        // field of type List<string?>? gets both.
        var nulls = (MayBeNull(field.Type) ? ", mayBeNull: true" : "") + (MayHoldNull(field.Type) ? ", mayHoldNull: true" : "");
        return $"Field<{type}>(\"{field.Name}\", record => ref {place}{nulls})";
    }

    private static bool MayBeNull(ITypeSymbol type) =>
        type.NullableAnnotation == NullableAnnotation.Annotated || type.OriginalDefinition.SpecialType == SpecialType.System_Nullable_T;

    /// <summary>
    /// Looks one level deep, and just at arrays and types named List; a class derived from List
    /// gets no flag.
    /// </summary>
    private static bool MayHoldNull(ITypeSymbol type) =>
        type is IArrayTypeSymbol array ? MayBeNull(array.ElementType)
        : type is INamedTypeSymbol { Name: "List" } list && MayBeNull(list.TypeArguments[0]);

    /// <summary>
    /// The constant true lets the callers chain this after their checks with "&amp;&amp;", so an
    /// entry is added only if these pass.
    /// </summary>
    private bool Add(string name, string call)
    {
        _bodies[name] = $"return {call};";
        return true;
    }
}
