/*
 * Shows the sign-in reward as one item for each currency, filled by its mediator before every
 * showing.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UISignInRewardWindow")]
public sealed partial class UISignInRewardWindow : UIWindow
{
    public UISignInRewardWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UISignInRewardWindowMediator(this, facade);

    public void SetRewards(int diamonds, int keys)
    {
        // Makes a repeated call replace the items instead of adding to them.
        Rewards.Children.Clear();
        Add(PurchaseItemVO.Type.Diamonds, diamonds);
        Add(PurchaseItemVO.Type.Keys, keys);
    }

    private void Add(PurchaseItemVO.Type type, int amount)
    {
        // With 50 diamonds and 0 keys, only the diamonds get an item.
        if (amount <= 0)
            return;
        var item = new PurchaseItem();
        Rewards.Children.Add(item);
        item.SetVo(new PurchaseItemVO(type, amount));
    }
}
