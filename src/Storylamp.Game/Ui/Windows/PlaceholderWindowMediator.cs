/*
 * Takes all its behaviour from ClosableWindowMediator, under a name the caller chooses.
 */
namespace Storylamp.Game.Ui;

[DontGenerateFacadeExtension]
public sealed class PlaceholderWindowMediator(string name, PlaceholderWindow window, IFacade facade)
    : ClosableWindowMediator<PlaceholderWindow>(name, window, facade);
