using Avalonia;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Pictures;

namespace Storylamp.Engine.Bundles;

/// <summary>
/// A picture as it was seen lately, in its size and its light, each made on another thread. Those that nobody has asked for
/// in a while stay only as long as somebody shows them.
/// </summary>
internal sealed class FittedPictures(Func<PixelSize, Illumination?, PixelPicture?> fit)
{
    // Two for the scene, from afar and from near, and one for a window over it.
    private const int Capacity = 3;
    private const double SecondsKept = 10;

    private readonly List<Entry> _recent = [];

    /// <summary>Null until that picture is ready, which everybody is told who has asked for it.</summary>
    public PixelPicture? Get(PixelSize size, Illumination? light, FrameLoop loop, Action onReady)
    {
        _recent.RemoveAll(entry => entry.IsGone);
        var entry = _recent.Find(entry => entry.Size == size && entry.Light == light) ?? Begin(size, light, loop);
        entry.AskedAt = loop.UnscaledTime;
        if (entry.Picture is not { } picture)
            entry.Waiting.Add(onReady);
        else if (entry.Kept == null)
            loop.Start(() => entry.Keep(picture, loop));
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
            var picture = await loop.Outside(() => Task.FromResult(fit(size, light)));
            foreach (var onReady in entry.Waiting)
                loop.Post(onReady);
            entry.Waiting.Clear();
            await entry.Keep(picture, loop);
        });
        return entry;
    }

    private sealed class Entry(PixelSize size, Illumination? light)
    {
        private WeakReference<PixelPicture>? _made;

        public PixelSize Size { get; } = size;

        public Illumination? Light { get; } = light;

        public HashSet<Action> Waiting { get; } = [];

        public PixelPicture? Kept { get; private set; }

        public PixelPicture? Picture => Kept ?? (_made?.TryGetTarget(out var picture) == true ? picture : null);

        public bool IsGone => _made != null && Picture == null;

        public double AskedAt { get; set; }

        public async Task Keep(PixelPicture? picture, FrameLoop loop)
        {
            if (picture == null)
                return;
            (Kept, _made) = (picture, new WeakReference<PixelPicture>(picture));
            await loop.Until(() => loop.UnscaledTime - AskedAt > SecondsKept);
            Kept = null;
        }
    }
}
