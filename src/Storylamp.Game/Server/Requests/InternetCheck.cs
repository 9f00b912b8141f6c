/*
 * Probes all addresses at once and answers true with the first success, or false when none is
 * left. CheckInternetAsync hands out the running task, or starts AskAll anew once that has ended,
 * so a finished answer is not reused for a later question.
 */
namespace Storylamp.Game.Server;

/// <summary>Finds out whether any of the servers can be reached. All who ask while a check runs share its answer.</summary>
public sealed class InternetCheck(IWebRequestFactory factory, IReadOnlyList<string> addresses)
{
    private const int ProbeTimeout = 10;

    private Task<bool>? _checkInternetTask;

    public Task<bool> CheckInternetAsync()
    {
        if (_checkInternetTask is not { IsCompleted: false })
            _checkInternetTask = AskAll();
        return _checkInternetTask;
    }

    private async Task<bool> AskAll()
    {
        var probes = addresses.Select(Ask).ToList();
        while (probes.Count > 0)
        {
            var finished = await Task.WhenAny(probes);
            if (await finished)
                return true;
            probes.Remove(finished);
        }
        // An empty list of addresses ends here at once.
        return false;
    }

    private async Task<bool> Ask(string address)
    {
        using var request = factory.CreateHeadWebRequest(address);
        request.timeout = ProbeTimeout;
        await request.SendWebRequest();
        return !request.isNetworkError && request.responseCode == 200;
    }
}
