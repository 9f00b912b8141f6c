using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Gallery;

/// <summary>Sets the stage for a scene of "Mooring Lights", without the story behind it.</summary>
public static class PreparedStage
{
    public const string Book = "ml";

    /// <summary>Opens the story's screen with real places and people.</summary>
    public static async Task<UIStoryMediator> Open(IFacade facade, string background, params string[] people)
    {
        facade.RegisterCommand(new SmallPanBgCommand(facade));
        var story = await OpenScreen(facade, [.. people.Append("Narrator").Select(Person)]);
        foreach (var set in (string[])["unlit", "ferry", "saltmere", "lighthouse", "cottage"])
            facade.GetStoryBackgrounds().AddBackgroundViewsFromSet(Load<BackgroundSet>($"{Book}/backgrounds/{set}"));
        Dress(story.uiStory, "face_honey", "of1_ferry", "hr1_loose");
        facade.GetStoryBackgrounds().FadeTo(background);
        return story;
    }

    /// <summary>Opens the screen alone, for those people.</summary>
    public static async Task<UIStoryMediator> OpenScreen(IFacade facade, params CommonCharacterAsset[] people)
    {
        await PreparedEconomy.Register(facade);
        facade.RegisterMediator(new ChoiceTimerMediator(facade));
        var story = new UIStoryFacade();
        facade.host.Canvas.uiRoot.Children.Add(story);
        story.Init(facade);
        facade.RegisterMediator(story.GetMediator(facade));
        story.characters.AddRange(people);
        return facade.GetUIStoryMediator();
    }

    public static void Dress(UIStoryFacade story, string phenotype, string outfit, string haircut) => story.SetPlayer(
        Load<FullPlayerAsset>($"{Book}/phenotypes/{phenotype}.hd"),
        Load<PlayerOutfitAsset>($"{Book}/book1/outfits/{outfit}.hd"),
        Load<PlayerHaircutAsset>($"{Book}/book1/haircuts/{haircut}.hd"));

    private static NpcAsset Person(string name)
    {
        var animated = $"{Book}/characters/anim/{name}.hd";
        return Load<NpcAsset>(BuiltBundles.Open(animated) != null ? animated : $"{Book}/characters/{name}.hd");
    }

    private static T Load<T>(string name) where T : class
    {
        var bundle = BuiltBundles.Open(name) ?? throw new FileNotFoundException($"The bundle {name} has not been built.");
        return bundle.Load<T>(bundle.AssetNames[0])!;
    }
}
