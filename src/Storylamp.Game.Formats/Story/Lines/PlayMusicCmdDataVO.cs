/*
 * Holds the trimmed track name, which is empty when the line names none.
 */
namespace Storylamp.Game.Story;

public sealed record PlayMusicCmdDataVO(string trackName) : ICmdData
{
    public const string CmdName = "PlayMusic";

    public string cmdName => CmdName;
}
