using Storylamp.Game.Books;
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>
/// The screen on which a chapter is played; the mediator "UIStoryMediator". Each completion runs once, also when there was
/// nothing to animate or to show. When a line is written, the screen sends "TypingOrMotionEnded"; a choice that the player
/// takes comes as "ChoiceSelected".
/// </summary>
public interface IStoryScreen
{
    const string MediatorName = "UIStoryMediator";

    /// <summary>Everybody who may speak in the chapter, the heroine left out.</summary>
    List<CommonCharacterAsset> characters { get; }

    /// <summary>Who is in the picture, from left to right; set for a chapter that is taken up again, they come in with its next line.</summary>
    List<PersonVO> people { get; set; }

    /// <summary>Whether the heroine stands to the right of the others; set for a chapter that is taken up again.</summary>
    bool isTurned { get; set; }

    /// <summary>Tells where people are in full pictures: they stay on their sides when they stand before a place after it.</summary>
    void AddPictures(BackgroundSet set);

    void SetActive(bool isActive);

    /// <param name="line">Who says what, and how people come, go and look with it.</param>
    /// <param name="displayName">The speaker's name to show.</param>
    void SetDialogueLine(DialogueLineCmdData line, string displayName);

    /// <summary>Shows the choices as soon as the current line is written.</summary>
    void SetPendingChoices(List<InkChoiceVO> choices);

    void HideChoicesPanel(int selectedChoiceIndex);

    void SetChoicesClickable(bool isClickable);

    /// <summary>Has everybody leave the picture.</summary>
    /// <param name="onComplete">Called when they are gone.</param>
    /// <param name="isForGood">Whether they are not there again with the next line.</param>
    /// <param name="change">How their place goes from then on, and they with it; none if they walk away.</param>
    void HideCurrentCharacterIfPresent(Action? onComplete = null, bool isForGood = false, PlaceChange change = default);

    /// <summary>Fades out whoever speaks, who comes back when the player's closet closes.</summary>
    void TemporarilyFadeOut(Action? onComplete = null);

    void FadeWholeWindow(bool isActive, bool stayClickable, Action? onComplete = null);
}
