using Storylamp.Backend.Storage;

namespace Storylamp.Backend.WebShop;

/// <summary>
/// What was paid for in the browser. A payer is one device of a player, by the id that its game shows in the settings;
/// so no two devices can hand over the same payment.
/// </summary>
public sealed class Payments
{
    private readonly Database _database;
    private readonly TimeProvider _clock;

    internal Payments(Database database, TimeProvider clock)
    {
        (_database, _clock) = (database, clock);
        database.AddTable("payers (device_hash text primary key, payer text not null)", lookedUpBy: "payer");
        database.AddTable("payments (payment_id text primary key, payer text not null, product text not null, "
            + "payload text not null, cents integer not null, paid_at integer not null, is_consumed integer not null, error text)", lookedUpBy: "payer");
    }

    public bool IsPayer(string payer) => _database.Run(connection =>
        connection.Select(row => row.GetInt32(0), "select 1 from payers where payer = $1 limit 1", payer).Count > 0);

    /// <summary>
    /// Notes under which id a device pays. Every screenshot may show that id, so once it is a player's, only they can take it
    /// to another of their devices.
    /// </summary>
    /// <returns>False when the id is somebody else's.</returns>
    public bool TrySetPayer(string device, string payer) => _database.Run(connection =>
    {
        var owners = connection.Select(
            row => (Device: row.GetString(0), IsSamePlayer: row.GetBoolean(1)),
            "select device_hash, user_id = (select user_id from devices where device_hash = $2) "
            + "from payers join devices using (device_hash) where payer = $1", payer, device);
        if (owners.Any(owner => owner.Device == device))
            return true;
        if (owners.Any(owner => !owner.IsSamePlayer))
            return false;
        connection.Execute("delete from payers where payer = $1", payer);
        // A device that lost its id has a new one. What it paid under the old one would be left to whoever names that next.
        connection.Execute("update payments set payer = $2 where payer = (select payer from payers where device_hash = $1)", device, payer);
        return connection.Execute("insert or replace into payers values ($1, $2)", device, payer) > 0;
    });

    /// <summary>Null for a device that has not told its id.</summary>
    public string? FindPayer(string device) => _database.Run(connection =>
        connection.Select(row => row.GetString(0), "select payer from payers where device_hash = $1", device).SingleOrDefault());

    /// <inheritdoc cref="Payment"/>
    public Payment Add(string payer, string product, string payload, int cents)
    {
        var payment = new Payment(
            Guid.NewGuid().ToString(), product, payload, cents, _clock.GetUtcNow().ToUnixTimeMilliseconds(), IsConsumed: false, Error: null);
        _database.Run(connection => connection.Execute(
            "insert into payments values ($1, $2, $3, $4, $5, $6, 0, null)",
            payment.Id, payer, product, payload, cents, payment.Date));
        return payment;
    }

    /// <summary>When the same was last paid by somebody; null when it never was.</summary>
    public DateTimeOffset? FindSame(string payer, string product, int cents) =>
        Select("payer = $1 and product = $2 and cents = $3 order by paid_at desc limit 1", payer, product, cents) is [var last]
            ? DateTimeOffset.FromUnixTimeMilliseconds(last.Date)
            : null;

    /// <summary>What still has to be handed over, the oldest first.</summary>
    public IReadOnlyList<Payment> FindOpen(string payer) => Select("payer = $1 and not is_consumed order by paid_at, rowid", payer);

    /// <summary>Null when there is no such payment, or it is another payer's.</summary>
    public Payment? Find(string payer, string id) => Select("payer = $1 and payment_id = $2", payer, id).SingleOrDefault();

    public void SetConsumed(Payment payment) => _database.Run(connection =>
        connection.Execute("update payments set is_consumed = 1 where payment_id = $1", payment.Id));

    public void SetError(Payment payment, string error) => _database.Run(connection =>
        connection.Execute("update payments set error = $2 where payment_id = $1", payment.Id, error));

    /// <summary>Forgets what the player's devices paid, and under which ids.</summary>
    public void Delete(string userId) => _database.Run(connection =>
    {
        const string devices = "device_hash in (select device_hash from devices where user_id = $1)";
        connection.Execute($"delete from payments where payer in (select payer from payers where {devices})", userId);
        return connection.Execute($"delete from payers where {devices}", userId);
    });

    private List<Payment> Select(string condition, params object[] values) => _database.Run(connection => connection.Select(
        row => new Payment(
            row.GetString(0), row.GetString(1), row.GetString(2), row.GetInt32(3), row.GetInt64(4), row.GetBoolean(5),
            row.IsDBNull(6) ? null : row.GetString(6)),
        "select payment_id, product, payload, cents, paid_at, is_consumed, error from payments where " + condition, values));
}
