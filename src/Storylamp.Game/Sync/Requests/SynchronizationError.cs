namespace Storylamp.Game.Sync;

/// <summary>The codes with which the server refuses something about the player's state.</summary>
public static class SynchronizationError
{
    public const string WrongToken = "WRONG_TOKEN";
    public const string OldToken = "OLD_TOKEN";
    public const string CantLoginUserUsingSN = "CANT_LOGIN_USER_USING_SN";
    public const string TooManyGuesses = "TOO_MANY_GUESSES";
    public const string StateConflict = "STATE_CONFLICT";
    public const string WrongStateVersion = "WRONG_STATE_VERSION";
}
