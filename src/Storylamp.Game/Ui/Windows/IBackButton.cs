namespace Storylamp.Game.Ui;

/// <summary>The back button that all windows without one of their own share; the top bar's mediator has it.</summary>
public interface IBackButton
{
    const string MediatorName = "TopMenuPanelMediator";

    void SetCloseButtonActive(bool isActive);
}
