using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.Economy;

/// <summary>Shows a gain: what, and how much of it. The gain's animation starts from here.</summary>
public sealed partial class RewardUIHolder : UserControl
{
    public RewardUIHolder() => InitializeComponent();

    public Image diamondImage => Picture;

    public TextBlock rewardText => Amount;

    public IImage? Source
    {
        get => Picture.Source;
        set => Picture.Source = value;
    }
}
