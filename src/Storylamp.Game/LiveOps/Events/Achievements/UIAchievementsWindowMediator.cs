/*
 * Shows one card for each achievement except the daily reward and keeps the cards current while
 * the window is in the stack of closable windows. The cards are made once in the constructor and
 * filled by Show. After that, an achievement's notification refreshes its own card, and a change
 * of subscription refreshes them all. Changes that come while the window is closed are skipped,
 * since Show reads everything again.
 */
using Avalonia;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

public sealed class UIAchievementsWindowMediator : UIWindowMediator, IOpenableWindow
{
    public const string Name = "UIAchievementsWindowMediator";
    public const string OnAchievementWindowShown = "OnAchievementWindowShown";

    private readonly UIAchievementsWindow _window;
    private readonly List<AchievementCard> _achievementCards;

    public UIAchievementsWindowMediator(UIAchievementsWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        // The list is fixed here: an achievement that GetAchievements does not return yet gets no
        // card later.
        _achievementCards = [.. facade.GetAchievementsProxy().GetAchievements()
            .Where(achievement => achievement.name != AchievementsProxy.DailyReward)
            .Select(achievement => new AchievementCard(achievement))];
        window.Cards.Children.AddRange(_achievementCards);
        On<string>(AchievementsProxy.OnAchievementStageChanged, UpdateCard);
        On<string>(AchievementsProxy.OnAchievementCompleted, UpdateCard);
        On<string>(AchievementsProxy.OnAchievementClaimed, UpdateCard);
        OnAny(UpdateCards, SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired);
    }

    /// <summary>
    /// Membership of the stack decides, not visibility, because SetWindowActive can hide a window
    /// without closing it.
    /// </summary>
    private bool IsShown => facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this);

    public void Show(Action? onShown = null)
    {
        // Leaves room below the list for the navigation bar, or none if there is no bar.
        _window.Scroll.Margin = new Thickness(0, 0, 0, facade.FindNavigationBarMediator()?.GetHeight() ?? 0);
        // Must come before UpdateCards, which does nothing while the window is not in the stack.
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        _window.closableWindow!.FadeInWithoutAnimation();
        _window.PutOnTop();
        // Raised after the window, which would otherwise cover the menu.
        facade.GetTopMenuPanelMediator().PutOnTop();
        SendNotification(OnFullScreenUIWindowShown, this);
        UpdateCards();
        SendNotification(OnAchievementWindowShown);
        onShown?.Invoke();
    }

    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _window.IsVisible = false;
        SendNotification(OnFullScreenUIWindowHidden, this);
        onComplete?.Invoke();
    }

    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove() => _window.Destroy();

    private void UpdateCard(string achievement)
    {
        // A name without a card, such as the daily reward's, finds nothing and is passed over.
        if (IsShown)
            _achievementCards.Find(card => card.achievement!.name == achievement)?.UpdateCard(facade);
    }

    private void UpdateCards()
    {
        if (IsShown)
            _achievementCards.ForEach(card => card.UpdateCard(facade));
    }
}
