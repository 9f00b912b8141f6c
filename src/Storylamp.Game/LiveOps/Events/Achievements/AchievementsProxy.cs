using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the player can achieve. How far it has come lies in the playthrough record.</summary>
public sealed class AchievementsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "AchievementsProxy";

    /// <summary>Sent with an achievement's name when the player has come closer to it.</summary>
    public const string OnAchievementStageChanged = "OnAchievementStageChanged";

    /// <summary>Sent with an achievement's name when it can be claimed.</summary>
    public const string OnAchievementCompleted = "OnAchievementCompleted";

    /// <summary>Sent with an achievement's name when it was paid.</summary>
    public const string OnAchievementClaimed = "OnAchievementClaimed";

    public const string DailyReward = "daily_reward";
    public const string SelectOutfit = "select_outfit";
    public const string InteractiveChoices = "make_2_choices";
    public const string Read2Chapters = "read_2_chapters";
    public const string BuyDiamonds = "buy_diamonds";
    public const string BuyKeys = "buy_keys";
    public const string PremiumChoices = "make_4_premium_choices";
    public const string Read4Chapters = "read_4_chapters";
    public const string SelectPremiumOutfit = "select_5_premium_outfits";
    public const string Read8Chapters = "read_8_chapters";
    public const string CompleteBook = "complete_book";

    private const string DailyRewardAdPlacement = "DailyReward";

    private static readonly string[] AchievementPopups = [SelectOutfit, InteractiveChoices, PremiumChoices, SelectPremiumOutfit];

    private readonly IReadOnlyList<IAchievement> _achievements =
    [
        new DailyRewardAchievement(DailyReward, "#achievement_daily_reward", 1, 3, facade),
        new SingleAchievement(SelectOutfit, "#achievement_select_outfit", 4, OnOutfitChosenCommand.OnOutfitSelected, facade),
        new ChoicesAchievement(InteractiveChoices, "#achievement_interactive_choices_format", 5, 2, onlyPremium: false, facade),
        new ChaptersAchievement(Read2Chapters, "#achievement_chapters_format_low", 4, 2, facade),
        new SingleAchievement(BuyDiamonds, "#achievement_buy_diamonds", 6, PurchaseGoods.DiamondsPurchased, facade),
        new SingleAchievement(BuyKeys, "#achievement_buy_keys", 6, PurchaseGoods.KeysPurchased, facade),
        new ChoicesAchievement(PremiumChoices, "#achievement_premium_choices_format", 8, 4, onlyPremium: true, facade),
        new ChaptersAchievement(Read4Chapters, "#achievement_chapters_format_low", 5, 4, facade),
        new PremiumOutfitAchievement(SelectPremiumOutfit, "#achievement_premium_outfits_format", 8, 5, facade),
        new ChaptersAchievement(Read8Chapters, "#achievement_chapters_format_high", 8, 8, facade),
        new SingleAchievement(
            CompleteBook, "#achievement_complete_book", 10, CheckBookCompletionProgressCommand.AnalyticsPlayedToCurrentEndOfBook, facade),
    ];

    private NotificationObserver? _changes;

    public override void OnRegister()
    {
        _changes = new NotificationObserver(facade, OnAchievementCompleted, OnAchievementClaimed, LobbyWindowMediator.OnLobbyLoadedEvent);
        _changes.onNotificationReceived += _ =>
            facade.FindNavigationBarMediator()?.SetBadge(NavigationTab.Rewards, GetAchievementsToClaimCount());
    }

    public override void OnRemove() => _changes?.Dispose();

    /// <exception cref="KeyNotFoundException">There is no such achievement.</exception>
    public IAchievement GetAchievement(string name) =>
        _achievements.FirstOrDefault(achievement => achievement.name == name) ?? throw new KeyNotFoundException(name);

    public DailyRewardAchievement GetDailyReward() => (DailyRewardAchievement)GetAchievement(DailyReward);

    /// <summary>All of them, in the order in which they are shown; the daily reward is the first.</summary>
    public IReadOnlyList<IAchievement> GetAchievements() => _achievements;

    /// <summary>How many rewards wait to be taken, without the daily one.</summary>
    public int GetAchievementsToClaimCount() =>
        _achievements.Count(achievement => achievement is { name: not DailyReward, isCompleted: true, isClaimed: false });

    /// <summary>Whether the player is told in the chapter, as soon as something counts.</summary>
    public bool ShouldShowPopupForAchievement(string name) => AchievementPopups.Contains(name, StringComparer.OrdinalIgnoreCase);

    /// <summary>Lets the player watch a video for a larger daily reward.</summary>
    public void ClaimDailyRewardAchievement() => facade.WatchVideo(result =>
    {
        if (result.IsEarned(facade))
            GetDailyReward().ClaimAdReward();
    }, DailyRewardAdPlacement);
}
