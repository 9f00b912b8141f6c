/*
 * Connects the item panel to the story: ShowItem displays and announces an item, and the panel's
 * Closed event becomes the notification that the showing is completed.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class ShowItemPanelMediator : Mediator, IItemPanel
{
    public const string Name = IItemPanel.MediatorName;

    public ShowItemPanelMediator(ShowItemPanel panel, IFacade facade)
        : base(Name, facade)
    {
        this.panel = panel;
        panel.Closed += () => SendNotification(ContinueStoryAfterItemIsShownCommand.ShowItemCompleted);
    }

    public ShowItemPanel panel { get; }

    public override void OnRemove() => panel.Destroy();

    public void ShowItem(string name, ShowItemAsset item)
    {
        panel.ShowItem(item);
        panel.Announce(SpokenName.OfPicture(name, facade));
        // The panel has just put itself on top, so the menu and the tap hint must be raised after
        // it or they would lie beneath.
        facade.GetStoryTopMenuPanelMediator().PutOnTop();
        facade.GetTapToContinuePanelMediator().PutOnTop();
    }
}
