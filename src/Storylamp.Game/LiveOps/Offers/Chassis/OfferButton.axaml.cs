using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The icon of an offer, for the column at the edge of the stage: a picture with what is left of the time.</summary>
public abstract partial class OfferButton : UIWindow
{
    private const double ScaleBounce = 1.2;
    private const double ScaleDuration = 0.2;
    private const double GlareDuration = 0.4;
    private const double FlightDuration = 0.6;

    private Sequence? _attention;
    private bool _blinked = true;

    /// <param name="id">Its name for logs and tests.</param>
    /// <param name="palette">The offer's colours.</param>
    /// <param name="picture">The name of a picture of the theme.</param>
    /// <param name="nameKey">What the offer is called.</param>
    protected OfferButton(string id, OfferPalette palette, string picture, string nameKey)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
        palette.Dress(this);
        Picture[!Image.SourceProperty] = new DynamicResourceExtension(picture);
        Localized.SetName(Button, nameKey);
    }

    public void SetTimer(string text) => TimerText.SetText(text);

    /// <summary>A few letters at the icon's head.</summary>
    public void SetBadge(string? text)
    {
        BadgeText.SetText(text);
        Badge.IsVisible = !string.IsNullOrEmpty(text);
    }

    /// <summary>Lets the icon ask for attention when it comes into sight next.</summary>
    public void ResetBlink() => _blinked = false;

    /// <summary>Asks for attention, once for each <see cref="ResetBlink"/>: the icon leaps up, and a light runs over it.</summary>
    public void Blink()
    {
        if (_blinked)
            return;
        _blinked = true;
        _attention?.Kill();
        Pose.Of(Button).Scale = 1;
        Pose.Of(Glare).X = -Glare.Width;
        var tweens = this.Tweens();
        _attention = tweens.Sequence();
        _attention.Append(tweens.ScaleTo(Button, ScaleBounce, ScaleDuration).Ease(Ease.OutQuad));
        _attention.Append(tweens.MoveXTo(Glare, 144, GlareDuration).Ease(Ease.InOutSine));
        _attention.Insert(ScaleDuration, tweens.ScaleTo(Button, 1, ScaleDuration).Ease(Ease.OutBack));
        _attention.After(GlareDuration);
    }

    /// <summary>Lets what was bought fly here out of its window, which closes. Then the icon asks for attention.</summary>
    /// <param name="item">What flies.</param>
    /// <param name="start">The same in the window, whose place it takes.</param>
    /// <param name="sky">What it flies over.</param>
    public void Receive(Control item, Control start, Panel sky)
    {
        ResetBlink();
        if (!IsEffectivelyVisible)
            return;
        var way = Middle(this) - Middle(start);
        var pose = Pose.Of(item);
        var from = Middle(start) - new Rect(sky.Bounds.Size).Center;
        (item.HorizontalAlignment, item.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        item.IsHitTestVisible = false;
        start.Opacity = 0;
        sky.Children.Add(item);
        this.Tweens().Between(0, 1, FlightDuration, Show).Ease(Ease.InQuad).On(item).OnComplete(() =>
        {
            sky.Children.Remove(item);
            start.Opacity = 1;
            Blink();
        });

        void Show(double progress)
        {
            (pose.X, pose.Y) = (from.X + way.X * progress, from.Y + way.Y * progress);
            pose.Scale = 1 - 0.8 * progress;
        }

        Point Middle(Control control) => control.TranslatePoint(new Rect(control.Bounds.Size).Center, sky) ?? default;
    }
}
