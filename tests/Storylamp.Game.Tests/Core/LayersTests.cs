/*
 * Reads the game's source files as text and reports each file that uses a folder it may not know.
 * The theories hold the rules as data: the first lists what a folder may know, the others what it
 * must not, each with the names of files that are excepted. UsedIn finds the folders a file refers
 * to, from its using lines and its calls of generated accessors, and each breach goes to
 * Rules.Hold as a sentence. Folders is filled once from all source files and must be there before
 * UsedIn can tell where the type behind an accessor stands.
 */
using System.Text.RegularExpressions;

namespace Storylamp.Game.Tests.Core;

/// <summary>Which folder of the game may know which.</summary>
public sealed partial class LayersTests
{
    /// <summary>Where each type stands; it has a file of its own name.</summary>
    private static readonly Dictionary<string, string> Folders = SourceFiles.In("")
        .GroupBy(NameOf).ToDictionary(files => files.Key, files => SourceFiles.FolderOf(files.First()));

    /// <param name="folder">The folder.</param>
    /// <param name="known">The others that it may know.</param>
    /// <param name="exceptions">Files that know more. None may join them.</param>
    [Theory]
    [InlineData("Core", "", "StorageFileProxy")]
    [InlineData("Server", "Core")]
    [InlineData("Content", "Core Server")]
    [InlineData("Localization", "Core Content", "LocalizationHelperProxy")]
    [InlineData("Ui", "Core Localization", "CommonLoadingWindowMediator CustomMessageWindowMediator Price")]
    public void What_everything_stands_on_knows_nothing_of_what_is_above_it(string folder, string known, string exceptions = "") =>
        Rules.Hold(
            from file in SourceFiles.In(folder)
            where !exceptions.Split(' ').Contains(NameOf(file))
            from used in UsedIn(file).Except([folder, .. known.Split(' ')])
            select $"{NameOf(file)} uses {used}, but {folder} may know only: {known}. Let {used} hear a notification, or join something.");

    /// <param name="folder">The folder.</param>
    /// <param name="strangers">The others that it must not know.</param>
    /// <param name="exceptions">Files that know them. None may join them.</param>
    [Theory]
    [InlineData("Economy", "LiveOps", """
        DiscountsProxy PurchasedItemsAnimation ShopCards TopMenuPanelMediator UIBookPassButtonMediator UIShopWindowMediator
        """)]
    [InlineData("Sync", "LiveOps", "GameStateProxy PlayerPlaythroughProgressVO SaveProgressPanelMediator")]
    [InlineData("Books", "LiveOps", "LoadedLobbyBooksProxy")]
    [InlineData("Operator", "LiveOps", "CheckSettingsCommand")]
    [InlineData("Lobby", "LiveOps", """
        AfterShowingStepsProxy BookListScreenFiller BookPreviewMediator BookSavings CouponWindows CoverTags ExclusivePriceTag
        LobbyLoading LobbyWindowMediator LobbyWindows MoreBooksInSeriesMediator NavigationBarMediator OnLobbyBookPressedCommand
        PlayBookButtonEnablerBehavior TryPlayingBookCommand UIExclusiveCollectionPopupMediator UILobbyBooksGroupWindowMediator
        UnloadLobbyCommand
        """)]
    [InlineData("Story", "LiveOps", """
        ChapterUnlock CheckBookCompletionProgressCommand EndChapterCommand FadeToBlackAtTheEndOfTheStoryCommand
        InitializeLoadedChapterCommand LoadChapterContentsCommand OnHaircutChosenCommand OnOutfitChosenCommand
        SelectChoiceAndContinueCommand StoryWindows UnloadStoryCommand UnlockAndPlayChapterCommand WriteCompletedChapterProgressCommand
        """)]
    [InlineData("StoryView", "LiveOps", "LookClosetWindowMediator StoryMenuHidingMediator StoryTopBar StoryTopMenuPanelMediator")]
    [InlineData("Platform", "LiveOps Ads StoryView")]
    [InlineData("", "Startup", "DeveloperTools")]
    public void What_is_sold_and_shown_for_a_time_knows_the_game_and_not_the_other_way_round(
        string folder, string strangers, string exceptions = "") =>
        HoldApart(folder, strangers, exceptions);

    /// <param name="folder">The folder.</param>
    /// <param name="strangers">Those after it in the order of the architecture.</param>
    /// <param name="exceptions">Files that know them. None may join them.</param>
    [Theory]
    [InlineData("Operator", "Books Economy Lobby Story StoryView Ads", "BroadcastsProxy CheckSettingsCommand RemoteConfigControllerMediator")]
    [InlineData("Sync", "Books Economy Lobby Story StoryView Ads", """
        BookRecords GameReload GameStateProxy PersonalData PlayerPlaythroughProgressProxy ProgressComparison
        SaveProgressPanelMediator StateUIHolder SynchronizeGameProgressProxy
        """)]
    [InlineData("Platform", "Books Economy Lobby Story", """
        InitializeServicesCommand OnQeltServicesInitializedCommand PurchasesRows QeltController
        ResetUserProgressGDPRCommand SettingsWindowMediator SimulatedAdView SimulatedBank SimulatedBannerView
        StoreAnswers StoreBridge
        """)]
    [InlineData("Books", "Lobby Story StoryView Ads", """
        BookProgressCurrentChapterVO BookProgressUtility BooksListProxy CurrentChapterCustomStateProxy
        CurrentChapterCustomStateVO IdReplacement LoadBookCoversCommand LoadedLobbyBooksProxy LobbyBookDataVO
        LobbyBookListProxy LobbyBookListVO LobbyBooksSorter LobbyCovers LobbyGroupIconsProxy LobbyGroups
        OutfitOrder PlayerOverallDataProxy PlayerOverallDataVO PremiumContentSaveDataProxy PremiumContentSaveDataVO
        StoryStateJsonDataVO
        """)]
    [InlineData("Economy", "Lobby Story StoryView Ads", """
        BookPassProxy BookPassesStorageProxy DiscountsProxy ItemsResultMediator PaySubscriberCommand
        PremiumSubscriptionProxy PurchaseMultiplierProxy RewardAnimationMediator SubscriptionInLobby
        TopMenuPanelMediator TopUpsProxy UIBookPassButtonMediator UIGoldenPassOfferPopupMediator
        UIPurchaseCompletedGoldenPassPopupMediator UIRewardAnimationWindowMediator UIShopWindowMediator
        UISubscriptionWidgetMediator
        """)]
    [InlineData("Lobby", "Ads", "LobbyWindowMediator")]
    [InlineData("Story", "Ads", """
        ChapterStart EndChapterCommand FadeToBlackAtTheEndOfTheStoryCommand LoadChapterContentsCommand
        ParseNextCmdAndContinueCommand RandomRewardCommand UnloadStoryCommand
        """)]
    [InlineData("StoryView", "Ads", """
        StoryMenuHidingMediator StoryTopBar StoryTopMenuPanelMediator UIEndChapterScreenMediator
        """)]
    public void Each_folder_knows_those_before_it(string folder, string strangers, string exceptions) =>
        HoldApart(folder, strangers, exceptions);

    /// <summary>
    /// The tools' own folder and Startup are passed over; elsewhere the end of the file's name
    /// decides. A file WalletDebugPanel.cs may use DevTools, a file WalletPanel.cis reported, so
    /// renaming such a file can make this test fail.
    /// </summary>
    [Fact]
    public void Only_what_developers_see_knows_their_tools() =>
        Rules.Hold(
            from file in SourceFiles.In("")
            where SourceFiles.FolderOf(file) is not ("DevTools" or "Startup") && UsedIn(file).Contains("DevTools")
            where !NameOf(file).EndsWith("DebugPanel") && !NameOf(file).EndsWith("LaunchRow")
            select $"{NameOf(file)} uses DevTools, which only a DebugPanel or a LaunchRow may know.");

    /// <summary>
    /// Shared by the two theories that forbid folders. The exceptions are split at any white space,
    /// because they are written over several lines and a split at spaces would leave names joined
    /// by a line break. The file's own folder is taken out for the rule whose folder is "": that
    /// goes through all files, and those in Startup may of course name Startup. Intersect gives
    /// each folder once, so a file with five uses of LiveOps makes one sentence.
    /// </summary>
    private static void HoldApart(string folder, string strangers, string exceptions) =>
        Rules.Hold(
            from file in SourceFiles.In(folder)
            where !exceptions.Split((char[]?)null).Contains(NameOf(file))
            from used in UsedIn(file).Intersect(strangers.Split(' ')).Except([SourceFiles.FolderOf(file)])
            select $"{NameOf(file)} uses {used}, which it must not know. Let {used} hear a notification, or join something.");

    /// <summary>
    /// Cuts at the first dot, so Price.cs gives "Price", and a class spread over Shop.cs and
    /// Shop.Rows.cs gives "Shop" for both. That is why Folders groups by this name before it makes
    /// its dictionary, and why one entry in a list of exceptions covers all files of a class.
    /// </summary>
    private static string NameOf(string file) => Path.GetFileName(file).Split('.')[0];

    /// <summary>
    /// Gives each folder once, and may include the file's own, which the callers have to leave out.
    /// A file with "using Storylamp.Game.Economy;" and a call of GetBroadcastsProxy() gives Economy
    /// and Operator, the folder where BroadcastsProxy stands.
    /// </summary>
    private static IEnumerable<string> UsedIn(string file)
    {
        // Comments go first, so that an accessor call mentioned in one doesn't count as a use. The
        // cut runs from the two slashes to the end of the line, wherever they stand.
        var text = Comment().Replace(File.ReadAllText(file), "");
        // The accessor pattern also meets ordinary calls: GetHashCode() gives "HashCode", which is
        // no type with a file here. Such names count as Core, a folder that no rule forbids, so
        // they raise no false alarm. Adding Core to a list of strangers would change that.
        return Using().Matches(text).Select(match => match.Groups[1].Value)
            .Concat(Accessor().Matches(text).Select(match => Folders.GetValueOrDefault(match.Groups[1].Value, "Core")))
            .Distinct();
    }

    /// <summary>
    /// The dot doesn't match a line feed, so the code on the next line stays.
    /// </summary>
    [GeneratedRegex(@"//.*")]
    private static partial Regex Comment();

    /// <summary>
    /// Takes the first name after Storylamp.Game: "using Storylamp.Game.Books.Covers;" would give
    /// "Books", and so would a "using static" of a type in Books. A plain "using Storylamp.Game;"
    /// has no such name and doesn't match. Multiline lets the pattern begin at each line, where it
    /// would otherwise fit the start of the file alone.
    /// </summary>
    [GeneratedRegex(@"^using (?:static )?Storylamp\.Game\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Using();

    /// <summary>The generated ways to a proxy or mediator need no using.</summary>
    [GeneratedRegex(@"\.(?:Get|Find)(\w+)\(\)")]
    private static partial Regex Accessor();
}
