/*
 * Opens the result window with the rewards that the welcome-back proxy holds, and puts the
 * welcome-back title and description on it.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the gift for coming back, which is in the wallet already.</summary>
public sealed class UIWelcomeBackGiftWindowMediator(UIWelcomeBackGiftWindow window, IFacade facade)
    : ItemsResultMediator<UIWelcomeBackGiftWindow>(Name, window, facade)
{
    public const string Name = "UIWelcomeBackGiftWindowMediator";

    public void Show()
    {
        ShowWithItems(facade.GetWelcomeBackGiftProxy().currentRewards, State.Free, null);
        // Must follow ShowWithItems, since NameGifts labels the item controls that are in the
        // window when it is called.
        window.NameGifts(facade);
    }

    protected override void ApplyState(State state)
    {
        base.ApplyState(state);
        window.texts!.Show("#welcome_back_title", "#welcome_back_desc");
    }
}
