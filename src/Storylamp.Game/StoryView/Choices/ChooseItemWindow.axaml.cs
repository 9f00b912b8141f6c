/*
 * Shows a caption first and then up to six things to choose from, each in a ChooseItemHolder made
 * afresh. Open clears the slots and fades the window in, ShowItems fills them, and a click leaves
 * through ItemChosen to the mediator. Hide ends the question with an animation for the chosen
 * thing, while Fade only takes the window away for a while and brings it back with its holders
 * intact.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A question that is answered by taking one of several things.</summary>
[WindowTemplate("UIChoseItemWindow")]
public sealed partial class ChooseItemWindow : UIWindow
{
    public const int MaxNumberOfItems = 6;

    private const double HideDelay = 0.65;
    private const double ChosenScale = 1.1;
    private const double ChosenDuration = 0.25;
    private const double ChosenDelay = 0.35;

    private readonly AnimationSettings _settings = AnimationSettings.Story;

    public ChooseItemWindow()
    {
        InitializeComponent();
        // Covers the whole window, so a tap that follows another within the pause does not reach a
        // holder.
        this.WantCalmTaps();
    }

    public event Action<InkChoiceVO>? ItemChosen;

    public override bool isForGood => true;

    private Tweener tweens => this.Tweens();

    public override IMediator GetMediator(IFacade facade) => new ChooseItemWindowMediator(this, facade);

    public void Open(string caption)
    {
        CaptionText.SetText(caption);
        this.Announce(caption);
        Slots.Children.Clear();
        IsVisible = true;
        Opacity = 0;
        Fade(isIn: true, null);
    }

    public void ShowItems(IReadOnlyList<(InkChoiceVO Choice, ShowItemAsset Item)> items, DiscountType? discount)
    {
        Slots.Children.Clear();
        foreach (var (choice, item) in items)
        {
            var holder = new ChooseItemHolder { Opacity = 0 };
            ButtonId.SetId(holder, $"item{choice.choiceIndex + 1}");
            // Added before Show, because the holder finds the facade through the tree it stands
            // in. The announcement comes after Show, which sets the name it reads.
            Slots.Children.Add(holder);
            holder.Show(choice, item, discount);
            this.Announce($"{choice.choiceIndex + 1}: {AutomationProperties.GetName(holder)}");
            holder.Click += (_, _) => ItemChosen?.Invoke(choice);
            Pose.Of(holder).Scale = 0;
            // The things come one after another by choiceIndex: 0 at once, 2 after twice the
            // delay.
            var delay = _settings.buttonFadeInDelay * choice.choiceIndex;
            tweens.ScaleTo(holder, 1, _settings.buttonFadeDuration).Ease(Ease.OutBack).After(delay);
            tweens.FadeTo(holder, 1, _settings.buttonFadeDuration).After(delay);
        }
    }

    /// <summary>
    /// Keeps holders and their animations and swaps only choice and price, so nothing pops in
    /// again.
    /// </summary>
    public void RefreshPrices(Func<InkChoiceVO, InkChoiceVO> withPrice, DiscountType? discount)
    {
        foreach (var holder in Slots.Children.OfType<ChooseItemHolder>())
            holder.ShowPrice(withPrice(holder.linkedChoice), discount);
    }

    public override Button? FindChoice(int index) =>
        Slots.Children.OfType<ChooseItemHolder>().FirstOrDefault(holder => holder.linkedChoice.choiceIndex == index);

    /// <summary>Lets all things go, the chosen one last.</summary>
    public void Hide(int chosenIndex, Action? onComplete)
    {
        // Refuses taps at once, so no second answer can be given while the things fade.
        IsHitTestVisible = false;
        foreach (var holder in Slots.Children.OfType<ChooseItemHolder>())
        {
            var isChosen = holder.linkedChoice.choiceIndex == chosenIndex;
            if (isChosen)
                tweens.ScaleTo(holder, ChosenScale, ChosenDuration).Ease(Ease.OutCubic);
            // The others go at once. The chosen one grows to 1.1 in 0.25 seconds, rests until 0.35
            // and then shrinks and fades; the window itself follows at 0.65.
            var delay = isChosen ? ChosenDelay : 0;
            tweens.FadeTo(holder, 0, _settings.buttonFadeDuration).After(delay);
            tweens.ScaleTo(holder, _settings.buttonFadeOutScale, _settings.buttonFadeDuration).After(delay);
        }
        tweens.FadeTo(this, 0, _settings.buttonFadeDuration).After(HideDelay).OnComplete(() =>
        {
            IsVisible = false;
            onComplete?.Invoke();
        });
    }

    public void Fade(bool isIn, Action? onComplete)
    {
        // Taps count from the start of fading in and stop at the start of fading out. Killing the
        // running fade keeps two from pulling at the same opacity.
        IsHitTestVisible = isIn;
        tweens.Kill(this);
        tweens.FadeTo(this, isIn ? 1 : 0, _settings.buttonFadeDuration).OnComplete(() => onComplete?.Invoke());
    }
}
