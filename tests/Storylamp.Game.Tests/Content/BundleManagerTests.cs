/*
 * Checks how RuntimeAssetManagementHelperProxy finds, downloads, caches and opens bundles, with a
 * server that the tests can slow down, break or take offline. Publish puts a bundle on the server,
 * Run drives the game loop until the asynchronous call is done, and entries in Faults spoil the
 * answers. Manager makes another proxy over the same game, which knows only what earlier ones left
 * in the cache, much as after a restart. The later tests damage the published files themselves or
 * read them as content that came with the program.
 */
using Storylamp.Backend.Settings;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Server;

namespace Storylamp.Game.Tests.Content;

public sealed class BundleManagerTests : IDisposable
{
    private readonly TestGame _game = new TestGame().ConnectServer();
    private readonly RuntimeAssetManagementHelperProxy _bundles;

    public BundleManagerTests()
    {
        _game.Facade.RegisterProxy(new LoadingProgressTrackerProxy(_game.Facade));
        _bundles = Manager();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_bundle_is_downloaded_once_and_then_comes_from_the_cache()
    {
        _game.Publish("ml/names", ("names.json", "first"));
        Assert.NotEqual(0u, _game.Run(() => _bundles.EnsureLatestVersion("ml/names")).DownloadedBytes);

        // This manager has loaded nothing itself, so zero bytes and the text below can only come
        // from what the first one stored.
        var again = Manager();
        Assert.Equal(0u, _game.Run(() => again.EnsureLatestVersion("ml/names")).DownloadedBytes);
        Assert.Equal("first", again.GetAssetBundleOrNull("ml/names")!.Load<string>("names"));
    }

    [Fact]
    public void A_new_version_arrives_as_soon_as_the_old_one_is_let_go()
    {
        _game.Publish("a", ("a.json", "old"));
        var old = _game.Run(() => _bundles.LoadAndReturnBundle("a"))!;
        _game.Publish("a", ("a.json", "new"));

        // While the old bundle is open the same object is handed out, although a newer edition is
        // already published.
        Assert.Same(old, _game.Run(() => _bundles.LoadAndReturnBundle("a")));
        // Disposing the reader lets go of the bundle it was made for, and the next load is then
        // free to open the new edition.
        new AssetBundleReader(old).Dispose();
        Assert.Equal("new", _game.Run(() => _bundles.LoadAndReturnBundle("a"))!.Load<string>("a"));
    }

    [Fact]
    public void A_bundle_that_is_not_published_is_an_error_unless_it_may_be_missing()
    {
        _game.Publish("a", ("a.json", "text"));
        // With true, a bundle that is not published becomes null at its own place in the result,
        // and the ones after it are still loaded.
        var found = _game.Run(() => _bundles.LoadAndReturnBundles(true, "b", "a"));
        Assert.Equal([null, "a"], found.Select(bundle => bundle?.Name));

        var failure = Assert.Throws<BundleNotFoundException>(() => _game.Run(() => _bundles.LoadAndReturnBundle("b")));
        Assert.Equal("Non existing asset bundle: b", failure.Message);
        Assert.Contains("Error [Bundles] Bundle b does not exist on server", _game.Log);
    }

    [Fact]
    public void The_31st_bundle_waits_until_the_first_thirty_are_done()
    {
        // The names run from bundle00 to bundle30, so the last one is the 31st.
        var names = Enumerable.Range(0, 31).Select(i => $"bundle{i:D2}").ToList();
        names.ForEach(name => _game.Publish(name, ("a.json", name)));
        var holdBack = new TaskCompletionSource();
        var arrived = new List<string>();
        _game.Host.Loop.Start(() => _bundles.EnsureLatestVersions(names, name =>
        {
            arrived.Add(name);
            // A bundle counts as done only when the task returned here has ended, so bundle07
            // keeps the first thirty open after it has arrived.
            return name == "bundle07" ? holdBack.Task : Task.CompletedTask;
        }));

        _game.RunUntil(() => arrived.Count == 30);
        // A whole second passes with 29 of the thirty finished. If each finished bundle made room
        // for another, bundle30 would turn up in this time.
        _game.RunFor(1);
        Assert.DoesNotContain("bundle30", arrived);
        holdBack.SetResult();
        _game.RunUntil(() => arrived.Contains("bundle30"));
    }

    [Fact]
    public void A_download_that_fails_is_told_at_once_and_the_others_arrive_all_the_same()
    {
        foreach (var name in (string[])["slow", "bad"])
            _game.Publish(name, ("a.json", name));
        _game.Server.Faults.Add(new FaultSettings { Method = "slow", DelaySeconds = 10 });
        _game.Server.Faults.Add(new FaultSettings { Method = "bad", Status = 404 });
        // The limit of 2 seconds is well below the delay of 10, so the error must come through
        // while the slow download is still running.
        Assert.Throws<WebRequestException>(() => _game.Run(() => _bundles.EnsureLatestVersions(["slow", "bad"]), withinSeconds: 2));
        // Twelve seconds outlast the delay of 10, which gives the slow bundle time to arrive after
        // the call has already failed.
        _game.RunFor(12);
        Assert.NotNull(_bundles.GetAssetBundleOrNull("slow"));
    }

    [Fact]
    public void Without_the_server_the_last_known_version_can_still_be_read()
    {
        _game.Publish("a", ("a.json", "text"));
        _game.Run(() => _bundles.EnsureLatestVersion("a"));
        _game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });

        var offline = Manager();
        Assert.Equal("text", _game.Run(() => offline.LoadLastCachedVersionOrNull("a"))!.Load<string>("a"));
        Assert.Null(_game.Run(() => offline.LoadLastCachedVersionOrNull("never seen")));
        // Neither the missing connection nor a bundle that was never cached is logged on this
        // path; the caller learns of it only by the null.
        Assert.Empty(_game.Log);
    }

    [Fact]
    public void While_no_server_answers_what_was_loaded_before_opens_if_it_is_all_there()
    {
        _game.Publish("a", ("a.json", "text"));
        _game.Run(() => _bundles.EnsureLatestVersion("a"));
        _game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });

        var offline = Manager();
        // One bundle that is not in the cache fails the whole list, yet the next line shows that
        // the other can still be opened by itself.
        Assert.ThrowsAny<Exception>(() => _game.Run(() => offline.EnsureLatestVersions(["a", "never seen"])));
        Assert.Equal("text", _game.Run(() => offline.LoadAndReturnBundle("a"))!.Load<string>("a"));
        Assert.Equal(["a", null], _game.Run(() => offline.LoadAndReturnBundles(true, "a", "never seen")).Select(bundle => bundle?.Name));
        // Offline, a bundle is given as published if it is in the cache.
        Assert.Equal([true, false], _game.Run(() => offline.GetBundlesData(["a", "never seen"])).bundleList.Select(bundle => bundle.isPublished));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_edition_that_was_half_copied_to_the_server_keeps_nobody_from_the_one_before(bool isMissing)
    {
        var file = Path.Combine(PublishedContent.FolderOf(_game), "a");
        _game.Publish("a", ("a.json", "old"));
        _game.Run(() => _bundles.EnsureLatestVersion("a"));
        var old = File.ReadAllBytes(file);
        _game.Publish("a", ("a.json", "new"));
        var whole = File.ReadAllBytes(file);
        // The server's list already names the new edition here, while the file is either gone or
        // still holds the old bytes.
        if (isMissing)
            File.Delete(file);
        else
            File.WriteAllBytes(file, old);

        // Both rounds use a new manager, so the old edition has to come from the cache, and within
        // 2 seconds instead of after long retries.
        for (var i = 0; i < 2; i++)
            Assert.Equal("old", _game.Run(() => Manager().LoadAndReturnBundle("a"), withinSeconds: 2)!.Load<string>("a"));
        // One error for two rounds: the broken file is reported once and not at each request.
        Assert.Contains(file, Assert.Single(_game.Log, line => line.StartsWith("Error", StringComparison.Ordinal)));
        File.WriteAllBytes(file, whole);
        // Putting the whole file back is enough; the bundle need not be published again.
        Assert.Equal("new", _game.Run(() => Manager().LoadAndReturnBundle("a"))!.Load<string>("a"));
    }

    [Fact]
    public void A_list_that_is_cut_off_while_the_server_runs_does_not_count()
    {
        var list = Path.Combine(PublishedContent.FolderOf(_game), "bundleshashmap");
        _game.Publish("a", ("a.json", "text"));
        // The list is read once while it is whole, which gives the server a good one to keep using
        // after the damage.
        _game.Run(() => _bundles.GetBundlesData(["a"]));
        // Cutting off the last five characters leaves a list like one that is still being written.
        File.WriteAllText(list, File.ReadAllText(list)[..^5]);
        Assert.Equal("text", _game.Run(() => _bundles.LoadAndReturnBundle("a"))!.Load<string>("a"));
        Assert.Contains(list, Assert.Single(_game.Log));
    }

    [Fact]
    public void What_came_with_the_program_needs_no_download()
    {
        _game.Publish("a", ("a.json", "text"));
        var shipped = new RuntimeAssetManagementHelperProxy(_game.Facade, AssetBundleEnvironment.Prod, PublishedContent.FolderOf(_game));
        Assert.Equal(0u, _game.Run(() => shipped.EnsureLatestVersion("a")).DownloadedBytes);
        // A shipped bundle is read where it lies and gets no copy in the cache.
        Assert.Empty(shipped.Cache.Versions("a"));

        var local = new RuntimeAssetManagementHelperProxy(_game.Facade, AssetBundleEnvironment.Local, PublishedContent.FolderOf(_game));
        _game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
        Assert.Equal("text", _game.Run(() => local.LoadAndReturnBundle("a"))!.Load<string>("a"));
        // With the Local environment a missing bundle is reported as not found, not as a failed
        // connection, even though the server is offline.
        Assert.Throws<BundleNotFoundException>(() => _game.Run(() => local.LoadAndReturnBundle("b")));
    }

    [Fact]
    public void The_list_of_shipped_bundles_is_read_line_by_line()
    {
        // The carriage return is dropped from the hash and the empty line is skipped silently. A
        // line needs exactly one colon: those with none or two are left out with a warning.
        var hashes = ShippedBundles.ParseHashMap("a/b:12\r\n\nno hash\nc:d:e\nf:34");
        Assert.Equal([("a/b", "12"), ("f", "34")], hashes.Select(pair => (pair.Key, pair.Value)));
        Assert.Equal(["Warning [Ovrix] Incorrect line: no hash", "Warning [Ovrix] Incorrect line: c:d:e"], _game.Log);
    }

    private RuntimeAssetManagementHelperProxy Manager() =>
        new(_game.Facade, AssetBundleEnvironment.Prod, shippedFolder: _game.Data);
}
