using Storylamp.Engine.Loop;

namespace Storylamp.Game.Server;

/// <summary>
/// How long the game waits for servers that take its requests and keep silent. Without a limit each request takes its own
/// time, which is fine unless the player can do nothing else meanwhile.
/// </summary>
public sealed class ServerPatience(FrameLoop loop)
{
    private const double Longest = 20;

    /// <summary>Once the longest time was in vain, whatever is asked next is given up soon, so that the player is told.</summary>
    private const double Shortest = 2;

    /// <summary>
    /// The bytes that are a sign of life, from all servers together. The slowest line brings them in a few seconds; a server
    /// that sends one now and then is as good as silent.
    /// </summary>
    private const int BytesOfLife = 8192;

    private double _seconds;
    private double _lastSign;
    private int _bytesSinceSign;
    private bool _isLoading;
    private int _works;

    /// <summary>Whether the player waits, and can do nothing else.</summary>
    public bool IsLimited => _isLoading || _works > 0;

    /// <summary>The game is loading, up to <see cref="Unlimit"/>.</summary>
    public void Limit()
    {
        _isLoading = true;
        Begin();
    }

    public void Unlimit() => _isLoading = false;

    /// <summary>Does what the player waits for in front of a message or the splash.</summary>
    public async Task<T> LimitWhile<T>(Func<Task<T>> work)
    {
        _works++;
        Begin();
        try
        {
            return await work();
        }
        finally
        {
            _works--;
        }
    }

    /// <summary>Parts of answers arrived. The rest may still stay away, so this alone restores no patience.</summary>
    public void NoteProgress(int bytes)
    {
        _bytesSinceSign += bytes;
        if (_bytesSinceSign >= BytesOfLife)
            (_bytesSinceSign, _lastSign) = (0, loop.UnscaledTime);
    }

    /// <summary>A server answered.</summary>
    public void NoteAnswer() => (_seconds, _lastSign) = (Longest, loop.UnscaledTime);

    /// <summary>Whether a request that was sent at the given time need not be waited for any longer.</summary>
    public bool IsOver(double sentAt)
    {
        if (!IsLimited || loop.UnscaledTime - Math.Max(sentAt, _lastSign) < _seconds)
            return false;
        _seconds = Shortest;
        return true;
    }

    /// <summary>What was asked earlier and has no answer yet has been waited for long enough: its time is not begun anew.</summary>
    private void Begin() => _seconds = Longest;
}
