namespace Storylamp.Game.LiveOps.Events;

/// <summary>A quiz in the player's language.</summary>
public sealed class QuizVO
{
    /// <summary>Who asks.</summary>
    public string NpcName = "";

    public List<QuizQuestionVO> questions = [];

    /// <summary>Said to who has answered everything and does not want the coupon, with the two things that they can answer.</summary>
    public string stopScreenTitle = "";
    public string stopScreenText = "";
    public string stopScreenBuyAnswerText = "";
    public string stopScreenCancelAnswerText = "";

    /// <summary>Stands before a question's number.</summary>
    public string questionTitle = "";

    public string rightAnswerText = "";
    public string wrongAnswerText = "";
}
