/*
 * Turns one line of a story, with its tags, into the command record that it stands for. Parse
 * offers the line to each parser in the order of the array, and the first answer that is not null
 * wins. Stage commands are found by keyword, and the text after it goes to a small lambda or to
 * one of the Read methods, which split it at spaces. A reader that cannot use its arguments
 * answers null, which counts as a refusal, so the line moves on to the later parsers.
 */
using Storylamp.Game.Economy;
using static Storylamp.Game.Story.StageCmdParser;

namespace Storylamp.Game.Story;

/// <summary>The language in which stories speak to the stage: what a line may be, in the order in which it is tried.</summary>
public static class StoryLines
{
    /// <summary>
    /// The order decides who gets a line that several parsers would accept: PanToBG is looked for
    /// before dialogue, while OpenFaceCloset and PlayMusic only see what dialogue refused. The
    /// space that ends "CMD OpenCloset " keeps that entry from taking "CMD OpenClosetAllAvailable".
    /// A Breadcrumb whose argument is no whole number still makes a command, with 0.
    /// </summary>
    private static readonly ICmdParser[] Parsers =
    [
        Starting("CMD FadeToBG ", rest => new FadeToBgCmdDataVO(rest.Trim())),
        Holding("PanToBG", rest => new PanToBgCmdDataVO(rest.Trim())),
        new DialogueLineParser(),
        Holding("OpenFaceCloset", _ => new OpenFaceClosetCmdData()),
        Starting("CMD EnterName", ReadEnterName),
        Holding("PlayMusic", rest => new PlayMusicCmdDataVO(rest.Trim())),
        Starting("CMD ShowItem", rest => new ShowItemCmdDataVO(rest.TrimStart().ToLowerInvariant())),
        Starting("CMD OpenClosetAllAvailable", _ => new OpenClosetAllAvailableCmdDataVO()),
        Starting("CMD OpenCloset ", ReadOpenCloset),
        Starting("CMD OpenHairCloset ", ReadOpenHairCloset),
        Starting("CMD ForceWearOutfit ", rest => new ForceWearOutfitCmdDataVO(rest.Trim().ToLowerInvariant())),
        Starting("CMD ForceWearHaircut ", rest => new ForceWearHaircutCmdDataVO(rest)),
        Starting("CMD ForceWearPhenotype ", rest => new ForceWearPhenotypeCmdDataVO(rest)),
        Starting("CMD LockCloset", _ => new LockClosetCmdDataVO()),
        Starting("CMD UnlockCloset", _ => new UnlockClosetCmdDataVO()),
        Starting("CMD ForceWearFormerOutfit", _ => new ForceWearFormerOutfitCmdDataVO()),
        Starting("CMD ForceWearFormerHaircut", _ => new ForceWearFormerHaircutCmdDataVO()),
        Starting("CMD RandomReward", ReadRandomReward),
        Starting("CMD StartChooseItem ", rest => new StartChooseItemCmdDataVO(rest)),
        Starting("CMD Breadcrumb ", rest => new BreadcrumbCmdDataVO(Numbers.TryParse(rest, out var number) ? number : 0)),
        Starting("CMD TimerStart ", ReadTimerStart),
        new AudioCallCmdParser(),
    ];

    /// <summary>What a line asks for; null, with an error in the log, when it is nothing that the stage knows.</summary>
    public static ICmdData? Parse(string line, IReadOnlyList<string> tags)
    {
        foreach (var parser in Parsers)
        {
            // Null means either a foreign line or unusable arguments; both let the search go on.
            if (parser.TryParse(line, tags) is { } command)
                return command;
        }
        Ovrix.LogError("Unknown command in line: " + line);
        return null;
    }

    /// <summary>
    /// Splits only at the first space, so the caption keeps its own: " hero Who are you?" gives
    /// "hero" and "Who are you?". Without a caption it is empty; without a variable the result is
    /// null.
    /// </summary>
    private static EnterNameCmdDataVO? ReadEnterName(string rest) =>
        rest.TrimStart().Split(' ', 2) is [{ Length: > 0 } variable, .. var caption]
            ? new EnterNameCmdDataVO(variable, string.Concat(caption))
            : null;

    /// <summary>
    /// Answers with a command for any input: "Base Red Choice" gives "base", "red" and "Choice",
    /// two words leave the variable empty, and a single word leaves all three empty. The variable
    /// keeps its case.
    /// </summary>
    private static OpenClosetCmdDataVO ReadOpenCloset(string rest) => rest.Split(' ') switch
    {
        [var set, var outfit] => new OpenClosetCmdDataVO(set.ToLowerInvariant(), outfit.ToLowerInvariant(), ""),
        [var set, var outfit, var variable, ..] =>
            new OpenClosetCmdDataVO(set.ToLowerInvariant(), outfit.ToLowerInvariant(), variable),
        _ => new OpenClosetCmdDataVO("", "", ""),
    };

    /// <summary>
    /// Needs two words and ignores further ones; with fewer, the null sends the line on to the
    /// later parsers.
    /// </summary>
    private static OpenHairClosetCmdDataVO? ReadOpenHairCloset(string rest) => rest.Split(' ') is [var set, var haircut, ..]
        ? new OpenHairClosetCmdDataVO(set.ToLowerInvariant(), haircut.ToLowerInvariant())
        : null;

    /// <summary>
    /// Takes " gift1 Keys 3" as id "gift1", Keys and 3; a missing or non-numeric quantity gives
    /// null.
    /// </summary>
    private static RandomRewardCmdDataVO? ReadRandomReward(string rest) =>
        rest.TrimStart().Split(' ') is [var id, var type, var quantity, ..] && Numbers.TryParse(quantity, out var number)
            ? new RandomRewardCmdDataVO(id, ReadRewardType(type), number)
            : null;

    /// <summary>
    /// Case counts here: "keys" becomes None, and the reward command is made all the same.
    /// </summary>
    private static RewardType ReadRewardType(string word) => word switch
    {
        "Diamonds" => RewardType.Diamonds,
        "Keys" => RewardType.Keys,
        _ => RewardType.None,
    };

    /// <summary>
    /// Both words must be whole numbers: "30 2" means 30 seconds and choice 2. The text is not
    /// trimmed first, so an extra leading space makes the first word empty and the result null.
    /// </summary>
    private static TimerStartCmdDataVO? ReadTimerStart(string rest) =>
        rest.Split(' ') is [var duration, var choice, ..]
        && Numbers.TryParse(duration, out var seconds) && Numbers.TryParse(choice, out var index)
            ? new TimerStartCmdDataVO(seconds, index)
            : null;
}
