using Avalonia;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Bundles;

/// <summary>A picture in the sizes in which it was seen lately, each made on another thread.</summary>
internal sealed class FittedPictures<T>(Func<PixelSize, T?> fit)
    where T : class
{
    // One for the scene, and one for a window over it.
    private const int Capacity = 2;

    private readonly List<(PixelSize Size, T? Picture)> _recent = [];

    /// <summary>Null until the picture of that size is ready.</summary>
    public T? Get(PixelSize size, FrameLoop loop, Action onReady)
    {
        var index = _recent.FindIndex(entry => entry.Size == size);
        if (index >= 0)
            return _recent[index].Picture;
        _recent.Add((size, null));
        if (_recent.Count > Capacity)
        {
            Drop(_recent[0].Picture);
            _recent.RemoveAt(0);
        }
        loop.Start(async () =>
        {
            var picture = await loop.Outside(() => Task.FromResult(fit(size)));
            var place = _recent.FindIndex(entry => entry.Size == size && entry.Picture == null);
            if (place < 0)
                Drop(picture);
            else
                _recent[place] = (size, picture);
            loop.Post(onReady);
        });
        return null;
    }

    public void Clear()
    {
        foreach (var (_, picture) in _recent)
            Drop(picture);
        _recent.Clear();
    }

    private static void Drop(T? picture) => (picture as IDisposable)?.Dispose();
}
