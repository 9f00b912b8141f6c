using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Bundles;

/// <summary>A picture as it was seen lately, in its size and its light, each made on another thread.</summary>
internal sealed class FittedPictures<TView, T>(Func<TView, T?> fit)
    where TView : IEquatable<TView>
    where T : class
{
    // One for the scene, and one for a window over it.
    private const int Capacity = 2;

    private readonly List<Entry> _recent = [];

    /// <summary>Null until that picture is ready, which everybody is told who has asked for it.</summary>
    public T? Get(TView view, FrameLoop loop, Action onReady)
    {
        var entry = _recent.Find(entry => entry.View.Equals(view)) ?? Begin(view, loop);
        if (entry.Picture == null)
            entry.Waiting.Add(onReady);
        return entry.Picture;
    }

    public void Clear()
    {
        _recent.ForEach(entry => Drop(entry.Picture));
        _recent.Clear();
    }

    private Entry Begin(TView view, FrameLoop loop)
    {
        var entry = new Entry(view);
        _recent.Add(entry);
        if (_recent.Count > Capacity)
        {
            Drop(_recent[0].Picture);
            _recent.RemoveAt(0);
        }
        loop.Start(async () =>
        {
            var picture = await loop.Outside(() => Task.FromResult(fit(view)));
            if (_recent.Contains(entry))
                entry.Picture = picture;
            else
                Drop(picture);
            foreach (var onReady in entry.Waiting)
                loop.Post(onReady);
            entry.Waiting.Clear();
        });
        return entry;
    }

    private static void Drop(T? picture) => (picture as IDisposable)?.Dispose();

    private sealed class Entry(TView view)
    {
        public TView View { get; } = view;

        public T? Picture { get; set; }

        public HashSet<Action> Waiting { get; } = [];
    }
}
