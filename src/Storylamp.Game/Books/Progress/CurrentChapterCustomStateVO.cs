using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>What the stage shows, beside the story itself.</summary>
public sealed class CurrentChapterCustomStateVO
{
    [SaveStateProperty]
    public string currentMusicTrack = "";

    [SaveStateProperty]
    public string currentBackground = "";

    /// <summary>The look at the place where the story is taken up again; what came after it is put on once more.</summary>
    [SaveStateProperty]
    public LookVO? look;

    /// <summary>Who is in the picture there, from left to right.</summary>
    [SaveStateProperty]
    public List<PersonVO> company = [];

    /// <summary>Whether the heroine stands there to the right of the others, as a full picture has shown her.</summary>
    [SaveStateProperty]
    public bool isTurned;

    /// <summary>How many lines and answers of the chapter the player has come past.</summary>
    [SaveStateProperty]
    public int linesRead;

    /// <summary>The answers that were given, each by its place among those offered: "0,2,1,".</summary>
    [SaveStateProperty]
    public string answers = "";

    /// <summary>Whether a resumed chapter goes on to the next line; else it shows the last one again.</summary>
    [SaveStateProperty]
    public bool shouldForceContinue;

    /// <summary>The choices that are shown have to be taken in time.</summary>
    [SaveStateProperty]
    public bool isChoiceTimerActive;

    /// <summary>In seconds.</summary>
    [SaveStateProperty]
    public float choiceTimerDuration;

    /// <summary>The choice taken when the time is up, from 1.</summary>
    [SaveStateProperty]
    public int choiceTimerDefaultIndex;
}
