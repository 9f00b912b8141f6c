/*
 * Checks how button ids are built from the ids of the elements around a button, and how they
 * follow visibility. The constructor nests a shop in a store on the canvas, and Add puts buttons
 * into it.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class ButtonIdTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly StackPanel _shop = new();

    public ButtonIdTests()
    {
        _game.Screen.Update();
        ButtonId.SetId(_shop, "shop");
        // The inner border has no id and adds no part to the path, so a button reads
        // store/shop/buy.
        var store = new Border { Child = new Border { Child = _shop } };
        ButtonId.SetId(store, "store");
        _game.Host.Canvas.uiRoot.Children.Add(store);
    }

    /// <summary>
    /// Evaluated anew at each use, so it reflects buttons added or hidden since.
    /// </summary>
    private IEnumerable<string> Ids => _game.Host.Buttons.AllButtons.Keys.Where(id => id.StartsWith("store/shop/"));

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void An_id_tells_where_the_button_stands_and_clicks_are_told_once()
    {
        var clicks = new List<string>();
        _game.Host.Buttons.onButtonClick += button => clicks.Add(button.GetButtonId());
        Add("buy");
        _game.Screen.Tap("store/shop/buy");
        Assert.Equal(["store/shop/buy"], clicks);
    }

    [AvaloniaFact]
    public void Copies_are_numbered_and_a_hidden_button_has_no_id()
    {
        var first = Add("card", isTemplate: true);
        Add("card", isTemplate: true);
        Assert.Equal(["store/shop/card_1", "store/shop/card_2"], Ids);
        // The remaining card keeps its number 2 instead of moving up to 1.
        first.IsVisible = false;
        Assert.Equal(["store/shop/card_2"], Ids);
        // With one of two cards hidden, a third is given number 2 as well, which the second still
        // holds; the clash is reported in the log.
        Add("card", isTemplate: true);
        Assert.Contains(_game.Log, line => line.Contains("Duplicated button id store/shop/card_2"));
    }

    private Button Add(string id, bool isTemplate = false)
    {
        var button = new Button { Width = 200, Height = 100 };
        ButtonId.SetIsTemplate(button, isTemplate);
        ButtonId.SetId(button, id);
        _shop.Children.Add(button);
        return button;
    }
}
