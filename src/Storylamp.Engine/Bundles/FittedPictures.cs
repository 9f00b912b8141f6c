using Avalonia;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Pictures;

namespace Storylamp.Engine.Bundles;

/// <summary>A picture as it was seen lately, in its size and its light, each made on another thread.</summary>
internal sealed class FittedPictures(Func<PixelSize, Illumination?, PixelPicture?> fit)
{
    // Two for the scene, from afar and from near, and one for a window over it.
    private const int Capacity = 3;

    private readonly List<Entry> _recent = [];

    /// <summary>Null until that picture is ready, which everybody is told who has asked for it.</summary>
    public PixelPicture? Get(PixelSize size, Illumination? light, FrameLoop loop, Action onReady)
    {
        var entry = _recent.Find(entry => entry.Size == size && entry.Light == light) ?? Begin(size, light, loop);
        if (entry.Picture == null)
            entry.Waiting.Add(onReady);
        return entry.Picture;
    }

    private Entry Begin(PixelSize size, Illumination? light, FrameLoop loop)
    {
        var entry = new Entry(size, light);
        _recent.Add(entry);
        if (_recent.Count > Capacity)
            _recent.RemoveAt(0);
        loop.Start(async () =>
        {
            entry.Picture = await loop.Outside(() => Task.FromResult(fit(size, light)));
            foreach (var onReady in entry.Waiting)
                loop.Post(onReady);
            entry.Waiting.Clear();
        });
        return entry;
    }

    private sealed class Entry(PixelSize size, Illumination? light)
    {
        public PixelSize Size { get; } = size;

        public Illumination? Light { get; } = light;

        public PixelPicture? Picture { get; set; }

        public HashSet<Action> Waiting { get; } = [];
    }
}
