/*
 * Registers a panel's mediator under the given name, without behaviour of its own.
 */
namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentPanel(string name, IFacade facade) : Mediator(name, facade);
