using System.Text.Json.Nodes;

namespace Storylamp.Backend.Api;

/// <summary>The error record that the game understands; it branches on <see cref="code"/>.</summary>
public sealed class ApiError
{
    public int httpCode;
    public string code = "";
    public string substatus = "";
    public string debugMessage = "";
    public string guiMessage = "";

    internal JsonObject ToJson() => new()
    {
        ["httpCode"] = httpCode,
        ["code"] = code,
        ["substatus"] = substatus,
        ["debugMessage"] = debugMessage,
        ["guiMessage"] = guiMessage,
    };
}
