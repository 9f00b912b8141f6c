namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Reads a quiz from its table, content/quiz/quiz.tsv: a row for each text, with its kind and then a cell for each language. The
/// first row, "Language", names the languages; the answers of a question stand under it.
/// </summary>
public static class QuizTable
{
    private const string ResourceName = "HalloweenQuiz/quiz";

    public static QuizVO? ReadBuiltIn(string language)
    {
        using var stream = typeof(QuizTable).Assembly.GetManifestResourceStream(ResourceName)!;
        using var reader = new StreamReader(stream);
        return Read(reader.ReadToEnd(), language);
    }

    /// <summary>Takes the first language for one that the table lacks, and passes over rows that mean nothing.</summary>
    /// <returns>Nothing for a table that names no languages.</returns>
    public static QuizVO? Read(string table, string language)
    {
        QuizVO? quiz = null;
        var column = 1;
        foreach (var cells in table.Replace("\r\n", "\n").Split('\n').Select(row => row.Split('\t')))
        {
            if (cells[0] == "Language")
            {
                column = Array.IndexOf(cells, language, 1) is > 0 and var found ? found : column;
                quiz = new QuizVO();
            }
            else if (quiz != null && column < cells.Length)
            {
                Add(cells[0], cells[column], quiz);
            }
        }
        return quiz;
    }

    private static void Add(string kind, string text, QuizVO quiz)
    {
        switch (kind)
        {
            case "NpcName": quiz.NpcName = text; break;
            case "QuestionTitle": quiz.questionTitle = text; break;
            case "Question": quiz.questions.Add(new QuizQuestionVO { text = text }); break;
            case "RightAnswer" or "WrongAnswer":
                quiz.questions.LastOrDefault()?.answers.Add(new QuizAnswerVO { text = text, right = kind == "RightAnswer" });
                break;
            case "RightText": quiz.rightAnswerText = text; break;
            case "WrongText": quiz.wrongAnswerText = text; break;
            case "StopScreenTitle": quiz.stopScreenTitle = text; break;
            case "StopScreenText": quiz.stopScreenText = text; break;
            case "StopScreenBuyAnswer": quiz.stopScreenBuyAnswerText = text; break;
            case "StopScreenCancelAnswer": quiz.stopScreenCancelAnswerText = text; break;
        }
    }
}
