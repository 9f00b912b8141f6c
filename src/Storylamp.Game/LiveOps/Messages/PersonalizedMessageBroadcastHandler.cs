using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>Shows a message and does what it promises. One that cannot be shown as it is meant is passed over.</summary>
/// <param name="shouldConsumeBroadcast">Whether the server is told that the player has had the message.</param>
public sealed class PersonalizedMessageBroadcastHandler(IFacade facade, bool shouldConsumeBroadcast) : IBroadcastHandler
{
    private const string BroadcastType = "personalized_message";

    private readonly IMessageAction[] Actions =
    [
        new OpenShopWindowAction(facade), new OpenBookPreviewAction(facade),
        new AddDiamondsAction(facade), new AddKeysAction(facade),
    ];

    private readonly MessageIcons _icons = new(facade);

    public string broadcastType => BroadcastType;

    public async Task<bool> HandleBroadcastAsync(BackendDtoClientSideBroadcast broadcast)
    {
        await TryShow(broadcast);
        return true;
    }

    /// <summary>Ends when the player has closed the message and its action is done; false when it was not shown.</summary>
    /// <exception cref="OperationCanceledException">The game took the message away before the player had read it.</exception>
    public async Task<bool> TryShow(BackendDtoClientSideBroadcast broadcast)
    {
        if (!broadcast.TryParsePayload<BackendDtoMessageBroadcast>(out var payload))
        {
            return false;
        }
        if (await TryCreatePersonalizedMessage(payload) is not { } message)
        {
            Ovrix.LogError($"{broadcast.Place} cannot be shown: {broadcast.payload}");
            return false;
        }
        var closed = new TaskCompletionSource<bool>();
        facade.GetUIPersonalizedMessageWindowMediator().Show(message, closed);
        await Finish(broadcast.id, payload, isAccepted: await closed.Task);
        return true;
    }

    /// <summary>
    /// A present and the note that the player has had it are one change: no kill takes or doubles it. They get it however they
    /// have closed the message, but go to the shop or a book only if they have said so.
    /// </summary>
    private async Task Finish(string messageId, BackendDtoMessageBroadcast payload, bool isAccepted)
    {
        var action = FindAction(payload);
        var present = action as RewardAction;
        var old = 0;
        facade.ChangeTogether(() =>
        {
            if (shouldConsumeBroadcast)
            {
                facade.GetBroadcastsProxy().CachePersonalizedMessages(facade.GetGameStateMetadataProxy().GetUserId(), [messageId]);
                if (present != null)
                    facade.GetPlayerMonetaryDataProxy().proxyData.receivedPresents.Add(messageId);
            }
            old = present?.Give(payload.action_arg, messageId) ?? 0;
        });
        if (shouldConsumeBroadcast)
            facade.host.Loop.Start(() => facade.GetBroadcastsProxy().ConsumePersonalizedMessages([messageId]));
        if (present != null)
            await present.ShowGiven(old);
        else if (action != null && isAccepted)
            await action.Invoke(payload.action_arg);
    }

    private async Task<PersonalizedMessageDto?> TryCreatePersonalizedMessage(BackendDtoMessageBroadcast payload)
    {
        var buttonName = string.IsNullOrWhiteSpace(payload.button_name) ? "#button_ok" : payload.button_name;
        if (!TryLocalize(payload.title, out var title) || !TryLocalize(payload.message, out var text)
            || !TryLocalize(buttonName, out var button) || FindAction(payload)?.ValidateArgument(payload.action_arg) == false)
            return null;
        var reward = FindAction(payload) as RewardAction;
        return await _icons.TryLoadIconsAsync(payload, new PersonalizedMessageDto(title, text, button)
        {
            rewardType = reward?.rewardType ?? RewardType.None,
            reward = reward == null ? 0 : RewardAction.ReadAmount(payload.action_arg),
        });
    }

    private bool TryLocalize(string text, out string localized)
    {
        localized = text.StartsWith('#') ? text.ToLocalized(facade) : text;
        return !text.StartsWith('#') || localized.Length > 0;
    }

    private IMessageAction? FindAction(BackendDtoMessageBroadcast payload) =>
        Array.Find(Actions, action => action.name == payload.action_name);
}
