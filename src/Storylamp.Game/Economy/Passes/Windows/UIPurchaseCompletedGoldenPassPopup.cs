/*
 * Shows the result of buying a golden pass, by giving the base window its result name and a
 * description of the Gold pass as the item.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("GoldenPass/UIPurchaseCompletedGoldenPassPopup")]
public sealed class UIPurchaseCompletedGoldenPassPopup : UniqueItemResultWindow
{
    public UIPurchaseCompletedGoldenPassPopup()
        : base("gold_pass_result")
    {
        item = new PassDescription(BookPassStorageVO.Type.Gold);
    }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedGoldenPassPopupMediator(this, facade);
}
