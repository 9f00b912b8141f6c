/*
 * Judges one walk through a chapter, step by step: Begin first, then Line and Choices as the
 * player meets them, Choose for the answer taken, and End. The fields hold what this player has
 * met so far, so an object serves one walk only, while met and paid are shared with the other
 * walks. Line parses a text and sends it to the check for its kind; most checks end in Needs,
 * which notes the use of a name and looks it up in chapter.json, or in See, which also tells paid
 * that the thing was seen.
 */
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Game.Story;
using Storylamp.Ink;

namespace Storylamp.Content.Stories;

/// <summary>What a chapter's story may say, judged in the order in which one player meets it.</summary>
/// <param name="views">The set and the picture of each background view that the chapter has.</param>
/// <param name="met">Takes what of chapter.json the story has had use for.</param>
/// <param name="paid">Learns what there is to see, and what of it is paid for.</param>
public sealed class StoryRules(
    Chapter chapter,
    Drawings art,
    IReadOnlyDictionary<string, (string Set, string Picture)> views,
    HashSet<string> met,
    PaidChoices paid,
    Story story,
    Random dice,
    StoryReport report)
{
    private const int LongestLine = 160;
    private const int MostChoices = 3;

    /// <summary>What every story declares, since the stage and the heroine's record speak of it.</summary>
    public static readonly string[] NeededVariables =
        ["player_name", "phenotype", "outfit", "haircut", "somePreviousOutfit", "somePreviousHaircut", "isPremiumOutfitOn"];

    private static readonly string[] Expressions = ["neutral", "happy", "sad", "angry", "surprised", "shy", "reads"];

    private readonly ChapterSource _source = chapter.Source;
    /// <summary>
    /// The names of the commands met on this walk, which NeedsBefore looks through.
    /// </summary>
    private readonly HashSet<string> _commands = [];

    // From the second chapter on, she has kept the face that she chose.
    private bool _hasFace = chapter.Number > 1;
    private bool _hasAnswered;
    /// <summary>
    /// What Line has parsed last, null if it was not understood. Choices depends on it to know what
    /// stands right before them.
    /// </summary>
    private ICmdData? _last;
    /// <summary>
    /// Set by TimerStart and cleared by the next choices; if it is still set at the end, the timer
    /// had nothing to act on.
    /// </summary>
    private TimerStartCmdDataVO? _timer;
    /// <summary>
    /// The line or choice being judged, by which Report finds the place in the written story. It
    /// must be set before any check runs.
    /// </summary>
    private string _text = "";

    /// <summary>
    /// Clears what the previous player had paid for, since paid is shared between walks.
    /// </summary>
    public void Begin()
    {
        paid.Begin();
        foreach (var name in NeededVariables.Where(name => !story.Variables.Contains(name)))
            report.Error("", $"the story does not declare {name}");
    }

    /// <summary>
    /// Must be called while the story stands at this line, because the tags and the current choices
    /// are read from the story itself.
    /// </summary>
    public void Line(string text)
    {
        _text = text;
        _last = StoryLines.Parse(text, story.CurrentTags);
        switch (_last)
        {
            case null: Report("this is neither dialogue nor a command of the stage"); break;
            case DialogueLineCmdData line: Dialogue(line); break;
            case IPlaceCmdData place: NeedsView(place.backgroundName); break;
            case PlayMusicCmdDataVO music: Needs(_source.musicTracks, music.trackName, "musicTracks"); break;
            // Items, looks and people go through See, as they can be what a paid choice brings;
            // music goes through Needs, since there is nothing to see.
            case ShowItemCmdDataVO item: See(_source.showItems, item.itemName, "showItems"); break;
            case OpenFaceClosetCmdData: _hasFace = true; break;
            case ForceWearPhenotypeCmdDataVO face:
                _hasFace = true;
                See(_source.phenotypes, face.phenotypeName, "phenotypes");
                break;
            case ForceWearOutfitCmdDataVO outfit: See(_source.outfits, outfit.outfitName, "outfits"); break;
            case ForceWearHaircutCmdDataVO haircut: See(_source.haircuts, haircut.haircutName, "haircuts"); break;
            // The check comes first, then an outfit is picked as a player would, so that the story
            // can go on with a value in its variable.
            case OpenClosetCmdDataVO closet:
                Closet(chapter.Book.outfits, _source.outfits, "outfits", closet.setName, closet.defaultSelectedOutfitName);
                Choose(closet);
                break;
            case OpenHairClosetCmdDataVO closet:
                Closet(chapter.Book.haircuts, _source.haircuts, "haircuts", closet.setName, closet.haircutName);
                break;
            case OpenClosetAllAvailableCmdDataVO or UnlockClosetCmdDataVO: NeedsFace(); break;
            case ForceWearFormerOutfitCmdDataVO: NeedsBefore(ForceWearOutfitCmdDataVO.CmdName); break;
            case ForceWearFormerHaircutCmdDataVO: NeedsBefore(ForceWearHaircutCmdDataVO.CmdName); break;
            case RandomRewardCmdDataVO when !_hasAnswered: Report("a reward bursts out of an answer, and this chapter has had none yet"); break;
            case StartChooseItemCmdDataVO when story.CurrentChoices.Count == 0: Report("the choices must come right after this"); break;
            case EnterNameCmdDataVO name: NeedsVariable(name.targetVariableName); break;
            case AudioCallCmdDataVO call:
                Needs([.. _source.audioCalls.Select(known => known.bundle)], call.bundleName, "audioCalls", """, as { "bundle": "...", "languages": ["en"] }""");
                Needs(_source.characterStoryIdNames, call.characterName, "characterStoryIdNames");
                break;
            case TimerStartCmdDataVO timer: _timer = timer; break;
        }
        // Added only after the switch, so that a command does not count as coming before itself.
        if (_last != null)
            _commands.Add(_last.cmdName);
    }

    /// <summary>
    /// Needs at least one choice, since the messages about them all are filed under the first.
    /// </summary>
    public void Choices(IReadOnlyList<Choice> choices)
    {
        if (_last is not (DialogueLineCmdData or StartChooseItemCmdDataVO))
            report.Error(choices[0].Text, "a line of dialogue must come right before choices");
        if (choices.Count > MostChoices)
            report.Error(choices[0].Text, $"there is room for {MostChoices} choices, not for {choices.Count}");
        // A choice with a mistake in its form counts as free here unless it begins like a paid
        // one.
        if (choices.All(choice => ChoiceText.IsPaid(choice.Text)))
            report.Error(choices[0].Text, "one of the choices must be free, or who has no diamonds cannot read on");
        foreach (var choice in choices)
        {
            _text = choice.Text;
            paid.Offer(_text);
            // After StartChooseItem the answer is the name of an item: "FREE a1 lamp" needs lamp
            // among the showItems.
            if (!ChoiceText.TryRead(_text, out var answer))
                Report("a choice reads [FREE id answer] or [PRICE_TIER tier ID id answer], with a tier that has a price");
            else if (_last is StartChooseItemCmdDataVO)
                Needs(_source.showItems, answer, "showItems");
        }
        if (_timer is { } timer)
            WhenTimeIsUp(timer, choices);
        // A timer holds for one set of choices, so the next ones start without it.
        _timer = null;
    }

    /// <summary>
    /// From here on, what the player sees is put down to this choice too, if it is a paid one.
    /// </summary>
    public void Choose(Choice choice)
    {
        _hasAnswered = true;
        paid.Take(choice.Text);
    }

    public void End()
    {
        // The command is written out again to find its line, since _text has moved on to something
        // later.
        if (_timer is { } timer)
            report.Error($"CMD TimerStart {timer.duration} {timer.defaultChoiceIndex}", "no choice comes after this");
    }

    private void WhenTimeIsUp(TimerStartCmdDataVO timer, IReadOnlyList<Choice> choices)
    {
        // The index counts from one: 1 means choices[0], while 0 or a number above the count finds
        // nothing and is reported. The checks exclude each other, so one timer gives one message
        // at most.
        if (_last is StartChooseItemCmdDataVO)
            report.Error(choices[0].Text, "TimerStart has no effect on choices that are shown as items");
        else if (choices.ElementAtOrDefault(timer.defaultChoiceIndex - 1) is not { } choice)
            report.Error(choices[0].Text, $"TimerStart takes answer {timer.defaultChoiceIndex} when the time is up, and there are {choices.Count}");
        else if (ChoiceText.IsPaid(choice.Text))
            report.Error(choice.Text, "TimerStart takes this answer when the time is up, and it has a price; it must be a free one");
    }

    private void Report(string message) => report.Error(_text, message);

    private void Needs(string[] known, string id, string list, string form = "")
    {
        // Noted even if the name turns out to be unknown; ReportUnused asks only about names that
        // chapter.json lists.
        met.Add(id);
        if (id.Length == 0)
            Report("a name is missing in this line");
        else if (!known.Contains(id))
            Report($"{id} is missing in {list} of chapter.json{form}");
    }

    private void See(string[] known, string id, string list)
    {
        paid.See(id);
        Needs(known, id, list);
    }

    private void NeedsView(string view)
    {
        if (views.TryGetValue(view, out var place))
        {
            // The set is what chapter.json lists, and the picture is what the player sees. Two
            // views of the same picture therefore count as one thing seen.
            met.Add(place.Set);
            paid.See(place.Picture);
        }
        else
            Report($"no background of chapter.json has a view {view}");
    }

    private void NeedsVariable(string name)
    {
        if (!story.Variables.Contains(name))
            Report($"the story does not declare {name}");
    }

    private void NeedsFace()
    {
        if (!_hasFace)
            Report("a closet opens before the heroine has a face");
    }

    /// <summary>From the second chapter on, an earlier one may have had the command.</summary>
    private void NeedsBefore(string command)
    {
        // In a later chapter nothing is reported, since only this chapter's commands are known
        // here.
        if (chapter.Number == 1 && !_commands.Contains(command))
            Report($"{command} must come before this");
    }

    /// <summary>
    /// Judges a spoken line with all its marks. The checks don't stop at the first mistake, so one
    /// line can give several messages.
    /// </summary>
    private void Dialogue(DialogueLineCmdData line)
    {
        if (line.isHeroine && !_hasFace)
            Report("the heroine speaks before she has a face");
        // The heroine and the narrator need no entry among the characters of chapter.json.
        if (line.characterName is not (DialogueLineCmdData.Heroine or "Narrator"))
            See(_source.characterStoryIdNames, line.characterName, "characterStoryIdNames");
        if (line.dialogueLine.Length > LongestLine)
            Report($"{line.dialogueLine.Length} letters are more than a player reads at a time");
        if (line.placeBefore is { } place)
            NeedsView(place.backgroundName);
        foreach (var tag in story.CurrentTags.Where(tag => !DialogueLineParser.IsKnown(tag)))
            Report($"no line can be marked \"# {tag}\"");
        // Marks name people, while chapter.json lists ids, and several ids can belong to one
        // person. The narrator is taken out and the player added, whom the list need not hold.
        string[] people = [.. _source.characterStoryIdNames.Select(DialogueLineCmdData.PersonOf).Except(["narrator"]), "player"];
        foreach (var name in (line.without ?? []).Except(people))
            Report($"nobody is called {name} who could be gone");
        foreach (var name in line.listeners ?? [])
            Listen(name);
        foreach (var name in (line.faces?.Keys ?? []).Except(people))
            Report($"nobody is called {name} who could look like that");
        // The speaker's look comes in facialExpression, so an entry in faces would be a second one
        // for the same person.
        if (line.faces?.ContainsKey(DialogueLineCmdData.PersonOf(line.characterName)) == true)
            Report("how the speaker looks is marked without a name");
        // Except also drops repetitions: two people with the same unknown look give one message.
        foreach (var expression in (line.faces?.Values ?? []).Append(line.facialExpression).Except(Expressions))
            Report($"nobody can look {expression}");
        foreach (var name in (line.movements?.Keys ?? []).Except(people))
            Report($"nobody is called {name} who could move");
        foreach (var (who, thing) in line.things ?? new Dictionary<string, string>())
            Holds(who, thing);
    }

    private void Listen(string who)
    {
        // The number of ids found decides: none is an unknown name, one is the listener, and
        // several mean that the name fits more than one look, which the message lists.
        switch (DialogueLineCmdData.FindCalled(who, [DialogueLineCmdData.Heroine, .. _source.characterStoryIdNames.Except(["Narrator"])]))
        {
            case []: Report($"nobody is called {who} who could listen"); break;
            case [DialogueLineCmdData.Heroine] when !_hasFace: Report("the heroine listens before she has a face"); break;
            case [DialogueLineCmdData.Heroine]: break;
            case [var name]: See(_source.characterStoryIdNames, name, "characterStoryIdNames"); break;
            case var looks: Report($"{who} may be {string.Join(" or ", looks.Select(name => name.ToLowerInvariant()))}"); break;
        }
    }

    private void Holds(string who, string thing)
    {
        // The player has one possible drawing for a thing, such as heroine/things/lamp. Anyone
        // else has one for each id that belongs to the person, such as body_lamp in the folder of
        // that id.
        string[] painted = who == "player"
            ? [art.PathOf("heroine", "things", thing)]
            : [.. _source.characterStoryIdNames.Where(name => DialogueLineCmdData.PersonOf(name) == who)
                .Select(name => art.PathOf("characters", name.ToLowerInvariant(), "body_" + thing))];
        // One painted look is enough, and "nothing" needs no drawing. A missing one is only a
        // warning, told once for the book.
        if (painted.Length == 0 || who == "narrator")
            Report($"nobody is called {who} who could hold something");
        else if (thing != "nothing" && !Array.Exists(painted, layer => File.Exists(Drawings.LayerAt(layer))))
            report.WarnOnce(_text, $"{who} is not painted with {thing} yet");
    }

    /// <summary>
    /// Checks that the set offers a real choice, that the look selected at first is part of it, and
    /// that the chapter loads each look offered.
    /// </summary>
    private void Closet(LookSource[] looks, string[] loaded, string list, string set, string preselected)
    {
        var offered = looks.Where(look => look.belongsToSets.Contains(set)).Select(look => look.id).ToList();
        if (offered.Count < 2)
            Report($"the closet {set} has fewer than two looks in book.json");
        if (!offered.Contains(preselected))
            Report($"{preselected} is not in the closet {set}");
        NeedsFace();
        // Needs and not See: a look on offer is of use to the chapter, but it has not yet been
        // worn for the player to see.
        offered.ForEach(look => Needs(loaded, look, list));
    }

    /// <summary>
    /// Stands in for the player at the closet: writes the id of a random outfit of the set into the
    /// variable that the command names. An empty name means that nothing is to be saved.
    /// </summary>
    private void Choose(OpenClosetCmdDataVO closet)
    {
        if (closet.saveToVariableName.Length == 0)
            return;
        NeedsVariable(closet.saveToVariableName);
        var offered = chapter.Book.outfits.Where(look => look.belongsToSets.Contains(closet.setName)).ToList();
        // Both conditions were reported already, but reporting does not stop the walk. An empty
        // list would make the index fail, and a variable that is not declared must not be written.
        if (offered.Count > 0 && story.Variables.Contains(closet.saveToVariableName))
            story.Variables[closet.saveToVariableName] = offered[dice.Next(offered.Count)].id;
    }
}
