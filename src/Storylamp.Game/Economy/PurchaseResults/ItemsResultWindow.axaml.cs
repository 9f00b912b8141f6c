using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Economy;

/// <summary>A panel with the items that the player gets. A window of this kind only adds its name and its mediator.</summary>
public abstract partial class ItemsResultWindow : UIPurchaseCompletedWindow
{
    private const double FadeTime = 0.25;

    private Sequence? _motion;

    public ItemsResultWindow() => InitializeComponent();

    public Panel Items => ItemsPanel;

    private Tweener tweens => this.Tweens();

    /// <summary>Puts the items back where they stand while the player reads.</summary>
    public void PutItemsOnPanel()
    {
        FlyingItems.Children.Clear();
        ItemsPlace.Child = ItemsPanel;
        ItemsPlace.MinHeight = 0;
    }

    /// <summary>Leaves the items in their place on the stage while the panel goes.</summary>
    public void TakeItemsOffPanel()
    {
        var place = ItemsPanel.TranslatePoint(default, this) ?? default;
        ItemsPlace.MinHeight = ItemsPanel.Bounds.Height;
        ItemsPlace.Child = null;
        Canvas.SetLeft(ItemsPanel, place.X);
        Canvas.SetTop(ItemsPanel, place.Y);
        FlyingItems.Children.Add(ItemsPanel);
        UpdateLayout();
    }

    public async Task FadeIn()
    {
        IsVisible = IsHitTestVisible = true;
        Ground.Opacity = Sheet.Opacity = Rays.Opacity = 0;
        Pose.Of(Sheet).Scale = 0;
        var all = Begin();
        all.Insert(0, tweens.FadeTo(Ground, 0.8, 0.3));
        all.Insert(0, tweens.ScaleTo(Sheet, 1, FadeTime).Ease(Ease.OutBack));
        all.Insert(0, tweens.FadeTo(Sheet, 1, FadeTime));
        if (await all.Ended)
            return;
        // Something has stopped all that moves. What is open must be seen all the same.
        Ground.Opacity = 0.8;
        Sheet.Opacity = Pose.Of(Sheet).Scale = 1;
    }

    /// <summary>The way out when there is nothing to collect.</summary>
    public Task FadeOut()
    {
        var all = Begin();
        all.Insert(0, tweens.ScaleTo(Sheet, 1.3, FadeTime));
        all.Insert(0, tweens.FadeTo(Sheet, 0, FadeTime));
        all.Insert(0, tweens.FadeTo(Ground, 0, FadeTime));
        return all.Ended;
    }

    /// <summary>Takes the panel away, and then shows what becomes of the items.</summary>
    public Task ShrinkWhile(Sequence collecting)
    {
        var all = Begin();
        all.Append(tweens.ScaleTo(Sheet, 0, FadeTime).Ease(Ease.Linear));
        all.Append(collecting);
        all.Insert(FadeTime * 2, tweens.FadeTo(Ground, 0, FadeTime));
        // What still flies then is in nobody's way.
        all.InsertCallback(FadeTime * 2, () => IsHitTestVisible = false);
        return all.Ended;
    }

    /// <summary>Ends whatever moves now.</summary>
    public void StopMoving() => _motion?.Kill();

    private Sequence Begin()
    {
        StopMoving();
        return _motion = tweens.Sequence();
    }
}
