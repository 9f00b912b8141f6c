namespace Storylamp.Game.Server;

/// <summary>Exchanges with the servers, each made up of as many attempts as it needs.</summary>
public interface IWebClient
{
    /// <summary>Told of each running bundle download: the bundle's name and its progress from 0 to 1.</summary>
    void SetDownloadProgressCallback(Action<string, float> callback);

    /// <summary>Gives up the download of a bundle; its caller gets nothing, and no error.</summary>
    void CancelBundleRequest(string bundleId);

    /// <summary>Downloads the file of a bundle, now and then from the other host; null when it was given up.</summary>
    /// <param name="isWhole">Looks, on another thread, whether the file is what it should be; a damaged one counts as a failure.</param>
    /// <exception cref="WebRequestException">No attempt succeeded.</exception>
    Task<byte[]?> GetAssetBundleAsync(string bundleId, string bundleUrl, string? bundleUrlAlt = null, Predicate<byte[]>? isWhole = null);

    /// <param name="ignoreFailure">Whether failed attempts go without a word in the log.</param>
    /// <exception cref="WebRequestException">No attempt succeeded.</exception>
    Task<string> GetStringAsync(string requestUrl, bool ignoreFailure = false);

    /// <summary>Posts a form. Failures of the server and of the network come back in the result.</summary>
    Task<BackendRequestResult<T>> PostFormDataAndReturnAsResult<T>(string requestUrl, MultipartFormDataContent requestContent)
        where T : class;
}
