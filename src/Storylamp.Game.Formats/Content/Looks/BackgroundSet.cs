using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.Content;

/// <summary>One place of a story with all views of it.</summary>
public sealed class BackgroundSet
{
    public BackgroundView[] views = [];

    /// <summary>How people move their heads in its full pictures; null where there are none.</summary>
    public SkeletonData? motion;

    /// <summary>And their hands.</summary>
    public SkeletonData? handMotion;
}
