using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.LogicalTree;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Glim, the figure of the first evening, in nightwear until the player picks something.</summary>
public sealed partial class UISoftStartMascot : UserControl
{
    private const string Nightwear = "nightwear";
    private const double BlinkEvery = 3.4;
    private const double BlinkTime = 0.14;

    private double _waveUntil;

    public UISoftStartMascot()
    {
        InitializeComponent();
        SetShirt(null);
        SetPants(null);
        this.EachFrame(Live);
    }

    public static IReadOnlyList<string> Shirts { get; } = ["polo", "black_shirt"];

    public static IReadOnlyList<string> Pants { get; } = ["jeans", "black_pants"];

    public string? Shirt { get; private set; }

    public string? Trousers { get; private set; }

    /// <summary>Whether both were picked.</summary>
    public bool IsDressed => Shirt != null && Trousers != null;

    /// <param name="id">One of <see cref="Shirts"/>; anything else is nightwear.</param>
    public void SetShirt(string? id) => Wear("shirt", Shirt = Shirts.Contains(id) ? id : null);

    /// <param name="id">One of <see cref="Pants"/>; anything else is nightwear.</param>
    public void SetPants(string? id) => Wear("pants", Trousers = Pants.Contains(id) ? id : null);

    /// <summary>Says hello with a hand.</summary>
    public void Wave() => _waveUntil = this.Tweens().Loop.Time + 2.6;

    /// <summary>Shows a garment without him.</summary>
    public void ShowOnly(string id)
    {
        foreach (var piece in Figure.GetLogicalDescendants().OfType<Shape>())
            piece.IsVisible = piece.Classes.Contains(id);
    }

    private void Wear(string kind, string? id)
    {
        foreach (var piece in Figure.GetLogicalDescendants().OfType<Shape>().Where(piece => piece.Classes.Contains(kind)))
            piece.IsVisible = piece.Classes.Contains(id ?? Nightwear);
    }

    /// <summary>Breathes, blinks, and lets the light flicker.</summary>
    private void Live(FrameLoop loop)
    {
        var time = loop.Time;
        Pose.Of(Head).Angle = 2.2 * Math.Sin(time * 1.3);
        Pose.Of(Head).Y = 3 * Math.Sin(time * 2.1);
        Pose.Of(Flame).ScaleY = 1 + 0.03 * Math.Sin(time * 7) + 0.02 * Math.Sin(time * 11.3);
        Pose.Of(Eyes).ScaleY = time % BlinkEvery < BlinkTime ? 0.1 : 1;
        var left = Math.Clamp((_waveUntil - time) * 3, 0, 1);
        var raised = Math.Min(left, Math.Clamp((time - _waveUntil + 2.6) * 3, 0, 1));
        Pose.Of(RightArm).Angle = (-118 + 14 * Math.Sin(time * 9)) * raised + 2 * Math.Sin(time * 2.1);
    }
}
