using Storylamp.Engine.Records;
using Storylamp.Gallery;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.Story.Silent;

/// <summary>A game with the whole catalogue and no screen, and somebody who reads in it.</summary>
internal sealed class StoryReader : IDisposable
{
    /// <param name="data">The data folder of an earlier game, to read on where that one ended.</param>
    /// <param name="publish">Publishes what is there to read; by default it is the game's own catalogue.</param>
    /// <param name="disk">What the player's records are saved with.</param>
    public StoryReader(string? data = null, Action<TestGame>? publish = null, Disk? disk = null)
    {
        Game = new TestGame(data, disk);
        GalleryGame.Prepare(Game.Facade);
        Stage = new SilentStage(Game.Facade);
        publish?.Invoke(Game);
        Game.Run(() => PreparedStory.Register(Game.Facade, publish == null ? null : PublishedContent.FolderOf(Game)));
        LeaveOutWindows();
        Game.Log.Clear();
    }

    public TestGame Game { get; }

    public IFacade Facade => Game.Facade;

    public SilentStage Stage { get; }

    public string? Block => Facade.GetStoryBlockedReasonOrNull();

    public PlayerMonetaryDataProxy Wallet => Facade.GetPlayerMonetaryDataProxy();

    /// <summary>Takes away what would answer the story with windows of the lobby, or with sounds.</summary>
    private void LeaveOutWindows()
    {
        Facade.RemoveMediator(SoundEffectsMediator.Name);
        Facade.RemoveCommand(new NotEnoughResourceCommand(Facade));
        Facade.RemoveCommand(new OpenBookPreviewCommand(Facade));
    }

    /// <summary>Fills the player's wallet with just that.</summary>
    public void SetWallet(int diamonds = 0, int keys = 0)
    {
        (Wallet.proxyData.diamonds, Wallet.proxyData.keys) = (diamonds, keys);
        Wallet.Save();
    }

    /// <summary>Buys a book of the exclusive collection, which then waits for its reader; others need no buying.</summary>
    public void Buy(string fullBookId)
    {
        if (Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(fullBookId)!.bookManifest.isExclusiveCollectionBook)
            RequestToPlay(fullBookId);
    }

    public void RequestToPlay(string fullBookId) =>
        Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = fullBookId });

    /// <summary>Starts a book and waits for what its chapter shows first.</summary>
    public StoryReader Open(string fullBookId)
    {
        var seen = Stage.Shown.Count;
        RequestToPlay(fullBookId);
        Game.RunUntil(() => Stage.Shown.Count > seen && Facade.GetCurrentGameStateProxy().IsChapter() && Facade.HasProxy(InkStoryStateProxy.Name));
        return this;
    }

    /// <summary>Reads on until something is shown for which the condition holds, or to the end of the chapter.</summary>
    public StoryReader ReadUntil(Func<string, bool> isMeant)
    {
        for (var i = 0; i < 10_000 && !isMeant(Stage.LastShown) && Block != ParseNextCmdAndContinueCommand.StoryEnded; i++)
        {
            Answer();
            Game.Step();
        }
        return this;
    }

    public StoryReader ReadToEnd()
    {
        ReadUntil(_ => false);
        Assert.Equal(ParseNextCmdAndContinueCommand.StoryEnded, Block);
        return this;
    }

    /// <summary>Goes home, as the menu's button does.</summary>
    public void Leave()
    {
        var hasEnded = Facade.GetInkStoryStateProxy().state.currentState == InkStoryStateVO.State.StoryEnd;
        Facade.SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        Facade.SendNotification(EndChapterCommand.UnloadStoryAndGoToLobby, hasEnded);
        Game.RunUntil(() => !Facade.HasProxy(CurrentChapterManifestProxy.Name));
        Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
    }

    /// <summary>Leaves the line where the story is, and goes on at one of its knots.</summary>
    public StoryReader GoTo(string knot)
    {
        ReadUntil(shown => !shown.StartsWith('[')).FinishLine();
        var seen = Stage.Shown.Count;
        Facade.GetInkStoryProxy().story.ChoosePathString(knot);
        Tap();
        Game.RunUntil(() => Stage.Shown.Count > seen);
        return this;
    }

    public void FinishLine() => Facade.SendNotification(RemoveCharacterMotionOrTypingProxyCommand.TypingOrMotionEnded);

    public void Tap() => Facade.SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);

    public void Choose(int index) => Facade.SendNotification(SelectChoiceAndContinueCommand.ChoiceSelected, Stage.Choices[index]);

    public void PutOn(string look) => Facade.SendNotification(Stage.LookAnswer, look);

    public void Dispose() => Game.Dispose();

    /// <summary>Does what the story waits for; the first of several answers.</summary>
    private void Answer()
    {
        switch (Block)
        {
            case null or EnterNameCmdDataVO.CmdName:
                Tap();
                break;
            case DialogueLineCmdData.CmdName:
                FinishLine();
                break;
            case ChoicesCmdDataVO.CmdName:
                Choose(0);
                break;
            case ShowItemCmdDataVO.CmdName:
                Facade.SendNotification(ContinueStoryAfterItemIsShownCommand.ShowItemCompleted);
                break;
            case AudioCallCmdDataVO.CmdName:
                Facade.ContinueStoryAfter(AudioCallCmdDataVO.CmdName);
                break;
            default:
                if (Stage.Looks.Count > 0)
                    PutOnOnce(Stage.Looks[0]);
                break;
        }
    }

    private void PutOnOnce(string look)
    {
        Stage.Looks = [];
        PutOn(look);
    }
}
