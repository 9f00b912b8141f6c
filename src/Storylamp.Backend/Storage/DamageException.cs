namespace Storylamp.Backend.Storage;

/// <summary>What has become of a damaged database, in words that are meant for the operator.</summary>
internal sealed class DamageException(string message) : IOException(message)
{
    public override string ToString() => Message;
}
