/*
 * Adds only a name to the shared result mediator, which does all the showing for day passes.
 */
namespace Storylamp.Game.Economy;

public sealed class UIPurchaseCompletedWindowDailyPassMediator(UIPurchaseCompletedWindowDailyPass window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowDailyPass>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowDailyPassMediator";
}
