/*
 * Drives the tap hint by notifications: one allows the counting to begin, others restart it.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

public sealed class TapToContinuePanelMediator : Mediator
{
    public const string Name = StoryPanels.TapToContinue;

    private readonly TapToContinuePanel _panel;

    public TapToContinuePanelMediator(TapToContinuePanel panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        On(ChapterControllerMediator.ChapterInitialized, () => panel.IsChapterInitialized = true);
        // These tell of the story moving on or of the player pressing a button, so the wait starts
        // again from zero and a visible hint goes.
        OnAny(panel.ResetTimer,
            ParseNextCmdAndContinueCommand.Name, OpenUserClosetCommand.ClosetButtonPressed,
            TopMenuPanelMediator.OnTopMenuPlusSignPressed);
    }

    public override void OnRemove() => _panel.Destroy();

    public void PutOnTop() => _panel.PutOnTop();
}
