/*
 * Registers the once-a-second macro command when asked by notification, so its work can't begin
 * before that request is sent.
 */
using Storylamp.Game.Core;

namespace Storylamp.Game.Startup;

public sealed class RegisterOneSecondPassedCallbackCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.RegisterOneSecondPassedCallback;

    public override void Execute(INotification notification) =>
        facade.RegisterCommand(new OneSecondHasPassedMacroCommand(facade));
}
