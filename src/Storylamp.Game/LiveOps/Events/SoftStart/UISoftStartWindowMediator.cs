/*
 * Runs the first evening as a loop over the script that SoftStartProxy keeps. ShowCurrentStep
 * starts the part of the window that fits the step, that part raises an event when the player is
 * done, and the handler completes the step in the proxy and shows the next. Position, outfit and
 * genre come from the proxy, so Show can resume in the middle. The evening ends through LeaveFor,
 * which darkens the window and then starts a book or uncovers the lobby.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;
using static Storylamp.Game.LiveOps.Events.SoftStartAnalyticsEvent;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Plays the script of the first evening, from wherever the player has come.</summary>
public sealed class UISoftStartWindowMediator : UIWindowMediator
{
    public const string Name = "UISoftStartWindowMediator";
    public const string TryContinueSoftStartStory = "TryContinueSoftStartStory";

    private const string ConditionalTag = "conditionalTag";
    private const string LikesTheBook = "#sflaunch_book_reselection1";
    private const double FirstDialogueDelay = 1;

    private readonly UISoftStartWindow _window;
    private readonly SoftStartProxy _proxy;
    private readonly EventMusic _music;

    public UISoftStartWindowMediator(UISoftStartWindow window, IFacade facade)
        : base(Name, facade)
    {
        (_window, _proxy, _music) = (window, facade.GetSoftStartProxy(), new EventMusic("music/first_evening", "first_evening", facade));
        window.onStepCompleted += OnStepCompleted;
        window.Card.onEnoughScratched += () => Report(ScratchFinish);
        window.Card.onUncovered += () => facade.host.Loop.Start(OnScratchCompleted);
        window.Dressup.onShirtSelected += _proxy.SelectShirt;
        window.Dressup.onPantsSelected += _proxy.SelectPants;
        window.Dressup.onDressupCompleted += OnDressUpCompleted;
        window.Genres.onBookSelected += OnBookSelected;
        // Has no effect unless a message is written out in full, because OnDialogueClick checks
        // for that itself.
        On(TryContinueSoftStartStory, () => window.OnDialogueClick());
        // Books may arrive after the cards are shown, so the covers are filled in again on a
        // change.
        On<LobbyBookDataVO>(LoadedLobbyBooksProxy.BookDataChanged, _ => ShowBooks());
    }

    public override void OnRemove()
    {
        _music.Stop();
        // Comes before Destroy, as the completion handlers of running fades would otherwise carry
        // the script on without a window.
        _window.StopMoving();
        _window.Destroy();
    }

    public void Show()
    {
        facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed(Name);
        _window.WearOutfit(_proxy.proxyData.softStartOutfitShirt, _proxy.proxyData.softStartOutfitPants);
        _window.PutOnTop();
        _window.FadeIn();
        _music.Play();
        ShowCurrentStep();
        // A step above 0 means that the evening is resumed, not begun.
        if (_proxy.proxyData.softStartStepId > 0)
            SendNotification(SoftStartEvents.BackToLobby);
    }

    public override void Close(Action? onComplete = null)
    {
        _window.IsVisible = false;
        _music.Stop();
        onComplete?.Invoke();
    }

    private void ShowCurrentStep()
    {
        var step = _proxy.GetStep();
        switch (step.type)
        {
            case SoftStartStepType.ScratchSurface:
                _window.Card.Start();
                Report(ScratchStart);
                break;
            case SoftStartStepType.Message:
                _window.ShowMessage(_proxy.GetMessage(step).ToLocalized(facade));
                break;
            case SoftStartStepType.Dressup:
                _window.StartDressup();
                Report(DressUpStart);
                break;
            case SoftStartStepType.GenreSelection:
                ShowGenres();
                break;
            case SoftStartStepType.Reward:
                _window.HideMessage();
                _window.Reward.Start(facade);
                Report(RewardStart);
                break;
            case SoftStartStepType.LoadBook:
                LeaveFor(StartBook);
                break;
            case SoftStartStepType.Choice:
                // The question is said again just if no speech is open. The answers are text keys,
                // and the picked one comes back to OnStepCompleted as the tag for the next step.
                _window.ShowChoices(_proxy.FindMessageBefore()?.ToLocalized(facade), step.ReadAnswers()!);
                break;
            case SoftStartStepType.ShowLobby:
                // Who was asked whether the story shall go on, and wants it to, is back in it at once.
                LeaveFor(_proxy.HasHardlyBegun() ? StartBook : ShowLobby);
                // Runs while the fade is still going, so StartBook later finds the evening
                // completed and does not complete a step again.
                _proxy.SetCompleted();
                break;
        }
    }

    private void ShowNextStep(string? tag = null)
    {
        _proxy.CompleteStep(tag);
        ShowStepOrLobby();
    }

    private void ShowStepOrLobby()
    {
        if (_proxy.IsCompleted())
            LeaveFor(ShowLobby);
        else
            ShowCurrentStep();
    }

    private void OnStepCompleted(string? answer)
    {
        // Read before ShowNextStep, which moves the proxy on to another step.
        var type = _proxy.GetStep().type;
        ShowNextStep(answer);
        if (type == SoftStartStepType.Choice)
            SendNotification(SoftStartEvents.LikeOrNot, answer == LikesTheBook ? "yes" : "no");
        else if (type == SoftStartStepType.Reward)
            Report(RewardFinish);
    }

    private async Task OnScratchCompleted()
    {
        Report(MascotAppearance);
        _window.Wave();
        // The wave lasts 2.6 s, so the next step starts while it is still going on.
        await facade.host.Loop.Seconds(FirstDialogueDelay);
        // The lobby may have been taken down meanwhile, and this window with it.
        if (facade.GetMediator(Name) == this)
            ShowNextStep();
    }

    private void OnDressUpCompleted()
    {
        ShowNextStep();
        Report(DressUpFinish);
        SendNotification(SoftStartEvents.DressUp, $"{_proxy.proxyData.softStartOutfitShirt} {_proxy.proxyData.softStartOutfitPants}");
    }

    private void ShowGenres()
    {
        _window.HideMessage();
        var selected = _proxy.GetSelectedGenre();
        _window.Genres.ShowGenreSelection(_proxy.GetPlayersChoiceGenre(), selected);
        // Has to follow ShowGenreSelection, which gives the cards their genres and makes the
        // selector visible; a hidden one is skipped.
        ShowBooks();
        if (selected == SoftStartGenre.Other)
            Report(GenreSelect);
    }

    private void ShowBooks()
    {
        if (_window.Genres.IsVisible)
            _window.Genres.ShowBooks(FindBook);
    }

    /// <summary>
    /// Gives null if the proxy has no book of this genre for the language, if there is no proxy of
    /// loaded books, or if the book is not among them; the card then has no cover to show.
    /// </summary>
    private LobbyBookDataVO? FindBook(SoftStartGenre genre)
    {
        var book = _proxy.GetBook(genre, facade.GetLocalizationProxy().GetCurrentLanguageCode());
        return book == null ? null : facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(book);
    }

    private void OnBookSelected(SoftStartGenre genre)
    {
        // Read before it is overwritten, since it tells a first choice from a second one, for the
        // tag and for the event sent at the end.
        var previous = _proxy.GetSelectedGenre();
        // One change: after a kill between the two, this first genre would count as a second one.
        facade.ChangeTogether(() =>
        {
            _proxy.SetSelectedGenre(genre);
            // The tag is passed just when one genre replaces another; a first choice, or a change
            // from a genre to Other, passes null.
            _proxy.CompleteStep(previous != SoftStartGenre.Other && genre != SoftStartGenre.Other ? ConditionalTag : null);
        });
        // The book that was not right must not be the one to read on; it goes into the row of those begun.
        facade.FindLobbyWindowMediator()?.RefreshRows(SoftStartProxy.GetGenreKey(genre));
        SendNotification(UpdateQuickContinueBookCommand.Name);
        // Not ShowNextStep: the step was already completed in the change above, and completing
        // again would skip one.
        ShowStepOrLobby();
        if (previous == SoftStartGenre.Other)
            SendNotification(SoftStartEvents.GenreSelected, genre.ToString());
        else
            SendNotification(SoftStartEvents.GenreOrStories, genre == SoftStartGenre.Other);
    }

    private void LeaveFor(Action next)
    {
        _window.HideMessage();
        _music.Stop();
        _window.FadeOut(next);
    }

    private void StartBook()
    {
        var book = _proxy.proxyData.softStartSelectedBook;
        // Coming from LoadBook, the step is completed here, once the window is dark, so an evening
        // broken off during the fade resumes at LoadBook.
        if (!_proxy.IsCompleted())
            _proxy.CompleteStep();
        SendNotification(LoadFirstChosenLandingBookCommand.Name, book);
        Close();
    }

    private void ShowLobby()
    {
        facade.GetLobbySourceProxy().currentSource = LobbySourceProxy.Source.SoftStart;
        SendNotification(OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        // The notification above goes out while the window is still dark; the dark then fades, and
        // Close hides the window after that.
        _window.Reveal(() => Close());
    }

    private void Report(SoftStartAnalyticsEvent progress) => SendNotification(SoftStartEvents.Progress, progress);
}
