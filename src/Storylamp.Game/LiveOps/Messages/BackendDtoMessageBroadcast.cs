using Storylamp.Game.Operator;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>A message to the player as the operators write it. Texts that begin with "#" are keys.</summary>
[Broadcast("personalized_message", isPersonal: true)]
public sealed class BackendDtoMessageBroadcast
{
    public string title = "";
    public string message = "";
    public string button_name = "";

    /// <summary>A picture of the message icons, or nothing.</summary>
    public string icon_name = "";

    /// <summary>A picture of the message icons that fills the window, or nothing.</summary>
    public string background_name = "";

    /// <summary>What happens when the player closes the window, and with what.</summary>
    public string action_name = "";
    public string action_arg = "";
}
