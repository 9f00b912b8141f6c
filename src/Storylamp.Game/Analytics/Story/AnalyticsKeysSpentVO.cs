/*
 * Carries the book, chapter and sources of a spending of keys.
 */
namespace Storylamp.Game.Analytics;

public sealed class AnalyticsKeysSpentVO
{
    public string bookName = "";
    public int chapterNumber;
    public IReadOnlyList<string> sources = [];
}
