using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// Makes views by their template names, and loads windows. Views with a <see cref="WindowTemplateAttribute"/> are known
/// from the start. A name that nobody knows gives a <see cref="PlaceholderWindow"/>.
/// </summary>
public sealed class WindowTemplates
{
    private readonly Dictionary<string, Func<Control>> _factories = [];
    private readonly Dictionary<string, Task<IMediator>> _loading = [];

    /// <summary>The names that were asked for and that nobody knows.</summary>
    public HashSet<string> Missing { get; } = [];

    public WindowTemplates() => BuiltWindowTemplates.AddTo(this);

    public void Register(string name, Func<Control> factory) => _factories[name] = factory;

    public bool IsKnown(string name) => _factories.ContainsKey(name);

    /// <summary>The window's view; a name that nobody registered gives a <see cref="PlaceholderWindow"/>.</summary>
    public Control Create(string name)
    {
        if (_factories.TryGetValue(name, out var factory))
            return factory();
        Missing.Add(name);
        return new PlaceholderWindow(name);
    }

    /// <summary>Runs the load, or joins one of the same mediator that is under way.</summary>
    internal async Task<IMediator> Share(string mediatorName, Func<Task<IMediator>> load)
    {
        if (_loading.TryGetValue(mediatorName, out var running))
            return await running;
        try
        {
            return await (_loading[mediatorName] = load());
        }
        finally
        {
            _loading.Remove(mediatorName);
        }
    }
}
