using Avalonia.Automation;
using Avalonia.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Tells what a control is called whose name is made up, for who hears the screen instead of seeing it.</summary>
public static class SpokenName
{
    /// <param name="control">The control.</param>
    /// <param name="text">What it is called; may hold markup.</param>
    /// <param name="price">What it costs, such as "12 diamonds"; empty for nothing.</param>
    public static void SetSpokenName(this Control control, string text, string price = "")
    {
        // A name of the view's own would come back when the control is shown.
        Localized.SetName(control, null);
        AutomationProperties.SetName(control, WithPrice(text, price));
    }

    /// <summary>Names the buttons that lead to the pages of a carousel.</summary>
    public static void NamePages(this Engine.Controls.Carousel carousel)
    {
        if (GameView.GetFacade(carousel) is not { } facade)
            return;
        for (var i = 0; i < carousel.Dots.Count; i++)
            carousel.Dots[i].SetSpokenName("#spoken_page_format".ToLocalized(facade).Replace("${number}", $"{i + 1}"));
    }

    /// <summary>How long something goes on, as "13 hours, 59 minutes". Only the last minute is told in seconds.</summary>
    public static string OfTime(TimeSpan time, IFacade facade)
    {
        if (time.TotalMinutes < 1)
            return "Seconds".ToAmount(facade, time.Seconds);
        var hours = (int)time.TotalHours;
        return new[] { (Kind: "Hours", Count: hours), (Kind: "Minutes", Count: time.Minutes) }
            .Where(part => part.Count > 0).Select(part => part.Kind.ToAmount(facade, part.Count)).JoinAsList(facade);
    }

    /// <summary>How far something is, as "3 of 5 keys".</summary>
    public static string OfPart(int part, string whole, IFacade facade) =>
        "#spoken_part_format".ToLocalized(facade).Replace("${part}", $"{part}").Replace("${whole}", whole);

    /// <summary>What a drawing shows: an item, an outfit, a haircut or a face.</summary>
    public static string OfPicture(string id, IFacade facade) =>
        $"#picture_{id.ToLowerInvariant()}".ToLocalized(facade) is { Length: > 0 } name ? name : id.Replace('_', ' ');

    /// <summary>A name with what it costs, if it does.</summary>
    public static string WithPrice(string text, string price) =>
        price.Length == 0 ? Markup.Plain(text) : $"{Markup.Plain(text)}: {price}";
}
