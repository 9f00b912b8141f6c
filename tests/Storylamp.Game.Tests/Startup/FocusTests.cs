/*
 * Checks in which situations a change of focus saves the progress of a chapter. The game gets just
 * the proxies the focus command needs, is put into the place and story state of the row, and is
 * then sent the notification.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Startup;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Startup;

public class FocusTests
{
    /// <summary>
    /// The first two rows save: in a chapter, at a command or a choice, with no purchase running
    /// and the focus lost. Each later row changes one of these conditions and must not save.
    /// </summary>
    [Theory]
    [InlineData(CurrentGameStateProxy.Chapter, InkStoryStateVO.State.Command, false, false, true)]
    [InlineData(CurrentGameStateProxy.Chapter, InkStoryStateVO.State.Choice, false, false, true)]
    [InlineData(CurrentGameStateProxy.Chapter, InkStoryStateVO.State.StoryEnd, false, false, false)]
    [InlineData(CurrentGameStateProxy.Chapter, InkStoryStateVO.State.Init, false, false, false)]
    [InlineData(CurrentGameStateProxy.Lobby, InkStoryStateVO.State.Command, false, false, false)]
    [InlineData(CurrentGameStateProxy.Chapter, InkStoryStateVO.State.Command, true, false, false)]
    [InlineData(CurrentGameStateProxy.Chapter, InkStoryStateVO.State.Command, false, true, false)]
    public void A_chapter_is_saved_when_the_player_turns_away_from_it(
        string place, InkStoryStateVO.State story, bool isBuying, bool hasFocus, bool expected)
    {
        using var game = new TestGame().WithEconomy();
        var facade = game.Facade;
        facade.RegisterProxy(new PurchaseHelperProxy(facade));
        facade.RegisterProxy(new TimeMarkersProxy(facade));
        facade.RegisterProxy(new SessionDurationProxy(facade));
        facade.RegisterProxy(new CurrentGameStateProxy(facade));
        facade.RegisterProxy(new InkStoryStateProxy(facade));
        facade.RegisterCommand(new OnApplicationFocusChangedCommand(facade));
        // A purchase is only started and never finished, so it is still running when the focus
        // changes.
        if (isBuying)
            facade.GetPurchaseHelperProxy().StartPurchaseProcess("sku", new PurchaseExecutor(), "shop");
        facade.GetCurrentGameStateProxy().SetState(place);
        facade.GetInkStoryStateProxy().UpdateState(story);
        // Listens only after the states are set, so that just the focus change can be counted.
        game.Listen(SaveChapterProgressCommand.SaveChapterProgress);
        facade.SendNotification(ApplicationEvents.FocusChanged, hasFocus);
        Assert.Equal(expected, game.Heard.Count == 1);
    }
}
