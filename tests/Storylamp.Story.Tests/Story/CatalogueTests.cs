/*
 * Reads every listed book through all its available chapters, with one break in each. After the
 * break a new reader takes over the first one's game data, must show the line that was left, and
 * finishes the chapter. It then also opens the next one.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Story;

/// <summary>Every chapter that is out, from the lobby's request to its end.</summary>
public class CatalogueTests
{
    [AvaloniaTheory]
    [InlineData("ml1")]
    [InlineData("ml2")]
    [InlineData("ml9")]
    [InlineData("orchard1")]
    [InlineData("evenfall1")]
    [InlineData("crownless1")]
    [InlineData("saffron1")]
    [InlineData("velvet1")]
    [InlineData("encore1")]
    public void A_book_can_be_read_to_its_end_with_a_break_in_every_chapter(string bookId)
    {
        using var first = new StoryReader();
        first.SetWallet(diamonds: 2000, keys: 20);
        var chapters = first.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(bookId)!.bookManifest.availableChapters;
        // With no chapters the loop would not run and the test would pass unread.
        Assert.NotEqual(0, chapters);
        first.Buy(bookId);

        var reader = first;
        for (var chapter = 1; chapter <= chapters; chapter++)
        {
            reader.Open(bookId);
            var (reading, moments) = (reader, 0);
            // Counts dialogue only, so the break comes at the 21st moment spent in a dialogue
            // block.
            reader.ReadUntil(_ => reading.Block == DialogueLineCmdData.CmdName && ++moments > 20);
            reader.Game.RunFor(1);   // whoever spoke before may still be on their way out
            var line = reader.Stage.LastShown;
            reader.Leave();
            Assert.Empty(reader.Game.Log);

            reader = new StoryReader(first.Game.Data);
            // Skips stage events such as "[background] room" to reach the first spoken line.
            reader.Open(bookId).ReadUntil(shown => !shown.StartsWith('['));
            Assert.Equal(line, reader.Stage.LastShown);
            reader.ReadToEnd().Leave();
            Assert.Empty(reader.Game.Log);
        }
    }
}
