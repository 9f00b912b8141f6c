using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Answers and what can be worn, for who hears the screen.</summary>
public static class SpokenChoice
{
    /// <summary>An answer with its price, if it still costs something.</summary>
    public static string Of(InkChoiceVO choice, DiscountType? discount, IFacade facade) =>
        SpokenName.WithPrice(choice.answer, OfPrice(choice, discount, facade));

    /// <inheritdoc cref="Of"/>
    public static string OfItem(InkChoiceVO choice, DiscountType? discount, IFacade facade) =>
        SpokenName.WithPrice(SpokenName.OfPicture(choice.answer, facade), OfPrice(choice, discount, facade));

    private static string OfPrice(InkChoiceVO choice, DiscountType? discount, IFacade facade) =>
        choice is { isPremium: true, alreadyBought: false } ? SpokenPrice.Of(choice.discountedPrice, discount, facade) : "";
}
