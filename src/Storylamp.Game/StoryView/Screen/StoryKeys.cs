/*
 * Turns key presses in the story's window into the same notifications and choices that taps cause.
 * Begin and End, called through Presence.Watch, attach and detach the handler; OnKeyDown filters
 * the keys and passes digits to Choose.
 */
using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Lets the story be played with the keyboard: Space or Enter goes on, digits choose.</summary>
internal sealed class StoryKeys
{
    private readonly UIStoryFacade _story;
    /// <summary>
    /// Kept from Begin so that End detaches from the same window, without having to look it up
    /// again.
    /// </summary>
    private TopLevel? _window;

    public StoryKeys(UIStoryFacade story)
    {
        _story = story;
        Presence.Watch(story, Begin, End);
    }

    private void Begin()
    {
        _window = TopLevel.GetTopLevel(_story);
        _window?.KeyDown += OnKeyDown;
    }

    private void End() => _window?.KeyDown -= OnKeyDown;

    private void OnKeyDown(object? sender, KeyEventArgs e)
    {
        // Keys are left alone when already handled, typed into a text box, or pressed while the
        // story takes no taps or a closable window is open.
        if (e.Handled || e.Source is TextBox || !_story.IsHitTestVisible || GameView.GetFacade(_story) is not { } facade
            || facade.GetCurrentClosableWindowStackProxy().HasSomeWindow)
        {
            return;
        }
        if (e.Key is Key.Space or Key.Enter)
        {
            // What is held up is put away; else the story goes on.
            (facade.GetMediator(ShowItemPanelMediator.Name) as ShowItemPanelMediator)?.panel.FadeOut();
            // False says that the tap was not on an outer tenth of the stage, as for a tap in the
            // middle.
            facade.SendNotification(EmptyTapZone.OnActuallyTappedOnScreen, false);
            facade.SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);
        }
        else if (e.Key is >= Key.D1 and <= Key.D9)
        {
            // The distance from the first digit key gives an index from zero: 3 chooses index 2.
            Choose(e.Key - Key.D1, facade);
        }
        else if (e.Key is >= Key.NumPad1 and <= Key.NumPad9)
        {
            Choose(e.Key - Key.NumPad1, facade);
        }
    }

    /// <summary>
    /// An active item window takes the digit first; otherwise it goes to the answers of the story.
    /// </summary>
    private void Choose(int index, IFacade facade)
    {
        if (facade.GetMediator(ChooseItemWindowMediator.Name) is ChooseItemWindowMediator { isCurrentlyActive: true } items)
            items.Choose(index);
        else
            _story.ChoicePanel.Choose(index);
    }
}
