using System.Text;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Server;

/// <summary>How this game calls itself before its servers.</summary>
public static class ProtocolUtils
{
    /// <summary>The platform's name in the protocol, whatever system the game really runs on.</summary>
    public const string Platform = "Android";

    /// <summary>Platform and version, as every request carries them.</summary>
    public static string GetVersion() => Platform + "|" + Core.Version.Application;

    /// <summary>The object as packed JSON.</summary>
    public static byte[] ToBinary(object record) => GZip.Compress(Encoding.UTF8.GetBytes(RecordJson.WriteWhole(record)));
}
