namespace Storylamp.Content.Sources;

/// <summary>The words of a recorded call, which players read along.</summary>
public sealed class CallSource
{
    public CallLineSource[] lines = [];
}
