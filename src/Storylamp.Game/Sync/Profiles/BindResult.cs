namespace Storylamp.Game.Sync;

public enum BindResult
{
    Success = 0,
    Failure = 1,
    Canceled = 2,

    /// <summary>The password was wrong, again.</summary>
    Refused = 3,
}
