/*
 * Carries out each purchase or reward in a game whose disk raises an event as it saves, and on
 * each event starts a second game on a copy of the records saved so far. That game's wallet,
 * chapter and belongings become one line of text, and the distinct lines must be exactly the state
 * before and the state after. Prepare brings the reader right up to the change and returns the
 * change itself as an action, so that the test can start watching between the two.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Story;

/// <summary>Whatever the moment at which the game is killed, nobody pays without getting, or gets twice.</summary>
public sealed class KillTests : IDisposable
{
    private readonly WatchedDisk _disk = new();
    private readonly DirectoryInfo _copies = Directory.CreateTempSubdirectory("storylamp-killed-");
    private readonly StoryReader _reader;
    private int _copy;

    public KillTests() => _reader = new StoryReader(publish: game => ProbeBook.Publish(game), disk: _disk);

    public void Dispose()
    {
        _reader.Dispose();
        _copies.Delete(recursive: true);
    }

    [AvaloniaTheory]
    [InlineData("choice", "50 diamonds, 1 keys, chapter 1, has ", "35 diamonds, 1 keys, chapter 1, has c_dear, counted c_dear")]
    [InlineData("outfit", "50 diamonds, 1 keys, chapter 1, has ", "33 diamonds, 1 keys, chapter 1, has of2_silk, counted of2_silk")]
    [InlineData("reward", "50 diamonds, 1 keys, chapter 1, has ", "53 diamonds, 1 keys, chapter 1, has gift")]
    [InlineData("end", "50 diamonds, 1 keys, chapter 1, has ", "52 diamonds, 1 keys, chapter 2, has ")]
    [InlineData("key", "50 diamonds, 1 keys, chapter 2, has ", "50 diamonds, 0 keys, chapter 2, has 2")]
    public void What_is_paid_and_what_is_got_for_it_are_saved_as_one(string what, string before, string after)
    {
        _reader.SetWallet(50, keys: 1);
        var change = Prepare(what);
        var states = new List<string>();
        // Added only after Prepare, so that the saves made on the way to the scene add no states
        // of their own.
        _disk.Stepping += Look;
        change();
        // The last line may still be on its way to the disk, on another thread.
        lock (_disk)
        {
            _disk.Stepping -= Look;
            // A last look once the change is through, since the event may have come before the
            // final write was complete.
            Look();
        }
        // A half-saved change, such as 35 diamonds without c_dear, would be a third line here and
        // fail the test.
        Assert.Equal([before, after], states.Distinct());

        void Look() => states.Add(StateAfterKill());
    }

    private Action Prepare(string what)
    {
        if (what != "key")
            _reader.Open(ProbeBook.Id);
        switch (what)
        {
            case "choice":
                _reader.GoTo("premium_choice");
                return () => _reader.Choose(0);
            case "outfit":
                _reader.GoTo("closet");
                return () => _reader.PutOn("of2_silk");
            case "reward":
                return () => _reader.GoTo("things").ReadUntil(shown => shown == "Mira: Enough.");
            case "end":
                return () => _reader.ReadToEnd();
            default:
                _reader.Open(ProbeBook.Id).ReadToEnd().Leave();
                // Reading chapter 1 to its end has earned diamonds, as the "end" case shows, so
                // the wallet is set again to make the key the only thing that changes.
                _reader.SetWallet(50, keys: 1);
                return () => _reader.RequestToPlay(ProbeBook.Id);
        }
    }

    /// <summary>Starts another game on a copy of what is on the disk now.</summary>
    private string StateAfterKill()
    {
        // A new number for each look keeps the copies apart; File.Copy would throw if a file were
        // already there.
        var data = Path.Combine(_copies.FullName, $"{++_copy}");
        foreach (var file in Directory.GetFiles(_reader.Game.Data, "*", SearchOption.AllDirectories).Where(IsRecord))
        {
            var copy = Path.Combine(data, Path.GetRelativePath(_reader.Game.Data, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        using var game = new TestGame(data);
        var wallet = game.Host.Files.GetFromFileOrNull<PlayerMonetaryDataVO>(Path.Combine(game.Host.PlayerFolder, "pm"))!;
        // A player without saved progress in the book counts as being in chapter 1.
        var chapter = BookProgressUtility.GetChapterProgressFor(game.Facade, ProbeBook.Id)?.chapterNumber ?? 1;
        var bought = BookProgressUtility.GetPremiumContentDataFor(game.Facade, ProbeBook.Id) ?? new PremiumContentSaveDataVO();
        string[] all = [.. bought.boughtPremiumChoices, .. bought.boughtPremiumOutfits, .. bought.receivedRandomRewards, .. bought.boughtChapters.Select(number => $"{number}")];
        var player = game.Host.Files.GetFromFileOrNull<PlayerPlaythroughProgressVO>(Path.Combine(game.Host.PlayerFolder, "plthr"));
        string[] counted = [.. player?.achievements.selectedPremiumChoices ?? [], .. player?.achievements.selectedPremiumOutfits ?? []];
        // The "counted" part appears only if an achievement list has an entry, which is why the
        // gift, chapter and key cases expect none.
        return $"{wallet.diamonds} diamonds, {wallet.keys} keys, chapter {chapter}, has {string.Join(' ', all)}"
            + (counted.Length == 0 ? "" : ", counted " + string.Join(' ', counted));
    }

    /// <summary>
    /// Takes files at any depth under the player's folder, but only those directly in the data
    /// folder itself.
    /// </summary>
    private bool IsRecord(string file) =>
        file.StartsWith(_reader.Game.Host.PlayerFolder, StringComparison.Ordinal) || Path.GetDirectoryName(file) == _reader.Game.Data;
}
