/*
 * Pairs an answer's text with whether choosing it is right.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class QuizAnswerVO
{
    public string text = "";
    public bool right;
}
