using Storylamp.Engine.Records;

namespace Storylamp.Game.Server;

/// <summary>A request that the server refused or did not answer.</summary>
public sealed class NetworkException(BackendServerError error) : Exception(error.code)
{
    /// <summary>The error's code, such as "OLD_TOKEN".</summary>
    public string code { get; } = error.code;

    public int httpCode { get; } = error.httpCode;

    /// <summary>Whether no server answered at all.</summary>
    public bool hasNoAnswer => httpCode == 0;

    /// <summary>Whether a request has failed only since no server answers.</summary>
    public static bool IsNoAnswer(Exception exception) => exception is WebRequestException or NetworkException { hasNoAnswer: true };

    public string description { get; } = RecordJson.Write(error, indented: true);

    public override string ToString() => "NetworkException:\n" + description;
}
