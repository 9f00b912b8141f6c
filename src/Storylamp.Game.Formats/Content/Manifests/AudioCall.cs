namespace Storylamp.Game.Content;

/// <summary>A recorded call of a chapter.</summary>
public sealed class AudioCall
{
    /// <summary>The name of the call's bundle.</summary>
    public string bundle = "";

    /// <summary>The codes of the languages in which the call exists.</summary>
    public string[] languages = [];
}
