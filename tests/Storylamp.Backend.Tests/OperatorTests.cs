using Storylamp.Backend.Operator;

namespace Storylamp.Backend.Tests;

public sealed class OperatorTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_an_operator_gives_in_the_terminal_waits_for_its_player()
    {
        using var server = new BackendServices(new BackendOptions { DataFolder = _folder });
        server.Payments.TrySetPayer("device", "mia");
        var code = Run("--support-code diamonds=50,keys=2");
        Run("--web-payment diamonds=300,hourPasses=1 --payer mia --dollars 9.99");

        Assert.Equal("""{"diamonds":50,"keys":2}""", server.SupportCodes.Use(code!, "request"));
        var payment = Assert.Single(server.Payments.FindOpen("mia"));
        Assert.Equal(999, payment.Cents);
        Assert.Equal("""{"version":"1.0.0","rewards":[{"type":0,"amount":300},{"type":6,"amount":1}]}""", payment.Payload);
    }

    [Theory]
    [InlineData("--support-code diamonds")]
    [InlineData("--support-code diamonds=-5")]
    [InlineData("--support-code diamonds=5,diamonds=5")]
    [InlineData("--support-code hourPasses=1")]
    [InlineData("--web-payment diamonds=300 --payer nobody")]
    public void What_cannot_be_given_is_told(string command) => Assert.Throws<FormatException>(() => Run(command));

    private string? Run(string command)
    {
        var words = command.Split(' ');
        return OperatorCommands.Run(_folder, option => words.SkipWhile(word => word != option).Skip(1).FirstOrDefault());
    }
}
