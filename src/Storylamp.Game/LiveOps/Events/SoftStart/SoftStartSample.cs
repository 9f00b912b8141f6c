/*
 * Builds a complete script in code, for trying out the first evening. The steps are played in the
 * order of the array, except where an answer jumps ahead to a tag. Step makes a single step, Say a
 * run of messages, and Tagged a run that an answer can jump to.
 */
using static Storylamp.Game.LiveOps.Events.SoftStartStepType;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A first evening in which Glim has a lot to say. The one that players get is shorter.</summary>
internal static class SoftStartSample
{
    /// <summary>
    /// Serves as the answer's text in the Choice step and as the tag that the answer leads to, so
    /// both uses must stay the same string.
    /// </summary>
    private const string Liked = "#sflaunch_book_reselection1";
    private const string NotLiked = "#sflaunch_book_reselection2";

    /// <summary>
    /// An override replaces the whole list of books, so it repeats those that do not change: in
    /// "de" the genre Sweet, index 1, gives "encore1" instead of "ml1".
    /// </summary>
    public static SoftStartConfig Make() => new()
    {
        softStartPlayersChoiceGenre = SoftStartGenre.Spicy,
        softStartLanguages = ["en", "de", "es", "ar", "th"],
        softStartFirstBooks = ["orchard1", "ml1", "saffron1"],
        softStartLanguageOverrides = [new() { language = "de", books = ["orchard1", "encore1", "saffron1"] }],
        softStartSteps =
        [
            Step(ScratchSurface),
            .. Say("greeting1", "greeting1_1", "greeting2", "greeting2_1"),
            Step(Dressup),
            .. Say("after_dressup2", "after_dressup2_1", "after_dressup3", "book_choice", "book_choice2"),
            Step(GenreSelection),
            .. Say("after_choice1", "book_choice1_1", "after_choice2"),
            Step(Reward),
            Step(LoadBook),
            .. Say("lobby_meet", "lobby_meet1", "lobby_meet2", "lobby_meet3", "lobby_meet4", "book_reselection"),
            Step(Choice, $"""["{Liked}", "{NotLiked}"]"""),
            .. Tagged(Liked, "keep_book1", "keep_book2", "keep_book3", "keep_book4"),
            Step(ShowLobby),
            .. Tagged(NotLiked, "change_book1", "change_book_choice"),
            Step(GenreSelection),
            .. Say("other_genre1", "other_genre2", "other_genre3"),
            Step(ShowLobby),
            .. Tagged("conditionalTag", "other_selected1", "other_selected2"),
            Step(LoadBook),
        ],
    };

    private static SoftStartConfigStep Step(SoftStartStepType type, string? content = null) => new() { type = type, content = content };

    /// <summary>
    /// Adds the common prefix: "greeting1" becomes a message with the content
    /// "#sflaunch_greeting1".
    /// </summary>
    private static IEnumerable<SoftStartConfigStep> Say(params string[] texts) => texts.Select(text => Step(Message, "#sflaunch_" + text));

    private static SoftStartConfigStep[] Tagged(string tag, params string[] texts)
    {
        // Say is lazy and would make new steps at each pass, so they are put in an array before
        // one is changed. Only the first gets the tag, as a jump lands there and the rest follow
        // in order; at least one text is needed.
        SoftStartConfigStep[] steps = [.. Say(texts)];
        steps[0].tag = tag;
        return steps;
    }
}
