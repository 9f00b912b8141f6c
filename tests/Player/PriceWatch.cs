/*
 * Compares what the player is charged with the price on the button pressed last. A click stores
 * the price and whether a ticket was shown, and each report of spent currency is then held against
 * that. The first mismatch is kept until Check fails with it, so the two need not happen at the
 * same moment.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Play.Tests;

/// <summary>Finds what cost the player something else than the button said that was pressed.</summary>
internal sealed class PriceWatch : IDisposable
{
    private readonly IDisposable _clicks;
    private (string Price, bool IsTicket) _pressed = ("", false);
    /// <summary>
    /// Only the first mismatch; later ones may just follow from it.
    /// </summary>
    private string? _slip;

    /// <summary>Listens to a game.</summary>
    public PriceWatch(IFacade facade)
    {
        // Before the button does anything.
        _clicks = Button.ClickEvent.AddClassHandler<Button>((button, _) =>
        {
            // The handler hears every button in the process, so those of other games are passed
            // over.
            if (GameView.GetFacade(button) == facade)
                _pressed = (PriceOn(button), button.GetVisualDescendants().Any(part => part is Image { Name: "Ticket", IsEffectivelyVisible: true }));
        });
        new NotificationObserver(facade, RecSysEventsProxy.ConsumeCurrency).onNotificationReceived += notification =>
        {
            if (notification.body is QeltRecommendationsConsumeCurrencyVO spend && !IsAsShown(spend))
                _slip ??= $"{spend.amount} {spend.currency} went for {spend.objectId}, and the button said «{_pressed.Price}».";
        };
    }

    public void Dispose() => _clicks.Dispose();

    public void Check() => Assert.True(_slip == null, _slip);

    /// <summary>What the player reads on a button, or on the price tag beside it.</summary>
    private static string PriceOn(Button button)
    {
        var text = Price.Of(button) ?? "";
        // A text without digits, such as a mere caption, sends the search on to the visible price
        // tags in the same window. An empty text does not.
        if (text.Length == 0 || text.Any(char.IsDigit) || button.FindAncestorOfType<UIWindow>() is not { } window)
            return text;
        var beside = window.GetVisualDescendants().OfType<ExclusivePriceTag>().SelectMany(tag => tag.GetVisualDescendants().OfType<TextBlock>());
        return string.Join(' ', beside.Where(label => label is { Name: "PriceText", IsEffectivelyVisible: true }).Select(label => label.Text).Prepend(text));
    }

    /// <summary>
    /// Diamonds must appear as a whole number: 20 is found in "20" but not in "120" or "200". A
    /// ticket must have been in sight for a ticket to be spent, and out of sight for diamonds.
    /// Other currencies pass unchecked.
    /// </summary>
    private bool IsAsShown(QeltRecommendationsConsumeCurrencyVO spend) => spend.currency switch
    {
        Currency.Diamonds => Regex.IsMatch(_pressed.Price, $@"\b{spend.amount.ToString(CultureInfo.InvariantCulture)}\b") && !_pressed.IsTicket,
        Currency.ChoiceTicket or Currency.OutfitTicket or Currency.HaircutTicket => _pressed.IsTicket,
        _ => true,
    };
}
