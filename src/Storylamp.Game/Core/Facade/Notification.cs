/*
 * Pairs a name with an optional body and type; one instance passes through all observers, so a
 * changed body reaches the later ones.
 */
namespace Storylamp.Game.Core;

public sealed class Notification(string name, object? body = null, string? type = null) : INotification
{
    public string name { get; } = name;

    public object? body { get; set; } = body;

    public string? type { get; set; } = type;

    public override string ToString() => $"Notification Name: {name}\nBody:{body ?? "null"}\nType:{type ?? "null"}";
}
