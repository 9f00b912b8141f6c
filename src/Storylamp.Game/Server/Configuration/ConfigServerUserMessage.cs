namespace Storylamp.Game.Server;

/// <summary>A text that the server shows to everybody who starts the game.</summary>
public sealed class ConfigServerUserMessage
{
    /// <summary><see cref="ConfigServerDataProxy.TypeError"/> stops the start; anything else may be closed.</summary>
    public string type = "";

    /// <summary>The text itself, or a text key beginning with "#".</summary>
    public string message = "";
}
