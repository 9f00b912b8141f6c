namespace Storylamp.Game.Story;

/// <summary>Registered from the end of the story, or from the moment when the player leaves it, until the chapter is gone.</summary>
public sealed class StoryEndedProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "StoryEndedProxy";

    /// <summary>The chapter is being left.</summary>
    public bool storyIsUnloading { get; private set; }

    public void SetStoryUnloading(bool isUnloading) => storyIsUnloading = isUnloading;
}
