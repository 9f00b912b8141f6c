/*
 * Shows the result of buying an hour pass, by giving the base window its result name and a
 * description of the Hour pass as the item.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIPurchaseCompletedWindowHourlyPass")]
public sealed class UIPurchaseCompletedWindowHourlyPass : UniqueItemResultWindow
{
    public UIPurchaseCompletedWindowHourlyPass()
        : base("hour_pass_result")
    {
        item = new PassDescription(BookPassStorageVO.Type.Hour);
    }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowHourlyPassMediator(this, facade);
}
