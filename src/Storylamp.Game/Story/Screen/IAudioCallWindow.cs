namespace Storylamp.Game.Story;

/// <summary>
/// Rings and plays a recorded call; the mediator "UIAudioCallWindowMediator". When it has closed, taken or declined, it lets
/// the story go on with <see cref="StoryBlock.ContinueStoryAfter"/>.
/// </summary>
public interface IAudioCallWindow
{
    const string MediatorName = "UIAudioCallWindowMediator";

    /// <param name="bundleName">The key of the recording in <see cref="LoadedAudioCallsProxy"/>, which has it.</param>
    /// <param name="characterName">The caller as the story calls them.</param>
    /// <param name="price">In diamonds, before discounts.</param>
    void Show(string bundleName, string characterName, int price);
}
