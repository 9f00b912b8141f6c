namespace Storylamp.Game.Core;

/// <summary>Remembers what was registered through it, so that exactly that can be removed again, in the same order.</summary>
public abstract class Registry<T>(IFacade facade)
{
    private readonly List<T> _list = [];

    protected IFacade Facade { get; } = facade;

    public IReadOnlyList<T> List => _list;

    public void AddAndRegister(T item)
    {
        _list.Add(item);
        Register(item);
    }

    protected abstract void Register(T item);

    protected abstract void Remove(T item);

    protected void RemoveAll()
    {
        _list.ForEach(Remove);
        _list.Clear();
    }
}
