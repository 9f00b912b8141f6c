/*
 * Gives code that knows a record only as an object access to its stored fields, and describes them
 * to the JSON serializer. The typed class does both through one delegate that returns a reference
 * to the field, so the same delegate reads and assigns.
 */
using System.Collections;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Engine.Records;

/// <summary>Where a field lies in a record.</summary>
public delegate ref T FieldPlace<T>(object record);

/// <summary>One stored field of a record.</summary>
public abstract class RecordField
{
    internal abstract string Name { get; }

    internal abstract Type Type { get; }

    internal abstract bool MayBeNull { get; }

    /// <summary>Whether it is a list that says that it may hold null.</summary>
    internal abstract bool MayHoldNull { get; }

    internal abstract object? Get(object record);

    internal abstract void Set(object record, object? value);

    internal abstract JsonPropertyInfo Describe(Type record, JsonSerializerOptions options);
}

internal sealed class RecordField<T>(string name, FieldPlace<T> place, bool mayBeNull, bool mayHoldNull) : RecordField
{
    internal override string Name => name;

    internal override Type Type => typeof(T);

    internal override bool MayBeNull => mayBeNull;

    internal override bool MayHoldNull => mayHoldNull;

    internal override object? Get(object record) => place(record);

    /// <summary>
    /// Null fails here when T is a value type that cannot hold it, so callers look at MayBeNull
    /// first.
    /// </summary>
    internal override void Set(object record, object? value) => place(record) = (T)value!;

    internal override JsonPropertyInfo Describe(Type record, JsonSerializerOptions options) =>
        JsonMetadataServices.CreatePropertyInfo(options, new JsonPropertyInfoValues<T>
        {
            PropertyName = name, DeclaringType = record, IsPublic = true, Getter = owner => place(owner), Setter = Read,
        });

    /// <summary>
    /// The serializer's setter, unlike Set, passes over null: a field that starts with a list keeps
    /// it when the JSON says null. Lists lose their null entries unless the field allows them.
    /// </summary>
    private void Read(object record, T? value)
    {
        if (value != null)
            place(record) = value is IList list && !mayHoldNull ? (T)RecordJson.WithoutGaps(list) : value;
    }
}
