namespace Storylamp.Game.Analytics;

/// <summary>How far the very first start has come.</summary>
public sealed class FirstLaunchLoadingProgressVO
{
    /// <summary>The server knew the player already.</summary>
    public bool reinstall;

    /// <summary>In seconds since the start.</summary>
    public float time;

    public int errorsCount;
    public bool facebookInitialized;
    public bool firebaseInitialized;
    public bool qeltLoggedIn;
    public bool qeltInitialized;
    public bool progressSynchronized;
    public bool lobbyLoaded;
}
