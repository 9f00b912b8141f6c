namespace Storylamp.Ink.Tests;

public sealed class SavingTests
{
    [Fact]
    public void A_loaded_state_shows_its_line_again_and_goes_on_from_there()
    {
        var first = Stories.Open("lantern");
        first.Continue();
        first.Variables["oil"] = 1;
        first.Continue();
        var second = Stories.Open("lantern");

        second.LoadState(first.SaveState());

        Assert.Equal("Ada counts the oil: 1 cans.\n", second.CurrentText);
        second.Choose("Fill the lamp");
        Assert.Equal(["The flame stands up. A ship calls.", "You listen, without a light."], second.Lines()[..2]);
    }
}
