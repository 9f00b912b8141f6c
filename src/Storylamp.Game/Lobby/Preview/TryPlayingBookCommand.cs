using Storylamp.Game.Books;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The one way to start a book, from wherever in the game.</summary>
public sealed class TryPlayingBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "TryPlayingBookCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (notification.body is not Config config)
            throw new ArgumentException($"The body of the notification {Name} must be an object of the type {nameof(Config)}");
        // A gift would be lost if something else came first.
        if (config.isFree || !facade.GetCurrentGameStateProxy().IsLobby() || facade.FindSynchronizationWrapperMediator() is not { } synchronization)
            Play(config);
        // A second tap on the way there starts nothing, and pays for nothing.
        else if (!synchronization.isLooking)
            facade.host.Loop.Start(() => PlayLatest(config, synchronization));
    }

    /// <summary>Whoever has just read on another device would else be taken out of the chapter as soon as it is open.</summary>
    private async Task PlayLatest(Config config, SynchronizationWrapperMediator synchronization)
    {
        var lobby = facade.FindLobbyWindowMediator();
        await synchronization.LookForOtherDevice();
        // What comes from there brings a new lobby, which the player sees first.
        if (facade.FindLobbyWindowMediator() == lobby)
            Play(config);
    }

    private void Play(Config config)
    {
        // A window that closes may lead to the next chapter when the player is on the way to the lobby already.
        if (facade.FindStoryEndedProxy()?.storyIsUnloading == true)
            return;
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(config.fullBookId) is not { chapterManifest: { } chapter } book)
        {
            Ovrix.LogError("Cannot find book data for book " + config.fullBookId);
            return;
        }
        if (Version.FromString(facade.host.Device.ApplicationVersion) < chapter.requiredAppVersion)
        {
            facade.GetCriticalUpdateUIMediator().ShowUI(chapter.requiredAppVersion);
            return;
        }
        if (LoadedLobbyBooksProxy.IsFullyRead(book) && book is { bookManifest.isFullyReleased: true, nextBookData: { } next })
        {
            SendNotification(OpenBookPreviewCommand.Name, next.bookManifest);
            return;
        }
        if (!config.canBeginAnew && facade.GetCurrentGameStateProxy().IsLobby()
            && facade.FindOtherLanguage(chapter, BookProgressUtility.GetStoryStateFor(facade, config.fullBookId)) is { } language)
        {
            AskToBeginAnew(config, language);
            return;
        }
        if (facade.GetSoftStartProxy().IsAvailable())
            SendNotification(SoftStartEvents.Chapter2Loaded, config.fullBookId);
        SendNotification(UnlockAndPlayChapterCommand.Name, new UnlockAndPlayChapterCommand.Config
        {
            chapterManifest = chapter,
            isFree = config.isFree,
            cancelInterstitialShowing = config.cancelInterstitialShowing,
        });
    }

    private void AskToBeginAnew(Config config, string oldLanguage)
    {
        var name = LocalizationUtililty.GetLanguageName(oldLanguage, facade.GetLocalizationProxy().GetCurrentLanguageCode());
        facade.GetCustomMessageWindowMediator().ShowMessage(
            "#lobby_other_language_message".ToLocalized(facade).Replace("${language}", name), "#button_ok".ToLocalized(facade),
            isAccepted =>
            {
                config.canBeginAnew = isAccepted;
                if (isAccepted)
                    SendNotification(Name, config);
            },
            canCloseAsNegative: true, header: "#lobby_restart_chapter_v2".ToLocalized(facade), isLoss: true);
    }

    public sealed class Config
    {
        /// <summary>The full id of a book in the lobby.</summary>
        public string fullBookId = "";

        /// <summary>Whether the chapter costs nothing this time.</summary>
        public bool isFree;

        /// <summary>Whether no advertisement comes before this start.</summary>
        public bool cancelInterstitialShowing;

        /// <summary>Whether the player knows that a chapter left in another language begins anew.</summary>
        public bool canBeginAnew;
    }
}
