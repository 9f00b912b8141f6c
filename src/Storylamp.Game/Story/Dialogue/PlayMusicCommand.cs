/*
 * Changes the looping music, announces the track so that the chapter's custom state notes it, and
 * lifts the block without waiting for the music.
 */
namespace Storylamp.Game.Story;

public sealed class PlayMusicCommand(IFacade facade) : StoryCommand<PlayMusicCmdDataVO>(PlayMusicCmdDataVO.CmdName, facade)
{
    protected override void Execute(PlayMusicCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        facade.GetMusicPlayer().ChangeClip(command.trackName, null, null, loop: true);
        SendNotification(SaveCurrentMusicTrackToCustomStateCommand.StoryMusicTrackChanged, command.trackName);
        block.LiftAndContinue();
    }
}
