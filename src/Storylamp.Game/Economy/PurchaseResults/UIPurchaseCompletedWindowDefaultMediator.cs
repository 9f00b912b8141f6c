namespace Storylamp.Game.Economy;

/// <summary>Shows packs of the shop and of its offers, and gifts that look like them.</summary>
public sealed class UIPurchaseCompletedWindowDefaultMediator : ItemsResultMediator<UIPurchaseCompletedWindowDefault>
{
    public const string Name = "UIPurchaseCompletedWindowDefaultMediator";

    /// <summary>Shows what the player has got for nothing: a list of <see cref="PurchaseItemVO"/>.</summary>
    public const string FreeItemsAdded = Name + ".FreeItemsAdded";

    public UIPurchaseCompletedWindowDefaultMediator(UIPurchaseCompletedWindowDefault window, IFacade facade)
        : base(Name, window, facade)
    {
        On<IReadOnlyList<PurchaseItemVO>>(FreeItemsAdded, items => ShowWithItems(items, State.Free, null));
    }
}
