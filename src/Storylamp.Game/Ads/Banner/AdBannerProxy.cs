using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>The banner over a chapter. It is registered while there is one, and goes with the chapter or the first purchase.</summary>
public sealed class AdBannerProxy(IAdNetwork network, IFacade facade) : AdProxy<IBannerAd>(Name, network, facade)
{
    public const string Name = "AdBannerProxy";

    /// <summary>The top of the screen is free again.</summary>
    public const string ShowAdBanner = "ShowAdBanner";

    /// <summary>The top of the screen is needed.</summary>
    public const string HideAdBanner = "HideAdBanner";

    /// <summary>Something at the top of the screen may have come or gone.</summary>
    public const string RefreshAdBannerVisibility = "RefreshAdBannerVisibility";

    private const string Channel = "Banner";

    public bool isShown { get; private set; }

    public override void OnRegister()
    {
        base.OnRegister();
        facade.RegisterMediator(new AdBannerMediator(this, facade));
    }

    public override void OnRemove()
    {
        facade.RemoveMediator(AdBannerMediator.Name);
        HideBanner();
        base.OnRemove();
    }

    public void ShowBanner()
    {
        if (ad == null)
            return;
        isShown = true;
        ad.Show();
    }

    public void HideBanner()
    {
        isShown = false;
        ad?.Hide();
    }

    protected override IBannerAd Create(IAdNetwork network)
    {
        var banner = network.CreateBanner();
        banner.LoadFailed += error => Ovrix.LogWarning($"Banner loading error {error.Code}:{error.Description}", Channel);
        banner.DisplayFailed += error => Ovrix.LogWarning($"Banner display failed with error {error.Code}:{error.Description}", Channel);
        return banner;
    }

    protected override void OnCreated(IBannerAd ad) => ad.Load();
}
