/*
 * Puts the story's choices before the player. An open item window gets them first; if it is closed
 * or refuses them, the story screen takes them.
 */
namespace Storylamp.Game.Story;

public sealed class DisplayChoicesCommand(IFacade facade) : StoryCommand<ChoicesCmdDataVO>(ChoicesCmdDataVO.CmdName, facade)
{
    public const string AnalyticsStoryChoiceDisplay = "AnalyticsStoryChoiceDisplay";

    protected override void Execute(ChoicesCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        // SaveChapterProgressCommand writes the savable state, so this makes the moment of
        // choosing the point to return to.
        facade.GetInkStoryProxy().UpdateSavableState();
        if (facade.GetChoiceTimer() is { IsTimerPrepared: true } timer)
            facade.GetCurrentChapterCustomStateProxy().SetChoiceTimer(timer.GetTimerDuration(), timer.GetDefaultChoiceIndex());
        if (!TryShowAsItems(command))
            facade.GetStoryScreen().SetPendingChoices(command.choices);
        SendNotification(AnalyticsStoryChoiceDisplay, command.choices);
    }

    private bool TryShowAsItems(ChoicesCmdDataVO command)
    {
        var window = facade.GetChooseItemWindow();
        if (!window.isCurrentlyActive)
            return false;
        // As items, the answers are names of pictures.
        if (window.TryShowChoices(new ChoicesCmdDataVO([.. command.choices.Select(Named)])))
            return true;
        // The window is open but did not take the choices, so it must go before the story screen
        // shows them.
        window.Hide(-1);
        return false;
    }

    /// <summary>
    /// Works on a copy: "Red_Dress" becomes "red_dress" for the window, while the story screen and
    /// analytics keep the original.
    /// </summary>
    private static InkChoiceVO Named(InkChoiceVO choice) => choice with { answer = choice.answer.ToLowerInvariant() };
}
