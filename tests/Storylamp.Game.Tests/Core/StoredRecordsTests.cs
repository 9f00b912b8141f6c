/*
 * Collects the types that the game stores, sends or is told, and has RecordJson read each class
 * among them. It starts from the type arguments of StorageFileProxy and ClientRequest and from the
 * settings forms, and Add follows each type into its parts.
 */
using System.Reflection;
using Storylamp.Engine.Records;
using Storylamp.Game.Operator;
using Storylamp.Game.Server;

namespace Storylamp.Game.Tests.Core;

public sealed class StoredRecordsTests
{
    /// <summary>What cannot be stored is found here by its name, and not by a player whose file or message breaks.</summary>
    [Fact]
    public void All_that_the_game_stores_sends_or_is_told_can_be_read()
    {
        var records = new HashSet<Type>();
        foreach (var type in typeof(Facade).Assembly.GetTypes())
            AddParts(type);
        foreach (var form in SettingsForms.RemoteConfig.Values.Select(value => value.Form)
            .Concat(SettingsForms.Broadcasts.Values).Concat(SettingsForms.Messages.Values))
            Add(form);
        // Guards the search itself: if it found next to nothing, the loop below would pass without
        // testing anything.
        Assert.InRange(records.Count, 100, 1000);
        // The text "null" suits any class, so no sample has to be made up for each.
        foreach (var record in records.Where(record => !record.IsValueType))
            RecordJson.Read("null", record);

        void AddParts(Type type)
        {
            // Climbs the whole chain, since the generic base may stand several levels up.
            for (var part = type.BaseType; part != null; part = part.BaseType)
            {
                if (!type.ContainsGenericParameters && part.IsGenericType
                    && (part.GetGenericTypeDefinition() == typeof(StorageFileProxy<>) || part.GetGenericTypeDefinition() == typeof(ClientRequest<>)))
                    Add(part.GenericTypeArguments[0]);
            }
        }

        void Add(Type type)
        {
            // Ends the recursion for a type met before, such as a record with a list of its own
            // kind.
            if (!records.Add(type))
                return;
            foreach (var part in type.HasElementType ? [type.GetElementType()!] : type.GenericTypeArguments)
                Add(part);
            // Fields are followed in the game's own types, not in those of the framework. A
            // Dictionary<string, Purse[]> still leads to Purse, through its type arguments and the
            // array's element.
            if (type.Namespace!.StartsWith(nameof(Storylamp), StringComparison.Ordinal) && !type.IsEnum)
            {
                foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(field => !field.IsInitOnly))
                    Add(field.FieldType);
            }
        }
    }
}
