/*
 * Checks how TextWriter reveals a text: its pace, the single notification at the end, waiting
 * while hidden, and the place of each letter. The first two tests step game time and count
 * notifications, and the third compares pictures of the screen pixel by pixel. In each, the writer
 * must be on the canvas before EnableWriter starts it.
 */
using System.Runtime.InteropServices;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;
using TextWriter = Storylamp.Game.StoryView.TextWriter;

namespace Storylamp.Game.Tests.StoryView;

public class TextWriterTests
{
    /// <summary>
    /// 61 letters take 60 steps of one letter. What is left of a fraction is dropped: at 0.01 s a
    /// frame, two frames make 1.2 letters and count as 1, so 120 frames are needed and not 100.
    /// Texts of one letter or none still take a frame before their end is told.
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
        for (var i = 1; i < frames; i++)
            game.Step(frame);
        Assert.Empty(game.Heard);
        game.Step(frame);
        // One more second gives a repeated notification time to show up.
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
        game.RunFor(2);
        Assert.Empty(game.Heard);
        // Writing goes on by itself once the text is visible, without another call of
        // EnableWriter.
        writer.IsForceTransparent = false;
        game.RunFor(2);
        Assert.Single(game.Heard);
    }

    [AvaloniaTheory]
    [InlineData("The ferry leans into the turn. The piano hums one low note to itself.")]
    [InlineData("تصلين إلى سولتمير لبيع منارة جدّتك. المنارة مطفأة منذ عشرين عامًا.")]
    [InlineData("คุณมาที่ซอลต์เมียร์เพื่อขายประภาคารของยาย ไฟดวงนั้นดับมายี่สิบปีแล้ว")]
    public void Letters_appear_where_they_stand_in_the_whole_text(string text)
    {
        using var game = new TestGame();
        var writer = new TextWriter { Width = 600, TextAlignment = TextAlignment.Center };
        game.Screen.Update();
        game.Host.Canvas.uiRoot.Children.Add(writer);
        writer.SetText(text);
        game.Step();
        // Taken before EnableWriter, while the whole text is still shown, as the pattern for the
        // comparison.
        var whole = PixelsOf(game.Screen);
        writer.EnableWriter();
        // 0.75 s at sixty letters a second gives 45 letters, about two thirds of the 69 in the
        // English text.
        game.RunFor(0.75);
        var part = PixelsOf(game.Screen);
        var ground = part[0];
        var written = part.Count(pixel => pixel != ground);
        Assert.InRange(written, whole.Count(pixel => pixel != ground) / 4, whole.Count(pixel => pixel != ground) * 3 / 4);
        // Where the last letter ends, a few pixels may be cut in half.
        Assert.InRange(part.Zip(whole).Count(pixels => pixels.First != ground && pixels.First != pixels.Second), 0, written / 50);
    }

    /// <summary>
    /// Reads each 32-bit pixel as one int, row after row. Copying in one go relies on rows without
    /// padding between them.
    /// </summary>
    private static int[] PixelsOf(TestScreen screen)
    {
        using var frame = screen.Picture;
        using var pixels = frame.Lock();
        var all = new int[pixels.Size.Width * pixels.Size.Height];
        Marshal.Copy(pixels.Address, all, 0, all.Length);
        return all;
    }
}
