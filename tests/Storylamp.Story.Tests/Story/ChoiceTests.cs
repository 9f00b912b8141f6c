/*
 * Checks choices that cost diamonds, choices whose text cannot be parsed, and choices with a
 * timer. The tests jump to the knot premium_choice, whose first answer costs 15 diamonds and whose
 * second is free, choose by index, and let the game run before looking at the stage and the
 * wallet.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Story;

public sealed class ChoiceTests : IDisposable
{
    private readonly StoryReader _reader = new(publish: game => ProbeBook.Publish(game));

    public void Dispose() => _reader.Dispose();

    [AvaloniaFact]
    public void A_premium_choice_is_paid_once_however_often_it_is_tapped_and_taken()
    {
        _reader.SetWallet(50);
        _reader.Open(ProbeBook.Id).GoTo("premium_choice");
        _reader.Choose(0);
        // Sends the same selection again past the stage, as a second tap would before the first is
        // dealt with. The wallet must go from 50 to 35, not to 20.
        _reader.Facade.SendNotification(SelectChoiceAndContinueCommand.ChoiceSelected, new InkChoiceVO { choiceIndex = 0, cost = 15, id = "c_dear" });
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: How dear.", _reader.Stage.LastShown);
        Assert.Equal(35, _reader.Wallet.totalDiamonds);

        // The story offers the same choice once more on the way to this line; as it is already
        // bought, the wallet stays at 35.
        _reader.ReadUntil(shown => shown == "Mira: Thank you.");
        Assert.Equal("Mira: Thank you.", _reader.Stage.LastShown);
        Assert.Equal(35, _reader.Wallet.totalDiamonds);
    }

    [AvaloniaFact]
    public void A_choice_that_cannot_be_paid_stays_open_and_asks_for_what_is_missing()
    {
        NotEnoughResourceVO? shortage = null;
        using var offers = new NotificationObserver(_reader.Facade, NotEnoughResourceVO.NotEnoughResource);
        offers.onNotificationReceived += notification => shortage = (NotEnoughResourceVO)notification.body!;
        _reader.SetWallet(10);
        _reader.Open(ProbeBook.Id).GoTo("premium_choice");
        _reader.Choose(0);
        _reader.Game.RunFor(1);

        // The price is 15 and the wallet holds 10, so exactly the missing 5 are asked for, and
        // nothing is taken.
        Assert.Equal((ResourceType.Diamonds, 5), (shortage!.type, shortage.amount));
        Assert.Equal("[choices] clickable again", _reader.Stage.LastShown);
        Assert.Equal((10, ChoicesCmdDataVO.CmdName), (_reader.Wallet.totalDiamonds, _reader.Block));
    }

    [AvaloniaFact]
    public void A_choice_text_that_does_not_parse_is_shown_as_it_is_and_free()
    {
        _reader.Open(ProbeBook.Id).GoTo("premium_choice");
        // The raw text becomes the answer and the cost falls back to 0.
        Assert.Equal(("free", 0), (_reader.Stage.Choices[1].answer, _reader.Stage.Choices[1].cost));
        _reader.Choose(1);
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: How free.", _reader.Stage.LastShown);
    }

    [AvaloniaFact]
    public void A_timed_choice_is_still_timed_after_a_break()
    {
        _reader.Open(ProbeBook.Id).GoTo("premium_choice").Leave();
        // Leaving clears the timer, so the 8 seconds found below can only come from the reopened
        // story.
        Assert.False(_reader.Facade.GetChoiceTimer().IsTimerPrepared);

        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Choose.");
        var timer = _reader.Facade.GetChoiceTimer();
        Assert.Equal((true, 8f, 2), (timer.IsTimerPrepared, timer.GetTimerDuration(), timer.GetDefaultChoiceIndex()));
        Assert.Equal(2, _reader.Stage.Choices.Count);
    }
}
