using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>Sets the stage for a scene of "Mooring Lights", or in a place of another book, without the story behind it.</summary>
public static class PreparedStage
{
    public const string Book = "ml";

    /// <summary>Opens the story's screen with real places and people.</summary>
    public static async Task<UIStoryMediator> Open(IFacade facade, string background, params string[] people)
    {
        facade.RegisterCommand(new SmallPanBgCommand(facade));
        var story = await OpenScreen(facade, [.. people.Append("Narrator").Select(Person)]);
        var place = BuiltBundles.Places.First(set => BuiltBundles.HasInRecord(set, background));
        facade.GetStoryBackgrounds().AddBackgroundViewsFromSet(Load<BackgroundSet>(place));
        Dress(story.uiStory, "face_honey", "of1_ferry", "hr1_loose");
        facade.GetStoryBackgrounds().FadeTo(background);
        return story;
    }

    /// <summary>Plays the first chapter as far as its first place, and holds it there.</summary>
    public static async Task PlayChapter(IFacade facade)
    {
        await PreparedStory.Register(facade);
        await PreparedEconomy.LoadRewardWindow(facade, RewardType.Diamonds);
        facade.RegisterProxy(new LobbyBookListProxy(facade));
        facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = Book + "1" });
        await facade.host.Loop.Until(() => facade.HasMediator(ChapterControllerMediator.Name)
            && facade.GetChapterControllerMediator().IsChapterInitialized && facade.GetStoryBackgrounds().GetCurrentBackgroundName() != null);
    }

    /// <summary>Opens the screen alone, for those people.</summary>
    public static async Task<UIStoryMediator> OpenScreen(IFacade facade, params CommonCharacterAsset[] people)
    {
        await PreparedGame.Register(facade);
        facade.RegisterProxy(new CurrentChapterManifestProxy(new ChapterManifest { bookId = Book, bookInSeries = 1, chapterNumber = 1 }, facade));
        Add(facade, new StoryTopMenuPanel());
        var story = new UIStoryFacade();
        Add(facade, story);
        story.characters.AddRange(people);
        return facade.GetUIStoryMediator();
    }

    /// <param name="story">The screen.</param>
    /// <param name="speaker">Who says it, as the story calls them.</param>
    /// <param name="line">What they say.</param>
    /// <param name="tags">What the line is marked with, as an author writes it: "fe_happy # alone".</param>
    public static void Say(this UIStoryMediator story, string speaker, string line, string tags = "") => story.SetDialogueLine(
        (DialogueLineCmdData)StoryLines.Parse($"{speaker}: {line}", tags.Split(" # "))!,
        speaker switch { "Narrator" => "", DialogueLineCmdData.Heroine => "Nora", _ => speaker.Split('_')[0] });

    public static void Dress(UIStoryFacade story, string phenotype, string outfit, string haircut) => story.SetPlayer(
        Load<FullPlayerAsset>($"{Book}/phenotypes/{phenotype}.hd"),
        Load<PlayerOutfitAsset>($"{Book}/book1/outfits/{outfit}.hd"),
        Load<PlayerHaircutAsset>($"{Book}/book1/haircuts/{haircut}.hd"));

    private static NpcAsset Person(string name)
    {
        var animated = $"{Book}/characters/anim/{name}.hd";
        return Load<NpcAsset>(BuiltBundles.Open(animated) != null ? animated : $"{Book}/characters/{name}.hd");
    }

    private static void Add(IFacade facade, UIWindow window)
    {
        facade.host.Canvas.uiRoot.Children.Add(window);
        window.Init(facade);
        facade.RegisterMediator(window.GetMediator(facade));
    }

    private static T Load<T>(string name) where T : class
    {
        var bundle = BuiltBundles.Open(name) ?? throw new FileNotFoundException($"The bundle {name} has not been built.");
        return bundle.Load<T>(bundle.AssetNames[0])!;
    }
}
