namespace Storylamp.Game.Story;

/// <summary>The choice that the player took last in this chapter; null before the first.</summary>
public sealed class LastChoiceClickedIndexProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "LastChoiceClickedIndexProxy";

    public int? choiceIndex => (int?)data;

    public void SetIndex(int? index) => data = index;
}
