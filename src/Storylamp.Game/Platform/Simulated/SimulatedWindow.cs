using Avalonia;
using Avalonia.LogicalTree;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>What a service outside the game shows over it. While it is there the game gets no keys, as it gets no taps.</summary>
internal abstract class SimulatedWindow : UIWindow
{
    public sealed override IMediator GetMediator(IFacade facade) =>
        throw new NotSupportedException("This window is a service's, and no part of the game.");

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        this.FindLogicalAncestorOfType<CommonCanvas>()?.OnOpened(this);
    }
}
