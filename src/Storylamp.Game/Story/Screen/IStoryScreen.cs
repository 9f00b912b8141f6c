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
    List<string> people { get; set; }

    void SetActive(bool isActive);

    /// <param name="characterName">The speaker as the story calls them; "Player" is the heroine.</param>
    /// <param name="expression">The face, such as "neutral".</param>
    /// <param name="instantEmotion">The face changes without a transition.</param>
    /// <param name="message">The text, with markup in angle brackets.</param>
    /// <param name="displayName">The name to show.</param>
    /// <param name="showInverted">The speaker stands on the other side.</param>
    /// <param name="isAlone">Nobody is seen any more who was there before.</param>
    /// <param name="things">What people hold from now on, by their names in lower case. Who speaks and is not among them holds nothing any more.</param>
    /// <param name="without">Who is not seen any more, as "mira" for Mira in whatever clothes.</param>
    void SetDialogueLine(
        string characterName, string expression, bool instantEmotion, string message, string displayName, bool showInverted, bool isAlone = false,
        IReadOnlyDictionary<string, string>? things = null, IReadOnlyList<string>? without = null);

    /// <summary>Shows the choices as soon as the current line is written.</summary>
    void SetPendingChoices(List<InkChoiceVO> choices);

    void HideChoicesPanel(int selectedChoiceIndex);

    void SetChoicesClickable(bool isClickable);

    void HideCurrentCharacterIfPresent(Action? onComplete = null);

    /// <summary>Fades out whoever speaks, who comes back when the player's closet closes.</summary>
    void TemporarilyFadeOut(Action? onComplete = null);

    void FadeWholeWindow(bool isActive, bool stayClickable, Action? onComplete = null);
}
