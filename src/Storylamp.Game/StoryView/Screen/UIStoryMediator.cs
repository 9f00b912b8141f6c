using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Gives the story its screen.</summary>
public sealed class UIStoryMediator(UIStoryFacade uiStory, IFacade facade) : Mediator(Name, facade), IStoryScreen
{
    public const string Name = IStoryScreen.MediatorName;

    public UIStoryFacade uiStory { get; } = uiStory;

    public List<CommonCharacterAsset> characters => uiStory.characters;

    public override IReadOnlyList<string> ListNotificationInterests() => [PlayerOverallDataProxy.PlayerDataChanged];

    public override void HandleNotification(INotification notification)
    {
        var look = CurrentLook.Of(facade);
        uiStory.SetPlayer(look.phenotype, look.outfit, look.haircut);
    }

    public override void OnRegister() => facade.RegisterMediator(new BackgroundsMediator(facade));

    public override void OnRemove() => uiStory.Destroy();

    public void SetActive(bool isActive) => uiStory.IsVisible = isActive;

    public void SetDialogueLine(
        string characterName, string expression, bool instantEmotion, string message, string displayName, bool showInverted)
    {
        // A line that cannot be shown counts as read, so that the story goes on.
        if (!uiStory.SetDialogueLine(characterName, expression, instantEmotion, message, displayName, showInverted))
            SendNotification(TextWriter.TypingOrMotionEnded);
    }

    public void SetPendingChoices(List<InkChoiceVO> choices)
    {
        for (var i = 0; i < choices.Count; i++)
        {
            if (choices[i] is { cost: > 0, alreadyBought: false } choice)
                choices[i] = choice with { discountedPrice = DiscountedPriceOf(choice) };
        }
        uiStory.SetPendingChoices(choices);
    }

    public void HideChoicesPanel(int selectedChoiceIndex) => uiStory.ChoicePanel.HideChoices(selectedChoiceIndex);

    public void SetChoicesClickable(bool isClickable) => uiStory.ChoicePanel.SetClickable(isClickable);

    public void HideCurrentCharacterIfPresent(Action? onComplete = null) => uiStory.HideCurrentCharacterIfPresent(onComplete);

    public void TemporarilyFadeOut(Action? onComplete = null) => uiStory.TemporarilyFadeOut(onComplete);

    public void FadeWholeWindow(bool isActive, bool stayClickable, Action? onComplete = null) =>
        uiStory.FadeWholeWindow(isActive, stayClickable, onComplete);

    private int DiscountedPriceOf(InkChoiceVO choice) =>
        facade.GetDiscountsProxy().GetDiscountedPrice(ContentType.StoryChoice, choice.cost, out _);
}
