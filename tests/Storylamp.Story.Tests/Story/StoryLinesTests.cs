/*
 * Checks how StoryLines.Parse turns a line of story text and its tags into a command or a dialogue
 * line, and how price tiers become diamonds. Commands are compared as whole records, while the
 * tests of tags look only at the fields the tags fill. What cannot be read must leave an error in
 * the log of the test game.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story;

public class StoryLinesTests
{
    /// <summary>
    /// Pairs a line with the command expected from it. Most ids come out in lower case, so
    /// Brass_Key becomes brass_key, but ForceWearHaircut keeps HR2_bob as written. Some arguments
    /// have fallbacks: OpenCloset without its third gives an empty string, the unknown reward
    /// Shells gives None, and a breadcrumb that is no number gives 0. AudioCall takes its arguments
    /// by name, in another order than the record and with double spaces between them. The line by
    /// Mira shows that a command can be recognised without CMD in front.
    /// </summary>
    public static TheoryData<string, ICmdData> Commands => new()
    {
        { "CMD FadeToBG harbor_night", new FadeToBgCmdDataVO("harbor_night") },
        { "CMD PanToBG harbor_day", new PanToBgCmdDataVO("harbor_day") },
        { "Mira: Oh -- PanToBG", new PanToBgCmdDataVO("PanToBG") },
        { "CMD OpenFaceCloset", new OpenFaceClosetCmdData() },
        { "CMD EnterName player_name What is your name?", new EnterNameCmdDataVO("player_name", "What is your name?") },
        { "CMD PlayMusic harbor_theme", new PlayMusicCmdDataVO("harbor_theme") },
        { "CMD ShowItem Brass_Key", new ShowItemCmdDataVO("brass_key") },
        { "CMD OpenClosetAllAvailable", new OpenClosetAllAvailableCmdDataVO() },
        { "CMD OpenCloset Date OF1_casual picked", new OpenClosetCmdDataVO("date", "of1_casual", "picked") },
        { "CMD OpenCloset Date of1_casual", new OpenClosetCmdDataVO("date", "of1_casual", "") },
        { "CMD OpenHairCloset Ferry HR1_loose", new OpenHairClosetCmdDataVO("ferry", "hr1_loose") },
        { "CMD ForceWearOutfit OF2_knit", new ForceWearOutfitCmdDataVO("of2_knit") },
        { "CMD ForceWearHaircut HR2_bob", new ForceWearHaircutCmdDataVO("HR2_bob") },
        { "CMD ForceWearPhenotype face_honey", new ForceWearPhenotypeCmdDataVO("face_honey") },
        { "CMD ForceWearFormerOutfit", new ForceWearFormerOutfitCmdDataVO() },
        { "CMD ForceWearFormerHaircut", new ForceWearFormerHaircutCmdDataVO() },
        { "CMD LockCloset", new LockClosetCmdDataVO() },
        { "CMD UnlockCloset", new UnlockClosetCmdDataVO() },
        { "CMD RandomReward rr1 Keys 2", new RandomRewardCmdDataVO("rr1", RewardType.Keys, 2) },
        { "CMD RandomReward rr2 Shells 2", new RandomRewardCmdDataVO("rr2", RewardType.None, 2) },
        { "CMD StartChooseItem Take one", new StartChooseItemCmdDataVO("Take one") },
        { "CMD Breadcrumb here", new BreadcrumbCmdDataVO(0) },
        { "CMD TimerStart 8 2", new TimerStartCmdDataVO(8, 2) },
        { "CMD AudioCall  PriceTier 2 Bundle call  CharacterName Jonah", new AudioCallCmdDataVO("call", "Jonah", 2) },
    };

    [Theory]
    [MemberData(nameof(Commands))]
    public void A_stage_command_is_read_with_its_arguments(string line, ICmdData command) =>
        Assert.Equal(command, StoryLines.Parse(line, []));

    /// <summary>
    /// Covers a missing argument, a quantity that is no number, an unknown argument name, an
    /// unknown command and a line without a colon. "CMD Rewind: now" shows that a colon does not
    /// turn an unknown command into dialogue.
    /// </summary>
    [Theory]
    [InlineData("CMD TimerStart 8")]
    [InlineData("CMD RandomReward rr1 Diamonds many")]
    [InlineData("CMD OpenHairCloset ferry")]
    [InlineData("CMD OpenCloset")]
    [InlineData("CMD AudioCall Bundle call CharacterName Jonah")]
    [InlineData("CMD AudioCall Bundle call CharacterName Jonah Volume 2")]
    [InlineData("CMD Rewind: now")]
    [InlineData("Nobody says this")]
    public void A_line_that_is_nothing_known_is_logged(string line)
    {
        // Parse is not handed this game, but the error it reports is looked for in the game's log,
        // so the game must exist first.
        using var game = new TestGame();
        Assert.Null(StoryLines.Parse(line, []));
        Assert.Contains("Error [Ovrix] Unknown command in line: " + line, game.Log);
    }

    [Fact]
    public void A_dialogue_line_has_a_speaker_a_text_with_markup_and_tags()
    {
        // Square brackets become angle brackets and % becomes #, while the second colon stays in
        // the text. Of the two faces the later one counts, so fe_angry wins over fe_sad.
        var line = StoryLines.Parse("Elias: [b]No[/b]: [color=%FF0000]never[/color].", ["fe_sad", "hidden_name", "show_as_player", "fe_angry"]);
        Assert.Equal(
            new DialogueLineCmdData
            {
                characterName = "Elias",
                dialogueLine = "<b>No</b>: <color=#FF0000>never</color>.",
                facialExpression = "angry",
                isNameHidden = true,
                showNpcAsPlayer = true,
            },
            line);
    }

    [Fact]
    public void Who_says_a_line_holds_what_it_is_marked_with_and_others_are_named()
    {
        // A tag without a name belongs to the speaker, whose key is in lower case and without the
        // suffix: Elias_jacket becomes elias.
        var line = Assert.IsType<DialogueLineCmdData>(StoryLines.Parse("Elias_jacket: Read it.", ["fe_sad", "holds letter", "player holds cup"]));
        Assert.Equal([("elias", "letter"), ("player", "cup")], line.things!.Select(thing => (thing.Key, thing.Value)));
    }

    [Fact]
    public void Who_says_a_line_moves_as_it_is_marked_and_others_are_named()
    {
        // The same rule as for things held: "denies" goes to elias, and "mira looks_away" to mira.
        var line = Assert.IsType<DialogueLineCmdData>(StoryLines.Parse("Elias_jacket: No.", ["fe_sad", "denies", "mira looks_away"]));
        Assert.Equal([("elias", "denies"), ("mira", "looks_away")], line.movements!.Select(movement => (movement.Key, movement.Value)));
    }

    [Fact]
    public void A_face_with_a_name_is_that_of_a_listener()
    {
        // The named face goes to mira alone and leaves the speaker's at angry, though it comes
        // last. A listener keeps the suffix, as in ansel_hat.
        var line = Assert.IsType<DialogueLineCmdData>(StoryLines.Parse("Elias: No.", ["fe_angry", "with mira", "with ansel_hat", "mira fe_sad"]));
        Assert.Equal("angry", line.facialExpression);
        Assert.Equal(["mira", "ansel_hat"], line.listeners);
        Assert.Equal([("mira", "sad")], line.faces!.Select(face => (face.Key, face.Value)));
    }

    /// <summary>
    /// Nothing or only a space after the colon becomes "...", and the space itself is optional. A
    /// command's name within the text, as in "Play PlayMusic", does not always make the line a
    /// command.
    /// </summary>
    [Theory]
    [InlineData("Mira:", "...")]
    [InlineData("Mira: ", "...")]
    [InlineData("Mira: Play PlayMusic", "Play PlayMusic")]
    [InlineData("Mira:No.", "No.")]
    public void What_is_said_stands_behind_the_colon_and_nothing_is_a_pause(string line, string text) =>
        Assert.Equal(text, Assert.IsType<DialogueLineCmdData>(StoryLines.Parse(line, [])).dialogueLine);

    /// <summary>
    /// Tier 8 cannot be converted and comes to 15 diamonds, as many as tier 1, so only the log
    /// tells the two apart.
    /// </summary>
    [Theory]
    [InlineData(100, 0)]
    [InlineData(101, 3)]
    [InlineData(103, 12)]
    [InlineData(1, 15)]
    [InlineData(7, 40)]
    [InlineData(8, 15)]
    public void A_price_tier_comes_to_diamonds(int tier, int diamonds)
    {
        using var game = new TestGame();
        Assert.Equal(diamonds, new PriceConverterProxy(game.Facade).Convert(tier));
        // Known tiers must leave the log empty, so a fallback cannot pass for a real price.
        Assert.Equal(tier == 8 ? ["Error [Ovrix] Cannot convert price tier 8"] : [], game.Log);
    }
}
