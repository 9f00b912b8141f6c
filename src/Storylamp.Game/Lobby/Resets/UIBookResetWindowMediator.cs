/*
 * Runs the restart window through its two panels. Show reads the previewed chapter and its
 * progress and sets the flags that the later steps rely on, then opens either the choice or, when
 * only the whole book can restart, the question itself. The Ask methods note what is at stake, and
 * Accept turns that into a notification for the book or the chapter. Show puts the mediator on the
 * window stack, and both Close and Abandon take it off.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>
/// Lets the player begin the previewed book or its chapter once more. Books that are sold whole begin only as a whole, and so do
/// those whose next chapter has not been opened.
/// </summary>
public sealed class UIBookResetWindowMediator : UIWindowMediator
{
    public const string Name = "UIBookResetWindowMediator";

    private readonly UIBookResetWindow _window;
    /// <summary>
    /// Set by whichever question was asked last; Accept reads it to pick the command.
    /// </summary>
    private bool _isResettingBook = true;
    private bool _isExclusiveBook;
    /// <summary>
    /// True when the first panel was offered, which decides where Cancel leads.
    /// </summary>
    private bool _hasChoice;

    public UIBookResetWindowMediator(UIBookResetWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.BookButton.Click += (_, _) => AskAboutBook();
        window.ChapterButton.Click += (_, _) => AskAboutChapter();
        window.AcceptButton.Click += (_, _) => Accept();
        window.CancelButton.Click += (_, _) => Cancel();
        window.CloseButton.Click += (_, _) => Close();
    }

    public void Show()
    {
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        var chapter = facade.GetCurrentlyPreviewingBookProxy().chapterManifest;
        // Without a previewed chapter, or without data for it, everything below falls back: not
        // exclusive, no choice, usual colour.
        var data = chapter == null ? null : facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId());
        var book = data?.bookManifest;
        _isExclusiveBook = book is { isExclusiveCollectionBook: true } or { isExclusiveNovel: true };
        // A chapter alone can restart only if it was started or completed and the book is not
        // exclusive. A chapter with neither mark gives false, so just the whole book is offered.
        _hasChoice = !_isExclusiveBook && data?.chapterProgress is ({ hasAlreadyStarted: true } or { hasCompleted: true });
        // The novel is tested first because it also counts as exclusive and would otherwise turn
        // orange.
        SetColor(book is { isExclusiveNovel: true } ? LobbyUIConfig.NovellBlue : _isExclusiveBook ? LobbyUIConfig.ExclusiveOrange : null);
        _window.IsVisible = true;
        _window.PutOnTop();
        if (!_hasChoice)
        {
            _window.MainWindow.FadeOut(isInstant: true, null);
            AskAboutBook();
            return;
        }
        _window.AcceptWindow.FadeOut(isInstant: true, null);
        _window.MainWindow.FadeIn();
    }

    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        // Hide is handed to the fade of the panel that is showing, so the window disappears and
        // onComplete runs when the fade calls back. With no panel showing, Hide runs directly.
        if (_window.MainWindow.ShowingNow)
            _window.MainWindow.FadeOut(false, Hide);
        else if (_window.AcceptWindow.ShowingNow)
            _window.AcceptWindow.FadeOut(false, Hide);
        else
            Hide();

        void Hide()
        {
            _window.IsVisible = false;
            onComplete?.Invoke();
        }
    }

    /// <summary>Not even for a moment may it begin a book anew that is being loaded.</summary>
    public override void Abandon()
    {
        // Unlike Close this waits for no fade, so the buttons are gone at once.
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _window.IsVisible = false;
    }

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove() => _window.Destroy();

    private void AskAboutBook()
    {
        _isResettingBook = true;
        Ask(CustomMessageIcon.Book, _isExclusiveBook ? "#lobby_restart_story_v2" : "#lobby_restart_book_v2", "#lobby_restart_story_description_v2");
    }

    private void AskAboutChapter()
    {
        _isResettingBook = false;
        Ask(CustomMessageIcon.Chapter, "#lobby_restart_chapter_v2", "#lobby_restart_chapter_description_v2");
    }

    private void Ask(CustomMessageIcon icon, string title, string message)
    {
        _window.SetIcon(icon);
        _window.AcceptTitle.SetText(title.ToLocalized(facade));
        _window.AcceptMessage.SetText(message.ToLocalized(facade));
        // The first panel is not showing when the question was opened directly, and then there is
        // nothing to fade.
        if (_window.MainWindow.ShowingNow)
            _window.MainWindow.FadeOut();
        _window.AcceptWindow.FadeIn();
    }

    private void Accept()
    {
        SendNotification(_isResettingBook ? ResetBookCommand.OnBookResetPressed : ResetChapterCommand.OnChapterResetPressed);
        Close();
    }

    private void Cancel()
    {
        // Without a choice there is no first panel to go back to, so cancelling ends the whole
        // window.
        if (!_hasChoice)
        {
            Close();
            return;
        }
        _window.AcceptWindow.FadeOut();
        _window.MainWindow.FadeIn();
    }

    /// <summary>Gives the question the colour of a kind of books; null is the usual look.</summary>
    private void SetColor(IBrush? color)
    {
        if (color == null)
        {
            // Clearing the local value lets the style's colour apply again; assigning null would
            // override the style with no brush at all.
            _window.AcceptTitle.ClearValue(TextBlock.ForegroundProperty);
            _window.AcceptIcon.ClearValue(TemplatedControl.ForegroundProperty);
            return;
        }
        _window.AcceptTitle.Foreground = color;
        _window.AcceptIcon.Foreground = color;
    }
}
