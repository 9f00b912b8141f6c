using Avalonia.Headless.XUnit;

namespace Storylamp.Game.Tests.Playing;

public sealed class TwoDevicesTests
{
    [AvaloniaTheory]
    [InlineData(2)]
    [InlineData(6)]
    [InlineData(10)]
    [InlineData(22)]
    public void Nothing_is_lost_between_two_devices_that_the_player_did_not_give_up(int seed)
    {
        using var server = new TestGame();
        server.PublishBasics();
        server.ConnectServer();
        var (random, deeds) = (new Random(seed), new List<string>());
        using var phone = new PairedDevice("phone", server, random, deeds);
        using var tablet = new PairedDevice("tablet", server, random, deeds);
        try
        {
            while (deeds.Count < 80)
            {
                var (held, other) = random.Next(2) == 0 ? (phone, tablet) : (tablet, phone);
                held.Act();
                other.Rest(TimeSpan.FromSeconds(10));
                server.Clock.Advance(TimeSpan.FromSeconds(10));
            }
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"Seed {seed}: {exception.Message}\n{string.Join('\n', deeds)}", exception);
        }
        Assert.True(phone.Questions + tablet.Questions > 0, "The devices never met.");
    }
}
