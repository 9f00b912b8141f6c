namespace Storylamp.Game.Platform;

/// <summary>What is made ready with the publisher's services, once in a run, in this order.</summary>
public enum ServicesStep
{
    TopUps,

    /// <summary>The services themselves: login, agreement, consent, store. Without them the game cannot go on.</summary>
    Publisher,
    Offerwall,
    Sale3x,
    ExclusiveCollection,
    OfferwallPromo,
    PaymentGroups,
    Ads,
    NovelFestival,
}
