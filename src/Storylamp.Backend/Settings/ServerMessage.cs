namespace Storylamp.Backend.Settings;

/// <summary>A text for every player who starts the game.</summary>
/// <param name="Type">"error" keeps the game from starting; "info" lets the player close the message.</param>
/// <param name="Message">The text itself, or a key of the game's texts, which begins with "#".</param>
public sealed record ServerMessage(string Type, string Message)
{
    public const string Error = "error";
    public const string Info = "info";
}
