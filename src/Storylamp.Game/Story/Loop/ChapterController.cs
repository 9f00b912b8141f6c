/*
 * Sets a chapter up for play by registering its state proxies and then the commands that react to
 * story lines and to the steps around them. From then on control runs by notification:
 * ParseNextCmdAndContinueCommand has a line announced under its command name, and the StoryCommand
 * listening for that name does the work. ChapterControllerMediator holds the controller and passes
 * Teardown on to it.
 */
using Storylamp.Game.Books;

namespace Storylamp.Game.Story;

/// <summary>The commands that a chapter needs while it is open.</summary>
public sealed class ChapterController
{
    private readonly Commands _commands;

    public ChapterController(IFacade facade)
    {
        // A new proxy starts at State.Init. With an earlier chapter's StoryEnd still standing,
        // ParseNextCmdAndContinueCommand would return at once.
        facade.RegisterProxy(new InkStoryStateProxy(facade));
        facade.RegisterProxy(new CurrentChapterCustomStateProxy(facade));
        _commands = new Commands(facade);
        foreach (var command in MakeCommands(facade))
            _commands.AddAndRegister(command);
    }

    /// <summary>
    /// Removes the commands only; the two proxies from the constructor are not touched here.
    /// </summary>
    public void Teardown() => _commands.RemoveAllAndClear();

    /// <summary>
    /// A new StoryCommand belongs in this list: announcing its line blocks the story, and without a
    /// listener to lift the block the story would stand still.
    /// </summary>
    private static ICommand[] MakeCommands(IFacade facade) =>
    [
        new ValidateAndContinueStoryCommand(facade),
        new ParseNextCmdAndContinueCommand(facade),
        new RemoveCharacterMotionOrTypingProxyCommand(facade),
        new DisplayDialogueLineCommand(facade),
        new FadeToBgCommand(facade),
        new PanToBgCommand(facade),
        new PlayMusicCommand(facade),
        new OpenNameInputWindowCommand(facade),
        new OpenFaceClosetCommand(facade),
        new ApplyInputFieldReturnValueCommand(facade),
        new DisplayChoicesCommand(facade),
        new OnPhenotypeChosenCommand(facade),
        new SelectChoiceAndContinueCommand(facade),
        new SmallPanBgCommand(facade),
        new DisplayShowItemPanelCommand(facade),
        new ContinueStoryAfterItemIsShownCommand(facade),
        new OpenOutfitClosetCommand(facade),
        new OpenOutfitClosetAllAvailableCommand(facade),
        new OnOutfitChosenCommand(facade),
        new OpenHairClosetCommand(facade),
        new OnHaircutChosenCommand(facade),
        new ForceWearOutfitCommand(facade),
        new ForceWearHaircutCommand(facade),
        new ForceWearPhenotypeCommand(facade),
        new EndChapterCommand(facade),
        new SaveCurrentBackgroundToCustomStateCommand(facade),
        new SaveCurrentMusicTrackToCustomStateCommand(facade),
        new InitializeLoadedChapterCommand(facade),
        new SaveChapterProgressCommand(facade),
        new LockClosetCommand(facade),
        new UnlockClosetCommand(facade),
        new ForceWearFormerOutfitCommand(facade),
        new ForceWearFormerHaircutCommand(facade),
        new OpenUserClosetCommand(facade),
        new RandomRewardCommand(facade),
        new StartChooseItemCommand(facade),
        new PrepareTimerCommand(facade),
        new BreadcrumbCommand(facade),
        new ChapterCompletedMacroCommand(facade),
        new CheckBookCompletionProgressCommand(facade),
        new AudioCallCommand(facade),
    ];
}
