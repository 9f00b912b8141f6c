using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Story;

/// <summary>The bundles that the chapter has opened.</summary>
public sealed class LoadedStoryBundlesProxy : Proxy
{
    public const string Name = "LoadedStoryBundlesProxy";

    public LoadedStoryBundlesProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new List<Bundle>();
    }

    public List<Bundle> loadedBundles => (List<Bundle>)data!;

    /// <summary>Lets go of everything in them.</summary>
    public void Unload()
    {
        loadedBundles.ForEach(bundle => bundle.Unload(withPictures: true));
        loadedBundles.Clear();
    }
}
