using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.WebUtilities;
using Microsoft.Net.Http.Headers;
using Storylamp.Backend.Synchronization;

namespace Storylamp.Backend.Api;

/// <summary>Reads posted forms. Their sections may hold any bytes, so they are not taken for text here.</summary>
internal static class FormFields
{
    /// <summary>In bytes: a whole state, should all of it have changed, and what goes with it.</summary>
    public const int LargestForm = StateText.LargestSize + SmallForm;

    /// <summary>Nearly all forms are smaller.</summary>
    private const int SmallForm = 64 * 1024;

    private const int LongestBoundary = 70;

    /// <summary>As long as a game waits for an answer.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(50);

    /// <summary>So few large ones are read at a time, for whoever begins many and ends none would fill the memory.</summary>
    private static readonly SemaphoreSlim LargeForms = new(100);

    /// <exception cref="ApiException">What was posted is no form.</exception>
    public static async Task<IReadOnlyDictionary<string, byte[]>> Read(HttpRequest request)
    {
        var isLarge = request.ContentLength is not <= SmallForm;
        if (isLarge && !LargeForms.Wait(0))
            throw new ApiException("BUSY", StatusCodes.Status503ServiceUnavailable);
        try
        {
            using var end = CancellationTokenSource.CreateLinkedTokenSource(request.HttpContext.RequestAborted);
            end.CancelAfter(Patience);
            return await Read(request, end.Token);
        }
        catch (OperationCanceledException) when (!request.HttpContext.RequestAborted.IsCancellationRequested)
        {
            throw new ApiException("TOO_SLOW", StatusCodes.Status408RequestTimeout);
        }
        finally
        {
            if (isLarge)
                LargeForms.Release();
        }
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

    private static async Task<IReadOnlyDictionary<string, byte[]>> Read(HttpRequest request, CancellationToken cancel)
    {
        if (!MediaTypeHeaderValue.TryParse(request.ContentType, out var type) || type.Boundary.Length is 0 or > LongestBoundary)
            throw NoForm();
        var fields = new Dictionary<string, byte[]>();
        try
        {
            var reader = new MultipartReader(HeaderUtilities.RemoveQuotes(type.Boundary).ToString(), request.Body);
            while (await reader.ReadNextSectionAsync(cancel) is { } section)
            {
                if (!ContentDispositionHeaderValue.TryParse(section.ContentDisposition, out var disposition))
                    continue;
                using var content = new MemoryStream();
                await section.Body.CopyToAsync(content, cancel);
                fields[HeaderUtilities.RemoveQuotes(disposition.Name).ToString()] = content.ToArray();
            }
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException and not BadHttpRequestException)
        {
            throw NoForm();
        }
        return fields;
    }

    private static ApiException NoForm() => new(ApiException.WrongParameters) { Error = { debugMessage = "This is no form" } };
}
