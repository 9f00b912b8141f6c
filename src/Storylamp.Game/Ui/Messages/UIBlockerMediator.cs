namespace Storylamp.Game.Ui;

public sealed class UIBlockerMediator(UIBlocker window, IFacade facade)
    : ClosableWindowMediator<UIBlocker>(Name, window, facade)
{
    public const string Name = "UIBlockerMediator";
}
