namespace Storylamp.Game.Server;

/// <summary>Why the server refused a request, or why no usable answer came.</summary>
public sealed class BackendServerError
{
    public int httpCode;

    /// <summary>What callers branch on.</summary>
    public string code = "";

    public string substatus = "";

    public string debugMessage = "";

    /// <summary>A text for the player.</summary>
    public string guiMessage = "";
}
