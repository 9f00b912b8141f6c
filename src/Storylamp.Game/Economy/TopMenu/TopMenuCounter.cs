using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Economy;

/// <summary>How much of something the player owns, in a window that counts it up; it sparkles when more arrives.</summary>
public class TopMenuCounter : Border
{
    public static readonly StyledProperty<IImage?> PictureProperty = Image.SourceProperty.AddOwner<TopMenuCounter>();

    public TopMenuCounter()
    {
        Classes.Add("counter");
        Child = new Panel { Children = { new StackPanel { Children = { icon, amountText } }, particles } };
        icon.Bind(Image.SourceProperty, this.GetObservable(PictureProperty));
    }

    public IImage? Picture { get => GetValue(PictureProperty); set => SetValue(PictureProperty, value); }

    public Image icon { get; } = new();

    public TextBlock amountText { get; } = new();

    public Particles particles { get; } = new() { Classes = { "sparkles" }, Speed = 160, Lifetime = 0.7, Size = 30 };

    protected override Type StyleKeyOverride => typeof(Border);

    /// <summary>Called when the counter begins to count.</summary>
    public virtual void OnCountFinish() => particles.Burst(14);
}
