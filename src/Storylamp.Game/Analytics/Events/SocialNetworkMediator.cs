using Storylamp.Game.Platform;

namespace Storylamp.Game.Analytics;

/// <summary>Tells a social network of purchases.</summary>
public sealed class SocialNetworkMediator(IFacade facade, ISocialNetwork network) : Mediator(Name, facade)
{
    public const string Name = "SocialNetworkMediator";

    /// <summary>Whether the network knows that the game is in use.</summary>
    public bool isActivated { get; set; }

    public bool isInitialized => network.IsInitialized && isActivated;

    /// <summary>The game goes on without the network if it cannot be started.</summary>
    public void Initialize()
    {
        try
        {
            if (network.IsInitialized)
                DoActivate();
            else
                network.Initialize(DoActivate);
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"The social network could not be started: {exception.Message}");
        }
    }

    public void LogPurchase(float amount, string currency, IReadOnlyDictionary<string, object?> parameters)
    {
        if (network.IsInitialized)
            network.LogPurchase(amount, currency, parameters);
        else
            Ovrix.LogWarning("The social network is not initialized; a purchase is not reported");
    }

    private void DoActivate()
    {
        network.ActivateApplication();
        isActivated = true;
    }
}
