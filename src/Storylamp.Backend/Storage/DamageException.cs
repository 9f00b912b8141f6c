namespace Storylamp.Backend.Storage;

/// <summary>What is wrong with the database, in words that are meant for the operator.</summary>
internal sealed class DamageException(string message) : IOException(message)
{
    public override string ToString() => Message;
}
