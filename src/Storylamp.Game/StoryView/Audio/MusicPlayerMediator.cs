/*
 * Ties the inherited player to the host's music group, under IAudioPlayer's name.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

public sealed class MusicPlayerMediator(IFacade facade) : AudioSourcePlayerMediator(Name, facade.host.Sound.Music, facade)
{
    public const string Name = IAudioPlayer.MusicMediatorName;
}
