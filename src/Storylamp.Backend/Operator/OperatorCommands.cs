/*
 * Carries out the one command that the options ask for and returns the text to show, or null when
 * no command is among them. Run picks the command from a table, checks that the data folder holds
 * a database, and only then starts the work. Commands that issue, pay or allow something go
 * through With, which opens the services for that work alone. What the operator got wrong is
 * thrown as a FormatException whose message says what to type instead.
 */
using System.Globalization;
using Storylamp.Backend.Storage;
using Storylamp.Backend.Synchronization;

namespace Storylamp.Backend.Operator;

/// <summary>What an operator does in the terminal. It works beside a running server, too.</summary>
internal static class OperatorCommands
{
    /// <returns>What came of it; null when the command line asks for a server.</returns>
    /// <exception cref="FormatException">It asks for something that cannot be.</exception>
    public static string? Run(CommandLine line)
    {
        // Each function gets the option's value as typed. "--players" goes through IdOf instead,
        // for lower case. An absent "--payer" or "--player" becomes empty and is left for the
        // command to judge; absent "--dollars" count as 0.
        var commands = new (string Option, Func<string, string> Run)[]
        {
            ("--players", _ => Report(line.DataFolder, line.IdOf("--players")!)),
            ("--backup", file => BackUp(line.DataFolder, file)),
            ("--support-code", goods => With(services => services.SupportCodes.Issue(Goods.ToSupportCode(goods)))),
            ("--web-payment", goods => With(services => Pay(services, goods, line.IdOf("--payer") ?? "", line["--dollars"] ?? "0"))),
            ("--new-password", profile => With(services => AllowPassword(services, profile, line.IdOf("--player") ?? ""))),
        };
        // Compared with null, not with empty: a bare "--players" has an empty value and is still a
        // command.
        var asked = commands.Where(command => line[command.Option] != null).ToList();
        if (asked.Count == 0)
            return null;
        if (asked.Count > 1)
            throw new FormatException("One thing at a time.");
        // Otherwise a wrong folder would get a new database, and the player nothing.
        if (!File.Exists(Path.Combine(line.DataFolder, Database.FileName)))
            throw new FormatException($"No server has kept anything in {line.DataFolder}; \"--data\" names another folder.");
        return asked[0].Run(line[asked[0].Option]!);

        string With(Func<BackendServices, string> work)
        {
            // IsBesideServer leaves the replacing of a damaged database to the server. The
            // services are disposed of as soon as the work returns, so its result has to be
            // finished text.
            using var services = new BackendServices(new BackendOptions { DataFolder = line.DataFolder, IsBesideServer = true });
            return work(services);
        }
    }

    private static string Report(string dataFolder, string player)
    {
        // Collected in memory first, so that an unknown player gives an error and not part of a
        // report.
        using var report = new StringWriter();
        return PlayerReport.Write(dataFolder, player, report)
            ? report.ToString().TrimEnd()
            : throw new FormatException($"The server in {dataFolder} knows {(player.Length == 0 ? "nobody yet" : $"no player {player}")}.");
    }

    private static string BackUp(string dataFolder, string file)
    {
        // Must stay before the try: its catch deletes the file, which would otherwise cost the
        // operator an older backup.
        if (File.Exists(file))
            throw new FormatException("\"--backup\" should name a new file.");
        PrivateFile.Prepare(file);
        try
        {
            // SQLite's "vacuum into" writes a consistent copy even while a server uses the
            // database.
            using var database = Database.OpenToRead(dataFolder);
            database.Execute("vacuum into $1", file);
        }
        catch
        {
            // Half a backup must not pass for one.
            File.Delete(file);
            throw;
        }
        return $"All that the server holds is in {file}. To go back to it, stop the server and put that file in the place of its {Database.FileName}.";
    }

    private static string Pay(BackendServices services, string goods, string payer, string dollars)
    {
        if (!services.Payments.IsPayer(payer))
            throw new FormatException("\"--payer\" should be the ID that a game shows in its settings while top-ups are on.");
        // Only digits and a decimal point are allowed, so a minus sign is refused. The limit also
        // keeps the cents within an int: 10,000 dollars are 1,000,000 cents.
        if (!decimal.TryParse(dollars, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var price) || price > 10_000)
            throw new FormatException("\"--dollars\" should be a price like 9.99.");
        // "9.99" becomes 999 cents. Goods that cannot be read throw here, before anything is
        // stored.
        var (payload, cents) = (Goods.ToPayment(goods), (int)Math.Round(price * 100));
        // Has to come before Add, or it could find the payment that is just being made. An equal
        // one is only mentioned, not refused, as a player may buy the same twice.
        var before = services.Payments.FindSame(payer, goods, cents);
        var payment = services.Payments.Add(payer, goods, payload, cents);
        return $"Paid as {payment.Id}. The game hands it over when it asks next."
            + (cents == 0 ? " It counts as a payment of 0 dollars; \"--dollars\" tells the price." : "")
            + (before == null ? "" : string.Create(CultureInfo.InvariantCulture, $" This player had the same on {before:yyyy-MM-dd HH:mm} UTC; now there are two."));
    }

    private static string AllowPassword(BackendServices services, string profile, string player)
    {
        // Checked first, so that the permission isn't tied to an ID that no device has.
        if (!services.Accounts.HasDevice(player))
            throw new FormatException("\"--player\" should be the Player ID that their game shows under Settings, Help.");
        // Sets no password itself: it lets the next sign-in from that device do so. False means
        // that the profile is unknown.
        return services.Profiles.ForgetSecret(profile, player)
            ? $"The next sign-in as {profile} from the device whose game shows this Player ID now sets the new password. "
                + "If somebody is signed in there, they sign out first."
            : throw new FormatException($"Nobody has signed in as \"{profile}\".");
    }
}
