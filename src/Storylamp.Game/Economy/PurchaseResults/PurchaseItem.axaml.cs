using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>One thing out of a pack: its picture and how much of it there is.</summary>
public sealed partial class PurchaseItem : UserControl
{
    public PurchaseItem() => InitializeComponent();

    public PurchaseItemVO vo { get; private set; } = new();

    public Image icon => Picture;

    public TextBlock amount => Amount;

    public TextBlock note => Note;

    public void SetVo(PurchaseItemVO item)
    {
        vo = item;
        Amount.Text = $"{item.amount}";
        SpokenAmount.SetOf(Amount, $"{item.type}");
        Picture.Source = RewardPictures.Of(item.type, this);
    }

    /// <summary>Shows as much as there is, where that can be heaped up, and not just what it is.</summary>
    public void HeapUp()
    {
        Goods.Heap = Heap.Find(vo);
        Picture.IsVisible = Goods.Heap == null;
    }

    /// <summary>Says more about the item, below it.</summary>
    public void SetNote(string? text)
    {
        Note.SetText(text ?? "");
        Note.IsVisible = !string.IsNullOrEmpty(text);
        Classes.Set("noted", Note.IsVisible);
    }
}
