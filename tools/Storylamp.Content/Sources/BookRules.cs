using System.Text.RegularExpressions;
using Storylamp.Content.Build;
using Storylamp.Game.Localization;

namespace Storylamp.Content.Sources;

/// <summary>What the game takes for granted about the descriptions of books and chapters.</summary>
public sealed partial class BookRules(Catalogue catalogue, Problems problems)
{
    public void Check(Book book)
    {
        var source = book.Source;
        if (!Id().IsMatch(source.bookId) || char.IsAsciiDigit(source.bookId[^1]))
            At(source.bookId, "a book's id is of lower case letters, digits and \"_\", and does not end in a digit");
        if (source.list is not (BookSource.MainList or BookSource.ExclusiveList or BookSource.NovelList))
            At(source.list, $"there is no list {source.list}");
        if (source.orderInGroups.Length != source.belongsToGroups.Length)
            At("orderInGroups", "a book has one place in each of its groups");
        if (source.nextBookInSeries.Length > 0 && catalogue.Books.All(other => other.FullId != source.nextBookInSeries))
            At("nextBookInSeries", $"there is no book {source.nextBookInSeries}");
        if (book.Chapters.Count(chapter => chapter.HasStory) < source.availableChapters)
            At("availableChapters", "there are fewer chapters with a story");
        foreach (var group in source.belongsToGroups.Where(key => catalogue.Groups.All(group => group.key != key)))
            At(group, $"groups.json has no group {group}");
        CheckLooks(source.outfits, "outfits");
        CheckLooks(source.haircuts, "haircuts");
        CheckTexts(book);
        foreach (var chapter in book.Chapters)
            Check(chapter);

        void At(string text, string message) => problems.AddAt(book.Path, text, message);

        void CheckLooks(LookSource[] looks, string list)
        {
            if (looks.Count(look => look is { isDefault: true, isSpecial: false }) != 1)
                At(list, $"exactly one of the {list} is worn from the start: isDefault, and not isSpecial");
            foreach (var look in looks.Where(look => !Id().IsMatch(look.id)))
                At(look.id, "ids are of lower case letters, digits and \"_\"");
        }
    }

    private void CheckTexts(Book book)
    {
        foreach (var language in catalogue.Languages.languages)
        {
            if (!book.Source.texts.ContainsKey(language))
                problems.AddAt(book.Path, "texts", $"the titles are missing in {language}");
            var texts = catalogue.ReadTexts(language);
            foreach (var key in book.Source.previewTags.Append(book.Source.keyTag).Select(tag => "#book_tag_" + tag))
            {
                if (!texts.ContainsKey(key) && !LocalizationProxy.AllowedEmptyTags.Contains(key))
                    problems.AddAt(catalogue.TextsPath(language), "#book_tag_", $"the text {key} of {book.FullId} is missing");
            }
        }
    }

    private void Check(Chapter chapter)
    {
        var source = chapter.Source;
        if (!source.characterStoryIdNames.Contains("Narrator"))
            problems.AddAt(chapter.Path, "characterStoryIdNames", "every chapter has a Narrator");
        foreach (var language in catalogue.Languages.languages)
        {
            if (!source.texts.ContainsKey(language))
                problems.AddAt(chapter.Path, "texts", $"the description is missing in {language}");
            foreach (var speaker in source.characterStoryIdNames)
            {
                if (chapter.NameOf(speaker, language, catalogue.Speakers) == null)
                    problems.AddAt(chapter.Path, speaker, $"speakers.json has no name for {speaker} in {language}");
            }
        }
    }

    [GeneratedRegex("^[a-z0-9_]+$")]
    private static partial Regex Id();
}
