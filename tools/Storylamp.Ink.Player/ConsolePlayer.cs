/*
 * Alternates between showing lines until the story needs a choice and asking for one by number. It
 * stops when no choices are left or the input runs out.
 */
namespace Storylamp.Ink.Player;

/// <summary>Plays a story as text: its lines with their tags, then the choices by number.</summary>
public sealed class ConsolePlayer(TextReader input, TextWriter output)
{
    /// <summary>Plays until the story or the input ends.</summary>
    public void Play(Story story)
    {
        while (true)
        {
            // The tags are read after Continue has moved the story on, so they belong to the line
            // just shown.
            while (story.CanContinue)
                Show(story.Continue(), story.CurrentTags);
            if (story.CurrentChoices.Count == 0)
                return;
            output.WriteLine();
            foreach (var choice in story.CurrentChoices)
                output.WriteLine($"{choice.Index + 1}: {choice.Text}");
            if (ReadChoice(story.CurrentChoices.Count) is not { } index)
                return;
            story.ChooseChoiceIndex(index);
        }
    }

    private void Show(string line, IReadOnlyList<string> tags)
    {
        output.Write(line);
        if (line.Length > 0 && !line.EndsWith('\n'))
            output.WriteLine();
        if (tags.Count > 0)
            output.WriteLine($"# tags: {string.Join(", ", tags)}");
    }

    private int? ReadChoice(int count)
    {
        while (true)
        {
            output.Write("?> ");
            // The prompt has no line end and the writer may buffer, so it must go out before the
            // wait for an answer.
            output.Flush();
            if (input.ReadLine() is not { } answer)
                return null;
            // Numbers shown count from 1, indexes from 0: of 3 choices, "3" gives 2, while "0",
            // "4" or "x" asks again.
            if (int.TryParse(answer, out var number) && number >= 1 && number <= count)
                return number - 1;
        }
    }
}
