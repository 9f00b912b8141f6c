using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Gives the parts of the game the canvas and its root for windows, and keeps that root inside the safe area.</summary>
public sealed class CommonCanvasMediator : Mediator
{
    public const string Name = "CommonCanvasMediator";

    public CommonCanvasMediator(CommonCanvas canvas, IFacade facade, SafeArea? safeArea = null)
        : base(Name, facade)
    {
        this.canvas = canvas;
        GameView.SetFacade(canvas, facade);
        KeepInside(safeArea ?? SafeArea.Whole);
        // What stays in sight from one lobby to the next is not shown anew, which is when all else takes the language.
        On(LocalizationProxy.Loaded, () => Localized.Refresh(canvas));
    }

    /// <summary>The height of the unsafe strip at the top, in stage units.</summary>
    public double topOffset { get; set; }

    /// <summary>The height of the unsafe strip at the bottom, in stage units.</summary>
    public double bottomOffset { get; set; }

    public CommonCanvas canvas { get; }

    public Panel uiRoot => canvas.uiRoot;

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
