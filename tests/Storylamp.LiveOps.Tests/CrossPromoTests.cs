/*
 * Checks who is told about the other app, in a window and on a shop card, and what the window's
 * buttons do. Start launches a game whose remote config carries the link, language and delay under
 * test and brings it to the lobby, where the window should already be open if it is due.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class CrossPromoTests
{
    /// <summary>
    /// "EN" matches in spite of its capitals, while another language or an empty link shows
    /// nothing. After a refresh the window is due again at once with a delay of 0, but not with a
    /// delay of 3 days.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("https://shop.example", "EN", 0, true, true)]
    [InlineData("https://shop.example", "EN", 3, true, false)]
    [InlineData("https://shop.example", "fr", 0, false, false)]
    [InlineData("", "en", 0, false, false)]
    public void Players_of_its_languages_hear_of_the_other_app(string link, string language, int delay, bool isShown, bool isShownAgain)
    {
        using var game = Start(link, language, delay);
        Assert.Equal(isShown, game.Host.Buttons.GetButtonById("quorvane_promo/open") != null);
        Assert.Equal(isShown, IsInShop(game));

        game.Facade.GetQuorvanePromoProxy().Refresh();
        Assert.Equal(isShownAgain, game.Facade.GetQuorvanePromoProxy().needToShowWindow);
    }

    /// <summary>
    /// The file link is still reported as opened, yet no page may be opened for it, hence the count
    /// of 0.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("https://shop.example", "open", UIQuorvanePromoWindowMediator.LinkOpened, 1)]
    [InlineData("file:///bin/sh", "open", UIQuorvanePromoWindowMediator.LinkOpened, 0)]
    [InlineData("https://shop.example", "close", UIQuorvanePromoWindowMediator.WindowDeclined, 0)]
    public void Only_who_wants_to_sees_its_page(string link, string answer, string expected, int opened)
    {
        using var game = Start(link, "en", delay: 1);
        var pages = 0;
        // Counts the pages instead of opening them.
        game.Host.Pages.Opener = _ => pages++;
        game.Listen(UIQuorvanePromoWindowMediator.LinkOpened, UIQuorvanePromoWindowMediator.WindowDeclined);
        game.Screen.Tap("quorvane_promo/" + answer);
        game.RunFor(1);
        // Assert.Single also makes sure that just one of the two notifications was sent, and only
        // once.
        Assert.Equal((opened, expected), (pages, Assert.Single(game.Heard)));
    }

    /// <summary>
    /// A mediator that isn't registered counts as not in the shop, and so does a card that was made
    /// but has no parent.
    /// </summary>
    private static bool IsInShop(TestGame game) =>
        game.Facade.GetMediator(UICrossPromoShopPanelMediator.NameFor(CrossPromoApp.Quorvane))
            is UICrossPromoShopPanelMediator card && card.GetShopPanelObject().Parent != null;

    private static TestGame Start(string link, string language, int delay)
    {
        // With two dollar signs, doubled braces mark inserted values, so the closing braces of the
        // JSON must be kept apart by spaces.
        var game = new TestGame().LaunchAgain(settings: $$"""
            { "remoteConfig": { "quorvane_cross_promo": {
                "storeLink": "{{link}}", "languages": ["{{language}}"], "windowShowDelayDays": {{delay}} } } }
            """).RunToLobby();
        game.RunFor(1);
        return game;
    }
}
