using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Analytics;
using Storylamp.Game.Ui;

namespace Storylamp.Play.Tests;

/// <summary>Finds what cost the player something else than the button said that was pressed.</summary>
internal sealed class PriceWatch : IDisposable
{
    private readonly IDisposable _clicks;
    private (string Price, bool IsTicket) _pressed = ("", false);
    private string? _slip;

    /// <summary>Listens to a game.</summary>
    public PriceWatch(IFacade facade)
    {
        // Before the button does anything.
        _clicks = Button.ClickEvent.AddClassHandler<Button>((button, _) =>
        {
            if (GameView.GetFacade(button) == facade)
                _pressed = (Price.Of(button) ?? "", button.GetVisualDescendants().Any(part => part is Image { Name: "Ticket", IsEffectivelyVisible: true }));
        });
        new NotificationObserver(facade, RecSysEventsProxy.ConsumeCurrency).onNotificationReceived += notification =>
        {
            if (notification.body is QeltRecommendationsConsumeCurrencyVO spend && !IsAsShown(spend))
                _slip ??= $"{spend.amount} {spend.currency} went for {spend.objectId}, and the button said «{_pressed.Price}».";
        };
    }

    public void Dispose() => _clicks.Dispose();

    public void Check() => Assert.True(_slip == null, _slip);

    private bool IsAsShown(QeltRecommendationsConsumeCurrencyVO spend) => spend.currency switch
    {
        Currency.Diamonds => Regex.IsMatch(_pressed.Price, $@"\b{spend.amount.ToString(CultureInfo.InvariantCulture)}\b") && !_pressed.IsTicket,
        Currency.ChoiceTicket or Currency.OutfitTicket or Currency.HaircutTicket => _pressed.IsTicket,
        _ => true,
    };
}
