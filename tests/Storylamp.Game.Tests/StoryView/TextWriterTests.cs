/*
 * Steps a TextWriter frame by frame and counts the notification that tells the end of the text.
 * The writer has to hang in the canvas before EnableWriter, and the frame length is chosen by each
 * case.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.StoryView;
using TextWriter = Storylamp.Game.StoryView.TextWriter;

namespace Storylamp.Game.Tests.StoryView;

public class TextWriterTests
{
    /// <summary>
    /// Sixty letter times are needed for 61 letters, but never less than one frame. At 0.01 s two
    /// frames make 1.2 letters, of which one is written and the 0.2 dropped: 120 frames, not 100.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(61, 1 / 60.0, 60)]
    [InlineData(61, 0.04, 30)]      // 2.4 letters in a frame count as 2
    [InlineData(61, 0.01, 120)]     // 0.6 of a letter wait for the next frame
    [InlineData(1, 1 / 60.0, 1)]
    [InlineData(0, 1 / 60.0, 1)]
    public void A_text_is_written_at_sixty_letters_a_second_and_its_end_is_told_once(int length, double frame, int frames)
    {
        using var game = new TestGame();
        game.Listen(TextWriter.TypingOrMotionEnded);
        var writer = new TextWriter { Text = new string('m', length) };
        game.Screen.Update();
        game.Host.Canvas.uiRoot.Children.Add(writer);
        game.Screen.Update();
        writer.EnableWriter();
        // Counts from 1 and so stops one step short: the end must not be told before the last
        // frame.
        for (var i = 1; i < frames; i++)
            game.Step(frame);
        Assert.Empty(game.Heard);
        game.Step(frame);
        // A further second would bring out a second notification.
        game.RunFor(1);
        Assert.Single(game.Heard);
    }

    [AvaloniaFact]
    public void A_hidden_text_is_not_written()
    {
        using var game = new TestGame();
        game.Listen(TextWriter.TypingOrMotionEnded);
        var writer = new TextWriter { Text = "Hello", IsForceTransparent = true };
        game.Screen.Update();
        game.Host.Canvas.uiRoot.Children.Add(writer);
        writer.EnableWriter();
        // Two seconds are plenty for five letters, so the silence comes from the hiding.
        game.RunFor(2);
        Assert.Empty(game.Heard);
        writer.IsForceTransparent = false;
        game.RunFor(2);
        Assert.Single(game.Heard);
    }
}
