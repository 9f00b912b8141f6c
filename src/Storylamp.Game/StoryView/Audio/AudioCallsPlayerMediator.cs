using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>Plays the ringing and the recordings of calls.</summary>
public sealed class AudioCallsPlayerMediator(IFacade facade) : AudioSourcePlayerMediator(Name, facade.host.Sound.Effects, facade)
{
    public const string Name = IAudioPlayer.CallsMediatorName;
}
