using System.Globalization;

namespace Storylamp.Backend.Operator;

/// <summary>What an operator does in the terminal. It works beside a running server, too.</summary>
internal static class OperatorCommands
{
    /// <param name="dataFolder">Where the server keeps its data.</param>
    /// <param name="option">The value of an option of the command line; null where it is absent.</param>
    /// <returns>What came of it; null when the command line asks for nothing of this.</returns>
    /// <exception cref="FormatException">It asks for something that cannot be.</exception>
    public static string? Run(string dataFolder, Func<string, string?> option)
    {
        var (code, payment) = (option("--support-code"), option("--web-payment"));
        if (code == null && payment == null)
            return null;
        using var services = new BackendServices(new BackendOptions { DataFolder = dataFolder });
        return code != null
            ? services.SupportCodes.Issue(new Goods(code).ToSupportCode())
            : Pay(services, payment!, option("--payer") ?? "", option("--dollars") ?? "0");
    }

    private static string Pay(BackendServices services, string goods, string payer, string dollars)
    {
        if (!services.Payments.IsPayer(payer))
            throw new FormatException("\"--payer\" should be the ID that a game shows in its settings while top-ups are on.");
        if (!decimal.TryParse(dollars, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var price) || price > 10_000)
            throw new FormatException("\"--dollars\" should be a price like 9.99.");
        var payment = services.Payments.Add(payer, goods, new Goods(goods).ToPayment(), (int)Math.Round(price * 100));
        return $"Paid as {payment.Id}. The game hands it over when it asks next.";
    }
}
