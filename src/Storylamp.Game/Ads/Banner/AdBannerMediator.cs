/*
 * Turns three notifications into showing or hiding the banner of the AdBannerProxy that registers
 * this mediator. A hide request is obeyed at once, a refresh follows the state of the top of the
 * screen either way, and a show request is dropped while something is there.
 */
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Ads;

/// <summary>Shows the banner when nothing else needs the top of the screen.</summary>
public sealed class AdBannerMediator : Mediator
{
    public const string Name = "AdBannerMediator";

    public AdBannerMediator(AdBannerProxy banner, IFacade facade)
        : base(Name, facade)
    {
        On(AdBannerProxy.HideAdBanner, () => SetShown(false));
        On(AdBannerProxy.RefreshAdBannerVisibility, () => SetShown(!AreAnyTopScreenUIVisible()));
        On(AdBannerProxy.ShowAdBanner, () =>
        {
            if (!AreAnyTopScreenUIVisible())
                SetShown(true);
        });

        void SetShown(bool shown)
        {
            // Drops repeated requests. ShowBanner leaves isShown false while there is no ad, so a
            // later request tries again.
            if (shown == banner.isShown)
                return;
            if (shown)
                banner.ShowBanner();
            else
                banner.HideBanner();
        }
    }

    /// <summary>
    /// A mediator that is not found counts as not visible, because null == true is false.
    /// </summary>
    private bool AreAnyTopScreenUIVisible() =>
        facade.FindStoryTopMenuPanelMediator()?.diamondsVisible == true
        || facade.FindStoryMenuHidingMediator()?.isVisible == true
        || facade.FindRandomRewardAnimationWindowMediator()?.isAnimationRunning == true
        || facade.GetCurrentClosableWindowStackProxy().HasSomeWindow;
}
