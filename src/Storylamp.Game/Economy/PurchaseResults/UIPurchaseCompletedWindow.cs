using Avalonia.LogicalTree;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The view of a purchase's result. Its "CloseButton" collects, or only closes.</summary>
public abstract class UIPurchaseCompletedWindow : UIWindow
{
    /// <summary>The usual words, where the window has them.</summary>
    public PurchaseResultTexts? texts => this.GetLogicalDescendants().OfType<PurchaseResultTexts>().FirstOrDefault();
}
