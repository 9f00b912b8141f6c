/*
 * Gives window tests a closable mediator whose answers, whether it may close now and whether it
 * has its own close button, are set through properties.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class ProbeWindowMediator(string name, ProbeWindow window, IFacade facade)
    : ClosableWindowMediator<ProbeWindow>(name, window, facade)
{
    public bool MayClose { get; set; } = true;

    public bool HasOwnButton { get; set; }

    public override bool CanCloseNow() => MayClose;

    public override bool HasAnotherCloseButton() => HasOwnButton;
}
