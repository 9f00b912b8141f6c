using Storylamp.Game.Core;

namespace Storylamp.Game.Startup;

/// <summary>Begins the checks of each second; sent when the lobby is there.</summary>
public sealed class RegisterOneSecondPassedCallbackCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string RegisterOneSecondPassedCallback = "RegisterOneSecondPassedCallback";

    public override string executeOnNotification => RegisterOneSecondPassedCallback;

    public override void Execute(INotification notification) =>
        facade.RegisterCommand(new OneSecondHasPassedMacroCommand(facade));
}
