using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// A text that writes itself. Its layout stands from the start; letters appear in the order in which they are read, never
/// parts of one. When all is written, "TypingOrMotionEnded" is sent.
/// </summary>
public sealed class TextWriter : BookText
{
    public const string TypingOrMotionEnded = RemoveCharacterMotionOrTypingProxyCommand.TypingOrMotionEnded;

    private const double DebugSpeed = 20;

    private int[] _letterEnds = [];
    private int _shownCharactersCount;
    private double _tickTimer;
    private Action? _onComplete;
    private bool _isEnabled;

    public TextWriter() => this.EachFrame(Write);

    /// <summary>Lets all texts write themselves much faster; for developers.</summary>
    public static bool debugFastWrite { get; set; }

    /// <summary>Hides the whole text, also while it is being written.</summary>
    public bool IsForceTransparent
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    /// <summary>Begins to write.</summary>
    public void EnableWriter(Action? onComplete = null)
    {
        _letterEnds = FindLetterEnds(Words);
        _shownCharactersCount = 0;
        _onComplete = onComplete;
        _isEnabled = true;
        InvalidateVisual();
    }

    /// <summary>Shows the whole text; nobody is told.</summary>
    public void DisableWriter()
    {
        _isEnabled = false;
        InvalidateVisual();
    }

    protected override void RenderTextLayout(DrawingContext context, Point origin)
    {
        if (!IsForceTransparent)
            base.RenderTextLayout(context, origin);
    }

    protected override void DrawLine(DrawingContext context, TextLine line, Point origin)
    {
        var shown = _shownCharactersCount == 0 ? 0 : _letterEnds[_shownCharactersCount - 1];
        if (_isEnabled && shown <= line.FirstTextSourceIndex)
            return;
        if (!_isEnabled || shown >= line.FirstTextSourceIndex + line.Length)
        {
            base.DrawLine(context, line, origin);
            return;
        }
        // Marks above and below a line may reach beyond it.
        var reach = line.Height / 2;
        foreach (var part in line.GetTextBounds(line.FirstTextSourceIndex, shown - line.FirstTextSourceIndex))
        {
            using var clip = context.PushClip(
                new Rect(origin.X + part.Rectangle.X, origin.Y - reach, part.Rectangle.Width, line.Height + 2 * reach));
            line.Draw(context, origin);
        }
    }

    /// <summary>For each character, where the letter ends that it belongs to: accents and vowel signs come with their letter.</summary>
    private static int[] FindLetterEnds(string text)
    {
        var ends = new int[text.Length];
        for (var start = 0; start < text.Length;)
        {
            var end = start + StringInfo.GetNextTextElementLength(text, start);
            ends.AsSpan(start, end - start).Fill(end);
            start = end;
        }
        return ends;
    }

    private void Write(FrameLoop loop)
    {
        if (IsForceTransparent)
            _shownCharactersCount = 0;
        if (IsForceTransparent || !_isEnabled)
            return;
        _tickTimer += loop.DeltaTime;
        // A frame that comes a little early counts in full.
        var speed = AnimationSettings.Story.textWriterSpeed * (debugFastWrite ? DebugSpeed : 1);
        var count = (int)(_tickTimer * speed + 0.05);
        var last = _letterEnds.Length - 1;
        _shownCharactersCount = Math.Max(Math.Min(_shownCharactersCount + count, last), 0);
        if (count >= 1)
            _tickTimer = 0;
        if (_shownCharactersCount >= last || SharedFrames.Include(loop))
            InvalidateVisual();
        if (_shownCharactersCount < last)
            return;
        _isEnabled = false;
        _onComplete?.Invoke();
        GameView.GetFacade(this)?.SendNotification(TypingOrMotionEnded);
    }
}
