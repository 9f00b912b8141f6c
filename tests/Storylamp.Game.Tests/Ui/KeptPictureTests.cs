using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Tests.Ui;

public sealed class KeptPictureTests
{
    [AvaloniaFact]
    public void A_kept_picture_stays_sharp_when_the_window_grows()
    {
        var kept = new Border();
        KeptPicture.SetIsKept(kept, true);
        kept.SetValue(Stage.ScaleProperty, 0.5);
        var cache = Assert.IsType<BitmapCache>(kept.CacheMode);
        kept.SetValue(Stage.ScaleProperty, 2);
        Assert.Same(cache, kept.CacheMode);   // another one would show what the first has drawn
        Assert.Equal(2, cache.RenderAtScale);
    }
}
