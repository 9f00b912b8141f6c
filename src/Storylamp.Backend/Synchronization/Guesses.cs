using Storylamp.Backend.Api;

namespace Storylamp.Backend.Synchronization;

/// <summary>
/// Makes guessing passwords slow: after some wrong ones, a sender has to wait, longer each time. Others who sign in with the
/// same profile do not wait for it.
/// </summary>
internal sealed class Guesses(TimeProvider clock)
{
    /// <summary>Wrong passwords for one profile that cost no time.</summary>
    private const int FreeForProfile = 5;

    /// <summary>The same for all profiles together: several people may share an address.</summary>
    private const int FreeForSender = 30;

    private static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan LongestPause = TimeSpan.FromHours(1);

    private readonly Lock _lock = new();
    private readonly Dictionary<(Profile? Profile, string Sender), (int Wrong, DateTimeOffset Until)> _guesses = [];

    /// <exception cref="ApiException">It is too early for another guess.</exception>
    public void Check(Profile profile, string sender)
    {
        lock (_lock)
        {
            foreach (var asked in (Profile?[])[profile, null])
            {
                if (_guesses.TryGetValue((asked, sender), out var known) && known.Until > clock.GetUtcNow())
                    throw new ApiException("TOO_MANY_GUESSES", StatusCodes.Status429TooManyRequests);
            }
        }
    }

    public void NoteWrong(Profile profile, string sender)
    {
        lock (_lock)
        {
            var now = clock.GetUtcNow();
            foreach (var (key, (_, until)) in _guesses)
            {
                if (until + LongestPause * 2 < now)
                    _guesses.Remove(key);
            }
            Note((profile, sender), FreeForProfile);
            Note((null, sender), FreeForSender);

            void Note((Profile?, string) key, int free)
            {
                var wrong = _guesses.GetValueOrDefault(key).Wrong + 1;
                var pause = wrong < free ? TimeSpan.Zero : ShortestPause * Math.Pow(2, Math.Min(wrong - free, 10));
                _guesses[key] = (wrong, now + (pause < LongestPause ? pause : LongestPause));
            }
        }
    }
}
