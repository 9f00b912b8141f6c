namespace Storylamp.Game.Core;

/// <summary>An operation that is not allowed in the present state, such as a command that runs a second time.</summary>
public sealed class IllegalStateException : Exception
{
    public IllegalStateException()
    {
    }

    public IllegalStateException(string message)
        : base(message)
    {
    }

    public IllegalStateException(string message, Exception inner)
        : base(message, inner)
    {
    }
}
