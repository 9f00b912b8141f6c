/*
 * Follows a festival of novels from its launch to its end: which release is current, what the
 * discount brings, and which window opens. Some tests play the game through Launch and Tap, some
 * set up a ready-made scene with FestivalScenes, and the plain ones call only WithFestivals and
 * add a festival to the proxy by hand. The game under test is built on the data of an earlier one,
 * so that Launch can give the player a past before the festival begins. Times are relative to the
 * game's own clock, which tests can move forward.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Engine.Records;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class NovelFestivalTests : IDisposable
{
    private readonly TestGame _earlier = new();
    private readonly TestGame _game;

    public NovelFestivalTests() => _game = new TestGame(_earlier.Data);

    private NovelFestivalProxy Festival => _game.Facade.GetNovelFestivalProxy();

    public void Dispose()
    {
        // The later game goes first, because it runs on the data of the earlier one.
        _game.Dispose();
        _earlier.Dispose();
    }

    [AvaloniaFact]
    public void The_discount_is_bought_for_all_novels_and_the_festival_goes_on()
    {
        Launch();
        // Listening starts only after the launch, so Heard holds nothing but what the purchase
        // itself sends.
        _game.Listen("DiamondsPurchased");
        Tap("festival_promo/go", "festival_discount/buy", "simulated_store/buy", "purchase_result/collect");
        Assert.Single(_game.Heard);
        // The reward of 80 from Launch comes on top of the 100 diamonds that the player had.
        Assert.Equal(180, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        // The discount covers ml10 too, although its release is still seven days away.
        Assert.True(Festival.IsFestivalDiscountBoughtForBook("ml9") && Festival.IsFestivalDiscountBoughtForBook("ml10"));
        Assert.False(Festival.IsDiscountAvailable() || Festival.IsSpecialOfferAvailable() || _game.Facade.GetPiggyBankProxy().IsBlockedByOtherOffer);
        Tap("subscription_offer/close", "festival_icon/open");
        Assert.NotNull(_game.Host.Buttons.GetButtonById("festival_released/go"));
    }

    [AvaloniaFact]
    public void The_operator_is_told_of_a_promised_cover_that_does_not_exist()
    {
        Launch();
        // Index 1 is ml77, the second promised cover. The first, written as ../ml9, must cause no
        // such line, or the list would have two entries.
        Assert.Equal(
            ["Error [Ovrix] Cannot get book cover for book with index 1"], _game.Log.Where(line => line.Contains("Cannot get book cover")));
    }

    [AvaloniaFact]
    public void The_covers_show_the_lower_price_as_soon_as_the_discount_is_bought()
    {
        _game.Screen.Update();
        _game.Run(() => FestivalScenes.Discount(_game.Facade));
        // The list is fixed before the purchase: the filter looks for the old price, so a query
        // run again afterwards would find no tags. NotEmpty is needed because Assert.All passes on
        // an empty list.
        var prices = _game.Facade.GetLobbyWindowMediator().window.GetVisualDescendants().OfType<ExclusivePriceTag>()
            .Select(tag => tag.FindControl<TextBlock>("PriceText")!).Where(price => price.Text == "40").ToList();
        Assert.NotEmpty(prices);
        Festival.BuyFestivalDiscount(new FestivalPurchase { festivalId = "festival", books = ["ml9"] });
        Assert.All(prices, price => Assert.Equal("25", price.Text));
    }

    [AvaloniaFact]
    public void The_discount_promises_the_price_that_the_novel_will_have_whatever_the_operator_has_written()
    {
        _game.Screen.Update();
        _game.Run(() => FestivalScenes.Discount(_game.Facade));
        _game.RunFor(1);
        _game.Screen.Tap("festival_discount/close");
        _game.RunFor(1);
        // The window is closed, the config changed and the window opened again, so that its text
        // is made with the new value in place. It must still name 25, the price that the covers
        // show after a purchase, and not the 2 of the config.
        Festival.novelFestival!.config.bookPriceWithDiscount = 2;
        _game.Facade.SendNotification(OpenNovelFestivalInfoCommand.Name);
        _game.RunFor(1);
        Assert.Contains("and each novel for 25 diamonds", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Nothing_is_left_of_the_thanks_while_the_diamonds_fly()
    {
        Launch();
        Tap("festival_promo/go", "festival_discount/buy", "simulated_store/buy");
        // The note is fetched while it can be seen, since the search goes by visibility and the
        // note is meant to vanish after the tap.
        var note = _game.Host.Canvas.GetVisualDescendants().OfType<PurchaseItem>().Single(item => item.IsEffectivelyVisible).note;
        Assert.StartsWith("and each novel", note.Text);
        _game.Screen.Tap("purchase_result/collect");
        _game.RunFor(1);
        Assert.Equal(0, note.Opacity);
    }

    [AvaloniaFact]
    public void What_was_paid_is_given_when_the_festival_has_ended_meanwhile()
    {
        Launch();
        Tap("festival_promo/go", "festival_discount/buy");
        // The last release is 7 days away and its offers run 24 hours, so 30 days lie well past
        // the end. The store window stays open meanwhile, and its payment must still bring the
        // diamonds and the discount.
        _game.Clock.Advance(TimeSpan.FromDays(30));
        _game.Step();
        _game.RunFor(2);
        Assert.False(Festival.IsFestivalActive());
        Assert.DoesNotContain(_game.Host.Buttons.AllButtons.Keys, button => button.StartsWith("festival_", StringComparison.Ordinal));
        Tap("simulated_store/buy");
        Assert.Equal(180, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.True(Festival.IsFestivalDiscountBoughtForBook("ml9"));
    }

    [AvaloniaTheory]
    [InlineData("Discount", "festival_discount/buy")]
    [InlineData("SpecialOffer", "festival_special_offer/buy")]
    [InlineData("Cooldown", "festival_cooldown/go")]
    public void The_window_that_fits_opens(string scene, string button)
    {
        _game.Screen.Update();
        _game.Run(() => scene switch
        {
            "Discount" => FestivalScenes.Discount(_game.Facade),
            "SpecialOffer" => FestivalScenes.SpecialOffer(_game.Facade),
            _ => FestivalScenes.Cooldown(_game.Facade),
        });
        _game.RunFor(1);
        Assert.NotNull(_game.Host.Buttons.GetButtonById(button));
    }

    /// <summary>
    /// Hours are counted from the release of a1; b1 follows at 48. A release with a successor lasts
    /// until that one comes, even when its offers are over, as at 47. The last one lasts as long as
    /// its offer: 24 hours for the discount, hence the end at 72, or 12 for the special offer if
    /// the discount was bought before, hence the end at 60.
    /// </summary>
    [Theory]
    [InlineData(-1, false, null)]
    [InlineData(1, false, "a1")]
    [InlineData(47, true, "a1")]
    [InlineData(48, false, "b1")]
    [InlineData(71, false, "b1")]
    [InlineData(72, false, null)]
    [InlineData(59, true, "b1")]
    [InlineData(60, true, null)]
    public void A_release_lasts_until_the_next_and_the_last_while_there_is_something_to_buy(int hours, bool hasDiscount, string? novel)
    {
        WithFestivals();
        // The purchase is recorded under f, the id that the festival gets below.
        if (hasDiscount)
            _game.Facade.GetPlayerPlaythroughProgressProxy().SetFestivalDiscountBought("f");
        var first = _game.Clock.GetUtcNow().AddHours(-hours);
        // The releases are listed with the later one first, and the language in capitals, so
        // neither the order nor the case may matter.
        Festival.Add(new NovelFestivalVO("f", new NovelFestivalConfig
        {
            languages = ["EN"], discountOfferDuration = 24, specialOfferDuration = 12,
            novelReleases = [Release("b1", first.AddHours(48)), Release("a1", first)],
        }));
        Assert.Equal(novel, Festival.currentFestivalState?.bookId);
    }

    [Fact]
    public void Buying_the_discount_during_the_last_release_ends_the_festival()
    {
        WithFestivals();
        var release = Release("a1", _game.Clock.GetUtcNow().AddHours(-1));
        Festival.Add(new NovelFestivalVO("f", new NovelFestivalConfig
        {
            languages = ["en"], discountOfferDuration = 24, specialOfferDuration = 24, novelReleases = [release],
        }));
        Assert.True(Festival.IsDiscountAvailable());
        // The special offer would have 23 hours left, yet a discount bought during this very
        // release rules it out, so nothing remains to buy.
        Festival.BuyFestivalDiscount(new FestivalPurchase { festivalId = "f", release = release, books = ["a1"] });
        Assert.Null(Festival.currentFestivalState);
    }

    /// <summary>
    /// The text carries no offset, so the date passed in must already be UTC. Fractions of a second
    /// are dropped, which puts a release at or just before the given moment and keeps the exact
    /// hours of the theory on the right side.
    /// </summary>
    private static NovelConfig Release(string book, DateTimeOffset date) => new() { bookId = book, releaseDateUtc = $"{date:dd.MM.yyyy HH:mm:ss}" };

    /// <summary>Starts the game during a festival, for a player who has read two chapters. Of the promised covers one has no proper name, and one does not exist.</summary>
    private void Launch()
    {
        var player = _earlier.StartInLobby().Facade.GetPlayerPlaythroughProgressProxy();
        player.proxyData.totalChaptersPlayed = 2;
        // The chapters must be saved before the second game launches, because it learns of them
        // only through the shared data.
        player.Save();
        var now = _game.Clock.GetUtcNow();
        var config = RecordJson.Write(new NovelFestivalConfig
        {
            languages = ["en"], discountOfferReward = 80, discountOfferDuration = 24, specialOfferReward = 100, specialOfferDuration = 24, promoCovers = ["../ml9", "ml77"],
            novelReleases = [Release("ml9", now.AddHours(-1)), Release("ml10", now.AddDays(7))],
        });
        _game.LaunchAgain(settings: $$"""{ "broadcasts": [{ "type": "novel_festival", "id": "f", "payload": {{config}} }] }""").RunToLobby();
    }

    /// <summary>
    /// Sets up just enough for the festival proxy without launching: the economy, and English as
    /// the language, which the festivals in these tests list.
    /// </summary>
    private TestGame WithFestivals()
    {
        _game.WithEconomy();
        _game.Facade.RegisterProxy(new LocalizationProxy(_game.Facade, SystemLanguage.English));
        return _game;
    }

    /// <summary>
    /// Waits for each button to exist before pressing it, so a chain may run through windows that
    /// open late. A button that is not there yet therefore delays the chain and does not break it
    /// at once.
    /// </summary>
    private void Tap(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            _game.RunUntil(() => _game.Host.Buttons.GetButtonById(button) != null);
            _game.RunFor(1);
            _game.Screen.Tap(button);
            _game.RunFor(3);
        }
    }
}
