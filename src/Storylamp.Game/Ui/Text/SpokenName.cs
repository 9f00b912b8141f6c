using Avalonia.Automation;
using Avalonia.Controls;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Tells what a control is called whose name is made up, for who hears the screen instead of seeing it.</summary>
public static class SpokenName
{
    /// <param name="control">The control; it stands on the stage already.</param>
    /// <param name="text">What it is called; may hold markup.</param>
    /// <param name="price">What it costs in diamonds, if anything.</param>
    public static void SetSpokenName(this Control control, string text, int price = 0)
    {
        text = Markup.Plain(text);
        if (price > 0 && GameView.GetFacade(control) is { } facade)
            text = "#spoken_price_format".ToLocalized(facade).Replace("${text}", text).Replace("${price}", $"{price}");
        AutomationProperties.SetName(control, text);
    }

    /// <summary>Names the buttons that lead to the pages of a carousel.</summary>
    public static void NamePages(this Engine.Controls.Carousel carousel)
    {
        for (var i = 0; i < carousel.Dots.Count; i++)
            carousel.Dots[i].SetSpokenNumber("#spoken_page_format", i + 1);
    }

    /// <summary>Names one of several by its number, with a text such as "Look ${number}".</summary>
    public static void SetSpokenNumber(this Control control, string formatKey, int number, int price = 0)
    {
        if (GameView.GetFacade(control) is { } facade)
            control.SetSpokenName(formatKey.ToLocalized(facade).Replace("${number}", $"{number}"), price);
    }
}
