using System.Reflection;
using Storylamp.Game.Books;

namespace Storylamp.Game.Sync;

/// <summary>What the game keeps about the player, in the form in which the law lets them see it.</summary>
internal sealed class PersonalData(IFacade facade, IEnumerable<IStorageFileProxy> records)
{
    /// <summary>The values by their names: the marked fields of the records, the player's ids, the chapter of each book.</summary>
    public OrderedDictionary<string, string> Build()
    {
        var values = new OrderedDictionary<string, string>();
        foreach (var record in records)
            AddMarkedFields(values, ((IProxy)record).data!);
        values["userId"] = facade.GetGameStateMetadataProxy().GetUserId() ?? "";
        values["SIDUI"] = facade.host.Device.UniqueIdentifier;
        if (facade.GetGameStateMetadataProxy().GetSocialNetworkInfo() is { type: not SyncSNType.NONE, id.Length: > 0 } profile)
            values[$"{profile.type}UserId"] = profile.id;
        foreach (var book in facade.GetGameStateProxy().Books)
        {
            if (BookProgressUtility.GetChapterProgressFor(facade, book) is { } progress)
                values[book] = progress.chapterNumber.ToJson();
        }
        values["Version"] = facade.host.Device.ApplicationVersion;
        return values;
    }

    private static void AddMarkedFields(OrderedDictionary<string, string> values, object record)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (field.IsDefined(typeof(AddToGDPRAttribute)) && field.GetValue(record) is { } value)
                values[NameOf(field)] = value as string ?? value.ToJson();
        }
    }

    private static string NameOf(FieldInfo field) =>
        field.GetCustomAttribute<SaveStatePropertyAttribute>() is { hasCustomName: true } mark ? mark.name : field.Name;
}
