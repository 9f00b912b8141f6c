using Avalonia.Automation;
using Avalonia.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;

namespace Storylamp.Game.Ui;

/// <summary>Tells what a control is called whose name is made up, for who hears the screen instead of seeing it.</summary>
public static class SpokenName
{
    /// <param name="control">The control.</param>
    /// <param name="text">What it is called; may hold markup.</param>
    /// <param name="price">What it costs, such as <see cref="OfPrice"/>; empty for nothing.</param>
    public static void SetSpokenName(this Control control, string text, string price = "") =>
        AutomationProperties.SetName(control, WithPrice(text, price));

    /// <summary>Names the buttons that lead to the pages of a carousel.</summary>
    public static void NamePages(this Engine.Controls.Carousel carousel)
    {
        if (GameView.GetFacade(carousel) is not { } facade)
            return;
        for (var i = 0; i < carousel.Dots.Count; i++)
            carousel.Dots[i].SetSpokenName("#spoken_page_format".ToLocalized(facade).Replace("${number}", $"{i + 1}"));
    }

    /// <summary>What premium content costs the player now: diamonds, one ticket, or nothing with a pass.</summary>
    public static string OfPrice(int discountedPrice, DiscountType? discount, IFacade facade) => discount switch
    {
        DiscountType.OutfitTicket => PurchaseItemVO.Type.OutfitTickets.ToAmount(facade, 1),
        DiscountType.HaircutTicket => PurchaseItemVO.Type.HaircutTickets.ToAmount(facade, 1),
        DiscountType.ChoiceTicket => PurchaseItemVO.Type.ChoiceTickets.ToAmount(facade, 1),
        _ => discountedPrice > 0 ? PurchaseItemVO.Type.Diamonds.ToAmount(facade, discountedPrice) : "",
    };

    /// <summary>How long something goes on, as "13 hours, 59 minutes". Only the last minute is told in seconds.</summary>
    public static string OfTime(TimeSpan time, IFacade facade)
    {
        if (time.TotalMinutes < 1)
            return "Seconds".ToAmount(facade, time.Seconds);
        var hours = (int)time.TotalHours;
        return string.Join(", ", new[] { (Kind: "Hours", Count: hours), (Kind: "Minutes", Count: time.Minutes) }
            .Where(part => part.Count > 0).Select(part => part.Kind.ToAmount(facade, part.Count)));
    }

    /// <summary>An answer with its price, if it still costs something.</summary>
    public static string OfChoice(InkChoiceVO choice, DiscountType? discount, IFacade facade) =>
        WithPrice(choice.answer, OfPrice(choice, discount, facade));

    /// <inheritdoc cref="OfChoice"/>
    public static string OfItem(InkChoiceVO choice, DiscountType? discount, IFacade facade) =>
        WithPrice(OfPicture(choice.answer, facade), OfPrice(choice, discount, facade));

    /// <summary>What a drawing shows: an item, an outfit, a haircut or a face.</summary>
    public static string OfPicture(string id, IFacade facade) =>
        $"#picture_{id.ToLowerInvariant()}".ToLocalized(facade) is { Length: > 0 } name ? name : id.Replace('_', ' ');

    private static string OfPrice(InkChoiceVO choice, DiscountType? discount, IFacade facade) =>
        choice is { isPremium: true, alreadyBought: false } ? OfPrice(choice.discountedPrice, discount, facade) : "";

    private static string WithPrice(string text, string price) =>
        price.Length == 0 ? Markup.Plain(text) : $"{Markup.Plain(text)}: {price}";
}
