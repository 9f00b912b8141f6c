namespace Storylamp.Ink.Tests;

/// <summary>The stories in the folder of that name, and how tests play them.</summary>
internal static class Stories
{
    /// <summary>The stories that have a transcript.</summary>
    public static TheoryData<string> Names { get; } = new(typeof(Stories).Assembly.GetManifestResourceNames()
        .Where(name => name.EndsWith(".txt", StringComparison.Ordinal))
        .Select(name => Path.GetFileNameWithoutExtension(name)));

    public static Story Open(string name) => Story.Load(Read($"{name}.json"));

    public static string Read(string file)
    {
        using var reader = new StreamReader(typeof(Stories).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }

    /// <summary>The choices, a number a line, and what the player prints for them.</summary>
    public static (string Input, string Output) Transcript(string name)
    {
        var parts = Read($"{name}.txt").Split('\n', 2);
        return (parts[0].TrimStart('>', ' ').Replace(' ', '\n'), parts[1]);
    }

    /// <summary>A story written as compiled content.</summary>
    /// <param name="parts">The knots, as properties of an object.</param>
    public static Story Of(string content, string parts = "\"unused\":[\"end\",null]") =>
        Story.Load($$"""{"inkVersion":21,"root":[[{{content}},["done",{"#n":"g-0"}],null],"done",{{{parts}} }],"listDefs":{} }""");

    /// <summary>The lines up to the next choice.</summary>
    public static string[] Lines(this Story story) => story.ContinueMaximally().Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Takes the choice with a text.</summary>
    public static void Choose(this Story story, string text) =>
        story.ChooseChoiceIndex(story.CurrentChoices.Single(choice => choice.Text == text).Index);
}
