using Storylamp.Game.Books;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// The first evening of a new player: the script, how far the player has come in it, and what was chosen. The step is saved
/// whenever it changes, so that a player who leaves goes on from there.
/// </summary>
public sealed class SoftStartProxy : StorageFileProxy<SoftStartProxyVO>
{
    public const string Name = "SoftStartProxy";
    public const string LogChannel = "Soft Start Proxy";
    public const string CompletedError = "You're trying to complete soft start, but it's already completed";

    private const int LinesToKnowBook = 10;

    private SoftStartConfig? _config;
    private bool _wasInLobby;

    public SoftStartProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.SoftStart, _ => LoadWindow());
        facade.GetLobbyEntryStepsProxy().Join(LobbyEntryStep.SoftStart, ShowWindow);
    }

    protected override string _savePath => GetPath("sstrt");

    private PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    public static string GetGenreKey(SoftStartGenre genre) => "#lobby_category_" + genre.ToString().ToLowerInvariant();

    public static bool IsValidConfig(SoftStartConfig config) => SoftStartScriptCheck.IsValid(config);

    public static bool ValidateStep(SoftStartConfig config, int index) => SoftStartScriptCheck.IsValidStep(config, index);

    /// <summary>The operator's script, or null when there is no first evening.</summary>
    public SoftStartConfig? GetConfig() => _config ??=
        facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<SoftStartConfig?>(SoftStartConfig.Key, null);

    /// <summary>Whether the player is in the first evening, or would be in it now. Who started without one never gets it.</summary>
    public bool IsAvailable()
    {
        if (IsCompleted() || (!Player.IsFirstLaunch() && !Player.IsPromoWindowViewed(UISoftStartWindowMediator.Name)))
            return false;
        return HasValidConfig() && GetConfig()!.softStartLanguages!.Contains(Player.GetLastOpenedLanguage(), StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>Whether there is a script that can be played. The operator is told of one that cannot.</summary>
    public bool HasValidConfig() => GetConfig() is { } config && IsValidConfig(config)
        && SoftStartScriptCheck.KnowsAll(config, GetBooks(Player.GetLastOpenedLanguage()), facade);

    /// <summary>The same, and begins anew where the script has changed.</summary>
    public bool TryActivate()
    {
        if (!IsAvailable())
            return false;
        var config = GetConfig()!;
        var isInScript = proxyData.softStartStepId >= 0 && proxyData.softStartStepId < config.softStartSteps!.Length;
        if (proxyData.softStartVersion == config.softStartVersion && isInScript)
            return true;
        proxyData.softStartVersion = config.softStartVersion;
        proxyData.softStartStepId = 0;
        // The first genre of the new script must not count as a second one.
        proxyData.softStartSelectedGenre = SoftStartGenre.Other;
        proxyData.softStartSelectedBook = null;
        SaveAndSynchronize();
        return true;
    }

    public bool IsCompleted() => proxyData.softStartCompleted;

    public bool IsInProgress() => !IsCompleted() && proxyData.softStartStepId > 0;

    public SoftStartConfigStep GetStep() => GetConfig()!.softStartSteps![proxyData.softStartStepId]!;

    /// <summary>The key of what is said in a step.</summary>
    public string GetMessage(SoftStartConfigStep step) =>
        !string.IsNullOrEmpty(step.unreadContent) && HasHardlyBegun() ? step.unreadContent : step.content!;

    /// <summary>The key of what was said last, if that is what the current step answers.</summary>
    public string? FindMessageBefore() =>
        GetConfig()!.softStartSteps!.ElementAtOrDefault(proxyData.softStartStepId - 1) is { type: SoftStartStepType.Message } message
            ? GetMessage(message)
            : null;

    /// <summary>Whether the player has left the book before they could know how they like it.</summary>
    public bool HasHardlyBegun() => proxyData.softStartSelectedBook is { } book
        && BookProgressUtility.GetChapterProgressFor(facade, book) is { chapterNumber: BookProgressCurrentChapterVO.FirstChapter, hasCompleted: false }
        && (BookProgressUtility.GetCustomStateFor(facade, book)?.linesRead ?? 0) < LinesToKnowBook;

    /// <summary>Goes on to the next step, or to the next one with the tag.</summary>
    public void CompleteStep(string? nextTag = null)
    {
        var steps = GetConfig()!.softStartSteps!;
        if (++proxyData.softStartStepId >= steps.Length)
        {
            SetCompleted();
            return;
        }
        while (nextTag != null && GetStep().tag != nextTag && proxyData.softStartStepId < steps.Length - 1)
            proxyData.softStartStepId++;
        SaveAndSynchronize();
    }

    public void SetCompleted()
    {
        if (IsCompleted())
        {
            Ovrix.LogError(CompletedError, LogChannel);
            return;
        }
        proxyData.softStartCompleted = true;
        SaveAndSynchronize();
        SendNotification(SoftStartEvents.End);
    }

    public SoftStartGenre GetPlayersChoiceGenre() => GetConfig()?.softStartPlayersChoiceGenre ?? SoftStartGenre.Spicy;

    public SoftStartGenre GetSelectedGenre() => proxyData.softStartSelectedGenre;

    /// <summary>Notes the genre, and its book as the one to go on with.</summary>
    public void SetSelectedGenre(SoftStartGenre genre)
    {
        proxyData.softStartSelectedGenre = genre;
        proxyData.softStartSelectedBook = GetBook(genre, Player.GetLastOpenedLanguage());
        Save();
        Player.SetLastBook(proxyData.softStartSelectedBook);
    }

    /// <summary>The player reads other things than they said to like. The book that they read last stays the one to go on with.</summary>
    public void ForgetSelectedGenre()
    {
        proxyData.softStartSelectedGenre = SoftStartGenre.Other;
        proxyData.softStartSelectedBook = null;
        Save();
    }

    /// <summary>The full id of a genre's first book in a language.</summary>
    public string? GetBook(SoftStartGenre genre, string? language) =>
        genre < 0 ? null : GetBooks(language).ElementAtOrDefault((int)genre);

    /// <summary>The full ids of all first books in a language, in the order of the genres.</summary>
    public IReadOnlyList<string?> GetBooks(string? language) =>
        GetConfig()?.softStartLanguageOverrides?.FirstOrDefault(other => other?.language == language)?.books
        ?? GetConfig()?.softStartFirstBooks ?? [];

    public void SelectShirt(string id)
    {
        proxyData.softStartOutfitShirt = id;
        Save();
    }

    public void SelectPants(string id)
    {
        proxyData.softStartOutfitPants = id;
        Save();
    }

    protected override SoftStartProxyVO GetDefault() => new();

    private async Task LoadWindow()
    {
        if (IsAvailable())
            await facade.LoadWindow("UISoftStartWindow", UISoftStartWindowMediator.Name);
    }

    private void ShowWindow(LobbyEntryVO entry)
    {
        if (facade.FindUISoftStartWindowMediator() is not { } window || !TryActivate())
            return;
        // Whoever was torn out of the book reads on, and tells Glim about it later.
        if (!_wasInLobby && IsInBook())
            SendNotification(LoadFirstChosenLandingBookCommand.Name, proxyData.softStartSelectedBook);
        else
            ShowStep(window);
        _wasInLobby = true;
        entry.IsTaken = true;
    }

    private void ShowStep(UISoftStartWindowMediator window)
    {
        proxyData.softStartSeenStepId = proxyData.softStartStepId;
        Save();
        window.Show();
    }

    /// <summary>Whether the player was last seen on the way into the book, or in it.</summary>
    private bool IsInBook() => proxyData.softStartSeenStepId != proxyData.softStartStepId
        && GetConfig()!.softStartSteps!.ElementAtOrDefault(proxyData.softStartStepId - 1)?.type == SoftStartStepType.LoadBook
        && proxyData.softStartSelectedBook is { } book
        && BookProgressUtility.GetChapterProgressFor(facade, book) is { hasAlreadyStarted: true };

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
