/*
 * Checks how achievements advance, are announced and pay out, in the lobby and in the middle of a
 * chapter, and how the shop's repeating gift behaves. Progress is driven by notifications sent
 * through the game's facade, which Choose does for story choices, and is read back from the
 * achievements proxy, the diamond balance and what the screen shows or announces. The tests move
 * time on themselves with RunFor, RunUntil or the game clock, so the waits between steps decide
 * which notice is up when a check runs. Tests about notices in a story begin with StartChapter,
 * which loads the popup window before the first choice is made.
 */
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Gallery;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class AchievementTests
{
    /// <summary>
    /// The same choice is sent twice on purpose, so a stage of 1 shows that the repeat was not
    /// counted. With id ml1CH01_02 a price tier of 0 advances only the interactive achievement,
    /// while tier 4 advances both. The ids ending in 00 and 01 advance neither, even at tier 4.
    /// </summary>
    [Theory]
    [InlineData("ml1CH01_00", 4, 0, 0)]
    [InlineData("ml1CH01_01", 4, 0, 0)]
    [InlineData("ml1CH01_02", 0, 1, 0)]
    [InlineData("ml1CH01_02", 4, 1, 1)]
    public void Each_real_choice_counts_once_and_one_for_diamonds_counts_twice_over(string id, int priceTier, int choices, int premium)
    {
        using var game = new TestGame().WithEconomy();
        Choose(game, id, priceTier);
        Choose(game, id, priceTier);
        Assert.Equal(choices, Get(game, AchievementsProxy.InteractiveChoices).currentStage);
        Assert.Equal(premium, Get(game, AchievementsProxy.PremiumChoices).currentStage);
    }

    [AvaloniaFact]
    public void What_was_reached_is_collected_once_in_the_rewards_tab()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.SendNotification("KeysPurchased", 5);
        Assert.Equal(1, game.Facade.GetAchievementsProxy().GetAchievementsToClaimCount());
        // The names are taken from automation peers, since that is what a screen reader gets. The
        // badge must be part of the tab's name, "Rewards: 1 new"; a bare "1" as a part of its own
        // would tell a listener nothing.
        var told = SpokenParts.Of(game.Host.Canvas).Select(part => ControlAutomationPeer.CreatePeerForElement(part).GetName()).ToList();
        Assert.Contains("Rewards: 1 new", told);
        Assert.DoesNotContain("1", told);
        game.Facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Rewards);
        game.RunFor(0.5);
        game.Screen.Tap("achievements/buy_keys/claim");
        game.RunFor(5);
        Assert.Contains("Collected", game.Screen.Texts);
        // Neither call may pay: the first achievement was already collected by the tap, and the
        // second was never reached because no DiamondsPurchased was sent. The balance therefore
        // stays at 100 + 6 = 106.
        Get(game, AchievementsProxy.BuyKeys).Claim();
        Get(game, AchievementsProxy.BuyDiamonds).Claim();
        Assert.Equal(106, Diamonds(game));
        Assert.Equal(0, game.Facade.GetAchievementsProxy().GetAchievementsToClaimCount());
    }

    [AvaloniaFact]
    public void What_was_collected_is_told_as_it_was_paid_also_when_subscribers_get_more()
    {
        using var game = new TestGame().WithEconomy();
        game.Facade.SendNotification("KeysPurchased", 5);
        game.Facade.SendNotification("DiamondsPurchased", 5);
        // The order matters: BuyKeys is claimed before the subscription starts, BuyDiamonds is
        // still unclaimed when it does. The claimed one must go on reporting the 6 that were paid,
        // while the open one already reports the subscriber's 12.
        Get(game, AchievementsProxy.BuyKeys).Claim();
        game.Facade.GetSubscriptionsMediator().SetActiveSubscriptions([new() { sku = StoreProducts.SubscriptionMonthly, expirationDate = DateTime.MaxValue }]);
        Assert.Equal((6, 12), (Get(game, AchievementsProxy.BuyKeys).diamondsReward, Get(game, AchievementsProxy.BuyDiamonds).diamondsReward));
    }

    [AvaloniaFact]
    public void The_second_choice_in_a_chapter_pays_and_what_is_reached_meanwhile_comes_after_it()
    {
        using var game = StartChapter();
        game.Listen(UIAchievementPopupMediator.OnAchievementPopupShown);
        Choose(game, "a");
        game.RunFor(1);
        Assert.Contains("1/2", game.Screen.Texts);
        game.RunFor(1.5);
        Assert.StartsWith($"{Get(game, AchievementsProxy.InteractiveChoices).GetLocalizedName()}\n1 of 2", game.Screen.Announced);
        Choose(game, "b");
        game.RunUntil(() => Diamonds(game) == 105);
        // This arrives while the notice of the second choice is still up. The count of shown
        // popups must stay at 2 one second later and reach 3 only after another six, which proves
        // that notices queue instead of replacing each other.
        game.Facade.SendNotification(AchievementsProxy.OnAchievementStageChanged, AchievementsProxy.PremiumChoices);
        game.RunFor(1);
        Assert.Equal(2, game.Heard.Count);
        game.RunFor(6);
        Assert.Equal(3, game.Heard.Count);
    }

    [AvaloniaFact]
    public void What_was_reached_is_told_where_no_face_and_no_word_is_also_when_the_story_goes_on_elsewhere()
    {
        using var game = StartChapter();
        Choose(game, "a");
        game.RunFor(0.3);
        // The background fade and the new line come after the choice but before the notice is
        // measured, so its place has to suit the scene that is on screen by then and not the one
        // in which the choice was made.
        game.Facade.GetStoryBackgrounds().FadeTo("moment_warm");
        game.RunFor(0.3);
        game.Facade.GetUIStoryMediator().Say("Narrator", "Nobody lets go.");
        game.RunFor(1);
        var notice = game.Host.Canvas.GetVisualDescendants().OfType<UIAchievementPopupWindow>().Single().GetVisualDescendants().OfType<Border>().First();
        // Bounds are relative to the parent, so the notice's own rectangle is carried into canvas
        // coordinates, the space in which it is compared with the stage, the faces and the top of
        // the words.
        var place = new Rect(notice.Bounds.Size).TransformToAABB(notice.TransformToVisual(game.Host.Canvas)!.Value);
        var faces = game.Facade.GetBackgroundsMediator().Faces.ToList();
        Assert.True(new Rect(Stage.Units).Contains(place));
        // Without any face the next check would pass on an empty list and prove nothing.
        Assert.NotEmpty(faces);
        Assert.DoesNotContain(faces, place.Intersects);
        Assert.True(place.Bottom < game.Facade.GetUIStoryMediator().uiStory.TopOfWords);
    }

    [AvaloniaFact]
    public void What_was_reached_is_paid_without_a_curtain_over_the_story_which_can_be_read_on_meanwhile()
    {
        using var game = StartChapter();
        Choose(game, "a");
        game.RunFor(6);
        // TopOfWords is halved to get from stage units to pixels of the captured picture, which
        // the sampling below treats as 540 by 960.
        var words = game.Facade.GetUIStoryMediator().uiStory.TopOfWords / 2;
        // Both samples are taken six seconds after the first choice, when its notice should be
        // gone, so they show the plain scene against which each later frame is compared.
        var (wordsBefore, sceneBefore) = (Words(), Scene());
        Choose(game, "b");
        // Twenty steps of 0.25 seconds watch the five seconds in which the second notice comes,
        // pays and leaves. The words may drift by at most 20 brightness levels at each sampled
        // pixel, whereas up to a third of the scene's 54 * 96 = 5184 samples, 1728, may change by
        // more.
        for (var time = 0; time < 20; time++)
        {
            game.RunFor(0.25);
            Assert.All(Words().Zip(wordsBefore), pixel => Assert.InRange(pixel.First - pixel.Second, -20, 20));
            // Only the notice and what flies may cover some of it.
            Assert.InRange(Scene().Zip(sceneBefore).Count(pixel => Math.Abs(pixel.First - pixel.Second) > 20), 0, sceneBefore.Count / 3);
        }
        Assert.Equal(105, Diamonds(game));

        // Of the first lines, from the left edge of the words to the right one.
        List<int> Words() => Brightness(Enumerable.Range(50, 440), Enumerable.Range((int)words + 30, 40));

        List<int> Scene() => Brightness(Enumerable.Range(0, 54).Select(x => 10 * x), Enumerable.Range(0, 96).Select(y => 10 * y));

        List<int> Brightness(IEnumerable<int> columns, IEnumerable<int> rows)
        {
            using var pixels = game.Screen.Picture.Lock();
            // Each pixel takes four bytes, and the byte at offset 1 is green in both RGBA and BGRA
            // order, so one channel stands for brightness. Rows are found through RowBytes,
            // because a row in memory can be longer than its visible pixels.
            return [.. from y in rows from x in columns select (int)Marshal.ReadByte(pixels.Address, (y * pixels.RowBytes) + (x * 4) + 1)];
        }
    }

    /// <param name="wait">How long after the choice the next line begins.</param>
    [AvaloniaTheory]
    [InlineData(0.2)]
    [InlineData(1)]
    public void Who_hears_the_story_is_told_a_reward_together_with_the_line_that_it_would_cut_off(double wait)
    {
        using var game = StartChapter();
        Choose(game, "a");
        game.RunFor(6);
        Choose(game, "b");
        game.RunFor(wait);
        // The line starts before the reward is paid, either 0.2 or 1 second after the choice. The
        // final announcement must hold the reward first and then the whole line, since a reward
        // announced alone would interrupt the narration.
        game.Facade.GetUIStoryMediator().Say("Narrator", "Nobody answers, and the lamp goes out.");
        game.RunUntil(() => Diamonds(game) == 105);
        game.RunFor(0.5);
        Assert.Equal("5 diamonds\nMake 2 choices\n2 of 2\nNobody answers, and the lamp goes out.", game.Screen.Announced);
    }

    [AvaloniaFact]
    public void What_is_reached_while_nobody_can_be_told_is_told_once_afterwards()
    {
        using var game = StartChapter();
        game.Listen(UIAchievementPopupMediator.OnAchievementPopupShown);
        // Opening the closet keeps notices from being shown, so the three choices advance their
        // achievements silently and nothing may be heard yet.
        game.Facade.SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
        Choose(game, "a");
        Choose(game, "b");
        Choose(game, "c", priceTier: 4);
        Assert.Empty(game.Heard);
        game.Facade.SetStoryIsBlockedBySomethingProxy(ChoicesCmdDataVO.CmdName);
        game.RunFor(15);
        // Choices a and b both advance the interactive achievement, and c is the first one with a
        // price. Two notices for these three steps mean that stages piled up in one achievement
        // are told together, and 105 shows the reward was paid once.
        Assert.Equal(2, game.Heard.Count);
        Assert.Equal(105, Diamonds(game));
    }

    [AvaloniaFact]
    public void The_shops_gift_can_be_taken_every_six_hours()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        game.RunFor(1);
        game.Screen.Tap("shop/daily_gift/claim");
        game.RunFor(5);
        // About five seconds of the six hours have passed, so the countdown reads 05:59:5x; the
        // last digit is left open because it depends on when the claim was registered.
        Assert.Contains(game.Screen.Texts, text => text.StartsWith("05:59:5"));
        // Asking for the video's reward during the waiting time must pay nothing, which the
        // unchanged balance of 101 confirms.
        game.Facade.GetAchievementsProxy().GetDailyReward().ClaimAdReward();
        Assert.Equal(101, Diamonds(game));

        game.Clock.Advance(TimeSpan.FromHours(6));
        game.RunFor(2);
        // A double tap asks again before the video is drawn.
        var button = (Button)game.Host.Buttons.GetButtonById("shop/daily_gift/claim_ad")!.control;
        // The extra handler makes a single tap ask twice. One finished video must raise the
        // balance from 101 to 104, and the second request must neither show the message about a
        // missing video nor leave a line in the log.
        button.Click += (_, _) => game.Facade.GetAchievementsProxy().ClaimDailyRewardAchievement();
        game.Screen.Tap(button);
        game.RunFor(9);
        game.Screen.Tap("simulated_ad/finish");
        game.RunFor(1);
        Assert.Equal(104, Diamonds(game));
        Assert.DoesNotContain(game.Screen.Texts, text => text.StartsWith("There's no video"));
        Assert.DoesNotContain(game.Log, line => line.Contains("ad is in progress"));
    }

    [AvaloniaFact]
    public void After_the_shops_gift_Enter_does_not_lead_on_to_what_is_for_sale()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        game.RunFor(1);
        // Focusing with the Tab method makes this keyboard use. When the claim button has done its
        // work, focus has to move to the video offer of the same gift, so that pressing Enter
        // again cannot start a purchase.
        game.Host.Buttons.GetButtonById("shop/daily_gift/claim")!.control.Focus(NavigationMethod.Tab);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(5);
        var focused = (Control)TopLevel.GetTopLevel(game.Host.Canvas)!.FocusManager!.GetFocusedElement()!;
        Assert.Equal("Watch a video: 4 diamonds", AutomationProperties.GetName(focused));
    }

    /// <summary>
    /// The popup window is loaded inactive, as it shows itself when an achievement advances. The
    /// second that follows lets the chapter and the window settle before a test sends its first
    /// choice.
    /// </summary>
    private static TestGame StartChapter()
    {
        var game = OpenChapter.Start();
        game.Run(() => game.Facade.LoadAndRegisterWindowIfNotPresent<UIAchievementPopupWindow>(
            "UIAchievementPopup", UIAchievementPopupMediator.Name, game.Host.Canvas, isActive: false));
        game.RunFor(1);
        return game;
    }

    /// <summary>
    /// Stands in for a tap on a choice in the story by sending the notification directly. A price
    /// tier of 0, the default, makes the choice free; a higher one also counts towards the premium
    /// achievement.
    /// </summary>
    private static void Choose(TestGame game, string id, int priceTier = 0) => game.Facade.SendNotification(
        SelectChoiceAndContinueCommand.OnChoiceChosen, new InkChoiceVO { id = id, priceTier = priceTier });

    private static IAchievement Get(TestGame game, string name) => game.Facade.GetAchievementsProxy().GetAchievement(name);

    /// <summary>
    /// A new game starts with 100 diamonds, so 105 in the tests above means a reward of 5.
    /// </summary>
    private static int Diamonds(TestGame game) => game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;
}
