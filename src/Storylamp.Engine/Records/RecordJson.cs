using System.Collections;
using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Engine.Records;

/// <summary>
/// Reads and writes plain records: their fields by name, enumerations as numbers. A member that is missing or null in
/// the text leaves the field at its default, an entry of a list that is null is left out, and unknown members are passed
/// over, so old and new files both load.
/// </summary>
public static class RecordJson
{
    private static readonly JsonSerializerOptions Compact = Options(indented: false);
    private static readonly JsonSerializerOptions Indented = Options(indented: true);

    public static string Write(object record, bool indented = false) =>
        JsonSerializer.Serialize(record, record.GetType(), indented ? Indented : Compact);

    public static T? Read<T>(string json) => Read(json, typeof(T)) is T record ? record : default;

    public static object? Read(string json, Type type) =>
        JsonSerializer.Deserialize(json, type, Compact) is { } value ? WithoutGaps(value) : null;

    private static JsonSerializerOptions Options(bool indented) => new()
    {
        WriteIndented = indented,
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new StackConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsOnly } },
    };

    private static void KeepFieldsOnly(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        type.Properties.Clear();
        foreach (var field in FieldsOf(type.Type))
            type.Properties.Add(Describe(type, field));
        if (typeof(IRecordHooks).IsAssignableFrom(type.Type))
        {
            type.OnSerializing = record => ((IRecordHooks)record).BeforeWriting();
            type.OnDeserialized = record => ((IRecordHooks)record).AfterReading();
        }
    }

    private static JsonPropertyInfo Describe(JsonTypeInfo type, FieldInfo field)
    {
        var property = type.CreateJsonPropertyInfo(field.FieldType, field.Name);
        property.Get = field.GetValue;
        property.Set = (record, value) =>
        {
            if (value != null)
                field.SetValue(record, value is IList list && list.Contains(null) && !MayHoldNull(field) ? WithoutGaps(value) : value);
        };
        property.ShouldSerialize = (_, value) => value != null;
        return property;
    }

    /// <summary>Leaves out the entries of a list that are null.</summary>
    internal static object WithoutGaps(object value)
    {
        if (value is not IList list || !list.Contains(null))
            return value;
        if (list.IsFixedSize)
        {
            object[] entries = [.. list.OfType<object>()];
            var rest = Array.CreateInstance(list.GetType().GetElementType()!, entries.Length);
            entries.CopyTo(rest, 0);
            return rest;
        }
        while (list.Contains(null))
            list.Remove(null);
        return list;
    }

    internal static bool MayBeNull(FieldInfo field) => new NullabilityInfoContext().Create(field).ReadState == NullabilityState.Nullable;

    /// <summary>Whether the field is a list that says that it may hold null.</summary>
    internal static bool MayHoldNull(FieldInfo field)
    {
        if (!typeof(IList).IsAssignableFrom(field.FieldType))
            return false;
        var list = new NullabilityInfoContext().Create(field);
        return (list.ElementType ?? list.GenericTypeArguments.FirstOrDefault())?.ReadState == NullabilityState.Nullable;
    }

    /// <summary>The stored fields, those of base classes first.</summary>
    internal static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        var inherited = type.BaseType is { } parent && parent != typeof(object) ? FieldsOf(parent) : [];
        return inherited.Concat(type
            .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(IsStored));
    }

    private static bool IsStored(FieldInfo field) =>
        field.IsPublic
            ? !field.IsInitOnly && !field.IsDefined(typeof(NotInRecordAttribute))
            : field.IsDefined(typeof(RecordFieldAttribute));
}
