using Storylamp.Content.Build;

namespace Storylamp.Content.Stories;

/// <summary>Takes what is wrong with a story by the text that a player met, and reports it where that was written.</summary>
/// <param name="told">What <see cref="WarnOnce"/> has told of the book; null where it is told in another language.</param>
public sealed class StoryReport(WrittenStory written, Problems problems, HashSet<string>? told)
{
    public void Error(string text, string message) => problems.Add(written.Path, written.LineOf(text), message);

    public void Warning(string text, string message) => problems.Warn(written.Path, written.LineOf(text), message);

    /// <summary>Reports what many lines of a book can meet, at the first of them.</summary>
    public void WarnOnce(string text, string message)
    {
        if (told?.Add(message) == true)
            Warning(text, message);
    }

    /// <summary>Reports what may be so while the story is being written.</summary>
    public void MissForRelease(string text, string message) => problems.MissForRelease(written.Path, written.LineOf(text), message);
}
