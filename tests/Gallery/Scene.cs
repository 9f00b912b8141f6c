using System.Reflection;
using Avalonia.Controls;
using Storylamp.Game.Core;

namespace Storylamp.Gallery;

/// <summary>
/// One picture of the gallery: a public static method, in a class whose name ends in "Scenes", that takes a facade and
/// shows something on its canvas. It may return a control, which then fills the canvas, or a task.
/// </summary>
public sealed record Scene(string Name, Func<IFacade, Task> Show)
{
    private const string Ending = "Scenes";

    public static IReadOnlyList<Scene> All { get; } = typeof(Scene).Assembly.GetTypes()
        .Where(type => type.Name.EndsWith(Ending, StringComparison.Ordinal))
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        .Where(method => method.GetParameters() is [var only] && only.ParameterType == typeof(IFacade))
        .Select(From)
        .OrderBy(scene => scene.Name, StringComparer.Ordinal)
        .ToList();

    private static Scene From(MethodInfo method)
    {
        var name = $"{method.DeclaringType!.Name[..^Ending.Length]}.{method.Name}";
        return new Scene(name, async facade =>
        {
            var shown = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [facade], null);
            if (shown is Control control)
                facade.host.Canvas.uiRoot.Children.Add(control);
            if (shown is Task task)
                await task;
        });
    }
}
