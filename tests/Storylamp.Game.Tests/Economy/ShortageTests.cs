/*
 * Sends the notification that a resource is short and checks the words the player gets. The
 * message panel is loaded and both commands are registered first, because the notification is
 * answered through them.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Tests.Economy;

public sealed class ShortageTests
{
    [AvaloniaTheory]
    [InlineData(ResourceType.Keys, "You're out of keys. New ones come with time.")]
    [InlineData(ResourceType.Diamonds, "Diamonds still missing for this: 12.")]
    public void Who_cannot_pay_is_told_what_is_missing(ResourceType missing, string text)
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => MessageWindows.LoadPanel(game.Facade));
        game.Facade.RegisterCommand(new NotEnoughResourceCommand(game.Facade));
        game.Facade.RegisterCommand(new ShowInstantOfferCommand(game.Facade));
        // Both rows send an amount of 12, but only the text for diamonds names it.
        game.Facade.SendNotification(NotEnoughResourceVO.NotEnoughResource, new NotEnoughResourceVO { type = missing, amount = 12 });
        game.RunFor(0.5);
        Assert.Contains(text, game.Screen.Texts);
    }
}
