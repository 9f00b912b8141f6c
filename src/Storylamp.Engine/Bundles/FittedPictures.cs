using Avalonia;
using Avalonia.Media.Imaging;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Bundles;

/// <summary>A picture in the sizes in which it was seen lately, each made on another thread.</summary>
internal sealed class FittedPictures(Func<PixelSize, Bitmap?> fit)
{
    // One for the scene, and one for a window over it.
    private const int Capacity = 2;

    private readonly List<(PixelSize Size, Bitmap? Picture)> _recent = [];

    /// <summary>Null until the picture of that size is ready.</summary>
    public Bitmap? Get(PixelSize size, FrameLoop loop, Action onReady)
    {
        var index = _recent.FindIndex(entry => entry.Size == size);
        if (index >= 0)
            return _recent[index].Picture;
        _recent.Add((size, null));
        if (_recent.Count > Capacity)
        {
            _recent[0].Picture?.Dispose();
            _recent.RemoveAt(0);
        }
        loop.Start(async () =>
        {
            var picture = await loop.Outside(() => Task.FromResult(fit(size)));
            var place = _recent.FindIndex(entry => entry.Size == size && entry.Picture == null);
            if (place < 0)
                picture?.Dispose();
            else
                _recent[place] = (size, picture);
            loop.Post(onReady);
        });
        return null;
    }

    public void Clear()
    {
        foreach (var (_, picture) in _recent)
            picture?.Dispose();
        _recent.Clear();
    }
}
