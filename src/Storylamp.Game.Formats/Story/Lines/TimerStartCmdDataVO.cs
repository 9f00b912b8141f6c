namespace Storylamp.Game.Story;

/// <summary>The choices that follow have to be taken in time.</summary>
/// <param name="duration">In seconds.</param>
/// <param name="defaultChoiceIndex">The choice taken when the time is up, from 1.</param>
public sealed record TimerStartCmdDataVO(int duration, int defaultChoiceIndex) : ICmdData
{
    public const string CmdName = "TimerStart";

    public string cmdName => CmdName;
}
