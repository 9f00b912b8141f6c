using Avalonia;

namespace Storylamp.Game.Ui;

/// <summary>Tells a view which game it belongs to; set on the canvas, inherited by everything on it.</summary>
public static class GameView
{
    public static readonly AttachedProperty<IFacade?> FacadeProperty =
        AvaloniaProperty.RegisterAttached<StyledElement, IFacade?>("Facade", typeof(GameView), inherits: true);

    public static void SetFacade(StyledElement view, IFacade? value) => view.SetValue(FacadeProperty, value);

    public static IFacade? GetFacade(StyledElement view) => view.GetValue(FacadeProperty);
}
