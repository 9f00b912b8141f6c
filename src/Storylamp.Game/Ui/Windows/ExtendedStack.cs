using System.Collections;

namespace Storylamp.Game.Ui;

/// <summary>A stack from which anything can be taken; the top is the last element. Duplicates are allowed.</summary>
public sealed class ExtendedStack<T> : IEnumerable<T>
{
    public List<T> Stack { get; } = [];

    public int Count => Stack.Count;

    public bool Contains(T item) => Stack.Contains(item);

    public void Push(T item) => Stack.Add(item);

    /// <summary>The top item; nothing when the stack is empty.</summary>
    public T? Peek() => Stack.LastOrDefault();

    public T? Pop()
    {
        var top = Peek();
        if (Count > 0)
            Stack.RemoveAt(Count - 1);
        return top;
    }

    /// <summary>Removes the item's lowest occurrence.</summary>
    public bool Remove(T item) => Stack.Remove(item);

    public void Clear() => Stack.Clear();

    public IEnumerator<T> GetEnumerator() => Stack.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
