using Avalonia.Controls;

namespace Storylamp.Game.Ui;

public static class WindowLoading
{
    /// <summary>Has a window ready on the common canvas.</summary>
    public static Task LoadWindow(this IFacade facade, string template, string mediatorName, bool isActive = false) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediatorName, facade.host.Canvas.uiRoot, isActive);

    /// <summary>
    /// Yields the window's mediator, and first makes the window when there is none. Loads of the same window that
    /// overlap yield the same one.
    /// </summary>
    /// <param name="facade">The game.</param>
    /// <param name="resourceName">The template's name, such as "UIWeeklyCalendarWindow".</param>
    /// <param name="mediatorName">The name under which the window's mediator registers.</param>
    /// <param name="parent">Where the window stands; as a rule the common canvas's root.</param>
    /// <param name="isActive">Whether the window is visible at once.</param>
    public static Task<IMediator> LoadAndRegisterWindowIfNotPresent<T>(
        this IFacade facade, string resourceName, string mediatorName, Panel parent, bool isActive) where T : UIWindow
    {
        return facade.GetMediator(mediatorName) is { } present
            ? Task.FromResult(present)
            : facade.host.Windows.Share(mediatorName, Load);

        async Task<IMediator> Load()
        {
            // Not all in one frame, so that what moves meanwhile moves on.
            await facade.host.Loop.RoomForWork();
            facade.MakeWindow<T>(resourceName, mediatorName, parent, isActive);
            return facade.GetMediator(mediatorName)!;
        }
    }

    /// <summary>
    /// Has a window made when somebody first asks for its mediator, as whoever opens it does. It hears nothing before, so it
    /// must look up all that it shows when it opens.
    /// </summary>
    public static void LoadWindowWhenAskedFor(this IFacade facade, string template, string mediatorName, Panel? parent = null)
    {
        if (!facade.HasMediator(mediatorName))
            facade.RegisterMediatorLater(mediatorName, Make);

        // One that fails is missing from then on.
        void Make() => facade.host.Try(() =>
            facade.MakeWindow<UIWindow>(template, mediatorName, parent ?? facade.host.Canvas.uiRoot, isActive: false));
    }

    private static void MakeWindow<T>(this IFacade facade, string resourceName, string mediatorName, Panel parent, bool isActive)
        where T : UIWindow
    {
        var view = facade.host.Windows.Create(resourceName);
        if (view is PlaceholderWindow placeholder)
            placeholder.MediatorName = mediatorName;
        var window = (UIWindow)view;
        if (window is not (T or PlaceholderWindow))
            throw new InvalidCastException($"The template {resourceName} is a {view.GetType().Name}, no {typeof(T).Name}.");
        window.IsVisible = isActive;
        parent.Children.Add(window);
        try
        {
            window.Init(facade);
            facade.RegisterMediator(window.GetMediator(facade));
            if (!facade.HasMediator(mediatorName))
                throw new InvalidOperationException($"The window {resourceName} does not register as {mediatorName}.");
        }
        catch
        {
            parent.Children.Remove(window);
            throw;
        }
    }
}
