using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>One wheel with its pointer and its button. Slot 0 stands right of the top, the others follow clockwise.</summary>
public sealed partial class UIWheel : UserControl
{
    private const double SectorAngle = 360d / WofWheel.Slots;
    private const double HalfSector = SectorAngle / 2;
    private const double WarmUpTime = 1.1;
    private const double FullSpinTime = 0.8;
    private const double ShineOffset = 1.3;
    private const int BaseSpinCountMin = 6;
    private const int BaseSpinCountMax = 9;

    /// <summary>How far a peg pushes the pointer aside, in degrees, and for which part of its way to the next.</summary>
    private const double PointerKick = 24;
    private const double PointerContact = 0.35;

    public UIWheel()
    {
        InitializeComponent();
        Pose.Of(SlotsRoot).Angle = -HalfSector;
        this.EachFrame(MovePointer);
    }

    /// <summary>Whether it looks like the wheel that costs something.</summary>
    public bool IsPrecious
    {
        get => Disc.Classes.Contains("precious");
        set => Disc.Classes.Set("precious", value);
    }

    public string TagKey { set => Localized.SetKey(TagText, value); }

    public void SetPrizes(IReadOnlyList<PurchaseItemVO> prizes)
    {
        Prizes.Children.Clear();
        for (var slot = 0; slot < prizes.Count; slot++)
            Prizes.Children.Add(MakePrize(prizes[slot], slot * SectorAngle + HalfSector));
    }

    /// <summary>Turns the wheel until the slot stands under the pointer.</summary>
    /// <returns>Ends when the eye sees no more movement.</returns>
    public Task TurnTo(int slot)
    {
        var pose = Pose.Of(SlotsRoot);
        var way = slot * SectorAngle + HalfSector + 360 * Random.Shared.Next(BaseSpinCountMin, BaseSpinCountMax);
        var tweens = this.Tweens();
        var all = tweens.Sequence();
        pose.Angle %= 360;
        all.Append(tweens.TurnTo(SlotsRoot, pose.Angle - 360, WarmUpTime).Ease(Ease.InBack));
        all.AppendCallback(() => pose.Angle %= 360);
        all.Append(tweens.TurnTo(SlotsRoot, -way, FullSpinTime * way / 360).Ease(Ease.OutQuint));
        return tweens.Loop.Seconds(all.Duration - ShineOffset);
    }

    private StackPanel MakeItem(PurchaseItemVO prize) => new()
    {
        Children =
        {
            new Image { Source = RewardPictures.Of(prize.type, this) },
            new TextBlock { Text = $"{prize.amount}", Classes = { "heading", "center" }, [SpokenAmount.OfProperty] = $"{prize.type}" },
        },
    };

    private Panel MakePrize(PurchaseItemVO prize, double angle) =>
        new() { Classes = { "prize" }, RenderTransform = new RotateTransform(angle), Children = { MakeItem(prize) } };

    /// <summary>The pegs between the slots push the pointer aside as they pass.</summary>
    private void MovePointer(FrameLoop loop)
    {
        var sinceLastPeg = -Pose.Of(SlotsRoot).Angle / SectorAngle % 1;
        if (sinceLastPeg < 0)
            sinceLastPeg++;
        Pose.Of(Pointer).Angle = PointerKick * Math.Max(0, 1 - sinceLastPeg / PointerContact);
    }
}
