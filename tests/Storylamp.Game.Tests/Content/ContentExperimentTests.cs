/*
 * Checks how remote experiments swap bundles for a chapter: one kind replaces outfits and
 * haircuts, the other the story. StartWith builds a game in English with one remote setting, and
 * the test publishes the replacement bundles that are meant to exist. ABTestAssetManagementProxy
 * then returns the names to load, which are compared together with the number of bundle errors in
 * the log. An experiment that does not fit, or whose bundle is missing, leaves the usual content
 * in place.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Content;

public sealed class ContentExperimentTests
{
    /// <summary>
    /// coat is also the beginning of coat_long, so a comparison by prefix would replace the wrong
    /// look as well.
    /// </summary>
    private const string Normal = "ml/book1/outfits/coat.hd ml/book1/outfits/coat_long.hd ml/book1/haircuts/bob.hd";

    [Theory]
    [InlineData("[]", Normal, 0)]
    [InlineData("""[{"chapterID":"ml1","language":"es","bundlesName":["x/coat_abtest.hd"]}]""", Normal, 0)]
    [InlineData("""[{"chapterID":"ml1_ch1","language":"en","bundlesName":["x/coat_abtest.hd"]}]""", Normal, 0)]
    [InlineData("""[{"chapterID":"ml1","language":"en","bundlesName":["x/bob_abtest.hd"]}]""", Normal, 1)]
    [InlineData("""[{"chapterID":"ml1","language":"en","bundlesName":["x/coat_abtest.hd","y/coat_abtest.hd"]}]""",
        "x/coat_abtest.hd ml/book1/outfits/coat_long.hd ml/book1/haircuts/bob.hd", 1)]
    public void An_experiment_takes_the_place_of_exactly_the_look_it_names(string remote, string expected, int errors)
    {
        using var game = StartWith("ink_outfits_and_hairs", remote);
        // No bob_abtest.hd is published, so the case that names it keeps the normal haircut and
        // logs an error.
        game.Publish("x/coat_abtest.hd", ("a.json", ""));
        game.Publish("y/coat_abtest.hd", ("a.json", ""));
        var chapter = new ChapterManifest { bookId = "ml", bookInSeries = 1, outfits = ["coat", "coat_long"], haircuts = ["bob"] };

        var (outfits, haircuts) = game.Run(() => new ABTestAssetManagementProxy(game.Facade).GetOutfitsAndHaircutsBundles(chapter));
        // Looks are matched by the book, ml1, and by language: es or ml1_ch1 changes nothing. When
        // two bundles claim coat, the first one is taken and the clash costs one error.
        Assert.Equal(expected, string.Join(' ', outfits.Concat(haircuts)));
        Assert.Equal(errors, game.Log.Count(line => line.StartsWith("Error [Bundles]", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData("[]", "usual", 0)]
    [InlineData("""[{"chapterID":"ml1_ch2","language":"es","bundleName":"x/other"}]""", "usual", 0)]
    [InlineData("""[{"chapterID":"ml1","language":"en","bundleName":"x/other"}]""", "usual", 0)]
    [InlineData("""[{"chapterID":"ml1_ch2","language":"en","bundleName":"x/other"}]""", "x/other", 0)]
    [InlineData("""[{"chapterID":"ml1_ch2","language":"en","bundleName":"x/missing"}]""", "usual", 1)]
    public void An_experiment_tells_another_story_in_exactly_the_chapter_it_names(string remote, string expected, int errors)
    {
        using var game = StartWith("ink_chapter_dialogs", remote);
        // x/missing is left unpublished, so that case falls back to the usual story with one
        // error.
        game.Publish("x/other", ("a.json", ""));
        var chapter = new ChapterManifest { bookId = "ml", bookInSeries = 1, chapterNumber = 2 };

        // Stories are matched by book and chapter together: ml, 1 and chapter 2 give ml1_ch2, and
        // ml1 alone does not fit. The second argument is the answer when no experiment applies.
        Assert.Equal(expected, game.Run(() => new ABTestAssetManagementProxy(game.Facade).GetStoryBundle(chapter, "usual")));
        Assert.Equal(errors, game.Log.Count(line => line.StartsWith("Error [Bundles]", StringComparison.Ordinal)));
    }

    private static TestGame StartWith(string remoteKey, string value)
    {
        // The game is handed to the caller, who has to dispose it.
        var game = new TestGame().ConnectServer().WithEconomy((remoteKey, value));
        var facade = game.Facade;
        facade.RegisterProxy(new LoadingProgressTrackerProxy(facade));
        facade.RegisterProxy(new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Prod, game.Data));
        // English makes en the current language, so entries for es are passed over.
        facade.RegisterProxy(new LocalizationProxy(facade, SystemLanguage.English));
        return game;
    }
}
