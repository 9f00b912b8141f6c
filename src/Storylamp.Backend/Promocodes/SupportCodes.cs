using System.Security.Cryptography;
using Storylamp.Backend.Api;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Promocodes;

/// <summary>The codes that support gives away. Each brings its present once, to whoever enters it first.</summary>
public sealed class SupportCodes
{
    /// <summary>Without those that look like another one.</summary>
    private const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    private const int Length = 10;

    private readonly Database _database;

    internal SupportCodes(Database database)
    {
        _database = database;
        database.AddTable("support_codes (code text primary key collate nocase, payload text not null, request_id text)");
    }

    /// <summary>A new code.</summary>
    /// <param name="payload">What the game gives for it: a record with "diamonds" and "keys", either of which may be absent.</param>
    public string Issue(string payload)
    {
        var code = RandomNumberGenerator.GetString(Letters, Length);
        _database.Run(connection => connection.Execute("insert into support_codes (code, payload) values ($1, $2)", code, payload));
        return code;
    }

    /// <summary>What the code brings. The same request is answered again, in case it has not heard the answer.</summary>
    /// <exception cref="ApiException">The code is unknown, or somebody has used it.</exception>
    public string Use(string code, string requestId) => _database.Run(connection =>
    {
        connection.Execute("update support_codes set request_id = $2 where code = $1 and request_id is null", code, requestId);
        var found = connection.Select(
            row => (Payload: row.GetString(0), RequestId: row.GetString(1)),
            "select payload, request_id from support_codes where code = $1", code);
        if (found is not [var used])
            throw new ApiException("PRM_UNKNOWN_CODE");
        return used.RequestId == requestId ? used.Payload : throw new ApiException("PRM_CODE_IS_CONSUMED");
    });
}
