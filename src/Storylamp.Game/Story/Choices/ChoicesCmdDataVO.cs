/*
 * Carries the choices of one story step to DisplayChoicesCommand, which is bound to the same
 * CmdName.
 */
namespace Storylamp.Game.Story;

public sealed class ChoicesCmdDataVO(List<InkChoiceVO> choices) : ICmdData
{
    public const string CmdName = "Choices";

    public List<InkChoiceVO> choices { get; } = choices;

    public string cmdName => CmdName;

    public override string ToString() => "Choices:\n" + string.Concat(choices.Select(choice => $"{choice.answer} - ${choice.cost}\n"));
}
