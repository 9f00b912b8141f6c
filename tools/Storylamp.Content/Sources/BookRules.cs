/*
 * Checks one book at a time against the rest of the catalogue and reports to Problems rather than
 * stopping at the first mistake. Check(Book) looks at book.json itself, then at its looks and
 * texts, then at each chapter. A chapter's languages, views and calls are examined only when it
 * has a story and the book counts it as available. Broken references are added as problems, texts
 * that only some languages lack go to MissForRelease, and a shared place in a group is a warning.
 */
using System.Text.RegularExpressions;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Stories;
using Storylamp.Game.Localization;

namespace Storylamp.Content.Sources;

/// <summary>What the game takes for granted about the descriptions of books and chapters.</summary>
public sealed partial class BookRules(Catalogue catalogue, Problems problems)
{
    private readonly Drawings _art = new(catalogue.Folder);
    /// <summary>
    /// The keys of all languages in one set: a key that a single language has counts as present.
    /// </summary>
    private readonly HashSet<string> _textKeys = [.. catalogue.Languages.languages.SelectMany(language => catalogue.ReadTexts(language).Keys)];

    public void Check(Book book)
    {
        var source = book.Source;
        // The pattern comes first because it refuses an empty id, whose last letter could not be
        // read.
        if (!Id().IsMatch(source.bookId) || char.IsAsciiDigit(source.bookId[^1]))
            At(source.bookId, "a book's id is of lower case letters, digits and \"_\", and does not end in a digit");
        // The first book with an id is taken as its owner, so only later ones are reported. The
        // book must itself be in the catalogue, or First finds nothing and throws.
        if (catalogue.Books.First(other => other.FullId == book.FullId) is var first && first != book)
            At("bookId", $"{_art.NameOf(first.Path)} has this bookId and bookInSeries, too; each book needs its own");
        if (source.list is not (BookSource.MainList or BookSource.ExclusiveList or BookSource.NovelList))
            At(source.list, $"there is no list {source.list}");
        if (source.orderInGroups.Length != source.belongsToGroups.Length)
            At("orderInGroups", "a book has one place in each of its groups");
        if (source.nextBookInSeries.Length > 0 && catalogue.Books.All(other => other.FullId != source.nextBookInSeries))
            At("nextBookInSeries", $"there is no book {source.nextBookInSeries}");
        // With 3 available chapters and stories in 1, 3 and 4, chapter 2 is reported; chapter 4
        // may be there ahead of time.
        foreach (var number in Enumerable.Range(1, source.availableChapters).Except(book.Chapters.Where(chapter => chapter.HasStory).Select(chapter => chapter.Number)))
            At("availableChapters", $"chapter {number} has no story");
        foreach (var group in source.belongsToGroups.Where(key => catalogue.Groups.All(group => group.key != key)))
            At(group, $"groups.json has no group {group}");
        foreach (var (group, place) in PlacesOf(book))
        {
            // Only the books before this one are searched, so two books that share a place give
            // one warning, at the later one, and not two.
            if (catalogue.Books.TakeWhile(other => other != book).FirstOrDefault(other => PlacesOf(other).Contains((group, place))) is { } other)
                problems.Warn(book.Path, ContentException.LineOf(book.Path, "orderInGroups"), $"{other.FullId} has place {place} of {group}, too");
        }
        CheckLooks(source.outfits, "outfits");
        CheckLooks(source.haircuts, "haircuts");
        CheckTexts(book);
        foreach (var chapter in book.Chapters)
            problems.Guard(chapter.Path, () => Check(book, chapter));

        void At(string text, string message) => problems.AddAt(book.Path, text, message);

        void CheckLooks(LookSource[] looks, string list)
        {
            // None is as wrong as two, and a look that is both isDefault and isSpecial does not
            // count.
            if (looks.Count(look => look is { isDefault: true, isSpecial: false }) != 1)
                At(list, $"exactly one of the {list} is worn from the start: isDefault, and not isSpecial");
            foreach (var look in looks.Where(look => !Id().IsMatch(look.id)))
                At(look.id, "ids are of lower case letters, digits and \"_\"");
            // The id is given with its quotes, as it stands in the JSON, so that it is not
            // mistaken for a part of a longer id. The folder's name must be the id itself.
            foreach (var look in looks.Where(look => !Directory.Exists(_art.PathOf("heroine", list, look.id))))
                At($"\"{look.id}\"", $"{look.id} is not drawn: there is no folder art/heroine/{list}/{look.id}");
            // Tier 0 needs no price.
            foreach (var look in looks.Where(look => look.priceTier != 0 && !ChoiceText.HasPrice(look.priceTier)))
                At($"\"{look.id}\"", $"priceTier {look.priceTier} has no price");
        }
    }

    /// <summary>
    /// Pairs by position and stops at the shorter list, so lists of unequal length, which Check
    /// reports, do not fail here.
    /// </summary>
    private static IEnumerable<(string Group, int Place)> PlacesOf(Book book) => book.Source.belongsToGroups.Zip(book.Source.orderInGroups);

    private void CheckTexts(Book book)
    {
        CheckLanguages(book.Path, "texts", "the title", book.Source.texts.Keys);
        var texts = catalogue.Languages.languages.ToDictionary(language => language, catalogue.ReadTexts);
        // The key tag is shown by the same kind of text as the preview tags, so both need
        // "#book_tag_" and the tag in each language, unless the key is among those allowed to be
        // empty.
        foreach (var tag in book.Source.previewTags.Append(book.Source.keyTag))
        {
            var key = "#book_tag_" + tag;
            if (!LocalizationLanguageAsset.AllowedEmptyTags.Contains(key))
                CheckLanguages(book.Path, tag, $"{key} of the interface's texts", texts.Keys.Where(language => texts[language].ContainsKey(key)));
        }
    }

    /// <summary>
    /// The checks up to the picture names hold for chapters without a story too, so a mistake shows
    /// before the story is written.
    /// </summary>
    private void Check(Book book, Chapter chapter)
    {
        var source = chapter.Source;
        if (!source.characterStoryIdNames.Contains("Narrator"))
            problems.AddAt(chapter.Path, "characterStoryIdNames", "every chapter has a Narrator");
        // A chapter can only use looks that its book describes; Except names each unknown one
        // once, however often it is listed.
        foreach (var look in source.outfits.Except(book.Source.outfits.Select(look => look.id)))
            problems.AddAt(chapter.Path, $"\"{look}\"", $"book.json has no outfit {look}");
        foreach (var look in source.haircuts.Except(book.Source.haircuts.Select(look => look.id)))
            problems.AddAt(chapter.Path, $"\"{look}\"", $"book.json has no haircut {look}");
        CheckLanguages(chapter.Path, "texts", "the description", source.texts.Keys);
        foreach (var speaker in source.characterStoryIdNames)
            CheckLanguages(chapter.Path, speaker, $"the name of {speaker} in speakers.json", chapter.NamesOf(speaker, catalogue.Speakers).Keys);
        // A call fails when it names no language at all, or when even one of its languages is not
        // in the catalogue.
        foreach (var call in source.audioCalls.Where(call => call.languages.Length == 0 || call.languages.Except(catalogue.Languages.languages).Any()))
            problems.AddAt(chapter.Path, $"\"{call.bundle}\"", $"the call {call.bundle} needs its languages, as in \"languages\": [\"{Translations.Usual}\"]");
        foreach (var picture in source.showItems.Concat(source.outfits).Concat(source.haircuts).Concat(source.phenotypes))
            CheckPictureName(chapter, picture);
        // Chapters beyond availableChapters may stay unfinished, so the checks for completeness
        // wait until the book counts them.
        if (chapter.HasStory && chapter.Number <= book.Source.availableChapters)
        {
            CheckStoryLanguages(book, chapter);
            CheckViews(chapter);
            foreach (var call in chapter.Source.audioCalls)
                CheckWords(chapter, call.bundle);
        }
    }

    private void CheckPictureName(Chapter chapter, string picture)
    {
        // The key is in lower case whatever the chapter writes: "RedKey" needs "#picture_redkey".
        var key = "#picture_" + picture.ToLowerInvariant();
        if (!_textKeys.Contains(key))
            problems.MissForRelease(chapter.Path, ContentException.LineOf(chapter.Path, picture),
                $"{key} is missing in the interface's texts: what this picture shows, for players who do not see it");
    }

    /// <summary>Whoever hears the story is told what its pictures show, in the words of its language.</summary>
    private void CheckViews(Chapter chapter)
    {
        foreach (var (_, file, view) in chapter.ReadViews(_art))
        {
            // Measured against the languages of this chapter's story, not all those of the
            // interface.
            foreach (var language in chapter.StoryLanguages.Except(view.shows.Keys))
                problems.MissForRelease(file, ContentException.LineOf(file, $"\"{view.name}\""),
                    $"{view.name} does not say in {language} what it shows, for players who do not see it: \"shows\": {{ \"{language}\": \"...\" }}");
        }
    }

    /// <summary>A recording speaks one language; its words can be read in all languages of the story.</summary>
    private void CheckWords(Chapter chapter, string call)
    {
        var path = catalogue.CallPath(call);
        // A missing file is treated like one without lines, and then each language of the story
        // counts as missing.
        var lines = File.Exists(path) ? SourceReader.Read<CallSource>(path).lines : [];
        // One line without a language is enough: if nine of ten lines have a German text, German
        // is still reported.
        var missing = chapter.StoryLanguages.Where(language => lines.Length == 0 || lines.Any(line => !line.text.ContainsKey(language))).ToList();
        if (missing.Count > 0)
            problems.MissForRelease(chapter.Path, ContentException.LineOf(chapter.Path, call),
                $"calls/{call}.json does not say in {string.Join(", ", missing)} what is heard in this call");
    }

    /// <summary>Whoever has begun a book in a language can read on in it.</summary>
    private void CheckStoryLanguages(Book book, Chapter chapter)
    {
        // Compared with what all chapters of the book have together: if chapter 1 is in English
        // and German and chapter 2 in English alone, chapter 2 is reported for German.
        var missing = book.StoryLanguages.Except(chapter.StoryLanguages).ToList();
        if (missing.Count > 0)
            problems.MissForRelease(chapter.WrittenStory(chapter.OriginalLanguage), 0,
                $"this chapter is not written in {string.Join(", ", missing)} yet, as others of the book are");
    }

    /// <summary>
    /// Compares the languages in present with those of the catalogue; others in present are
    /// ignored. Of three languages, none present is a problem outright, since there is nothing to
    /// show, while one or two missing go to MissForRelease with their names.
    /// </summary>
    private void CheckLanguages(string file, string place, string what, IEnumerable<string> present)
    {
        var missing = catalogue.Languages.languages.Except(present).ToList();
        var line = ContentException.LineOf(file, place);
        if (missing.Count == catalogue.Languages.languages.Length)
            problems.Add(file, line, $"{what} is missing");
        else if (missing.Count > 0)
            problems.MissForRelease(file, line, $"{what} is missing in {string.Join(", ", missing)}");
    }

    /// <summary>
    /// The plus sign refuses an empty id. The ids of looks are names of folders as well, so
    /// capitals, blanks and slashes are kept out.
    /// </summary>
    [GeneratedRegex("^[a-z0-9_]+$")]
    private static partial Regex Id();
}
