namespace Storylamp.Ink.Running;

/// <summary>A short list that can be brought back to how it was at a mark.</summary>
internal sealed class RewindableList<T> : List<T>
{
    private readonly List<T> _marked = [];

    public void Mark()
    {
        _marked.Clear();
        _marked.AddRange(this);
    }

    public void Rewind()
    {
        Clear();
        AddRange(_marked);
    }
}
