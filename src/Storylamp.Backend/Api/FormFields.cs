using Microsoft.AspNetCore.WebUtilities;
using Microsoft.Net.Http.Headers;

namespace Storylamp.Backend.Api;

/// <summary>Reads a posted form. Its sections may hold any bytes, so they are not taken for text here.</summary>
internal static class FormFields
{
    public static async Task<IReadOnlyDictionary<string, byte[]>> Read(HttpRequest request)
    {
        var fields = new Dictionary<string, byte[]>();
        if (!MediaTypeHeaderValue.TryParse(request.ContentType, out var type) || type.Boundary.Length == 0)
            return fields;
        var reader = new MultipartReader(HeaderUtilities.RemoveQuotes(type.Boundary).ToString(), request.Body);
        while (await reader.ReadNextSectionAsync(request.HttpContext.RequestAborted) is { } section)
        {
            if (!ContentDispositionHeaderValue.TryParse(section.ContentDisposition, out var disposition))
                continue;
            using var content = new MemoryStream();
            await section.Body.CopyToAsync(content, request.HttpContext.RequestAborted);
            fields[HeaderUtilities.RemoveQuotes(disposition.Name).ToString()] = content.ToArray();
        }
        return fields;
    }
}
