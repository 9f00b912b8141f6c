/*
 * Checks that SpokenParts.Of gives the texts of a page from top to bottom and left to right,
 * whatever the order in which its children were added.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class SpokenPartsTests
{
    [AvaloniaFact]
    public void A_page_is_read_from_its_top_to_its_end_however_it_is_laid_out()
    {
        // A DockPanel gives each child the outermost free edge in turn, so of the two at the
        // bottom "Later" lies lowest although it is added first. In the same way "-20%" ends up to
        // the right of "Diamonds".
        var page = new DockPanel
        {
            Children =
            {
                Docked("Later", Dock.Bottom),
                Docked("$5 a month", Dock.Bottom),
                Docked("Premium", Dock.Top),
                new DockPanel { Children = { Docked("-20%", Dock.Right), new TextBlock { Text = "Diamonds" } } },
            },
        };
        Assert.Equal(["Premium", "Diamonds", "-20%", "$5 a month", "Later"], SpokenParts.Of(page).Select(part => ((TextBlock)part).Text));

        static TextBlock Docked(string text, Dock side) => new() { Text = text, [DockPanel.DockProperty] = side };
    }
}
