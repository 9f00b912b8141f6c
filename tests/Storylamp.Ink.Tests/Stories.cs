namespace Storylamp.Ink.Tests;

/// <summary>The stories in the folder of that name, and how tests play them.</summary>
internal static class Stories
{
    public static Story Open(string name) => Story.Load(Read(name));

    public static byte[] Read(string name)
    {
        using var stream = typeof(Stories).Assembly.GetManifestResourceStream(name)!;
        var json = new byte[stream.Length];
        stream.ReadExactly(json);
        return json;
    }

    /// <summary>The lines up to the next choice.</summary>
    public static string[] Lines(this Story story) => story.ContinueMaximally().Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Takes the choice with a text.</summary>
    public static void Choose(this Story story, string text) =>
        story.ChooseChoiceIndex(story.CurrentChoices.Single(choice => choice.Text == text).Index);
}
