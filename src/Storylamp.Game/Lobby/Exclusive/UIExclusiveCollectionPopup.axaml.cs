using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>A book of the exclusive collection, for sale.</summary>
[WindowTemplate("UIExclusiveCollectionPopup")]
public sealed partial class UIExclusiveCollectionPopup : UIWindow
{
    public UIExclusiveCollectionPopup() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIExclusiveCollectionPopupMediator(this, facade);
}
