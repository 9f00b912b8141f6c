namespace Storylamp.Game.Server;

/// <summary>One field of a form. Bytes that are no text have no content type.</summary>
public sealed record FormSection(string name, byte[] data, string? contentType);
