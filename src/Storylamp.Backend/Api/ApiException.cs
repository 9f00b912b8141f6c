namespace Storylamp.Backend.Api;

/// <summary>Ends a call with an error record in place of an answer.</summary>
public sealed class ApiException(string code, int httpCode = StatusCodes.Status400BadRequest) : Exception(code)
{
    /// <summary>The code for a request that no game of ours sends.</summary>
    public const string WrongParameters = "WRONG_PARAMETERS";

    public ApiError Error { get; } = new() { code = code, httpCode = httpCode };
}
