using Avalonia.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>One choice: free, premium with its price, or premium and bought already.</summary>
public sealed partial class ButtonController : UserControl
{
    public ButtonController() => InitializeComponent();

    public InkChoiceVO linkedChoice { get; private set; }

    /// <summary>The button's place in the panel, from 0.</summary>
    public int choiceIndex { get; private set; }

    public void SetChoice(InkChoiceVO choice, int index, DiscountType? discount)
    {
        (linkedChoice, choiceIndex) = (choice, index);
        Classes.Set("premium", choice.isPremium && !choice.alreadyBought);
        Classes.Set("bought", choice.isPremium && choice.alreadyBought);
        AnswerText.SetText(choice.answer);
        PremiumPrice.Show(choice.cost, choice.discountedPrice, discount);
        Choice.SetSpokenName(SpokenChoice.Of(choice, discount, GameView.GetFacade(this)!));
        ButtonId.SetId(Choice, $"choice{index + 1}");
    }
}
