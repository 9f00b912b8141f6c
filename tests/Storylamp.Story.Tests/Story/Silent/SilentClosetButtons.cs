/*
 * Takes the place of the closet button panel in a game without a screen, and ignores both calls.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentClosetButtons(IFacade facade) : Mediator(IClosetButtonPanel.MediatorName, facade), IClosetButtonPanel
{
    public void SetClosetButtonInteractable(bool isInteractable)
    {
    }

    public void SetActive(bool isActive, bool isAnimated)
    {
    }
}
