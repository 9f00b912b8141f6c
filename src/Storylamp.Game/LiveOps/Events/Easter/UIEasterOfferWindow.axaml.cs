/*
 * Draws the egg hunt's progress bar, its marks and the next rewards. It keeps no state of the
 * hunt: the mediator passes everything in again after each change, and both Show methods rebuild
 * their lists from nothing.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIEasterOfferWindow")]
public sealed partial class UIEasterOfferWindow : UIWindow
{
    public UIEasterOfferWindow()
    {
        InitializeComponent();
        OfferPalette.Meadow.Dress(this);
    }

    public override IMediator GetMediator(IFacade facade) => new UIEasterOfferWindowMediator(this, facade);

    /// <summary>Shows the eggs of the player, and below the bar what number each reward takes.</summary>
    public void ShowProgress(int eggs, int[] checkpoints)
    {
        // The last checkpoint is taken as the full length of the bar, so there must be at least
        // one.
        Progress.Maximum = checkpoints[^1];
        Progress.Value = eggs;
        ProgressText.Text = $"{eggs}/{checkpoints[^1]}";
        Checkpoints.Children.Clear();
        Checkpoints.ColumnDefinitions.Clear();
        var before = 0;
        foreach (var (index, checkpoint) in checkpoints.Index())
        {
            // Each column is as wide as the step from the checkpoint before, which puts the
            // right-aligned mark under its place on the bar. Checkpoints 10, 30 and 60 give widths
            // 10, 20 and 30, with marks at a sixth, a half and the end. They must ascend, as a
            // width cannot be negative.
            Checkpoints.ColumnDefinitions.Add(new ColumnDefinition(checkpoint - before, GridUnitType.Star));
            var mark = new TextBlock { Text = $"{checkpoint}", Classes = { "small" }, [SpokenAmount.OfProperty] = "Eggs" };
            mark.Classes.Set("amber", eggs >= checkpoint);
            Checkpoints.Children.Add(new Panel { Children = { mark }, HorizontalAlignment = HorizontalAlignment.Right, [Grid.ColumnProperty] = index });
            before = checkpoint;
        }
    }

    public void ShowNext(string text, IEnumerable<PurchaseItemVO> rewards)
    {
        NextText.SetText(text);
        NextItems.Children.Clear();
        foreach (var reward in rewards)
        {
            var view = new PurchaseItem { Classes = { "small" }, Width = 160 };
            NextItems.Children.Add(view);
            view.SetVo(reward);
        }
    }
}
