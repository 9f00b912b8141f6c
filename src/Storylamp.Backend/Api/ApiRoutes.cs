using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Storylamp.Backend.Api;

/// <summary>Where features add their endpoints.</summary>
public sealed class ApiRoutes(IEndpointRouteBuilder routes, BackendServices services)
{
    private const int LongestRequestId = 64;

    private readonly AnswerMemory _answers = new(services.Clock);

    public BackendServices Services { get; } = services;

    /// <summary>
    /// Answers the posted form of a request record with a record. An <see cref="ApiException"/> becomes
    /// the server's error record. A form that comes again gets the first one's answer, without doing the work again.
    /// </summary>
    /// <param name="path">The group's path and the method, such as "broadcasts/getBroadcasts".</param>
    public void Post(string path, Func<ApiCall, JsonObject> answer) => Map(path, call => Task.FromResult(answer(call)));

    /// <summary>
    /// The same for a call that needs the database: it waits for its turn there, and does all of its work or nothing.
    /// </summary>
    public void PostToDatabase(string path, Func<ApiCall, JsonObject> answer) =>
        Map(path, call => Services.Database.Queue(() => answer(call)));

    /// <summary>Any other endpoint, written straight on the web server.</summary>
    public void Get(string path, RequestDelegate handler) => routes.MapGet(path, handler);

    /// <summary>Asks for the head of a resource alone, as the game does to see whether it is connected.</summary>
    public void Head(string path, RequestDelegate handler) => routes.MapMethods(path, ["HEAD"], handler);

    private static async Task<Answer> Answer(ApiCall call, Func<ApiCall, Task<JsonObject>> answer)
    {
        try
        {
            return new Answer(StatusCodes.Status200OK, Write(await answer(call)));
        }
        catch (ApiException exception)
        {
            return Refuse(exception);
        }
    }

    private static Answer Refuse(ApiException exception) => new(exception.Error.httpCode, Write(exception.Error.ToJson()));

    private static byte[] Write(JsonObject record) => JsonSerializer.SerializeToUtf8Bytes(record, ApiJson.Wire.JsonObject);

    /// <summary>
    /// A proxy on the same machine speaks for others, and adds at the end for whom. Where there is none, anybody could write
    /// that.
    /// </summary>
    private string FindSender(HttpRequest request)
    {
        var address = request.HttpContext.Connection.RemoteIpAddress ?? IPAddress.None;
        if (Services.Options.PublicUrl != null && IPAddress.IsLoopback(address)
            && request.Headers["X-Forwarded-For"] is [.., { Length: > 0 } others]
            && IPEndPoint.TryParse(others.Split(',')[^1].Trim(), out var forwarded))
            address = forwarded.Address;
        // Whoever has one address of IPv6 has all that begin like it.
        return address.AddressFamily == AddressFamily.InterNetworkV6 && !address.IsIPv4MappedToIPv6
            ? Convert.ToHexString(address.GetAddressBytes(), 0, 8)
            : address.ToString();
    }

    private void Map(string path, Func<ApiCall, Task<JsonObject>> answer) => routes.MapPost(path, async context =>
    {
        var (status, json) = await Answer(path, context.Request, answer);
        context.Response.StatusCode = status;
        context.Response.ContentType = "application/json";
        await context.Response.Body.WriteAsync(json);
    });

    private async Task<Answer> Answer(string path, HttpRequest request, Func<ApiCall, Task<JsonObject>> answer)
    {
        try
        {
            var fields = await FormFields.Read(request);
            var call = new ApiCall(fields, FindSender(request), Services);
            return call.RequestId switch
            {
                null => await Answer(call, answer),
                { Length: <= LongestRequestId } => await _answers.GetOrMake(FormFields.Fingerprint(path, fields), () => Answer(call, answer)),
                _ => throw new ApiException(ApiException.WrongParameters),
            };
        }
        catch (ApiException exception)
        {
            return Refuse(exception);
        }
    }
}
