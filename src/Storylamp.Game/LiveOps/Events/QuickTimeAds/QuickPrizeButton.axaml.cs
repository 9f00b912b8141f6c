using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A prize that is there for some seconds: it pulses in a ring, which empties and turns red while the time runs out.</summary>
public abstract partial class QuickPrizeButton : UIWindow
{
    private const double PulseTime = 0.7;
    private const double PulseScale = 1.15;

    private static readonly Color Early = Color.Parse("#7EDBA8");
    private static readonly Color Late = Color.Parse("#FF8E7F");

    /// <param name="id">Its name for logs and tests.</param>
    /// <param name="action">What the tap is called there.</param>
    protected QuickPrizeButton(string id, string action)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
        ButtonId.SetId(TakeButton, action);
        Presence.Watch(this, Pulse, () => Motion.GetTweens(this)?.Kill(Prize));
    }

    /// <param name="picture">What it looks like.</param>
    /// <param name="hasVideo">Whether a video stands before it.</param>
    /// <param name="nameKey">What a tap does, for who hears the screen.</param>
    public void ShowPrize(IImage? picture, bool hasVideo, string nameKey)
    {
        Prize.Source = picture;
        Video.IsVisible = hasVideo;
        Localized.SetName(TakeButton, nameKey);
    }

    /// <param name="share">From 1 at the start to 0 at the end.</param>
    public void ShowTimeLeft(double share)
    {
        TimeLeft.FillAmount = share;
        TimeLeft.Foreground = new SolidColorBrush(Color.FromRgb(Mix(Late.R, Early.R), Mix(Late.G, Early.G), Mix(Late.B, Early.B)));

        byte Mix(byte late, byte early) => (byte)Math.Round(late + (early - late) * share);
    }

    private void Pulse()
    {
        Pose.Of(Prize).Scale = 1;
        this.Tweens().ScaleTo(Prize, PulseScale, PulseTime).Ease(Ease.InOutSine).Yoyo(-1);
    }
}
