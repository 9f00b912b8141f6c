/*
 * Checks how StorageFileProxy loads and saves a record, with the small record Purse and its
 * PurseProxy. The proxy loads in its constructor, so making a second one plays the part of a
 * restart. Other tests put a text at FilePath first and then make the proxy, to see what it makes
 * of old, damaged or incomplete files.
 */
namespace Storylamp.Game.Tests.Core;

public sealed class StorageFileProxyTests : IDisposable
{
    private readonly TestGame _game = new();

    /// <summary>
    /// Has to name the same place as _savePath in PurseProxy; otherwise the prepared texts would go
    /// unread and the tests would meet the defaults.
    /// </summary>
    private string FilePath => Path.Combine(_game.Host.PlayerFolder, "things", "purse");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_record_is_found_again_after_a_restart()
    {
        var purse = new PurseProxy(_game.Facade);
        purse.proxyData.coins = 12;
        purse.proxyData.AddSecret("blue");
        purse.Save();

        var again = new PurseProxy(_game.Facade).proxyData;
        Assert.Equal((12, "blue"), (again.coins, again.Secret));
        // The name of a field must not be found in the file, which shows that records are encoded
        // when saved.
        Assert.DoesNotContain("coins", File.ReadAllText(FilePath));
    }

    [Theory]
    [InlineData("""{"coins":5}""", 5, 3)]
    [InlineData("""{"coins":5,"keys":null,"gone":[1]}""", 5, 3)]
    [InlineData("eyJrZXlzIjo4fQ==", 1, 8)]
    public void Plain_and_encoded_files_are_read_and_missing_fields_keep_their_defaults(string text, int coins, int keys)
    {
        // Nothing has been saved yet, and WriteAllText doesn't create folders.
        Directory.CreateDirectory(Path.GetDirectoryName(FilePath)!);
        File.WriteAllText(FilePath, text);

        var record = new PurseProxy(_game.Facade).proxyData;
        // An explicit null counts like a missing field: keys stays 3 in the second case, although
        // its type allows null. The unknown field "gone" is skipped without a line in the log.
        Assert.Equal((coins, keys), (record.coins, record.keys));
        Assert.Empty(_game.Log);
    }

    [Fact]
    public void Entries_that_are_missing_are_left_out_where_none_may_be()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(FilePath)!);
        File.WriteAllText(FilePath, """{"owners":[null,"Mira",null],"colours":[null,"blue"],"marks":[null,"x"]}""");

        var record = new PurseProxy(_game.Facade).proxyData;
        Assert.Equal(["Mira"], record.owners);
        Assert.Equal(["blue"], record.colours);
        // The element type decides: marks is declared with string? and keeps its null, while
        // owners and colours lose theirs. The next line shows the same for an array that is itself
        // the whole text.
        Assert.Equal(2, record.marks.Length);
        Assert.Equal(7, Assert.Single(Engine.Records.RecordJson.Read<Purse[]>("""[null,{"coins":7}]""")!).coins);
    }

    [Fact]
    public void An_unreadable_record_is_kept_aside_and_its_contents_are_not_logged()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(FilePath)!);
        File.WriteAllText(FilePath, """{"coins":"token-4711""");

        var purse = new PurseProxy(_game.Facade);
        // Saving puts a new record in place of the broken one, so the copy with ".bad" must
        // outlast it.
        purse.Save();
        Assert.Equal(1, purse.proxyData.coins);
        Assert.Contains("token-4711", File.ReadAllText(FilePath + ".bad"));
        Assert.Contains("Error [Storage]", Assert.Single(_game.Log));
        Assert.DoesNotContain("4711", _game.Log[0]);
    }

    [Fact]
    public void A_save_that_breaks_off_leaves_the_old_record_whole()
    {
        var purse = new PurseProxy(_game.Facade);
        purse.proxyData.coins = 40;
        purse.Save();
        // Plays a save that was cut off while it wrote its temporary file; loading has to pass it
        // over.
        File.WriteAllText(FilePath + ".tmp", "half a rec");

        Assert.Equal(40, new PurseProxy(_game.Facade).proxyData.coins);
    }

    public sealed class Purse
    {
        public int coins = 1;
        public int? keys = 3;
        public List<string> owners = [];
        public string[] colours = [];
        public string?[] marks = [];

        /// <summary>
        /// The attribute has the private field stored; the first test finds "blue" again through
        /// it.
        /// </summary>
        [Storylamp.Engine.Records.RecordField]
        private string _secret = "";

        public string Secret => _secret;

        public void AddSecret(string secret) => _secret += secret;
    }

    public sealed class PurseProxy : StorageFileProxy<Purse>
    {
        public PurseProxy(IFacade facade)
            : base(nameof(PurseProxy), facade)
        {
            LoadOrReset();
        }

        protected override string _savePath => GetPath("things", "purse");

        protected override Purse GetDefault() => new();
    }
}
