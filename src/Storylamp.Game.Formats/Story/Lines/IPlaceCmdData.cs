namespace Storylamp.Game.Story;

/// <summary>Asks for another view of a place.</summary>
public interface IPlaceCmdData : ICmdData
{
    string backgroundName { get; }
}
