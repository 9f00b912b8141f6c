namespace Storylamp.Game.Economy;

/// <summary>Brings what the player wants in the windows of the passes to <see cref="BookPassProxy"/>.</summary>
public sealed class BookPassMediator : Mediator
{
    public const string Name = "BookPassMediator";

    /// <summary>These three are sent with the full id of the book.</summary>
    public const string BuyHourPass = "BuyHourPass";
    public const string BuyDayPass = "BuyDayPass";
    public const string OnHourPassRejected = "OnHourPassRejected";

    public BookPassMediator(BookPassProxy passes, IFacade facade)
        : base(Name, facade)
    {
        On(TickerCommand.OneSecondHasPassed, passes.TryToFinishPasses);
        On<string>(OnHourPassRejected, passes.SetHourPassRejectedFor);
        On<string>(BuyHourPass, passes.BuyHourPassProduct);
        On<string>(BuyDayPass, passes.BuyDayPassProduct);
    }
}
