/*
 * Checks the closet, both where the story opens it to offer outfits and where the player opens it
 * between lines. Tests jump to a knot, put on an outfit by its id, and compare the line that
 * follows with the wallet and the saved data. The story reads the outfit back in lines such as
 * "Mira: You wear of2_silk.", which shows that it was told of the change.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Books;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Story;

public sealed class ClosetTests : IDisposable
{
    private readonly StoryReader _reader = new(publish: game => ProbeBook.Publish(game));

    /// <summary>
    /// 17 diamonds are exactly the price of of2_silk: buying it leaves 0, and with 16 it is
    /// refused.
    /// </summary>
    public ClosetTests() => _reader.SetWallet(17);

    public void Dispose() => _reader.Dispose();

    private PlayerOverallDataVO Player => _reader.Facade.GetPlayerOverallDataProxy().playerData;

    [AvaloniaFact]
    public void A_bought_outfit_is_worn_told_to_the_story_and_never_charged_again()
    {
        _reader.Open(ProbeBook.Id).GoTo("closet");
        Assert.Equal("[closet] of1_plain of2_silk", _reader.Stage.LastShown);
        _reader.PutOn("of2_silk");
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: You wear of2_silk.", _reader.Stage.LastShown);
        Assert.Equal(0, _reader.Wallet.totalDiamonds);

        // The wallet is empty by now, so putting the outfit on again works only if it counts as
        // owned.
        _reader.ReadUntil(shown => shown.StartsWith("[closet]")).PutOn("of2_silk");
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: Again something precious.", _reader.Stage.LastShown);
        // Both errors are expected, in this order: the story also asks for an outfit set that does
        // not exist, and reading must go on regardless.
        Assert.Equal(["Error [Ovrix] No outfit set nowhere was found", "Error [Ovrix] The closet has no outfits to offer"], _reader.Game.Log);
    }

    [AvaloniaFact]
    public void A_paid_outfit_is_on_disk_with_the_purchase()
    {
        _reader.Open(ProbeBook.Id).GoTo("closet").PutOn("of2_silk");
        // Read from the saved data straight after putting the outfit on, with no Leave in between,
        // so outfit and purchase must have been written together with the payment.
        var saved = BookProgressUtility.GetPlayerOverallDataFor(_reader.Facade, ProbeBook.Id)!;
        Assert.Equal("of2_silk", saved.outfit);
        Assert.Equal(["of2_silk"], BookProgressUtility.GetPremiumContentDataFor(_reader.Facade, ProbeBook.Id)!.boughtPremiumOutfits);
    }

    [AvaloniaFact]
    public void An_outfit_that_cannot_be_paid_is_not_put_on()
    {
        _reader.SetWallet(16);
        _reader.Open(ProbeBook.Id).GoTo("closet").PutOn("of2_silk");
        _reader.Game.RunFor(1);
        // After the refusal the closet stays open and usable, which the free outfit below then
        // proves.
        Assert.Equal("[closet] takes input again", _reader.Stage.LastShown);
        Assert.Equal(("of1_plain", 16), (Player.outfit, _reader.Wallet.totalDiamonds));

        _reader.PutOn("of1_plain");
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: You wear of1_plain.", _reader.Stage.LastShown);
    }

    [AvaloniaFact]
    public void The_former_outfit_is_the_one_worn_before_the_last_forced_one()
    {
        _reader.Open(ProbeBook.Id).GoTo("forced_looks");
        Assert.Equal("Mira: You wear of2_silk.", _reader.Stage.LastShown);
    }

    [AvaloniaFact]
    public void The_players_own_closet_opens_between_lines_once_the_story_has_unlocked_it()
    {
        _reader.Open(ProbeBook.Id).GoTo("forced_looks");
        // Asks for the closet while the line is still being shown, and again once it is finished.
        // Neither may open it, since the story has not unlocked it yet.
        OpenCloset();
        _reader.FinishLine();
        OpenCloset();
        Assert.DoesNotContain("[closet]", _reader.Stage.Shown);

        _reader.ReadUntil(shown => shown == "Mira: The closet is open.");
        // Now unlocked, but the line is still running, so the request must be ignored until
        // FinishLine.
        OpenCloset();
        Assert.DoesNotContain("[closet]", _reader.Stage.Shown);
        _reader.FinishLine();
        _reader.Game.RunFor(0.1);
        Assert.Equal("[closet]", _reader.Stage.LastShown);
        // A tap with the closet open must not carry the story on behind it.
        _reader.Tap();
        _reader.Game.RunFor(1);
        Assert.Equal("[closet]", _reader.Stage.LastShown);

        void OpenCloset() => _reader.Facade.SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
    }
}
