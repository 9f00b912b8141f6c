namespace Storylamp.Game.Ui;

public sealed class UIBlockerMediator(UIBlocker window, IFacade facade)
    : ClosableWindowMediator<UIBlocker>(Name, window, facade)
{
    public const string Name = "UIBlockerMediator";

    /// <summary>Only what blocked the stage frees it again, not the player's "back".</summary>
    public override bool CanCloseNow() => false;
}
