using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>A chapter that was left in the middle.</summary>
public sealed class StoryStateJsonDataVO
{
    [SaveStateProperty]
    public string stateJson = "";

    /// <summary>The version of the chapter's manifest.</summary>
    [SaveStateProperty]
    public Version lastSavedVersion;

    [SaveStateProperty]
    public string lastOpenedLanguageCode = "";
}
