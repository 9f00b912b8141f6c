/*
 * Plays a chapter and then raises one screen over it, such as a closet, the name entry, an item, a
 * call or the end of the chapter. Scenes that begin with a story command go through Run, which
 * hands the command to the ink story state as if the story had reached it. The others call the
 * window themselves, some of them after PlayToSilence has taken the speaker away. The chapter has
 * to be loaded first in every case, since the outfits, items and manifest come from it.
 */
using Avalonia.VisualTree;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Gallery.Scenes;

/// <summary>What a chapter shows besides people who speak; all of it in the first chapter of "Mooring Lights".</summary>
public static class ChapterScenes
{
    public static Task Beginning(IFacade facade) => PreparedStage.PlayChapter(facade);

    public static Task Faces(IFacade facade) => Run(facade, new OpenFaceClosetCmdData());

    public static Task Hair(IFacade facade) => Run(facade, new OpenHairClosetCmdDataVO("ferry", "hr4_updo"));

    public static Task Outfits(IFacade facade) => Run(facade, new OpenClosetAllAvailableCmdDataVO());

    public static async Task OwnCloset(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        // The closet's outfits are marked as seen, the closet is unlocked and the story is
        // unblocked before the button's notification is sent; the command behind it then finds the
        // closet free to open.
        facade.GetPlayerOverallDataProxy().AddSeenOutfits(facade.GetLoadedPlayerOutfitsProxy().outfits);
        facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        facade.UnblockStoryProxy();
        facade.SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
    }

    public static Task Name(IFacade facade) => Run(facade, new EnterNameCmdDataVO("player_name", "What should he write?"));

    public static Task Item(IFacade facade) => Run(facade, new ShowItemCmdDataVO("brass_key"));

    public static async Task Call(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        facade.GetAudioCallWindow().Show("jonah_call", "Elias", 15);
    }

    public static async Task CallTaken(IFacade facade)
    {
        await Call(facade);
        // Call has already put the window on the canvas, so it is looked up in the visual tree.
        // Single throws if there is none or more than one.
        var window = facade.host.Canvas.GetVisualDescendants().OfType<UIAudioCallWindow>().Single();
        window.SetPlayState();
        window.ShowWords("Somewhere a record is playing.", isTranslated: true);
    }

    public static async Task ChooseItem(IFacade facade)
    {
        await PlayToSilence(facade);
        var item = facade.GetLoadedChapterItemsProxy().GetItemAssetWithName("brass_key")!;
        // Registers the brass key's picture under three names, which match the answers of the
        // choices below; a choice with another answer would have no entry here. The asset must be
        // fetched first, from the proxy that this one takes the place of.
        facade.RegisterProxy(new LoadedChapterItemsProxy(new Dictionary<string, ShowItemAsset> { ["key"] = item, ["card"] = item, ["lantern"] = item }, facade));
        var items = facade.GetChooseItemWindow();
        items.Show("Take one out");
        // Only the third choice has a cost, so free and paid choices can be compared side by side.
        items.TryShowChoices(new ChoicesCmdDataVO(
        [
            new InkChoiceVO { id = "a", answer = "key" },
            new InkChoiceVO { id = "b", answer = "card", choiceIndex = 1 },
            new InkChoiceVO { id = "c", answer = "lantern", choiceIndex = 2, cost = 12, priceTier = 103 },
        ]));
    }

    public static async Task EndOfChapter(IFacade facade)
    {
        await PlayToSilence(facade);
        // The two numbers differ here, while NextChapter passes the same one twice.
        facade.GetEndChapterScreen().Show(facade.GetCurrentChapterManifestProxy().manifest, 100, 102);
    }

    public static async Task NextChapter(IFacade facade)
    {
        await PlayToSilence(facade);
        // The command is registered before its notification is sent, since a notification without
        // a registered command would load no covers.
        facade.RegisterCommand(new LoadBookCoversCommand(facade));
        facade.SendNotification(LoadBookCoversCommand.Name);
        facade.GetEndChapterScreen().Show(facade.GetCurrentChapterManifestProxy().manifest, 102, 102);
        // Gives the end screen a frame to set up its buttons; the lookup below relies on the
        // collect button being registered.
        await facade.host.Loop.NextFrame();
        var collect = (Button)facade.host.Buttons.GetButtonById("endOfChapter/collect")!.control;
        // Raises the click event itself, so the button's own handlers run as they do for a
        // player's press.
        collect.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        // The play button appears only after collecting, so its registration tells that the screen
        // has moved on. The extra second lets it settle.
        await facade.host.Loop.Until(() => facade.host.Buttons.GetButtonById("endOfChapter/play") != null);
        await facade.host.Loop.Seconds(1);
    }

    /// <summary>Nobody is left speaking, as the story has it before such moments.</summary>
    private static async Task PlayToSilence(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        // Gives the opening time to bring its speaker in, so that there is someone to hide.
        await facade.host.Loop.Seconds(1.5);
        facade.GetStoryScreen().HideCurrentCharacterIfPresent();
    }

    /// <summary>
    /// Expects a command for the story; the loaded outfits are marked as seen before the command is
    /// set, so closets opened by it start from that state.
    /// </summary>
    private static async Task Run(IFacade facade, ICmdData command)
    {
        await PreparedStage.PlayChapter(facade);
        facade.GetPlayerOverallDataProxy().AddSeenOutfits(facade.GetLoadedPlayerOutfitsProxy().outfits);
        facade.GetInkStoryStateProxy().UpdateStateWithDataAndSetStoryAsNotInteractable(InkStoryStateVO.State.Command, command);
    }
}
