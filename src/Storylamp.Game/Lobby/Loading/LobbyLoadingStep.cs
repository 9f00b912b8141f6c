namespace Storylamp.Game.Lobby;

/// <summary>What features prepare each time the lobby is loaded, once the player's progress is known, in this order.</summary>
public enum LobbyLoadingStep
{
    /// <summary>Comes before the rows of books are built.</summary>
    Halloween,
    PiggyBank,
    BookPassConfig,
    SoftStart,
    NeverendingSale,
    NovelFestival,
    PiggyBankWindows,
    BookPassWindows,
    BookPasses,
    StarterPack,
    LongTermOffer,
    Interstitials,
    PurchaseMultiplier,
    Calendar,
    NovelFestivalBooks,
    DailyReward,
}
