/*
 * Runs the settings: the constructor wires the rows once, Show refreshes them and puts the window
 * on the shared stack of closable windows, and Close takes it off again. Pages over the settings
 * go through EmbeddedWindowStack, whose Changed event leads to RefreshOrder, while a change of the
 * shared stack leads to OnStackChanged. A new language, a reload and the deletion of data first
 * ask the player, and send their notification only after a yes. Once the profile is deleted, a
 * flag keeps the window visible.
 */
using Avalonia;
using Avalonia.Controls;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The settings. They live as long as the game; the navigation bar shows them and closes them.</summary>
public sealed class SettingsWindowMediator : UIWindowMediator, IOpenableWindow
{
    public const string Name = "SettingsWindowMediator";

    private const string DataProtectionPlacement = "privacy_button_on_click";

    private readonly EmbeddedWindowStack _embeddedWindowStack;
    /// <summary>
    /// Set once and not taken back: from then on CanCloseNow is false and SetWindowActive can no
    /// longer hide the window.
    /// </summary>
    private bool _isProfileDeleted;

    public SettingsWindowMediator(SettingsWindow window, IFacade facade)
        : base(Name, facade)
    {
        this.window = window;
        _embeddedWindowStack = new EmbeddedWindowStack(window, facade);
        _embeddedWindowStack.Changed += RefreshOrder;
        window.BackButton.Click += (_, _) => CloseWindowOnTop(withAnimation: true);
        // Refresh sets the toggle from isMusicEnabled, which can raise this event too; the music
        // mediator then only gets back the value it already has.
        window.MusicToggle.IsCheckedChanged += (_, _) =>
            facade.GetMusicMixerGroupMediator().SetMusicEnabled(window.MusicToggle.IsChecked == true);
        window.SubscriptionRow.Click += (_, _) => ShowSubscription();
        window.LanguageRow.Click += (_, _) => ShowLanguages();
        window.LanguageWindow.Done += () => CloseWindowOnTop(withAnimation: true);
        window.LanguageWindow.LanguageChanged += OnLanguageChanged;
        window.ReloadRow.Click += (_, _) => OnReloadButtonPressed();
        window.SaveProgressRow.Click += (_, _) => ShowSaveProgressWindow(instantly: false);
        // The button sits on the help page, so this page lies over that one, and "back" leads to
        // help before it leads to the settings.
        window.HelpWindow.supportCodeButton.Click += (_, _) => AddWindowToStack(window.SupportCodeWindow.uiPanel);
        window.MyDataRow.Click += (_, _) => AddWindowToStack(window.MyDataWindow.uiPanel);
        window.MyDataWindow.deleteButton.Click += (_, _) => OnResetProgressButtonPressed();
        window.DataProtectionRow.Click += (_, _) => facade.GetConsentController().ShowPreferences(DataProtectionPlacement);
        window.PrivacyRow.Click += (_, _) => facade.host.Pages.OpenOwn("privacy");
        window.HelpRow.Click += (_, _) => AddWindowToStack(window.HelpWindow.uiPanel);
        // The constructor can't wait for the consent status, so the row is settled later, whenever
        // that arrives.
        facade.host.Loop.Start(ShowDataProtectionIfRequired);
        On(CurrentClosableWindowStackProxy.ClosableWindowStackChanged, OnStackChanged);
    }

    public SettingsWindow window { get; }

    private CurrentClosableWindowStackProxy closableWindows => facade.GetCurrentClosableWindowStackProxy();

    private CustomMessageWindowMediator question => facade.GetCustomMessageWindowMediator();

    public void Show(Action? onShown = null)
    {
        Refresh();
        window.IsVisible = true;
        window.SettingsPanel.FadeInWithoutAnimation(onShown);
        SendNotification(OnFullScreenUIWindowShown, this);
        window.PutOnTop();
        // After the window, which would otherwise cover the panel.
        facade.GetTopMenuPanelMediator().PutOnTop();
        closableWindows.AddWindowToStack(this);
    }

    /// <summary>
    /// Pages go before the settings, as they lie above them. The window leaves the stack at once,
    /// but it is hidden, and onComplete called, only when the fade has ended.
    /// </summary>
    public override void Close(Action? onComplete = null)
    {
        ClearWindowStack();
        window.SupportCodeWindow.OnWindowClosed();
        window.SettingsPanel.FadeOut(false, () =>
        {
            SetWindowActive(false);
            onComplete?.Invoke();
        });
        closableWindows.RemoveWindowFromStack(this);
        SendNotification(OnFullScreenUIWindowHidden, this);
    }

    public override bool CanCloseNow() => !_isProfileDeleted;

    /// <summary>
    /// After a deletion, a call with false gives false || true, and the window stays.
    /// </summary>
    public override void SetWindowActive(bool active) => window.IsVisible = active || !CanCloseNow();

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove() => window.Destroy();

    /// <inheritdoc cref="EmbeddedWindowStack.Add"/>
    public void AddWindowToStack(CommonClosableWindow page, bool instantly = false) => _embeddedWindowStack.Add(page, instantly);

    /// <inheritdoc cref="EmbeddedWindowStack.CloseTop"/>
    public void CloseWindowOnTop(bool withAnimation) => _embeddedWindowStack.CloseTop(withAnimation);

    /// <summary>Takes all pages away. A language that was marked but not asked for is forgotten.</summary>
    public void ClearWindowStack()
    {
        // Must come before the pages slide out, because the language page then compares the marked
        // language with the current one. With "es" marked and "en" current it would raise
        // LanguageChanged and bring up the question; the reset makes both "en".
        window.LanguageWindow.ResetSelectedLanguage(facade.GetLocalizationProxy());
        _embeddedWindowStack.Clear();
    }

    /// <summary>Opens the page on which players sign in to keep their progress.</summary>
    public void ShowSaveProgressWindow(bool instantly = true) => AddWindowToStack(window.SaveProgressPanel.uiPanel, instantly);

    /// <summary>Tells the player that nothing is left of them here. After this the game can only be closed.</summary>
    public void ShowProfileDeletedQuitWindow()
    {
        _isProfileDeleted = true;
        // Above all windows, also those that are still on their way: what the player did there would be lost.
        (window.Parent as Panel)?.Children.Remove(window);
        // Only after the removal, since a control can have just one parent.
        facade.host.Canvas.Children.Add(window);
        window.ProfileDeletedWindow.uiPanel.FadeIn();
        SetWindowActive(true);
    }

    /// <summary>
    /// Pages are on the shared stack as well, so this acts only when neither a page nor another
    /// window lies above the settings, such as after the last page was closed.
    /// </summary>
    private void OnStackChanged()
    {
        if (!closableWindows.IsTopStackWindow(this))
            return;
        RefreshSubscriptionBadge();
        facade.GetTopMenuPanelMediator().PutOnTop();
        facade.FindKeyRestorationTimerPanelMediator()?.PutOnTop();
    }

    /// <summary>Points a new subscriber to the subscription's page.</summary>
    private void RefreshSubscriptionBadge()
    {
        window.SubscriptionBadge.IsVisible = facade.GetPremiumSubscriptionProxy().ShouldShowReminders();
        facade.GetPremiumSubscriptionProxy().RemindInLobby();
    }

    /// <summary>
    /// Refresh hides the row where subscriptions are not supported, but it runs only in Show, so
    /// support is asked for again at the tap.
    /// </summary>
    private void ShowSubscription()
    {
        if (facade.GetQeltControllerMediator().supportsSubscriptions)
            SendNotification(UISubscriptionSettingsWindowMediator.ShowSubscriptionsSettings);
        else
            facade.GetCommonMessagePanelMediator().ShowSubscriptionsUnavailable();
    }

    private void Refresh()
    {
        RefreshSubscriptionBadge();
        // Where subscriptions are supported, their failed initialization hides the row only from
        // players without an active one: for a subscriber, false || true keeps it.
        window.SubscriptionEntry.IsVisible = facade.GetQeltControllerMediator().supportsSubscriptions
            && (!facade.GetSubscriptionsMediator().subscriptionsInitializationFailure || facade.GetPremiumSubscriptionProxy().HasActiveSubscription());
        window.Purchases.Refresh(facade.GetTopUpsProxy(), facade.GetQeltControllerMediator().GetCurrentUserId());
        var localization = facade.GetLocalizationProxy();
        var isLobby = facade.GetCurrentGameStateProxy().IsLobby();
        window.MusicToggle.IsChecked = facade.GetMusicMixerGroupMediator().isMusicEnabled;
        window.LanguageEntry.IsVisible = isLobby && localization.IsLanguageSwitchAvailable();
        window.LanguageText.Text = LanguageToggle.NameOf(localization.GetCurrentLanguageCode());
        window.HelpEntry.IsVisible = isLobby;
        // Unlike the language and help rows, this one does not need the lobby: it shows in any
        // state that is not a chapter.
        window.SaveProgressEntry.IsVisible = !facade.GetCurrentGameStateProxy().IsChapter();
        // The first refresh registers the panel's mediator, which the call below needs; later ones
        // find it by its name and don't register a second.
        if (!facade.HasMediator(SaveProgressPanelMediator.Name))
            facade.RegisterMediator(new SaveProgressPanelMediator(window.SaveProgressPanel, facade));
        facade.GetSaveProgressPanelMediator().Refresh();
        window.Scroll.Offset = default;
        // Leaves room under the list for the navigation bar, so that the last rows can be scrolled
        // clear of it; without a bar the margin is 0.
        window.Scroll.Margin = new Thickness(0, 0, 0, NavigationBar()?.GetHeight() ?? 0);
    }

    private async Task ShowDataProtectionIfRequired()
    {
        var consent = facade.GetConsentController();
        await consent.ReceiveConsentStatusTask;
        window.DataProtectionEntry.IsVisible = consent.IsConsentRequired;
    }

    /// <summary>
    /// The list is built anew before the page slides in, so it shows the languages available now,
    /// with the current one marked.
    /// </summary>
    private void ShowLanguages()
    {
        window.LanguageWindow.ResetSelectedLanguage(facade.GetLocalizationProxy());
        AddWindowToStack(window.LanguageWindow.uiPanel);
    }

    /// <summary>
    /// Runs as the language page slides out. CloseTop has taken that page off the shared stack
    /// before, so the settings are on top unless something else has come.
    /// </summary>
    private void OnLanguageChanged(string language)
    {
        // Another window may already be sliding in over the page.
        if (!closableWindows.IsTopStackWindow(this))
            return;
        // Noted before the question is answered, so a refusal counts as well.
        facade.GetPlayerPlaythroughProgressProxy().SetSeenLanguageWindow();
        question.ShowLocalizedMessage("#change_language_warning_message", "#button_ok", canCloseAsNegative: true, closeAction: isConfirmed =>
        {
            if (!isConfirmed)
            {
                // Brings the list back with the current language marked, as the refused choice is
                // reset on the way.
                ShowLanguages();
                return;
            }
            Close();
            SendNotification(LocalizationProxy.LocalizationLanguageChangedEvent, language);
        });
    }

    /// <summary>
    /// A refusal leaves the settings open. After a yes, the notification goes out right behind
    /// Close, without waiting for the fade to end.
    /// </summary>
    private void OnReloadButtonPressed() =>
        question.ShowLocalizedMessage("#reload_bundles", "#button_ok", canCloseAsNegative: true, closeAction: isConfirmed =>
        {
            if (!isConfirmed)
                return;
            Close();
            SendNotification(ClearBundlesCacheAndReloadLobbyCommand.ClearBundlesCacheAndReloadLobby);
        });

    /// <summary>
    /// Unlike a reload, a yes here takes away only the pages and leaves the settings open: the
    /// farewell, ProfileDeletedWindow, is shown inside this same window.
    /// </summary>
    private void OnResetProgressButtonPressed() =>
        question.ShowLocalizedMessage("#settings_delete_data_message", "#settings_delete_data", canCloseAsNegative: true, isLoss: true, closeAction: isConfirmed =>
        {
            if (!isConfirmed)
                return;
            ClearWindowStack();
            SendNotification(ResetUserProgressGDPRCommand.ResetUserProgressGDPR);
        });

    /// <summary>Pages cover the navigation bar; the settings themselves leave it in sight.</summary>
    private void RefreshOrder()
    {
        // A page raises Changed when it starts to slide in, but on its way out only when the slide
        // is over, so the bar comes back after the last page has gone.
        if (_embeddedWindowStack.Count == 0)
        {
            NavigationBar()?.PutOnTop();
            return;
        }
        // The window first and the panel second, or the page would cover the panel too.
        window.PutOnTop();
        facade.GetTopMenuPanelMediator().PutOnTop();
    }

    private NavigationBarMediator? NavigationBar() => facade.FindNavigationBarMediator();
}
