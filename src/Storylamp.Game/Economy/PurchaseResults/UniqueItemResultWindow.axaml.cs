using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The result of buying one special thing. A window of this kind adds its name, its mediator, and the thing's picture.</summary>
public abstract partial class UniqueItemResultWindow : UIPurchaseCompletedWindow
{
    /// <param name="id">The window's button id; two results may be open at once.</param>
    protected UniqueItemResultWindow(string id)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
    }

    /// <summary>What was bought; seen unless the purchase failed.</summary>
    protected Control? item
    {
        get => (Control?)Item.Content;
        set => Item.Content = value;
    }

    public void SetItemVisible(bool isVisible) => Item.IsVisible = isVisible;
}
