/*
 * Carries a fixed name, and a body and type that handlers can change.
 */
namespace Storylamp.Game.Core;

public interface INotification
{
    string name { get; }

    object? body { get; set; }

    string? type { get; set; }
}
