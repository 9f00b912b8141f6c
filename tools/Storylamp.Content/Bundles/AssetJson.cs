using System.Text;
using Storylamp.Engine.Records;

namespace Storylamp.Content.Bundles;

public static class AssetJson
{
    /// <summary>A record as an asset of a bundle.</summary>
    public static (string Name, byte[] Content) Record(string name, object record) =>
        (name + ".json", Encoding.UTF8.GetBytes(RecordJson.Write(record)));
}
