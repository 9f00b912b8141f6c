using System.Text;
using Storylamp.Ink;

if (args is not [var path])
{
    Console.Error.WriteLine("Usage: Storylamp.Ink.Player story.json");
    return 2;
}

using var output = new StreamWriter(Console.OpenStandardOutput(), new UTF8Encoding(false));
output.AutoFlush = !Console.IsOutputRedirected;
try
{
    Play(Story.Load(File.ReadAllBytes(path)));
    return 0;
}
catch (Exception error) when (error is StoryException or IOException or UnauthorizedAccessException)
{
    output.Flush();
    Console.Error.WriteLine(error.Message);
    return 1;
}

void Play(Story story)
{
    while (true)
    {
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

void Show(string line, IReadOnlyList<string> tags)
{
    output.Write(line);
    if (line.Length > 0 && !line.EndsWith('\n'))
        output.WriteLine();
    if (tags.Count > 0)
        output.WriteLine($"# tags: {string.Join(", ", tags)}");
}

int? ReadChoice(int count)
{
    while (true)
    {
        output.Write("?> ");
        output.Flush();
        if (Console.ReadLine() is not { } answer)
            return null;
        if (int.TryParse(answer, out var number) && number >= 1 && number <= count)
            return number - 1;
    }
}
