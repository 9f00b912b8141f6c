namespace Storylamp.Engine.Skeletons;

/// <summary>A part that turns, grows and moves about its pivot, and takes along all that hangs on it.</summary>
public sealed class BoneData
{
    public string name = "";

    /// <summary>The bone that it hangs on; empty for the first one.</summary>
    public string parent = "";

    /// <summary>The pivot, on the figure's canvas.</summary>
    public float x;
    public float y;

    /// <summary>
    /// In seconds: how long it takes to swing to and fro, as long hair does below its pivot. 0 for what is firm.
    /// </summary>
    public float swing;
}
