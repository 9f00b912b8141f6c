/*
 * Builds test values by reflection, so that a new field in a record is covered without a change
 * here. `Make` picks a value by type and, for arrays, collections and records, calls itself for
 * what they contain. One running count feeds the numbers, texts and times, so that neighbouring
 * fields get different values and a mix-up between them shows. Types whose parts must fit together
 * come from real examples instead.
 */
using System.Collections;
using System.Reflection;
using Storylamp.Engine.Records;
using Storylamp.Game.DevTools;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Sync;

/// <summary>Makes a value of any type that a record may hold, other than its default; two in each collection.</summary>
internal sealed class Samples
{
    /// <summary>Settings in which one part must fit another, or a number its limits.</summary>
    private static readonly Dictionary<Type, Func<object>> Examples = new()
    {
        [typeof(NeverendingSaleConfigVO)] = () => SettingsExamples.ReadBroadcast<NeverendingSaleConfigVO>("neverending_sale"),
        [typeof(PiggyBankConfigVO)] = () => SettingsExamples.ReadBroadcast<PiggyBankConfigVO>("piggy_bank"),
        [typeof(SeasonalOfferConfigVO)] = () => SettingsExamples.ReadBroadcast<SeasonalOfferConfigVO>("seasonal_offer"),
        [typeof(StarterPackConfig)] = () => SettingsExamples.ReadBroadcast<StarterPackConfig>("starter_pack"),
        [typeof(WofConfig)] = () => SettingsExamples.ReadRemoteConfig<WofConfig>(WheelOfFortuneProxy.ConfigKey),
    };

    /// <summary>
    /// It is raised before use, so the first number is 1 and none is 0, the default.
    /// </summary>
    private int _count;

    public T Make<T>() => (T)Make(typeof(T));

    public object Make(Type type)
    {
        // Examples come first, because a value put together field by field would break their
        // limits.
        if (Examples.TryGetValue(type, out var example))
            return example();
        _count++;
        if (type == typeof(string))
            return $"text {_count}";
        // `bool` is a primitive too, so it must be dealt with before the general case below.
        if (type == typeof(bool))
            return true;
        if (type == typeof(DateTime))
            return new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMinutes(_count);
        if (type == typeof(Version))
            return new Version(1, 2, _count);
        if (type.IsEnum)
            return Enum.GetValues(type).Cast<object>().Last();
        // With a count of 3, a `double` becomes 3.25 and shows lost fractions, while an `int` is
        // rounded to 3. A `byte` overflows once the count is above 255.
        if (type.IsPrimitive)
            return Convert.ChangeType(_count + 0.25, type, System.Globalization.CultureInfo.InvariantCulture);
        if (type.IsArray)
            return Fill(Array.CreateInstance(type.GetElementType()!, 2), type.GetElementType()!);
        // For a dictionary, `elements` holds the types of key and value, which are also the
        // parameters of its `Add`.
        if (type.IsGenericType && type.GetGenericArguments() is var elements && typeof(IEnumerable).IsAssignableFrom(type))
            return MakeCollection(type, elements);
        return Fill(Activator.CreateInstance(type)!);
    }

    /// <summary>A field for another record of the same kind, as in a chain, stays empty.</summary>
    private object Fill(object record)
    {
        // Sets public fields and those marked `RecordField`, and leaves out read-only ones and
        // those marked `NotInRecord`. Leaving out a field of the record's own type ends what would
        // be an endless chain.
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (field.FieldType != record.GetType() && !field.IsInitOnly && !field.IsDefined(typeof(NotInRecordAttribute)) && (field.IsPublic || field.IsDefined(typeof(RecordFieldAttribute))))
                field.SetValue(record, IsProduct(field) ? StoreProducts.UniversalSorted[0].sku : Make(Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType));
        }
        return record;
    }

    /// <summary>What the store does not sell would be taken out again.</summary>
    private static bool IsProduct(FieldInfo field) =>
        field.FieldType == typeof(string) && field.Name.Contains("sku", StringComparison.OrdinalIgnoreCase);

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
        // An enum gives the same last value each time, so a second entry would repeat the key,
        // which a dictionary refuses.
        for (var i = 0; i < (elements[0].IsEnum ? 1 : 2); i++)
            add.Invoke(collection, [.. elements.Select(Make)]);
        return collection;
    }
}
