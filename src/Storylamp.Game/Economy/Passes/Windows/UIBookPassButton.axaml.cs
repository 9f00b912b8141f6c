/*
 * Draws the icon of one pass with its picture, glow, spoken name and timer.
 * UIBookPassButtonMediator sets the type once and then refreshes the timer.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>A pass among the icons at the edge of the stage, with what is left of it.</summary>
public sealed partial class UIBookPassButton : UserControl
{
    private const double FadeTime = 5;
    private const double FadeMin = 0.5;

    /// <summary>
    /// OnShown picks the picture by this, so SetType has to come before the button is shown.
    /// </summary>
    private BookPassStorageVO.Type _type;

    public UIBookPassButton()
    {
        InitializeComponent();
        Presence.Watch(this, OnShown, () => { });
    }

    public void SetType(BookPassStorageVO.Type type)
    {
        _type = type;
        // Golden passes are offered with DateTime.MaxValue as their end, so there is nothing to
        // count down.
        Timer.IsVisible = type != BookPassStorageVO.Type.Gold;
        Localized.SetName(PassButton, type switch
        {
            BookPassStorageVO.Type.Hour => "#hour_pass_button",
            BookPassStorageVO.Type.Day => "#day_pass_button",
            _ => "#gold_pass_title",
        });
    }

    /// <summary>
    /// For a running pass, 90 minutes give "01:30" and 5 minutes 9 seconds give "05:09".
    /// </summary>
    public void RefreshTimer(TimeSpan left, bool isActive) =>
        TimerText.Text = isActive ? PassTimerText.Format(left) : left.ConvertToShortTimerText();

    private void OnShown()
    {
        Picture.Source = RewardPictures.Of(_type, this);
        // Without this, showing the button again would put a second fade on the same glow.
        this.Tweens().Kill(Glow);
        Glow.Opacity = 1;
        this.Tweens().FadeTo(Glow, FadeMin, FadeTime).Ease(Ease.InOutSine).Yoyo().Unscaled();
    }
}
