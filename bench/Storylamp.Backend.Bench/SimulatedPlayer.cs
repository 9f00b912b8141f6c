using System.IO.Compression;
using System.Text.Json;

namespace Storylamp.Backend.Bench;

/// <summary>A player as the server sees one: a device that signs in, brings its progress, and then what has changed.</summary>
internal sealed class SimulatedPlayer(HttpClient server)
{
    private const int Keys = 300;

    private string _token = "";
    private long _stateId;
    private int _changes;

    /// <summary>As large as the progress of somebody who is in the middle of nine books.</summary>
    public static Dictionary<string, string> LargeState { get; } = MakeState(valueLength: 78);

    /// <summary>That of somebody who has begun the first one.</summary>
    public static Dictionary<string, string> SmallState { get; } = MakeState(valueLength: 2);

    /// <summary>What a game asks while its lobby is loading.</summary>
    public async Task Start()
    {
        await Send("storyproject/conf/ANDROID/1.0.0/PROD");
        _token = (await Send("synchronization/sync/install", ("deviceId", Guid.NewGuid().ToString()))).GetProperty("token").GetString()!;
        await Send("broadcasts/getBroadcasts");
        await Send("broadcasts/getPersonalizedMessages", ("syncToken", _token));
        _stateId = ReadId((await Send("synchronization/sync/setStateGzip", ("state", Pack(LargeState)), ("lastStateId", "0"), ("syncToken", _token)))
            .GetProperty("ifBindOk"));
    }

    /// <summary>What it sends when a chapter has ended.</summary>
    public async Task Upload()
    {
        var changes = Enumerable.Range(_changes++, 3).ToDictionary(i => $"key_{i % Keys}", i => $"{_changes}");
        _stateId = ReadId(await Send(
            "synchronization/sync/setPartialState", ("state", JsonSerializer.Serialize(changes)), ("lastStateId", $"{_stateId}"), ("syncToken", _token)));
    }

    private static long ReadId(JsonElement answer) => answer.GetProperty("stateId").GetInt64();

    private static Dictionary<string, string> MakeState(int valueLength) =>
        Enumerable.Range(0, Keys).ToDictionary(i => $"key_{i}", _ => new string('7', valueLength));

    private static byte[] Pack(Dictionary<string, string> state)
    {
        using var packed = new MemoryStream();
        using (var stream = new GZipStream(packed, CompressionLevel.Optimal))
            JsonSerializer.Serialize(stream, state);
        return packed.ToArray();
    }

    private async Task<JsonElement> Send(string path, params (string Name, object Value)[] fields)
    {
        using var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields.Append(("_reqId", Guid.NewGuid().ToString())))
            form.Add(value is byte[] bytes ? new ByteArrayContent(bytes) : new StringContent((string)value), name);
        using var answer = fields.Length == 0 && path.StartsWith("storyproject", StringComparison.Ordinal)
            ? await server.GetAsync(path)
            : await server.PostAsync(path, form);
        answer.EnsureSuccessStatusCode();
        return await answer.Content.ReadFromJsonAsync<JsonElement>();
    }
}
