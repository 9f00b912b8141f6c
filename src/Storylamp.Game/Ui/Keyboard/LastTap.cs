using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// Watches the place of the last tap. The second one of a slow double click is not meant for a price that has come there in
/// between.
/// </summary>
internal sealed class LastTap
{
    /// <summary>So long must a price have been there before another tap pays it.</summary>
    private const double SeenSeconds = 0.6;

    private const double Reach = 100;
    private const double SecondsBetweenLooks = 0.1;

    private readonly CommonCanvas _canvas;
    private Point? _place;
    private (Button? Button, string? Price) _there;
    private double _since;
    private double _nextLook;

    public LastTap(CommonCanvas canvas)
    {
        _canvas = canvas;
        canvas.EachFrame(loop =>
        {
            if (loop.UnscaledTime >= _nextLook)
                Look();
        });
    }

    /// <summary>Whether a price lies there that the player has not seen yet.</summary>
    public bool IsPriceNew
    {
        get
        {
            Look();
            return _there.Price != null && Now - _since < SeenSeconds;
        }
    }

    private double Now => _canvas.Tweens().Loop.UnscaledTime;

    public bool IsNear(Point place) => _place is { } last && Point.Distance(place, last) <= Reach;

    /// <summary>The player has tapped there, and so has seen what lies there.</summary>
    public void Take(Point place) => (_place, _there, _since) = (place, Find(place), double.NegativeInfinity);

    /// <summary>Who taps on without a look has not seen the price yet.</summary>
    public void Ignore() => _since = Now;

    private void Look()
    {
        _nextLook = Now + SecondsBetweenLooks;
        if (_place is { } place && Find(place) is var found && found != _there)
            (_there, _since) = (found, Now);
    }

    private (Button? Button, string? Price) Find(Point place)
    {
        var hit = TopLevel.GetTopLevel(_canvas) is { } root && _canvas.TranslatePoint(place, root) is { } point ? root.InputHitTest(point) : null;
        var button = (hit as Visual)?.FindAncestorOfType<Button>(includeSelf: true);
        return Price.Of(button) is { } price ? (button, price) : default;
    }
}
