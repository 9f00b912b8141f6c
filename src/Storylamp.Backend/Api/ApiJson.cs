using System.Text.Encodings.Web;
using System.Text.Json;

namespace Storylamp.Backend.Api;

/// <summary>How records are written and read on the wire: members under their declared names, enumerations as numbers.</summary>
public static class ApiJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>For what comes from outside: a null where none may be is an error.</summary>
    public static readonly JsonSerializerOptions ReadingOptions = new(Options) { RespectNullableAnnotations = true };
}
