/*
 * Holds a question with its answers, in the order of their rows.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class QuizQuestionVO
{
    public string text = "";
    public List<QuizAnswerVO> answers = [];
}
