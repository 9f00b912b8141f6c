using Storylamp.Backend.Api;

namespace Storylamp.Backend;

/// <summary>Everything that the backend can answer: each class that is an <see cref="IFeature"/>.</summary>
internal static class Features
{
    public static IEnumerable<IFeature> All => typeof(Features).Assembly.GetTypes()
        .Where(type => type.IsClass && type.IsAssignableTo(typeof(IFeature)))
        .Select(type => (IFeature)Activator.CreateInstance(type)!);
}
