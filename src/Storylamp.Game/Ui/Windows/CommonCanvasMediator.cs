using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Storylamp.Engine.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Gives the parts of the game the canvas and its root for windows, and keeps that root inside the safe area.</summary>
public sealed class CommonCanvasMediator : Mediator
{
    public const string Name = "CommonCanvasMediator";

    private static readonly TimeSpan Absence = TimeSpan.FromMinutes(1);

    private DateTimeOffset _lastSeen;

    public CommonCanvasMediator(CommonCanvas canvas, IFacade facade, SafeArea? safeArea = null)
        : base(Name, facade)
    {
        this.canvas = canvas;
        GameView.SetFacade(canvas, facade);
        KeepInside(safeArea ?? SafeArea.Whole);
        // What stays in sight from one lobby to the next is not shown anew, which is when all else takes the language.
        On(LocalizationProxy.Loaded, () => Localized.Refresh(canvas));
        _lastSeen = facade.host.Clock.GetUtcNow();
        canvas.AddHandler(InputElement.PointerMovedEvent, OnPlayerSeen, RoutingStrategies.Tunnel, handledEventsToo: true);
        canvas.AddHandler(InputElement.PointerPressedEvent, OnPlayerSeen, RoutingStrategies.Tunnel, handledEventsToo: true);
        canvas.AddHandler(InputElement.KeyDownEvent, OnPlayerSeen, RoutingStrategies.Tunnel, handledEventsToo: true);
    }

    /// <summary>The height of the unsafe strip at the top, in stage units.</summary>
    public double topOffset { get; set; }

    /// <summary>The height of the unsafe strip at the bottom, in stage units.</summary>
    public double bottomOffset { get; set; }

    public CommonCanvas canvas { get; }

    public Panel uiRoot => canvas.uiRoot;

    /// <summary>The device's clock also counts the hours in which the computer slept.</summary>
    private void OnPlayerSeen(object? sender, RoutedEventArgs e)
    {
        var now = facade.host.Clock.GetUtcNow();
        var wasAway = (now - _lastSeen).Duration() >= Absence;
        _lastSeen = now;
        if (wasAway)
            SendNotification(ApplicationEvents.PlayerCameBack);
    }

    private void KeepInside(SafeArea area)
    {
        if (area.ScreenHeight == 0)
            return;
        topOffset = OffsetOf(area.ScreenHeight - area.Top);
        bottomOffset = OffsetOf(area.Bottom);
        uiRoot.Margin = new Thickness(0, topOffset, 0, bottomOffset);

        double OffsetOf(double pixels)
        {
            var units = Stage.Units.Height * pixels / area.ScreenHeight;
            return double.IsFinite(units) ? units : 0;
        }
    }
}
