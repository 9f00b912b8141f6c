/*
 * Builds bundle names from a chapter's manifest and one language, without checking that the
 * bundles exist. Book "b", number 2, chapter 3 and language "en" give
 * "b/book2/localized/en/chapters/3" for the story.
 */
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The bundles that a chapter needs, in the order of its manifest.</summary>
internal sealed class ChapterBundleNames(ChapterManifest chapter, string language)
{
    private readonly string _bookId = chapter.bookId;
    private readonly string _book = $"{chapter.bookId}/book{chapter.bookInSeries}";

    public string Story => $"{_book}/localized/{language}/chapters/{chapter.chapterNumber}";

    public string SpeakerNames => $"{_book}/localized/{language}/names/{chapter.chapterNumber}";

    public string OutfitsManifest => $"{_book}/outfits/manifest";

    public string HaircutsManifest => $"{_book}/haircuts/manifest";

    /// <summary>
    /// This and the other lists under the bare book id leave out the number in the series, so books
    /// of one series share these bundles. Each list keeps the manifest's order and length, which
    /// ChapterContents relies on to pair them.
    /// </summary>
    public IReadOnlyList<string> Backgrounds => [.. chapter.backgrounds.Select(set => $"{_bookId}/backgrounds/{set}")];

    public IReadOnlyList<string> MusicTracks => [.. chapter.musicTracks.Select(track => $"{_bookId}/music/{track}")];

    public IReadOnlyList<string> Phenotypes => [.. chapter.phenotypes.Select(face => $"{_bookId}/phenotypes/{face}.hd")];

    public IReadOnlyList<string> Items => [.. chapter.showItems.Select(item => $"{_bookId}/items/{item}.hd")];

    /// <summary>
    /// Calls without a language are left out, because Of takes the first language when the player's
    /// is missing.
    /// </summary>
    public IReadOnlyList<AudioCall> AudioCalls => [.. chapter.audioCalls.Where(call => call.languages.Length > 0)];

    /// <summary>A call speaks the player's language, or else the first one that it has.</summary>
    public string Of(AudioCall call)
    {
        // With "en" and "fr" on offer, a player who reads "de" hears "en".
        var spoken = call.languages.Contains(language) ? language : call.languages[0];
        return $"{_book}/chapter{chapter.chapterNumber}/{spoken}/{call.bundle}";
    }

    public string AnimatedCharacter(string storyId) => $"{_bookId}/characters/anim/{storyId}.hd";

    public string StillCharacter(string storyId) => $"{_bookId}/characters/{storyId}.hd";
}
