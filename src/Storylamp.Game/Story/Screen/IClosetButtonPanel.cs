namespace Storylamp.Game.Story;

/// <summary>The panel with the closet button; the mediator "CallAndClosetButtonsPanelMedator".</summary>
public interface IClosetButtonPanel
{
    const string MediatorName = "CallAndClosetButtonsPanelMedator";

    void SetClosetButtonInteractable(bool isInteractable);

    void SetActive(bool isActive, bool isAnimated);
}
