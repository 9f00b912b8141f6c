/*
 * Drives a ScratchSurface in a headless game and checks when it reports a scratch, the start of
 * its dissolve and the end of it. The constructor puts the card on the canvas and steps once
 * before it starts to log these events in _calls, which the tests check by name, order and count.
 * Scratching goes through the screen, as a tap or drag, or straight to the card through
 * IDraggable.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Tests.Ui;

public sealed class ScratchSurfaceTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ScratchSurface _card = new() { Width = 600, Height = 450 };
    private readonly List<string> _calls = [];

    public ScratchSurfaceTests()
    {
        _game.Screen.Update();
        _game.Host.Canvas.uiRoot.Children.Add(_card);
        _game.Step();
        _card.onScratchStarted += () => _calls.Add("scratch");
        _card.onDissolveStarted += () => _calls.Add("dissolve");
        _card.onDissolveEnded += () => _calls.Add("gone");
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void The_card_dissolves_once_when_the_ninth_of_twelve_cells_is_scratched()
    {
        ScratchCells(8);
        Assert.Equal(8.0 / 12, _card.GetScratchedPercent(), 9);
        Assert.DoesNotContain("dissolve", _calls);
        // Begins again at the first cell, so the eight already scratched are touched twice, and
        // the rest must still bring one dissolve only.
        ScratchCells(12);
        _game.RunFor(1);
        Assert.Single(_calls, "dissolve");
        Assert.Single(_calls, "gone");
    }

    [AvaloniaFact]
    public void A_tap_scratches_nothing_and_a_drag_does()
    {
        _game.Screen.Tap(_card);
        Assert.Equal(0, _card.GetScratchedPercent());
        // A drag of 160 is a little longer than a cell is high (450 / 3 = 150), so it touches two
        // cells of the twelve.
        _game.Screen.Drag(_card, new Vector(0, 160));
        Assert.Equal(2.0 / 12, _card.GetScratchedPercent(), 9);
        Assert.Equal(["scratch"], _calls);
    }

    [AvaloniaFact]
    public void A_reset_ends_the_dissolve_and_covers_the_card_again()
    {
        _card.Dissolve();
        _card.ResetSurface();
        // No frame is stepped between the two calls, so "gone" can't come from the dissolve
        // running its time.
        Assert.Equal(["dissolve", "gone"], _calls);
        Assert.True(_card.IsHitTestVisible);
        ScratchCells(12);
        Assert.Equal(2, _calls.Count(call => call == "dissolve"));
    }

    /// <summary>
    /// Begins a drag at the centre of each of the first cells, row by row, four to a row. Cell 5
    /// has 5 % 4 = 1 and 5 / 4 = 1, which gives the point (225, 225).
    /// </summary>
    private void ScratchCells(int count)
    {
        IDraggable finger = _card;
        for (var cell = 0; cell < count; cell++)
            finger.BeginDrag(new Point(75 + 150 * (cell % 4), 75 + 150 * (cell / 4)));
    }
}
