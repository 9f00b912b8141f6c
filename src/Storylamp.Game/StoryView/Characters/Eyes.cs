using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>What eyes do when a face changes.</summary>
internal static class Eyes
{
    /// <summary>Whether they change so much between two feelings that they do so in a blink. Most feelings are in brows and mouths.</summary>
    public static bool Change(string from, string to) => from != to && (AreUnusual(from) || AreUnusual(to));

    private static bool AreUnusual(string feeling) => feeling is "surprised" or DialogueLineCmdData.LooksDown;
}
