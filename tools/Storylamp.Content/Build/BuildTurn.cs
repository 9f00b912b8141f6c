using System.Text;
using Storylamp.Engine.Bundles;

namespace Storylamp.Content.Build;

/// <summary>
/// Lets one process at a time use a cache: programs that are built at once share the work, as the first one does it and
/// the others find it done.
/// </summary>
public sealed class BuildTurn : IDisposable
{
    private readonly Mutex _mutex;

    public BuildTurn(string cache)
    {
        _mutex = new Mutex(initiallyOwned: false, "storylamp-content-" + BundleFile.Hash(Encoding.UTF8.GetBytes(cache)));
        try
        {
            _mutex.WaitOne();
        }
        catch (AbandonedMutexException)
        {
            // The one before was ended in the middle. What it has finished is whole, and the turn is ours.
        }
    }

    public void Dispose()
    {
        _mutex.ReleaseMutex();
        _mutex.Dispose();
    }
}
