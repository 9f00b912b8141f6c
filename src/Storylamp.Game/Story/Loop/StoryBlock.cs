namespace Storylamp.Game.Story;

/// <summary>What the story waits for.</summary>
public static class StoryBlock
{
    /// <summary>The key of the block that stands; null while the story may go on.</summary>
    public static string? GetStoryBlockedReasonOrNull(this IFacade facade) => facade.GetStoryBlockOrNull()?.blockingKey;

    /// <summary>Blocks the story, in place of a block that stands.</summary>
    public static void SetStoryIsBlockedBySomethingProxy(this IFacade facade, string key) =>
        facade.RegisterProxy(new SomethingIsBlockingFurtherProgressProxy(key, facade));

    public static void UnblockStoryProxy(this IFacade facade) =>
        facade.RemoveProxyIfExists(SomethingIsBlockingFurtherProgressProxy.Name);

    /// <summary>Lets the story go on, if it waits for one of these commands.</summary>
    public static void ContinueStoryAfter(this IFacade facade, params string[] commandNames)
    {
        if (facade.GetStoryBlockOrNull() is { } block && commandNames.Contains(block.blockingKey))
            block.LiftAndContinue();
    }

    public static SomethingIsBlockingFurtherProgressProxy? GetStoryBlockOrNull(this IFacade facade) =>
        facade.FindSomethingIsBlockingFurtherProgressProxy();
}
