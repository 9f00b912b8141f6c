/*
 * Turns a finished exchange into a record or an error. Read settles network failures and empty
 * bodies first, through Failed, and parses only what is left: as the server's own error after an
 * HTTP failure, else as the wanted record. IsJson serves as the filter on the catch.
 */
using System.Text;
using System.Text.Json;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Server;

/// <summary>
/// Makes a record, or the server's error, of what came back. The text itself appears in no message: it may hold the
/// player's token.
/// </summary>
internal static class AnswerReader
{
    public static BackendRequestResult<T> Read<T>(WebRequestResult result, GameHost host) where T : class
    {
        var text = Encoding.UTF8.GetString(result.Request.data);
        // An HTTP failure that has a body goes on to the parser below, since the body holds the
        // server's reason.
        if (result.isNetworkError || (text.Length == 0 && result.isHttpError))
            return Failed<T>(result, result.error);
        if (text.Length == 0)
            return Failed<T>(result, "Empty response");
        try
        {
            return result.isHttpError
                ? new BackendRequestResult<T>(text.FromJson<BackendServerError>())
                : new BackendRequestResult<T>(RecordJson.Read<T>(text));
        }
        catch (JsonException exception) when (IsJson(text))
        {
            host.Crash.LogException(exception);
            var message = $"Error when parsing response: {typeof(T).Name}";
            Ovrix.LogError($"{message}:\n{exception.Message}\n{exception.StackTrace}");
            // The HTTP status is kept, so a 200 whose body does not fit gives httpCode 200.
            return Failed<T>(result, "Parsing error", message);
        }
    }

    private static BackendRequestResult<T> Failed<T>(WebRequestResult result, string code, string debugMessage = "")
        where T : class =>
        new(new BackendServerError { httpCode = (int)result.responseCode, code = code, debugMessage = debugMessage });

    private static bool IsJson(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
