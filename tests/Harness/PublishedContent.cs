/*
 * Writes packed bundles into the folder from which a test's server publishes by default, and keeps
 * a text list beside them with a "name:hash" line for each. The overloads for texts and for one
 * record only turn their input into bytes; both end in the one that writes. There the bundle is
 * saved before the list, so that the list does not name content that is not there yet.
 */
using System.Text;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Tests.Harness;

/// <summary>Puts small bundles on a test's server.</summary>
public static class PublishedContent
{
    public static string FolderOf(TestGame game) => Path.Combine(game.Host.BackendFolder, "published");

    /// <summary>Publishes a bundle of texts, or a new version of it.</summary>
    public static void Publish(this TestGame game, string name, params (string Asset, string Text)[] texts) =>
        game.Publish(name, [.. texts.Select(text => (text.Asset, Encoding.UTF8.GetBytes(text.Text)))]);

    /// <summary>Publishes a bundle that holds one record.</summary>
    public static void Publish(this TestGame game, string name, string asset, object record) =>
        game.Publish(name, (asset + ".json", RecordJson.Write(record)));

    public static void Publish(this TestGame game, string name, (string Asset, byte[] Content)[] assets)
    {
        var folder = FolderOf(game);
        var list = Path.Combine(folder, "bundleshashmap");
        var file = BundleFile.Pack(assets);
        SafeFile.WriteBytes(Path.Combine(folder, name), file);
        // Drops the old line of this name, so a bundle published twice is listed once, with its
        // newer hash. The colon keeps "a" from matching "ab:". The lines are read only in the join
        // below, which ends before the list is written over.
        var others = File.Exists(list) ? File.ReadLines(list).Where(line => !line.StartsWith(name + ":", StringComparison.Ordinal)) : [];
        SafeFile.WriteText(list, string.Join('\n', [.. others, $"{name}:{BundleFile.Hash(file)}"]));
    }
}
