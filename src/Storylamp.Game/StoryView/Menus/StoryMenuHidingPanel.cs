using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Has nothing to see: it is there for its mediator.</summary>
[WindowTemplate("UIStoryMenuHidingPanel")]
public sealed class StoryMenuHidingPanel : UIWindow
{
    public StoryMenuHidingPanel() => IsHitTestVisible = false;

    public override IMediator GetMediator(IFacade facade) => new StoryMenuHidingMediator(this, facade);
}
