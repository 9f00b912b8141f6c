/*
 * Signs in at once with one fixed credential, so separate instances give the same user.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Playing;

/// <summary>The same profile on every device.</summary>
internal sealed class KnownLogin : ISocialLogin
{
    public bool IsLoggedIn { get; private set; }

    /// <summary>
    /// Neither argument is read: even after a refusal the same credential comes back.
    /// </summary>
    public Task<SocialCredential?> Login(SocialCredential? refused = null, Func<string, Task<string>>? findName = null)
    {
        IsLoggedIn = true;
        return Task.FromResult<SocialCredential?>(new SocialCredential { userId = "ada", accessToken = "lamp" });
    }

    public void Logout() => IsLoggedIn = false;
}
