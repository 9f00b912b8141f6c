/*
 * Draws one closet option as a radio button and fades its highlight when it is checked or
 * unchecked. The window fills it through Show, reads toggleId back when it is checked, and sets
 * IsMarked separately.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.StoryView;

/// <summary>One look in the closet's row.</summary>
public sealed partial class ToggleIconClosetTemplate : RadioButton
{
    private const double SelectionFadeDuration = 0.1;

    public ToggleIconClosetTemplate()
    {
        InitializeComponent();
        IsCheckedChanged += (_, _) => ShowSelection();
    }

    /// <summary>The id of the look.</summary>
    public string toggleId { get; private set; } = "";

    /// <summary>Whether it bears the diamond, or the star of a golden pass.</summary>
    public bool IsMarked
    {
        get => PremiumMark.IsVisible;
        set => PremiumMark.IsVisible = value;
    }

    public void Show(ClosetOption option, CurrentlyChanging part, bool hasGoldPass)
    {
        // Icons are used again when the row is refilled, so what depends on the option is set anew
        // here. IsMarked keeps its old value until the window marks the row.
        toggleId = option.Id;
        Icon.Show(option, part);
        (Diamond.IsVisible, GoldPass.IsVisible) = (!hasGoldPass, hasGoldPass);
        Card.Background = (IBrush)this.FindResource(option.IsPremium ? "VioletFace" : "Raised")!;
    }

    private void ShowSelection()
    {
        // Without a tweener the highlight stays as it is.
        if (Motion.GetTweens(this) is not { } tweens)
            return;
        tweens.Kill(Selection);
        tweens.FadeTo(Selection, IsChecked == true ? 1 : 0, SelectionFadeDuration).Unscaled();
    }
}
