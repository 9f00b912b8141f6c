namespace Storylamp.Game.StoryView;

/// <summary>What shows and sounds in stories and lives as long as the game. All else comes and goes with a chapter.</summary>
public static class StoryViewParts
{
    public static IEnumerable<IMediator> MakeMediators(IFacade facade) =>
    [
        new ChoiceTimerMediator(facade),
        new MusicPlayerMediator(facade),
        new AudioCallsPlayerMediator(facade),
        new SoundEffectsMediator(facade),
    ];
}
