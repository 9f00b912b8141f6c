/*
 * Shows the forced update and the personal messages as if a server had sent them. The messages are
 * built here and handed to ShowMessage, which loads the one window they share and shows it. They
 * differ in what they carry: a reward, an icon, a background or a very long text.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.Operator;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class ServerScenes
{
    public static async Task ForcedUpdate(IFacade facade)
    {
        // Registers the mediator that the next line asks for.
        await ForceGameUpdateBroadcastHandler.LoadWindow(facade);
        facade.GetUIForceUpdateWindowMediator().Show("2.0.0");
    }

    public static Task Present(IFacade facade) => ShowMessage(facade, new PersonalizedMessageDto(
        "A little light", "Fifty diamonds for a long evening.", "Thank you")
    {
        rewardType = RewardType.Diamonds,
        reward = 50,
    });

    /// <summary>
    /// Without the icon bundle the icon is null, and the letter is still passed on.
    /// </summary>
    public static Task Letter(IFacade facade) => ShowMessage(facade, new PersonalizedMessageDto(
        "The ferry is late", "Mara left a letter for you at the harbour. The next chapter comes on Friday.", "I'll wait")
    {
        icon = BuiltBundles.Open("personalized_message_icons")?.Load<Sprite>("old_letter"),
    });

    /// <summary>
    /// Takes the first asset in the cover bundle, whatever its name. A missing bundle gives null,
    /// but an empty one would throw.
    /// </summary>
    public static Task Illustrated(IFacade facade) => ShowMessage(facade, new PersonalizedMessageDto(
        "The harbour is open", "New stories have come in with the tide.", "Let me see")
    {
        background = BuiltBundles.Open("ml/book2/v2/cover.sd") is { } covers ? covers.Load<Sprite>(covers.AssetNames[0]) : null,
    });

    /// <summary>
    /// Sixty sentences of 42 characters and the 59 spaces between them make 2,579 characters, more
    /// than a window can be expected to hold without scrolling.
    /// </summary>
    public static Task LongLetter(IFacade facade) => ShowMessage(facade, new PersonalizedMessageDto(
        "The ferry is late", string.Join(' ', Enumerable.Repeat("Mara left a letter for you at the harbour.", 60)), "I'll wait")
    {
        rewardType = RewardType.Keys,
        reward = 2,
    });

    /// <summary>
    /// Nobody waits for the completion source, so the scene is over once the message is shown.
    /// </summary>
    private static async Task ShowMessage(IFacade facade, PersonalizedMessageDto message)
    {
        var window = await facade.LoadAndRegisterWindowIfNotPresent<UIPersonalizedMessageWindow>(
            "UIPersonalizedMessage", UIPersonalizedMessageWindowMediator.Name, facade.host.Canvas, isActive: false);
        ((UIPersonalizedMessageWindowMediator)window).Show(message, new TaskCompletionSource<bool>());
    }
}
