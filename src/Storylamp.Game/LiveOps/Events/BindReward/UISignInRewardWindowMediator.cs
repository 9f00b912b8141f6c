/*
 * Fills the sign-in window with the reward's amounts, and on confirmation closes it and leads to
 * saving progress by way of the settings tab.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells what there is for signing in, and leads there.</summary>
public sealed class UISignInRewardWindowMediator : ClosableWindowMediator<UISignInRewardWindow>
{
    public const string Name = "UISignInRewardWindowMediator";

    public UISignInRewardWindowMediator(UISignInRewardWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.ConfirmButton.Click += (_, _) => CloseAtOnce(OpenSaveProgress);
    }

    public override void Show(Action? onShown = null)
    {
        var reward = facade.GetBindRewardProxy();
        // Read at each showing, before the base class shows the window, so a change in the amounts
        // since the last time is picked up.
        window.SetRewards(reward.GetDiamonds(), reward.GetKeys());
        base.Show(onShown);
    }

    private void OpenSaveProgress()
    {
        facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Settings);
        facade.GetSettingsWindowMediator().ShowSaveProgressWindow();
    }
}
