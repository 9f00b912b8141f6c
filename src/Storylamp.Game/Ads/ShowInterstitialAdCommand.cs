namespace Storylamp.Game.Ads;

/// <summary>Shows an advertisement as soon as the game is in the given state.</summary>
[Inactive]
public sealed class ShowInterstitialAdCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ShowInterstitialAdCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
    }

    public sealed class Config
    {
        public string source = "";

        /// <summary>One of the states of <see cref="CurrentGameStateProxy"/>.</summary>
        public string gameState = "";
    }
}
