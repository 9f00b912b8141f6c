using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>A message to the player as the operators write it. Texts that begin with "#" are keys.</summary>
[Broadcast("personalized_message", isPersonal: true)]
public sealed class BackendDtoMessageBroadcast : ICheckedRecord
{
    public string title = "";
    public string message = "";

    /// <summary>"OK" where there is none.</summary>
    public string button_name = "";

    /// <summary>A picture of the message icons, or nothing.</summary>
    public string icon_name = "";

    /// <summary>A picture of the message icons that fills the window, or nothing.</summary>
    public string background_name = "";

    /// <summary>What happens when the player closes the window, and with what.</summary>
    public string action_name = "";
    public string action_arg = "";

    public IEnumerable<string?> FindDoubts() => [Slip.OfText(title), Slip.OfText(message), Slip.OfText(button_name)];

    public IEnumerable<string?> FindSlips() =>
    [
        Slip.If(string.IsNullOrWhiteSpace(title + message + background_name), "without a word or a picture nobody is shown this (title, message)"),
        action_name switch
        {
            "" or OpenBookPreviewAction.Name => null,
            AddDiamondsAction.Name or AddKeysAction.Name => Slip.If(!RewardAction.CanGive(action_arg), $"\"{action_arg}\" cannot be given (action_arg)"),
            OpenShopWindowAction.Name => action_arg.Length == 0 ? null : Slip.OfProduct(action_arg),
            _ => $"nothing is called \"{action_name}\" (action_name)",
        },
    ];
}
