using Storylamp.Ink;

namespace Storylamp.Content.Stories;

/// <summary>Plays one chapter once, with choices left to chance, and judges all that the player would meet.</summary>
public static class StoryWalk
{
    private const int LongestWalk = 3000;

    /// <param name="judge">Makes the rules for one player, who has luck of their own.</param>
    /// <param name="remembered">What the chapters before have left in the story's variables.</param>
    /// <returns>The same, with what this one adds.</returns>
    public static Dictionary<string, InkValue> Play(
        Func<Random, StoryRules> judge,
        Story story,
        IReadOnlyDictionary<string, InkValue> remembered,
        int seed,
        StoryReport report)
    {
        var dice = new Random(seed);
        story.Seed = seed;
        foreach (var (name, value) in remembered.Where(pair => story.Variables.Contains(pair.Key)))
            story.Variables[name] = value;
        var rules = judge(dice);
        rules.Begin();

        var last = "";
        for (var steps = 0; story.CanContinue || story.CurrentChoices.Count > 0; steps++)
        {
            if (steps == LongestWalk)
            {
                report.Error(last, "from here the story goes round in circles");
                return Remember(remembered, story);
            }
            if (story.CanContinue)
            {
                last = story.Continue().Trim();
                rules.Line(last);
            }
            else
            {
                rules.Choices(story.CurrentChoices);
                var choice = story.CurrentChoices[dice.Next(story.CurrentChoices.Count)];
                rules.Choose(choice);
                story.ChooseChoiceIndex(choice.Index);
            }
        }
        rules.End();
        if (!story.HasEnded)
            report.MissForRelease(last, "after this the story stops without -> END: it is unfinished, or a question has run out of answers");
        return Remember(remembered, story);
    }

    private static Dictionary<string, InkValue> Remember(IReadOnlyDictionary<string, InkValue> before, Story story)
    {
        var all = before.ToDictionary();
        foreach (var (name, value) in story.Variables)
            all[name] = value;
        return all;
    }
}
