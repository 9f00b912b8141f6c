namespace Storylamp.Game.Lobby;

/// <summary>What may happen each time the lobby is shown after a start or a chapter, in this order.</summary>
public enum AfterShowingStep
{
    AccountBindingReward,
    LongTermOffer,
    NeverendingSale,
    SeasonalOffer,
    PiggyBank,
    BookPasses,
    StarterPack,
    ConversionPromo,
    Halloween,
    StartupMessages,
    SaleBookPrice,
    Calendar,
    LobbyEffects,
    Easter,
    TargetBundles,
    QuorvaneCrossPromo,
    PelliwinkCrossPromo,
    ProgressOffer,
    Subscription,

    /// <summary>Only when the game was started, not after a chapter.</summary>
    LuckyOffer,

    /// <summary>Not after a chapter.</summary>
    WelcomeBackGift,
    WeeklyCalendar,
    TopUps,
    WheelOfFortune,
}
