/*
 * Checks how the question window turns buttons, Escape, replacement and forced hiding into one yes
 * or no for whoever asked. The constructor loads a single window into a test game, and the tests
 * ask through a task or a callback. Reading the result of an unfinished task would block, so a
 * lost answer shows itself as a test that hangs.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class CustomMessageWindowTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly CustomMessageWindowMediator _question;

    public CustomMessageWindowTests()
    {
        _game.Screen.Update();
        _question = _game.Run(() => MessageWindows.LoadWindow(_game.Facade));
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaTheory]
    [InlineData("question/positive", true)]
    [InlineData("question/negative", false)]
    public void The_player_answers_with_a_button(string button, bool expected)
    {
        var answer = _question.ShowMessageAsync("Leave the chapter?", "Leave", canCloseAsNegative: true);
        _game.RunFor(0.5);
        Assert.Equal(["Please note", "Leave the chapter?", "Leave", "Cancel"], _game.Screen.Texts);
        _game.Screen.Tap(button);
        Assert.Equal(expected, answer.Result);
        _game.RunFor(0.5);
        Assert.False(_question.Window.IsVisible);
    }

    [AvaloniaFact]
    public void Without_a_negative_button_only_the_positive_one_closes()
    {
        // A list instead of a single value, so that no answer and two answers can both be told
        // from one.
        var answers = new List<bool>();
        _question.ShowLocalizedMessage("#server_connection_issues_message", "#restart", answers.Add, canShowInfoMessage: true);
        _game.RunFor(0.5);
        // With no negative button there is nothing that closing could mean, so the call is ignored
        // and the window still waits for its positive answer.
        _question.Close();
        Assert.Empty(answers);
        Assert.Contains(_game.Screen.Texts, text => text.StartsWith("Time: 02.03.2026 10:00:00, Platform: "));
        _question.CloseAsPositive();
        Assert.Equal([true], answers);
    }

    /// <summary>
    /// Going back answers false where a negative answer is allowed. Where it is not, the text only
    /// has to be read, and going back counts as true.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Escape_says_no_and_leaves_what_only_has_to_be_read(bool isQuestion, bool expected)
    {
        var answer = _question.ShowMessageAsync("The lamps are out.", "OK", canCloseAsNegative: isQuestion);
        _game.RunFor(0.5);
        _question.Window.GoBack();
        Assert.Equal(expected, answer.Result);
    }

    [AvaloniaFact]
    public void Whoever_waits_for_a_question_that_nobody_can_answer_any_more_gets_a_no()
    {
        var replaced = _question.ShowMessageAsync("First?", "Yes");
        // The window holds one question at a time, so asking the second ends the first with false.
        var hidden = _question.ShowMessageAsync("Second?", "Yes");
        Assert.False(replaced.Result);
        _question.ForceHideWindow();
        Assert.False(hidden.Result);
    }
}
