using Storylamp.Game.Core;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>Reads a story by itself, in real windows: goes on when a line stands, and answers what is asked.</summary>
/// <param name="facade">The game.</param>
/// <param name="choose">Which of so many answers to take, from 1; by default the first.</param>
internal sealed class StoryAutoPlayer(IFacade facade, Func<int, int>? choose = null)
{
    private const double SecondsToRead = 0.4;

    private double _waited;
    private ChoicesCmdDataVO? _answered;
    private int _answer;

    /// <summary>A moment has been seen, and the reader is about to go on; with the answer taken, or 0.</summary>
    public event Action<int>? Read;

    public bool HasStory => facade.HasProxy(InkStoryStateProxy.Name);

    public void Update(double seconds)
    {
        var goOn = FindWayOn();
        _waited = goOn == null ? 0 : _waited + seconds;
        if (_waited < SecondsToRead)
            return;
        _waited = 0;
        Read?.Invoke(facade.GetStoryBlockedReasonOrNull() == ChoicesCmdDataVO.CmdName ? _answer : 0);
        goOn!();
    }

    /// <summary>What the reader can do now; null while something still moves.</summary>
    private Action? FindWayOn() => facade.GetStoryBlockedReasonOrNull() switch
    {
        null => () => facade.SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory),
        ChoicesCmdDataVO.CmdName => FindButton($"story/choice{ChooseOnce()}", $"chooseItem/item{_answer}"),
        _ => FindButton("nameInput/done", "closet/confirm", "closet/buy", "closet/wear", "item/close", "call/reject", "endOfChapter/collect"),
    };

    private int ChooseOnce()
    {
        if (facade.GetInkStoryStateProxy().state.currentStateData is ChoicesCmdDataVO asked && asked != _answered)
            (_answered, _answer) = (asked, choose?.Invoke(asked.choices.Count) ?? 1);
        return _answer;
    }

    private Action? FindButton(params string[] ids)
    {
        var button = ids.Select(facade.host.Buttons.GetButtonById).FirstOrDefault(button => button?.control.IsEffectivelyEnabled == true);
        return button?.control is Avalonia.Controls.Button control
            ? () => control.RaiseEvent(new Avalonia.Interactivity.RoutedEventArgs(Avalonia.Controls.Button.ClickEvent))
            : null;
    }
}
