using Microsoft.Extensions.Time.Testing;
using Storylamp.Game.Core;
using Storylamp.Game.Localization;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>A game of its own for one scene: windows and their stack work, time is the caller's.</summary>
public sealed class GalleryGame : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-gallery-").FullName;

    /// <param name="language">The code of the language that the scene speaks.</param>
    /// <param name="clock">The system's clock for a scene that runs live; by default one that stands still.</param>
    public GalleryGame(string language = "en", TimeProvider? clock = null)
    {
        Facade = new Facade(new GameHost(_data, clock ?? Clock));
        foreach (var steps in GameParts.MakeSteps(Facade))
            Facade.RegisterProxy(steps);
        Prepare(Facade, language);
    }

    public FakeTimeProvider Clock { get; } = new(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));

    public Facade Facade { get; }

    /// <summary>Registers what every window stands on, where the game has not done so.</summary>
    public static void Prepare(IFacade facade, string language = "en")
    {
        if (!facade.HasProxy(LocalizationProxy.Name))
            PrepareTexts(facade, language);
        if (facade.HasMediator(CommonCanvasMediator.Name))
            return;
        facade.RegisterMediator(new CommonCanvasMediator(facade.host.Canvas, facade));
        facade.RegisterMediator(new WindowSynchronizerMediator(facade));
        facade.RegisterProxy(new CurrentClosableWindowStackProxy(facade));
        facade.RegisterCommand(new OnBackAreaPressedCommand(facade));
        facade.RegisterCommand(new ShowOrHideBackButtonBasedOnWindowStackCommand(facade));
    }

    private static void PrepareTexts(IFacade facade, string language)
    {
        var system = LocalizationUtililty.SystemLanguageToIsoMapping.First(pair => pair.Value == language).Key;
        var builtIn = new ResourcesLocalizationProxy(facade, system);
        var texts = new LocalizationProxy(facade, system);
        facade.RegisterProxy(builtIn);
        facade.RegisterProxy(texts);
        builtIn.RefreshLocalization(language).GetAwaiter().GetResult();
        texts.SetLocalizationData(language, builtIn.GetAvailableLanguages(), null);
    }

    public void Dispose() => Directory.Delete(_data, recursive: true);
}
