namespace Storylamp.Engine.Skeletons;

/// <summary>A place for a picture on a bone.</summary>
public sealed class SlotData
{
    public string name = "";
    public string bone = "";

    /// <summary>The picture is seen only while an animation shows it.</summary>
    public bool isHidden;
}
