using System.Text.Json;
using Storylamp.Engine.Records;

namespace Storylamp.Game.LiveOps.Events;

public sealed class SoftStartConfigStep
{
    public SoftStartStepType type;

    /// <summary>The key of a message, or a JSON list of the keys of answers.</summary>
    public string? content;

    /// <summary>The key of the message for who has left the book at its first lines; without one it is the same for all.</summary>
    public string? unreadContent;

    /// <summary>What jumps look for.</summary>
    public string? tag;

    /// <summary>The keys of the answers; null when the content is no list.</summary>
    public string[]? ReadAnswers()
    {
        try
        {
            return RecordJson.Read<string[]>(content ?? "");
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
