using Storylamp.Game.Economy;
using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>Opens the shop, at a product if one is named, and ends when the player has left it.</summary>
public sealed class OpenShopWindowAction(IFacade facade) : IMessageAction
{
    public const string Name = "open_shop";

    public string name => Name;

    public bool ValidateArgument(string arg) => arg.Length == 0 || facade.FindShop()?.ContainsProduct(arg) == true;

    public async Task Invoke(string arg)
    {
        if (facade.FindShop() is not { } shop || !shop.TryShow("personalized_message"))
            return;
        if (arg.Length > 0)
            shop.FocusProduct(arg);
        await facade.WaitForNotification(IShopWindow.StoreClosed);
    }
}
