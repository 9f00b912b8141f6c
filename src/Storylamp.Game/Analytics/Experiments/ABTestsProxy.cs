
/*
 * Get creates a test on the first request for its type and hands out the same object afterwards.
 */
namespace Storylamp.Game.Analytics;

/// <summary>One object of each experiment for the whole run.</summary>
public sealed class ABTestsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "ABTestsProxy";

    private readonly Dictionary<Type, ABTest> _tests = [];

    public T Get<T>() where T : ABTest, new()
    {
        if (_tests.TryGetValue(typeof(T), out var known))
            return (T)known;
        // Stored only after Initialize has returned, so a test that throws there is not kept.
        var test = new T();
        test.Initialize(facade);
        _tests.Add(typeof(T), test);
        return test;
    }
}
