/*
 * Checks how a chapter starts, what it costs, and what is cleared away when the player goes home.
 * Tests that just need a running chapter call Open. Those that watch the request itself call
 * RequestToPlay and run the game on, looking at notifications, the wallet or the stage. Books,
 * keys and diamonds are set up first, because the request acts on the wallet as it finds it.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Story;

public sealed class ChapterStartTests : IDisposable
{
    private readonly StoryReader _reader = new(publish: game => ProbeBook.Publish(game));

    public void Dispose() => _reader.Dispose();

    [AvaloniaFact]
    public void The_first_chapter_is_free_and_the_second_costs_a_key_once()
    {
        // Must come before the request, since Heard is compared with the notifications named here.
        _reader.Game.Listen(NotEnoughResourceVO.NotEnoughResource);
        // With no keys at all the first chapter still opens, which shows that it is free.
        _reader.SetWallet(keys: 0);
        _reader.Open(ProbeBook.Id).ReadToEnd().Leave();

        _reader.RequestToPlay(ProbeBook.Id);
        _reader.Game.RunFor(1);
        Assert.Equal([NotEnoughResourceVO.NotEnoughResource], _reader.Game.Heard);
        Assert.True(_reader.Facade.GetCurrentGameStateProxy().IsLobby());

        _reader.SetWallet(keys: 2);
        // The first opening of chapter 2 takes one of the two keys. The second continues a chapter
        // already begun, so one key is left.
        _reader.Open(ProbeBook.Id).Leave();
        _reader.Open(ProbeBook.Id);
        Assert.Equal(1, _reader.Wallet.keys);
    }

    [AvaloniaFact]
    public void The_next_chapter_can_follow_at_once_and_a_second_tap_starts_nothing_more()
    {
        _reader.Open(ProbeBook.Id).ReadToEnd();
        _reader.RequestToPlay(ProbeBook.Id);
        // Sent while the first request is still under way; it must neither take another key nor
        // leave an error in the log.
        _reader.RequestToPlay(ProbeBook.Id);
        _reader.Game.RunUntil(() => _reader.Stage.LastShown == "[background] room");
        Assert.Equal(2, _reader.Facade.GetCurrentChapterManifestProxy().manifest.chapterNumber);
        Assert.Empty(_reader.Game.Log);
        Assert.Equal(1, _reader.Wallet.keys);
    }

    [AvaloniaFact]
    public void The_chapter_that_a_key_has_paid_opens_also_when_the_offer_before_it_fails()
    {
        _reader.Open(ProbeBook.Id).ReadToEnd();
        // This and the next steps prepare an offer of the golden pass before chapter 2: a fully
        // released book, a premium choice bought, a pass in the offer state and a product id.
        _reader.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(ProbeBook.Id)!.bookManifest.isFullyReleased = true;
        _reader.Facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumChoice("c_dear");
        _reader.Facade.GetBookPassesStorageProxy().AddPass(
            new BookPassStorageVO { type = BookPassStorageVO.Type.Gold, state = BookPassStorageVO.State.Offer, endDate = DateTime.MaxValue });
        _reader.Facade.GetGoldenPassProxy().proxyData.goldenPassSkuShortBook = "golden_pass";
        // Throws while the offer is being announced, in place of a shop that fails.
        new NotificationObserver(_reader.Facade, GoldenPassProxy.ShowGoldenPassOffer).onNotificationReceived +=
            _ => throw new InvalidOperationException("There is no such product.");

        _reader.SetWallet(keys: 1);
        _reader.Open(ProbeBook.Id);
        // The key is gone and chapter 2 is open all the same, while the failure appears in the log
        // exactly once.
        Assert.Equal((2, 0), (_reader.Facade.GetCurrentChapterManifestProxy().manifest.chapterNumber, _reader.Wallet.keys));
        Assert.Contains("There is no such product.", Assert.Single(_reader.Game.Log));
    }

    [AvaloniaFact]
    public void A_book_of_the_exclusive_collection_is_bought_first_and_played_then()
    {
        _reader.Game.Listen("OpenBookPreviewCommand", LoadChapterContentsCommand.LoadBookContents);
        _reader.SetWallet(45);
        _reader.RequestToPlay(ProbeBook.Exclusive);
        // Only the preview was announced and no loading of contents, so the purchase alone does
        // not start the book. It took 40 of the 45 diamonds, and opening the book afterwards takes
        // no more.
        Assert.Equal(["OpenBookPreviewCommand"], _reader.Game.Heard);
        Assert.Equal(5, _reader.Wallet.totalDiamonds);
        _reader.Open(ProbeBook.Exclusive);
        Assert.Equal(5, _reader.Wallet.totalDiamonds);
    }

    [AvaloniaFact]
    public void A_chapter_that_cannot_be_loaded_says_so_and_can_be_tried_again()
    {
        var published = Path.Combine(PublishedContent.FolderOf(_reader.Game), "bundleshashmap");
        var all = File.ReadAllText(published);
        // Drops the entries for names from the published list so that loading fails; the full text
        // is kept for the second try.
        File.WriteAllLines(published, all.Split('\n').Where(line => !line.Contains("/names/")));
        _reader.RequestToPlay(ProbeBook.Id);
        var message = _reader.Facade.GetCustomMessageWindowMediator();
        _reader.Game.RunUntil(() => message.Window.IsVisible);

        // The list must be whole again before the message is confirmed, because confirming starts
        // the next try.
        File.WriteAllText(published, all);
        message.CloseAsPositive();
        _reader.Game.RunUntil(() => _reader.Stage.LastShown == "[background] room");
        Assert.False(message.Window.IsVisible);
    }

    [AvaloniaFact]
    public void Nothing_of_a_chapter_is_left_when_the_player_goes_home()
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Hello.");
        // Prepared by hand so that there is a timer for leaving to clear.
        _reader.Facade.GetChoiceTimer().PrepareTimer(5, 1);
        _reader.Leave();

        Assert.False(_reader.Facade.GetChoiceTimer().IsTimerPrepared);
        Assert.Null(_reader.Block);
        // The screen, the backgrounds and the command to continue belong to a running story and
        // must not stay registered in the lobby.
        Assert.False(_reader.Facade.HasMediator(IStoryScreen.MediatorName));
        Assert.False(_reader.Facade.HasMediator(IStoryBackgrounds.MediatorName));
        Assert.False(_reader.Facade.HasCommand(ValidateAndContinueStoryCommand.TryToContinueStory));
    }
}
