namespace Storylamp.Backend.Api;

/// <summary>Ends a call with an error record in place of an answer.</summary>
public sealed class ApiException(string code, int httpCode = StatusCodes.Status400BadRequest) : Exception(code)
{
    public ApiError Error { get; } = new() { code = code, httpCode = httpCode };
}
