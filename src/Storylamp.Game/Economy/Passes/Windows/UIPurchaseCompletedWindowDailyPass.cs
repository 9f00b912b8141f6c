/*
 * Shows the result of buying a day pass, by giving the base window its result name and a
 * description of the Day pass as the item.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIPurchaseCompletedWindowDailyPass")]
public sealed class UIPurchaseCompletedWindowDailyPass : UniqueItemResultWindow
{
    public UIPurchaseCompletedWindowDailyPass()
        : base("day_pass_result")
    {
        item = new PassDescription(BookPassStorageVO.Type.Day);
    }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowDailyPassMediator(this, facade);
}
