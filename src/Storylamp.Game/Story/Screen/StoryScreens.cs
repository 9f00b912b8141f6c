/*
 * Finds the mediators of the story's screen by name and hands each out as the interface that the
 * story uses. The extension methods on the facade differ only in the name and the interface that
 * they pass to one private lookup, which does the cast. Nothing is kept here: each call asks the
 * facade again, so a mediator has to be registered under its interface's name before the story
 * speaks to it.
 */
namespace Storylamp.Game.Story;

/// <summary>The parts of the screen that the story speaks to, each a mediator of its own.</summary>
public static class StoryScreens
{
    public static IStoryScreen GetStoryScreen(this IFacade facade) => Get<IStoryScreen>(facade, IStoryScreen.MediatorName);

    public static IStoryBackgrounds GetStoryBackgrounds(this IFacade facade) =>
        Get<IStoryBackgrounds>(facade, IStoryBackgrounds.MediatorName);

    public static IAudioPlayer GetMusicPlayer(this IFacade facade) => Get<IAudioPlayer>(facade, IAudioPlayer.MusicMediatorName);

    /// <summary>
    /// Shares its interface with the music player, so only the name tells the two apart: a swapped
    /// name would still pass the cast.
    /// </summary>
    public static IAudioPlayer GetCallsPlayer(this IFacade facade) => Get<IAudioPlayer>(facade, IAudioPlayer.CallsMediatorName);

    public static ILookCloset GetLookCloset(this IFacade facade) => Get<ILookCloset>(facade, ILookCloset.MediatorName);

    public static INameInput GetNameInput(this IFacade facade) => Get<INameInput>(facade, INameInput.MediatorName);

    public static IItemPanel GetItemPanel(this IFacade facade) => Get<IItemPanel>(facade, IItemPanel.MediatorName);

    public static IChooseItemWindow GetChooseItemWindow(this IFacade facade) =>
        Get<IChooseItemWindow>(facade, IChooseItemWindow.MediatorName);

    public static IRandomRewardWindow GetRandomRewardWindow(this IFacade facade) =>
        Get<IRandomRewardWindow>(facade, IRandomRewardWindow.MediatorName);

    public static IAudioCallWindow GetAudioCallWindow(this IFacade facade) =>
        Get<IAudioCallWindow>(facade, IAudioCallWindow.MediatorName);

    public static IChoiceTimer GetChoiceTimer(this IFacade facade) => Get<IChoiceTimer>(facade, IChoiceTimer.MediatorName);

    public static IClosetButtonPanel GetClosetButtonPanel(this IFacade facade) =>
        Get<IClosetButtonPanel>(facade, IClosetButtonPanel.MediatorName);

    public static IEndChapterScreen GetEndChapterScreen(this IFacade facade) =>
        Get<IEndChapterScreen>(facade, IEndChapterScreen.MediatorName);

    /// <summary>
    /// The cast gives null for a mediator of another type just as for none, so both end in this
    /// exception and not in a later null reference.
    /// </summary>
    private static T Get<T>(IFacade facade, string name) where T : class => facade.GetMediator(name) as T
        ?? throw new InvalidOperationException($"{name} is no {typeof(T).Name}.");
}
