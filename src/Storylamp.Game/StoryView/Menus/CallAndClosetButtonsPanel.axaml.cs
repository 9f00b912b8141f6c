/*
 * Slides the panel with the closet button: shown it rests at 0, hidden it stands 280 above, since
 * the distance is passed on as a negative value.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>The button of the player's own closet.</summary>
[WindowTemplate("UICallAndClosetButtonsPanel")]
public sealed partial class CallAndClosetButtonsPanel : UIWindow
{
    private const double HiddenBy = 280;

    public CallAndClosetButtonsPanel() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new CallAndClosetButtonsPanelMedator(this, facade);

    public void SetActive(bool isActive, bool isAnimated) => this.SlideVertically(isActive, -HiddenBy, isAnimated);
}
