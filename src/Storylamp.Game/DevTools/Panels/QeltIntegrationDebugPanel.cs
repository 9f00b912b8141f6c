/*
 * Closes the developer's window and then runs the integration check or its purchase test, both on
 * one mediator looked up at construction.
 */
namespace Storylamp.Game.DevTools;

public sealed class QeltIntegrationDebugPanel : DebugPanel
{
    public QeltIntegrationDebugPanel(IFacade facade)
        : base("Publisher's services", facade)
    {
        var check = facade.GetCheckQeltIntegrationDebugMediator();
        AddButtons(("Check", InGame(check.CheckIntegration)), ("Test with a purchase", InGame(check.RunIntegrationTestAsync)));
    }
}
