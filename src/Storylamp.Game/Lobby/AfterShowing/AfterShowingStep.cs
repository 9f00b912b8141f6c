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

    /// <summary>All offers for which it does not matter who comes first. They join with their names.</summary>
    Offers,
    WelcomeBackGift,
    WeeklyCalendar,
    TopUps,
    WheelOfFortune,
}
