using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.WebUtilities;
using Microsoft.Net.Http.Headers;

namespace Storylamp.Backend.Api;

/// <summary>Reads a posted form. Its sections may hold any bytes, so they are not taken for text here.</summary>
internal static class FormFields
{
    /// <exception cref="ApiException">What was posted is no form.</exception>
    public static async Task<IReadOnlyDictionary<string, byte[]>> Read(HttpRequest request)
    {
        if (!MediaTypeHeaderValue.TryParse(request.ContentType, out var type) || type.Boundary.Length == 0)
            throw NoForm();
        var fields = new Dictionary<string, byte[]>();
        try
        {
            var reader = new MultipartReader(HeaderUtilities.RemoveQuotes(type.Boundary).ToString(), request.Body);
            while (await reader.ReadNextSectionAsync(request.HttpContext.RequestAborted) is { } section)
            {
                if (!ContentDispositionHeaderValue.TryParse(section.ContentDisposition, out var disposition))
                    continue;
                using var content = new MemoryStream();
                await section.Body.CopyToAsync(content, request.HttpContext.RequestAborted);
                fields[HeaderUtilities.RemoveQuotes(disposition.Name).ToString()] = content.ToArray();
            }
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException and not BadHttpRequestException)
        {
            throw NoForm();
        }
        return fields;
    }

    /// <summary>A short text that only this very form has.</summary>
    public static string Fingerprint(string path, IReadOnlyDictionary<string, byte[]> fields)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var part in fields.SelectMany(field => new[] { Encoding.UTF8.GetBytes(field.Key), field.Value }).Prepend(Encoding.UTF8.GetBytes(path)))
        {
            hash.AppendData(BitConverter.GetBytes(part.Length));
            hash.AppendData(part);
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    private static ApiException NoForm() => new(ApiException.WrongParameters) { Error = { debugMessage = "This is no form" } };
}
