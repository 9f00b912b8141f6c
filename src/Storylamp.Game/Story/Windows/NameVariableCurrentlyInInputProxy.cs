namespace Storylamp.Game.Story;

/// <summary>The story variable that the open name input is for.</summary>
public sealed class NameVariableCurrentlyInInputProxy : Proxy
{
    public const string Name = "NameVariableCurrentlyInInputProxy";

    public NameVariableCurrentlyInInputProxy(string variableName, IFacade facade)
        : base(Name, facade)
    {
        data = variableName;
    }

    public string variableName => (string)data!;
}
