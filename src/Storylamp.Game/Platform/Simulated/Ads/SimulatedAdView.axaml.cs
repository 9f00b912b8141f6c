using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Game.Books;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>An advertisement for one of the game's own books. It runs in real time, since the game's may stand still.</summary>
internal sealed partial class SimulatedAdView : SimulatedWindow
{
    private const double VideoSeconds = 8;
    private const double InterstitialSeconds = 4;
    private const double Zoom = 0.12;
    private const double FadeSeconds = 0.3;

    /// <summary>The game may still wait for the reward of a video that was left. Until it has given up, a tap on it would come too early.</summary>
    private const double SecondsToLeaveEarly = 1.2;

    private readonly double _duration;
    private double _time;
    private bool _isEnded;

    public SimulatedAdView()
        : this(isRewarded: true, isForPlayers: true)
    {
    }

    /// <param name="isRewarded">Whether it may be left before its end; the reward is lost then.</param>
    /// <param name="isForPlayers">Whether it can't be made to fail.</param>
    public SimulatedAdView(bool isRewarded, bool isForPlayers)
    {
        InitializeComponent();
        _duration = isRewarded ? VideoSeconds : InterstitialSeconds;
        SkipButton.IsVisible = isRewarded;
        FailButton.IsVisible = !isForPlayers;
        SkipButton.Click += (_, _) => End(Closed);
        FinishButton.Click += (_, _) => End(Closed);
        FailButton.Click += (_, _) => End(Failed);
        AttachedToVisualTree += (_, _) => ChooseBook();
        this.EachFrame(Play);
    }

    /// <summary>It has run to its end.</summary>
    public event Action? Watched;

    /// <summary>The player has left it.</summary>
    public event Action? Closed;

    public event Action? Failed;

    /// <summary>It can be taken off the screen.</summary>
    public event Action? Gone;

    /// <summary>Before its end, that only shows the button that says what is lost.</summary>
    public override void GoBack()
    {
        if (FinishButton.IsEffectivelyVisible)
            End(Closed);
        else if (SkipButton.IsEffectivelyVisible && TopLevel.GetTopLevel(this)?.FocusManager is { } manager)
        {
            // What has the focus already must lose it, or no ring appears.
            manager.Focus(null);
            SkipButton.Focus(NavigationMethod.Tab);
        }
    }

    /// <summary>Who only presses on sees it to its end, and loses no reward.</summary>
    public override bool Confirm() => SkipButton.IsEffectivelyVisible;

    private void End(Action? tell)
    {
        if (_isEnded)
            return;
        _isEnded = true;
        var seconds = tell == Closed && _time < _duration ? SecondsToLeaveEarly : 0;
        tell?.Invoke();
        if (seconds == 0)
        {
            Gone?.Invoke();
            return;
        }
        // The ring does not fade with its button.
        Escapes.IsVisible = false;
        var tweens = this.Tweens();
        // What cannot be seen at all would not get the taps.
        tweens.FadeTo(this, 0.01, FadeSeconds).Unscaled();
        tweens.Loop.Start(async () =>
        {
            await tweens.Loop.RealSeconds(seconds);
            Gone?.Invoke();
        });
    }

    private void Play(FrameLoop loop)
    {
        if (_isEnded || _time >= _duration)
            return;
        _time += loop.UnscaledDeltaTime;
        Progress.Value = _time / _duration;
        Pose.Of(Cover).Scale = 1 + Zoom * Math.Min(_time / _duration, 1);
        if (_time < _duration)
            return;
        Escapes.IsVisible = false;
        FinishButton.IsVisible = true;
        Watched?.Invoke();
    }

    private void ChooseBook()
    {
        var books = GameView.GetFacade(this)?.FindLoadedLobbyBooksProxy()?.books.Where(book => book.covers?.loading != null).ToArray();
        if (books is not { Length: > 0 })
            return;
        // Nobody is to buy what they have read.
        var unknown = Array.FindAll(books, book => book.chapterProgress is not { hasAlreadyStarted: true });
        var book = Random.Shared.GetItems(unknown.Length > 0 ? unknown : books, 1)[0];
        Cover.Show(book.covers!.loading, withAnimation: false);
        Title.SetText(book.bookManifest.previewBookName);
        Line.SetText(book.localizedChapterInfo?.description ?? "");
        this.Announce($"{book.bookManifest.previewBookName}\n{book.localizedChapterInfo?.description}");
    }
}
