using Storylamp.Game.Economy;

namespace Storylamp.Game.Platform;

/// <summary>
/// Starts the publisher's services and what depends on them. A reload of the game awaits a start that is under way,
/// repeats one that failed, and after a finished one only fills in the splash's conditions.
/// </summary>
public sealed class InitializeServicesCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string InitializeServices = "InitializeServices";
    public const string OnServicesInitialized = "OnServicesInitialized";

    private Task? _start;

    public ServicesState state => _start switch
    {
        null => ServicesState.None,
        { IsCompletedSuccessfully: true } => ServicesState.Done,
        { IsCompleted: true } => ServicesState.Failed,
        _ => ServicesState.Running,
    };

    public override string executeOnNotification => InitializeServices;

    public override void Execute(INotification notification) => facade.host.Loop.Start(Run);

    private async Task Run()
    {
        if (state is ServicesState.None or ServicesState.Failed)
        {
            await StartOrReport();
            return;
        }
        // Whoever began the start reports its failure.
        await Task.WhenAny(_start!);
        if (state == ServicesState.Done)
            Resume();
    }

    private async Task StartOrReport()
    {
        try
        {
            await (_start = StartServices());
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
            SendNotification(ApplicationEvents.ErrorLoadingLobby, exception);
        }
    }

    private async Task StartServices()
    {
        var steps = facade.GetServicesStepsProxy();
        await steps.RunBeforePublisher();
        await facade.GetQeltControllerMediator().Initialize();
        await steps.RunAfterPublisher();
        SendNotification(OnServicesInitialized);
        SendNotification(TickerCommand.InitializeCoroutineTicker);
    }

    private void Resume()
    {
        var progress = facade.GetCurrentSplashLoadingProgressProxy();
        progress.SetQeltInitialzed(true);
        progress.SetQeltLoggedIn(true);
        if (facade.GetQeltControllerMediator().productsAlreadyLoaded)
            progress.SetStoreDataLoaded(true);
        else
            facade.GetQeltControllerMediator().LoadStoreProducts();
    }
}
