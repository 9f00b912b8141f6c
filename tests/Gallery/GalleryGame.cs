using Microsoft.Extensions.Time.Testing;
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>A game of its own for one scene: windows and their stack work, time is the caller's.</summary>
public sealed class GalleryGame : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-gallery-").FullName;

    public GalleryGame(TimeProvider? clock = null)
    {
        Facade = new Facade(new GameHost(_data, clock ?? Clock));
        Prepare(Facade);
    }

    public FakeTimeProvider Clock { get; } = new(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));

    public Facade Facade { get; }

    /// <summary>Registers what every window stands on, where the game has not done so.</summary>
    public static void Prepare(IFacade facade)
    {
        if (facade.HasMediator(CommonCanvasMediator.Name))
            return;
        facade.RegisterMediator(new CommonCanvasMediator(facade.host.Canvas, facade));
        facade.RegisterMediator(new WindowSynchronizerMediator(facade));
        facade.RegisterProxy(new CurrentClosableWindowStackProxy(facade));
        facade.RegisterCommand(new OnBackAreaPressedCommand(facade));
        facade.RegisterCommand(new ShowOrHideBackButtonBasedOnWindowStackCommand(facade));
    }

    public void Dispose() => Directory.Delete(_data, recursive: true);
}
