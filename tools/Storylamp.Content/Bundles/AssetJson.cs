using System.Text;
using Storylamp.Content.Stories;
using Storylamp.Engine.Records;

namespace Storylamp.Content.Bundles;

public static class AssetJson
{
    /// <summary>A record as an asset of a bundle, its Thai texts with marks between their words.</summary>
    public static (string Name, byte[] Content) Record(string name, object record) =>
        (name + ".json", Encoding.UTF8.GetBytes(ThaiWords.Mark(RecordJson.Write(record))));
}
