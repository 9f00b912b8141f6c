/*
 * Leaves the hour pass result to the shared result mediator and gives it just a name.
 */
namespace Storylamp.Game.Economy;

public sealed class UIPurchaseCompletedWindowHourlyPassMediator(UIPurchaseCompletedWindowHourlyPass window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowHourlyPass>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowHourlyPassMediator";
}
