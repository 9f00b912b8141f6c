using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class TapToContinuePanelMediator(TapToContinuePanel panel, IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "TapToContinuePanelMediator";

    public override IReadOnlyList<string> ListNotificationInterests() =>
    [
        ParseNextCmdAndContinueCommand.Name, OpenUserClosetCommand.ClosetButtonPressed,
        TopMenuPanelMediator.OnTopMenuPlusSignPressed, ChapterControllerMediator.ChapterInitialized,
    ];

    public override void HandleNotification(INotification notification)
    {
        if (notification.name == ChapterControllerMediator.ChapterInitialized)
            panel.IsChapterInitialized = true;
        else
            panel.ResetTimer();
    }

    public override void OnRemove() => panel.Destroy();

    public void PutOnTop() => panel.PutOnTop();
}
