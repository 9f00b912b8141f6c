using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Story.Silent;

/// <summary>A window without anything in it.</summary>
internal sealed class SilentWindow(Func<IFacade, IMediator> makeMediator) : UIWindow
{
    public override IMediator GetMediator(IFacade facade) => makeMediator(facade);
}
