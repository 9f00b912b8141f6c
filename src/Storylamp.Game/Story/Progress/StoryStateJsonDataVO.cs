namespace Storylamp.Game.Story;

/// <summary>A chapter that was left in the middle.</summary>
public sealed class StoryStateJsonDataVO
{
    public string stateJson = "";

    /// <summary>The version of the chapter's manifest.</summary>
    public Version lastSavedVersion;

    public string lastOpenedLanguageCode = "";
}
