/*
 * Packs small bundles in memory with BundleFile.Pack and checks two things built on them: how
 * Bundle finds and converts assets, and how BundleCache keeps files on disk under a name and the
 * hash of their bytes. The cache tests work in temporary folders and call Clear at the end.
 */
using SkiaSharp;
using Storylamp.Engine.Bundles;

namespace Storylamp.Engine.Tests.Bundles;

public sealed class BundleTests
{
    [Fact]
    public void Assets_keep_their_order_and_are_found_with_and_without_their_ending()
    {
        var bundle = Open(("book_list.json", "{}"u8.ToArray()), ("ml_book1_manifest_1.json", "x"u8.ToArray()), ("fr.json", "y"u8.ToArray()));

        Assert.Equal(["book_list.json", "ml_book1_manifest_1.json", "fr.json"], bundle.AssetNames);
        Assert.Equal("x", bundle.Load<string>("ml_book1_manifest_1"));
        Assert.Equal("y", bundle.Load<string>("fr.json"));
        // The beginning of a name is not enough to find an asset.
        Assert.False(bundle.Has("book"));
    }

    [Fact]
    public void A_record_holds_the_pictures_of_its_bundle()
    {
        var bundle = Open(("body.json", """{"body":"body","faces":["body"]}"""u8.ToArray()), ("body.png", Picture(30, 20)));
        // Both assets are called body without their ending, and the type asked for leads to the
        // JSON. Names inside it become sprites, the same name giving the same object.
        var record = bundle.Load<Person>("body")!;

        Assert.Equal((30, 20), (record.body!.Size.Width, record.body.Size.Height));
        Assert.Same(record.body, Assert.Single(record.faces));
        Assert.Null(bundle.Load<Sprite>("body.json"));
    }

    [Fact]
    public void A_picture_that_can_no_longer_be_read_stops_nothing()
    {
        var file = BundleFile.Pack([("moon.later.png", Picture(30, 20))]);
        var moon = Bundle.Open("test", file).Load<Sprite>("moon.later")!;
        Assert.False(moon.IsDecoded);

        // Wipes the packed bytes between Load and Decode. Decode must come through without an
        // exception and still count as done.
        Array.Clear(file);
        moon.Decode();
        Assert.True(moon.IsDecoded);
    }

    [Fact]
    public void A_damaged_file_counts_as_absent_and_is_never_stored()
    {
        var folder = Directory.CreateTempSubdirectory("bundles-").FullName;
        var cache = new BundleCache(folder);
        var file = BundleFile.Pack([("a", [1])]);
        var hash = BundleFile.Hash(file);
        // One byte more than was hashed, so the file must be refused.
        Assert.Throws<InvalidDataException>(() => cache.Store("../x", hash, [.. file, 0]));

        cache.Store("../x", hash, file);
        // Closed before the file is overwritten below, as an open handle can block that.
        using (var found = cache.Open("../x", hash)!)
            Assert.Equal(file.Length, found.Length);
        // Finding the file inside the folder shows that the dots in the name did not lead out of
        // it.
        var stored = Assert.Single(Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
        File.WriteAllBytes(stored, [.. file.Take(9)]);
        Assert.Null(cache.Open("../x", hash));
        Assert.Empty(cache.Versions("../x"));
        Assert.True(cache.Clear());
    }

    [Fact]
    public void A_new_version_takes_the_place_of_the_old_one()
    {
        var cache = new BundleCache(Directory.CreateTempSubdirectory("bundles-").FullName);
        // Same name, other bytes, hence another hash: the second Store must drop the first
        // version.
        foreach (var content in (byte[])[1, 2])
        {
            var file = BundleFile.Pack([("a", [content])]);
            cache.Store("a", BundleFile.Hash(file), file);
        }
        Assert.Equal(BundleFile.Hash(BundleFile.Pack([("a", [2])])), Assert.Single(cache.Versions("a")));
        Assert.True(cache.Clear());
    }

    private static Bundle Open(params (string, byte[])[] assets) => Bundle.Open("test", BundleFile.Pack(assets));

    private static byte[] Picture(int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    public sealed class Person
    {
        public Sprite? body = null;
        public Sprite[] faces = [];
    }
}
