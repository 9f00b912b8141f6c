/*
 * Starts a real server on a temporary folder for each test and sends it forms over HTTP, good ones
 * and broken ones. Post builds a multipart form from fields and hands it to Send, which returns
 * status and JSON; AssertRefused awaits such a request and expects the common refusal. Tests also
 * reach into _server.Services to prepare or check what a request can't show. Failures that the
 * server reports gather in _failures, so a test can tell a refused request from a broken server.
 */
using System.IO.Compression;
using System.Net;
using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using Storylamp.Backend.Storage;
using Storylamp.Backend.Synchronization;

namespace Storylamp.Backend.Tests;

/// <summary>A server over real HTTP, asked by games and by others.</summary>
public sealed class RequestTests : IAsyncDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly List<Exception> _failures = [];
    private readonly BackendServer _server;
    private readonly HttpClient _http = new();

    public RequestTests() => _server = BackendServer.Start(new BackendOptions { DataFolder = _folder, OnFailure = _failures.Add });

    public async ValueTask DisposeAsync()
    {
        // Client and server are closed before the folder is deleted, as the server holds its
        // database open in there.
        _http.Dispose();
        await _server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public async Task An_account_gets_no_answer_that_was_meant_for_another()
    {
        var tokens = new List<string>();
        // The request id is the same three times, so only the device tells the requests apart. The
        // repeated one gets the first token again, the other device one of its own.
        foreach (var device in (string[])["mine", "mine", "yours"])
            tokens.Add((await Post("synchronization/sync/install", ("deviceId", device), ("_reqId", "1"))).Json.GetProperty("token").GetString()!);
        Assert.Equal(tokens[0], tokens[1]);
        Assert.NotEqual(tokens[0], tokens[2]);
    }

    [Theory]
    [InlineData(null, null)]
    [InlineData("guess", null)]
    [InlineData("guess", "guess")]
    public async Task The_id_of_a_device_in_a_log_opens_nothing(string? secret, string? token)
    {
        // The owner installs once without a secret and once with one; neither may let a guess
        // reach her account. Both passes use the same device id.
        foreach (var owner in ((string, string)[][])[[], [("deviceSecret", "her own")]])
        {
            var mine = await Install(owner);
            // A missing field is left out of the form, not sent empty.
            var guess = new[] { ("deviceSecret", secret), ("syncToken", token) }.Where(field => field.Item2 != null).Select(field => (field.Item1, field.Item2!));
            var theirs = await Install([.. guess]);
            Assert.NotEqual(_server.Services.Accounts.FindUser(mine), _server.Services.Accounts.FindUser(theirs));
            // The comparison above would also hold if the owner's token had stopped working, so
            // this rules that out.
            Assert.NotNull(_server.Services.Accounts.FindUser(mine));
        }

        async Task<string> Install(params (string, string)[] fields) =>
            (await Post("synchronization/sync/install", [("deviceId", "in a log"), .. fields])).Json.GetProperty("token").GetString()!;
    }

    [Fact]
    public async Task Nobody_guesses_on_by_pretending_to_be_a_proxy()
    {
        var player = _server.Services.Accounts.Install();
        _server.Services.States.Put(player.UserId, []);
        _server.Services.Profiles.IsSecretRight(new Profile(1, "ada"), "her own", "her device", isWeak: false);
        var answers = new List<HttpStatusCode>();
        for (var i = 0; i < 6; i++)
        {
            // Add would append to the values already there; removing the header first makes each
            // guess claim a single, new address.
            _http.DefaultRequestHeaders.Remove("X-Forwarded-For");
            _http.DefaultRequestHeaders.Add("X-Forwarded-For", $"192.0.2.{i}");
            answers.Add((await Post("synchronization/sync/bindGoogle2", ("syncToken", player.Token), ("googleId", "ada"), ("googleToken", $"{i}"))).Status);
        }
        // Six wrong guesses came from six claimed addresses. The last can only be stopped if the
        // server counts them together in spite of the header.
        Assert.Equal(HttpStatusCode.TooManyRequests, answers[^1]);
    }

    [Fact]
    public async Task Whoever_signs_out_gets_no_message_a_second_time()
    {
        var token = (await Post("synchronization/sync/install", ("deviceId", "mine"))).Json.GetProperty("token").GetString()!;
        var services = _server.Services;
        services.Messages.Add(services.Accounts.FindUser(token)!, ["gift"]);
        await Post("synchronization/sync/unBindSn", ("syncToken", token));
        // The user is looked up again by the token, so the check is about whichever account the
        // token stands for after signing out.
        Assert.Equal(["gift"], services.Messages.Of(services.Accounts.FindUser(token)!));
    }

    [Fact]
    public async Task Nothing_that_was_deleted_can_be_read_from_the_disk()
    {
        const string Secret = "a name of her own";
        var path = Path.Combine(_folder, Database.FileName);
        // Without pooling the file is really closed at the end of the block, before the server
        // first uses it.
        using (var former = new SqliteConnection($"Data Source={path};Pooling=False"))
        {
            // As a server before this one left it.
            former.Open();
            former.Execute("create table saved_states (state_id integer primary key autoincrement, user_id text not null, "
                + "content text not null, is_offer integer not null, replaces integer not null)");
            for (var i = 0; i < 50; i++)
                former.Execute("insert into saved_states values ($1, 'gone', $2, 0, 0)", i, $"{Secret} {i}");
            // By default SQLite only marks the room of deleted rows as free, so their text stays
            // in the file. The assertion below makes sure of it.
            former.Execute("delete from saved_states");
        }
        Assert.Contains(Secret, Read());

        var token = (await Post("synchronization/sync/install", ("deviceId", "mine"))).Json.GetProperty("token").GetString()!;
        for (var i = 0; i < 20; i++)
        {
            // The names grow by 500 letters up to 9,500 more, so the states that replace each
            // other take up little room as well as a lot.
            var state = new Dictionary<string, string> { ["name"] = Secret + new string('a', i * 500) };
            _server.Services.States.Put(_server.Services.Accounts.FindUser(token)!, state);
        }
        // Shows that the search does find the text on the disk; otherwise finding none after the
        // deletion would mean nothing.
        Assert.Contains(Secret, Read());
        await Post("synchronization/sync/archiveMe", ("syncToken", token));
        Assert.DoesNotContain(Secret, Read());

        // Takes in the files whose names begin like the database's, such as its log, where deleted
        // text could live on. The server has them open, hence the sharing, and Latin-1 turns each
        // byte into one character, so that none is lost in decoding.
        string Read() => string.Concat(Directory.GetFiles(_folder, Database.FileName + "*").Select(file =>
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            using var reader = new StreamReader(stream, Encoding.Latin1);
            return reader.ReadToEnd();
        }));
    }

    [Fact]
    public async Task A_database_that_a_broken_disk_has_emptied_makes_room_for_a_new_one()
    {
        var file = Path.Combine(_folder, Database.FileName);
        // The server runs already but has had no request, so it meets the zeros when the first one
        // needs the database.
        await File.WriteAllBytesAsync(file, new byte[8192], TestContext.Current.CancellationToken);
        var (_, answer) = await Post("synchronization/sync/install", ("deviceId", "mine"));
        Assert.NotEmpty(answer.GetProperty("token").GetString()!);
        Assert.True(File.Exists(file + ".bad"));
        Assert.Single(_failures);
    }

    /// <summary>
    /// The cases are a list that holds null, null in place of a list, an object, and JSON that
    /// breaks off.
    /// </summary>
    [Theory]
    [InlineData("[null]")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("[")]
    public async Task A_field_of_the_wrong_form_is_refused(string ids)
    {
        var token = (await Post("synchronization/sync/install", ("deviceId", "mine"))).Json.GetProperty("token").GetString()!;
        await AssertRefused(Post("broadcasts/consumeMessageOrBroadcastId", ("syncToken", token), ("consumedIds", ids)));
    }

    /// <summary>
    /// The third state has null as a value, the fourth half of a surrogate pair, which is no
    /// character, and the last grows to 60 million digits.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""{ "name": null }""")]
    [InlineData("""{ "name": "\ud800" }""")]
    [InlineData("""{ "name": "{0}" }""")]
    public async Task A_state_that_is_none_or_endless_is_refused(string state)
    {
        var token = (await Post("synchronization/sync/install", ("deviceId", "mine"))).Json.GetProperty("token").GetString()!;
        // So many equal digits pack into a small form. It's therefore the unpacked size that has
        // to be limited, not only the size of the form.
        var text = state.Replace("{0}", new string('0', 60_000_000));
        using var packed = new MemoryStream();
        using (var stream = new GZipStream(packed, CompressionLevel.Fastest))
            stream.Write(Encoding.UTF8.GetBytes(text));
        using var form = new MultipartFormDataContent
        {
            { new StringContent(token), "syncToken" }, { new StringContent("0"), "lastStateId" }, { new ByteArrayContent(packed.ToArray()), "state" },
        };
        await AssertRefused(Send("synchronization/sync/setStateGzip", form));
        // Here the state travels unpacked, so the huge one is left out: it would be refused for
        // the size of its form, with another status.
        if (text.Length < 100)
            await AssertRefused(Post("synchronization/sync/setPartialState", ("syncToken", token), ("lastStateId", "0"), ("state", text)));
    }

    [Fact]
    public async Task A_form_has_an_end()
    {
        using var form = new ByteArrayContent(new byte[3_000_000]);
        form.Headers.ContentType = new("multipart/form-data") { Parameters = { new("boundary", "x") } };
        // It is sent only if the server wants it: refused in the middle of it, one may miss the answer.
        using var patient = new HttpClient(new SocketsHttpHandler { Expect100ContinueTimeout = TimeSpan.FromMinutes(1) });
        patient.DefaultRequestHeaders.ExpectContinue = true;
        using var answer = await patient.PostAsync(new Uri(_server.Address, "broadcasts/getBroadcasts"), form, TestContext.Current.CancellationToken);
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, answer.StatusCode);
        using var text = new StringContent("hello");
        // This body is tiny; the boundary of 9,000 characters is what gets it refused, as a wrong
        // parameter and not as too large.
        text.Headers.ContentType = new("multipart/form-data") { Parameters = { new("boundary", new string('x', 9000)) } };
        await AssertRefused(Send("broadcasts/getBroadcasts", text));
    }

    [Theory]
    [InlineData("""{ "bundles": null }""")]
    [InlineData("""{ "bundles": [null] }""")]
    public async Task A_question_about_nothing_is_refused(string query) =>
        await AssertRefused(Post("bundles/public/getChangedPublishedBundles", ("clientBundles", query)));

    [Fact]
    public async Task A_request_id_has_a_length() =>
        await AssertRefused(Post("broadcasts/getBroadcasts", ("_reqId", new string('a', 65))));

    /// <summary>
    /// The cases are a type that is no form, a body without the boundary, a part that never ends,
    /// and a part whose header has no colon.
    /// </summary>
    [Theory]
    [InlineData("text/plain", "hello")]
    [InlineData("multipart/form-data; boundary=x", "hello")]
    [InlineData("multipart/form-data; boundary=x", "--x\r\nContent-Disposition: form-data; name=\"a\"\r\n\r\nhalf")]
    [InlineData("multipart/form-data; boundary=x", "--x\r\nnonsense\r\n\r\n--x--")]
    public async Task What_is_no_form_is_refused(string type, string body)
    {
        using var content = new StringContent(body);
        content.Headers.ContentType = System.Net.Http.Headers.MediaTypeHeaderValue.Parse(type);
        await AssertRefused(Send("broadcasts/getBroadcasts", content));
    }

    /// <summary>
    /// Expects status 400 with the code for wrong parameters. Nothing may be reported as a failure
    /// either, since the mistake is the sender's and needs no operator.
    /// </summary>
    private async Task AssertRefused(Task<(HttpStatusCode Status, JsonElement Json)> request)
    {
        var (status, json) = await request;
        Assert.Equal((HttpStatusCode.BadRequest, "WRONG_PARAMETERS"), (status, json.GetProperty("code").GetString()));
        Assert.Empty(_failures);
    }

    [Fact]
    public async Task A_full_disk_is_told_in_a_sentence_and_not_with_each_request()
    {
        // SQLite does not go below the present size, so this forbids the file to grow. Free room
        // in its pages may still take some installs, which is why the loop goes on until three
        // have failed.
        _server.Services.Database.Run(connection => connection.Execute("pragma max_page_count = 1"));
        var failed = 0;
        for (var device = 0; failed < 3; device++)
        {
            var (status, _) = await Post("synchronization/sync/install", ("deviceId", $"{device}"));
            failed += status == HttpStatusCode.InternalServerError ? 1 : 0;
        }
        // Three requests failed, but only one report may have come.
        Assert.StartsWith("The disk is full.", Assert.Single(_failures).ToString(), StringComparison.Ordinal);
        Assert.DoesNotContain('\n', _failures[0].ToString());
    }

    [Theory]
    [InlineData("0001-01-01T00:00:00.0000000", "has only just started")]
    [InlineData("2026-03-02T10:00:00.0000000", "last changed 2026-03-02T10:00:00.0000000")]
    public void Operators_read_when_a_player_was_last_here(string saved, string told)
    {
        // The state is saved through the running server, while the report reads the same folder by
        // itself.
        _server.Services.States.Put("mia", new() { ["last_saved"] = saved });
        using var report = new StringWriter();
        Assert.True(PlayerReport.Write(_folder, "", report));
        Assert.Contains($", {told}, ", report.ToString(), StringComparison.Ordinal);
    }

    private async Task<(HttpStatusCode Status, JsonElement Json)> Post(string path, params (string Name, string Value)[] fields)
    {
        using var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields)
            form.Add(new StringContent(value), name);
        return await Send(path, form);
    }

    private async Task<(HttpStatusCode Status, JsonElement Json)> Send(string path, HttpContent content)
    {
        using var answer = await _http.PostAsync(new Uri(_server.Address, path), content, TestContext.Current.CancellationToken);
        var text = await answer.Content.ReadAsStringAsync(TestContext.Current.CancellationToken);
        // An empty body gives a default element, on which GetProperty would throw; a caller may
        // then look only at the status.
        return (answer.StatusCode, text.Length == 0 ? default : JsonSerializer.Deserialize<JsonElement>(text));
    }
}
