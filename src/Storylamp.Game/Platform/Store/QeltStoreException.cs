namespace Storylamp.Game.Platform;

/// <summary>The store cannot be used; <see cref="MessageKey"/> names the text for the player.</summary>
public sealed class QeltStoreException : Exception
{
    public QeltStoreException(string messageKey)
        : base("[QELT] An error occured")
    {
        ArgumentException.ThrowIfNullOrEmpty(messageKey);
        MessageKey = messageKey;
    }

    public string MessageKey { get; }
}
