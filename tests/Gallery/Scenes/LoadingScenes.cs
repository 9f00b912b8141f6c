/*
 * Shows the two loading screens stopped partway. Each window is loaded inactive, then shown, and
 * only then told its progress, since no real loading runs that would move the bar.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class LoadingScenes
{
    public static async Task Splash(IFacade facade)
    {
        await facade.LoadAndRegisterWindowIfNotPresent<SplashLoadingWindow>(
            "UISplashLoadingScreen", SplashLoadingWindowMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        // The window was loaded inactive, so this notification is what brings it up.
        facade.SendNotification(SplashLoadingWindowMediator.ShowInitialSplashEvent);
        facade.SendNotification("ChangeLoadingProgress", 0.62f);
    }

    public static async Task Chapter(IFacade facade)
    {
        var screen = (ChapterLoadingScreenMediator)await facade.LoadAndRegisterWindowIfNotPresent<ChapterLoadingScreen>(
            "UIChapterLoadingScreen", ChapterLoadingScreenMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        // A painted book stands in for a real one, so no book has to be loaded.
        screen.ShowForBook(new PaintedBook());
        facade.SendNotification("ChangeLoadingProgress", 0.4f);
    }
}
