using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>Something that a message does when the player closes it.</summary>
public interface IMessageAction
{
    string name { get; }

    /// <summary>Whether the action can be done with this argument; if not, the message is not shown.</summary>
    bool ValidateArgument(string arg);

    /// <summary>Ends when the player is done with it.</summary>
    Task Invoke(string arg);
}
