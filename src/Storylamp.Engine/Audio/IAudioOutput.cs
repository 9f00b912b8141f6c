namespace Storylamp.Engine.Audio;

/// <summary>Takes a mixer's sound to where it is heard, and so moves everything that plays.</summary>
public interface IAudioOutput : IDisposable
{
    /// <summary>To be called every frame.</summary>
    void Update();
}
