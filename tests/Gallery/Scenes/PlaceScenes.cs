using Storylamp.Game.Core;

namespace Storylamp.Gallery.Scenes;

/// <summary>Places of "Mooring Lights" as players see them: behind somebody who speaks.</summary>
public static class PlaceScenes
{
    public static Task CliffLadder(IFacade facade) => Show(facade, "cliff_ladder", "Narrator", "An iron ladder climbs the rock, straight up to the tower. It has no business being there.");

    public static Task WreckAtLowTide(IFacade facade) => Show(facade, "wreck_low_tide", "Elias", "She's half a ship.");

    public static Task WreckAtNight(IFacade facade) => Show(facade, "wreck_night", "Elias", "That's only animals. Very small ones.");

    private static async Task Show(IFacade facade, string view, string speaker, string line)
    {
        var story = speaker == "Narrator" ? await PreparedStage.Open(facade, view) : await PreparedStage.Open(facade, view, speaker);
        await facade.host.Loop.Seconds(2);
        story.SetDialogueLine(speaker, "neutral", false, line, speaker == "Narrator" ? "" : speaker.ToUpperInvariant(), false);
    }
}
