using Storylamp.Game.Operator;

namespace Storylamp.Game.Analytics;

/// <summary>Reads one value of the remote configuration and answers what it means for a feature.</summary>
public abstract class ABTest
{
    protected IFacade facade { get; private set; } = null!;

    protected RemoteConfigControllerMediator remoteConfig { get; private set; } = null!;

    public void Initialize(IFacade facade)
    {
        this.facade = facade;
        remoteConfig = facade.GetRemoteConfigControllerMediator();
        InitializeAbTest();
    }

    /// <summary>Called once; a test whose answer stays the same for the whole run reads its value here.</summary>
    protected virtual void InitializeAbTest()
    {
    }
}
