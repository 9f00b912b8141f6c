/*
 * Builds filled test values by reflection. Make picks a value by type and, for classes, arrays and
 * collections, comes back to itself for the parts through the Fill methods and MakeCollection. One
 * counter runs through the whole nested build, so numbers, texts and dates differ within one
 * Samples object.
 */
using System.Collections;
using System.Reflection;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Tests.Sync;

/// <summary>Makes a value of any type that a record may hold, other than its default; two in each collection.</summary>
internal sealed class Samples
{
    private int _count;

    public T Make<T>() => (T)Make(typeof(T));

    public object Make(Type type)
    {
        _count++;
        if (type == typeof(string))
            return $"text {_count}";
        if (type == typeof(bool))
            return true;
        if (type == typeof(DateTime))
            return new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMinutes(_count);
        if (type == typeof(Version))
            return new Version(1, 2, _count);
        if (type.IsEnum)
            return Enum.GetValues(type).Cast<object>().Last();
        // Whole-number types round the quarter away and floating ones keep it: with _count at 3,
        // an int gets 3 and a double 3.25.
        if (type.IsPrimitive)
            return Convert.ChangeType(_count + 0.25, type, System.Globalization.CultureInfo.InvariantCulture);
        if (type.IsArray)
            return Fill(Array.CreateInstance(type.GetElementType()!, 2), type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericArguments() is var elements && typeof(IEnumerable).IsAssignableFrom(type))
            return MakeCollection(type, elements);
        return Fill(Activator.CreateInstance(type)!);
    }

    /// <summary>A field for another record of the same kind, as in a chain, stays empty.</summary>
    private object Fill(object record)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            // A field of the record's own type would send Make and Fill round without end.
            // Non-public fields take part only with RecordFieldAttribute, and a nullable field
            // gets a value of its underlying type.
            if (field.FieldType != record.GetType() && !field.IsInitOnly && !field.IsDefined(typeof(NotInRecordAttribute)) && (field.IsPublic || field.IsDefined(typeof(RecordFieldAttribute))))
                field.SetValue(record, Make(Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType));
        }
        return record;
    }

    private Array Fill(Array array, Type element)
    {
        for (var i = 0; i < array.Length; i++)
            array.SetValue(Make(element), i);
        return array;
    }

    private object MakeCollection(Type type, Type[] elements)
    {
        var collection = Activator.CreateInstance(type)!;
        var add = type.GetMethod(type.GetGenericTypeDefinition() == typeof(Stack<>) ? "Push" : "Add", elements)!;
        // An enum sample is the same last value each time, and adding it twice as a dictionary key
        // would throw, so these collections get one entry.
        for (var i = 0; i < (elements[0].IsEnum ? 1 : 2); i++)
            add.Invoke(collection, [.. elements.Select(Make)]);
        return collection;
    }
}
