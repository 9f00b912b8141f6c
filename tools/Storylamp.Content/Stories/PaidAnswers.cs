using Storylamp.Content.Build;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Stories;

/// <summary>Finds different answers of a book that share the id of their purchase: whoever paid one would have both.</summary>
public static class PaidAnswers
{
    public static void Check(Book book, Problems problems)
    {
        var answers = new Dictionary<string, string>();
        foreach (var chapter in book.Chapters.Where(chapter => chapter.HasStory))
        {
            var written = new WrittenStory(chapter.WrittenStory(chapter.OriginalLanguage));
            foreach (var (_, words, text) in StoryLine.ReadAll(chapter.CompiledStory(chapter.OriginalLanguage)))
            {
                if (ChoiceText.IsPaid(text) && text.Split(' ') is [_, _, "ID", var id, ..] && !answers.TryAdd(id, words) && answers[id] != words)
                    problems.Add(written.Path, written.LineOf(text), $"""{id} is already the id of "{answers[id]}"; whoever buys one has the other for nothing""");
            }
        }
    }
}
