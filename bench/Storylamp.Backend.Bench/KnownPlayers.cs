/*
 * Fills a server's database with players who are installed, given the small state and bound to a
 * payer, in batches of up to 1000 for each database run.
 */
namespace Storylamp.Backend.Bench;

/// <summary>Players who are not here now, but whom the server must remember.</summary>
internal static class KnownPlayers
{
    private const int AtOnce = 1000;

    public static void AddTo(BackendServices services, int count)
    {
        for (var added = 0; added < count; added += AtOnce)
        {
            var part = Math.Min(AtOnce, count - added);
            // Count draws the lazy range, so Add runs once per number.
            services.Database.Run(_ => Enumerable.Range(0, part).Count(_ => Add(services)));
        }
    }

    private static bool Add(BackendServices services)
    {
        var (userId, token) = services.Accounts.Install();
        services.States.Put(userId, SimulatedPlayer.SmallState);
        services.Payments.TrySetPayer(services.Accounts.FindDevice(token)!, Guid.NewGuid().ToString());
        return true;
    }
}
