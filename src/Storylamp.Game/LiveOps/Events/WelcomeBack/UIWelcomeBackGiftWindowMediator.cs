using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

public sealed class UIWelcomeBackGiftWindowMediator(UIWelcomeBackGiftWindow window, IFacade facade)
    : ClosableWindowMediator<UIWelcomeBackGiftWindow>(Name, window, facade)
{
    public const string Name = "UIWelcomeBackGiftWindowMediator";

    public override void Show(Action? onShown = null)
    {
        window.SetRewards(facade.GetWelcomeBackGiftProxy().currentRewards ?? [], facade);
        base.Show(onShown);
    }
}
