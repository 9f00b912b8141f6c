using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Offers the video that brings a missed day back; between two videos it fills up and counts down.</summary>
public sealed partial class CalendarAdsButton : UserControl
{
    public CalendarAdsButton()
    {
        InitializeComponent();
        WatchButton.Click += (_, _) => onClick?.Invoke();
    }

    public event Action? onClick;

    /// <summary>What the button is called for who hears the screen.</summary>
    public string SpokenName
    {
        set => WatchButton.SetSpokenName(value);
    }

    public bool isInteractable => WatchButton.IsVisible;

    public void SetReady()
    {
        WatchButton.IsVisible = true;
        Waiting.IsVisible = false;
    }

    /// <param name="share">How much of the waiting is over, from 0 to 1.</param>
    /// <param name="left">How long it still takes.</param>
    public void SetWaiting(double share, TimeSpan left)
    {
        WatchButton.IsVisible = false;
        Waiting.IsVisible = true;
        Fill.Width = Width * share;
        Timer.Text = left.ConvertToShortTimerText();
    }
}
