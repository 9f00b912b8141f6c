/*
 * Shows where a recording stands and turns taps and drags into events, without playing anything
 * itself. Buttons, drags and outside time reports all end in SetProgress, which redraws the time
 * and the line, and raises changeProgressEvent only for moves the user made. The sign on the main
 * button follows _currentState, which the button itself and SetIsCompleted change. SetTotalTime
 * has to come before any progress, because seconds are turned into shares by dividing by the
 * total.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Storylamp.Game.StoryView;

/// <summary>The controls of a recording: play and pause, skips of ten seconds, and a line that can be dragged.</summary>
public sealed partial class AudioCallPlayer : UserControl
{
    private const double SkipSeconds = 10;
    private const double FaintOpacity = 0.2;

    private State _currentState;
    private double _currentTime;
    private double _totalTime;
    private bool _dragIsInProgress;
    private bool _playOnDragEnd;

    public AudioCallPlayer()
    {
        InitializeComponent();
        MainButton.Click += (_, _) => OnMainButtonClicked();
        // The share may fall outside 0 to 1 here, since SetProgress clamps it: at 4 of 80 seconds,
        // going back gives -6 / 80 = -0.075, which becomes 0.
        TenSecondsBack.Click += (_, _) => SetProgress((_currentTime - SkipSeconds) / _totalTime, withEvent: true);
        TenSecondsForward.Click += (_, _) => SetProgress((_currentTime + SkipSeconds) / _totalTime, withEvent: true);
        TimeLine.PointerPressed += OnDragStarted;
        TimeLine.PointerMoved += OnDragged;
        TimeLine.PointerReleased += OnDragEnded;
    }

    /// <summary>Raised with the share of the recording, from 0 to 1, to which the player went.</summary>
    public event Action<double>? changeProgressEvent;

    public event Action? playEvent;

    public event Action? pauseEvent;

    public event Action? repeatEvent;

    public enum State
    {
        Play = 0,
        Pause = 1,
        Completed = 2,
    }

    public bool IsCompleted => _currentState == State.Completed;

    public void SetState(State state)
    {
        _currentState = state;
        PauseSign.IsVisible = state == State.Play;
        PlaySign.IsVisible = state == State.Pause;
        RepeatSign.IsVisible = state == State.Completed;
    }

    public void SetTotalTime(double seconds)
    {
        _totalTime = seconds;
        TotalTime.Text = Describe(seconds);
    }

    /// <summary>
    /// Raises no event, so a time reported by the playing source does not return to it as a request
    /// to jump.
    /// </summary>
    public void SetCurrentTime(double seconds) => SetProgress(seconds / _totalTime, withEvent: false);

    public void SetIsCompleted(bool isCompleted)
    {
        // Repeated reports of the same value stop here; otherwise a second false during playback
        // would turn the sign to Pause.
        if (isCompleted == (_currentState == State.Completed))
            return;
        TenSecondsForward.Opacity = isCompleted ? FaintOpacity : 1;
        if (isCompleted)
            SetProgress(1, withEvent: false);
        // Dragging a playing recording to its end and back again lands on Play, because
        // OnDragEnded will resume it. Without such a drag, leaving the end lands on Pause.
        SetState(isCompleted ? State.Completed : _dragIsInProgress && _playOnDragEnd ? State.Play : State.Pause);
    }

    private static string Describe(double seconds) => $"{TimeSpan.FromSeconds(seconds):mm\\:ss}";

    private void OnMainButtonClicked()
    {
        switch (_currentState)
        {
            case State.Completed:
                // The event goes first, so that if a handler calls SetIsCompleted(false), which
                // leaves Pause, the Play set afterwards still wins.
                repeatEvent?.Invoke();
                SetState(State.Play);
                break;
            case State.Pause:
                playEvent?.Invoke();
                SetState(State.Play);
                break;
            default:
                pauseEvent?.Invoke();
                SetState(State.Pause);
                break;
        }
    }

    private void SetProgress(double progress, bool withEvent)
    {
        progress = Math.Clamp(progress, 0, 1);
        _currentTime = _totalTime * progress;
        TenSecondsBack.Opacity = progress == 0 ? FaintOpacity : 1;
        CurrentTime.Text = Describe(_currentTime);
        ProgressLine.Width = Math.Floor(TimeLine.Bounds.Width * progress);
        if (withEvent)
            changeProgressEvent?.Invoke(progress);
    }

    private void OnDragStarted(object? sender, PointerPressedEventArgs e)
    {
        _dragIsInProgress = true;
        // Only the sound is paused for the drag; _currentState keeps its value, so the sign does
        // not flicker.
        _playOnDragEnd = _currentState == State.Play;
        if (_playOnDragEnd)
            pauseEvent?.Invoke();
        // With the pointer captured, moves and the release still arrive when the finger slides off
        // the line.
        e.Pointer.Capture(TimeLine);
        GoTo(e);
    }

    private void OnDragged(object? sender, PointerEventArgs e)
    {
        if (_dragIsInProgress)
            GoTo(e);
    }

    private void OnDragEnded(object? sender, PointerReleasedEventArgs e)
    {
        _dragIsInProgress = false;
        // A drag that finished at the end stays completed instead of resuming.
        if (_playOnDragEnd && _currentState != State.Completed)
            playEvent?.Invoke();
        _playOnDragEnd = false;
    }

    private void GoTo(PointerEventArgs e) => SetProgress(e.GetPosition(TimeLine).X / TimeLine.Bounds.Width, withEvent: true);
}
