using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>Holds up an item; the mediator "ShowItemPanelMediator". Once closed, it sends "ShowItemCompleted", one time.</summary>
public interface IItemPanel
{
    const string MediatorName = "ShowItemPanelMediator";

    void ShowItem(string name, ShowItemAsset item);
}
