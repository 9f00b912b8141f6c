/*
 * Holds two fixed tables, one for each column of icons, from a window's mediator name to the icons
 * allowed over it. An icon may stand in both, as StarterPack does for the lobby. A key can also be
 * an icon's own name, for the time when it is shown alone.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Which icons stand over which window, both by the names of their mediators. Over any other window stands none.</summary>
public static class PromotionWindows
{
    private const string PiggyBank = UIPiggyBankButtonMediator.Name;
    private const string NovelFestival = UINovellFestivallButtonMediator.Name;
    private const string NeverendingSale = UINesButtonMediator.Name;
    private const string StarterPack = UIStarterPackButtonMediator.Name;
    private const string ConversionPromo = UIConversionPromoButtonMediator.Name;
    private const string WheelOfFortune = UIWheelOfFortuneButtonMediator.Name;
    private const string ProgressOffer = UIProgressOfferIconMediator.Name;
    private const string LuckyOffer = UILuckyOfferIconMediator.Name;
    private const string WeeklyCalendar = UIWeeklyCalendarIconMediator.Name;

    /// <summary>
    /// Names all the windows for which ActivePromotionsPanel arranges icons, those without icons by
    /// an empty array. Over StoryMenuHidingMediator, for example, only StarterPack, ProgressOffer
    /// and LuckyOffer are listed.
    /// </summary>
    public static IReadOnlyDictionary<string, string[]> Main { get; } = new Dictionary<string, string[]>
    {
        [LobbyWindowMediator.Name] =
        [
            PiggyBank, NovelFestival, NeverendingSale, UISeasonalOfferButtonMediator.Name, StarterPack, ConversionPromo, WheelOfFortune, ProgressOffer, LuckyOffer, WeeklyCalendar,
        ],
        [StoryMenuHidingMediator.Name] = [StarterPack, ProgressOffer, LuckyOffer],
        [UIDailyPassPromoWindowMediator.Name] = [],
        [UILobbyBooksGroupWindowMediator.Name] = [],
        [UIWheelOfFortuneWindowMediator.Name] = [],

        // An icon that wants to be alone for a while.
        [PiggyBank] = [PiggyBank],
    };

    /// <summary>
    /// Windows without icons in this column have no key here, unlike in Main, so a lookup must
    /// allow for a missing one: StoryMenuHidingMediator is absent.
    /// </summary>
    public static IReadOnlyDictionary<string, string[]> Alternative { get; } = new Dictionary<string, string[]>
    {
        [LobbyWindowMediator.Name] = [PiggyBank, NovelFestival, NeverendingSale, StarterPack],
        [UILobbyBooksGroupWindowMediator.Name] = [NeverendingSale],

        // A prize for some seconds stands there alone.
        [UIQuickTimeEventButtonMediator.Name] = [UIQuickTimeEventButtonMediator.Name],
        [UIEasterQuickTimeEventButtonMediator.Name] = [UIEasterQuickTimeEventButtonMediator.Name],
    };
}
