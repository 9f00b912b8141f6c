using Avalonia.Headless.XUnit;

namespace Storylamp.Game.Tests.Ui;

public sealed class MissingWindowsTests
{
    /// <summary>Windows that are asked for and not built yet. Whoever builds one takes its name off this list.</summary>
    private static readonly string[] NotBuiltYet =
    [
        "UIStateConflict",
        "GoldenPass/UIGoldenPassOfferPopup", "UIAdsTrackingPopup",
    ];

    [AvaloniaFact]
    public void Every_window_that_the_game_loads_is_there_or_known_to_be_missing()
    {
        using var game = new TestGame().StartInLobby();
        Assert.Equal("", string.Join("\n", game.Host.Windows.Missing.Except(NotBuiltYet)));
    }
}
