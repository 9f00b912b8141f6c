using Storylamp.Game.Books;
using Storylamp.Game.Core;
using Storylamp.Game.Story;
using Storylamp.Ink;

namespace Storylamp.Gallery;

/// <summary>Gives a game the progress of somebody who has read a book up to a chapter, without showing any of it.</summary>
internal static class EarlierChapters
{
    /// <param name="facade">A game that has not loaded its books yet.</param>
    /// <param name="fullBookId">The book's id in the lobby, such as "ml1".</param>
    /// <param name="next">The chapter that comes next.</param>
    /// <param name="path">The answers, in each chapter from the beginning.</param>
    /// <param name="language">The code of the language read in.</param>
    public static void Read(IFacade facade, string fullBookId, int next, string path, string language)
    {
        Dictionary<string, InkValue> known = [];
        for (var chapter = 1; chapter < next; chapter++)
            known = Read(Load(fullBookId, chapter, language)!, known, new ReaderPath(path));
        if (next > 1)
            BookProgressUtility.SetPlayerOverallDataFor(facade, fullBookId, Remember(known));
        BookProgressUtility.SetChapterProgressFor(facade, fullBookId, new BookProgressCurrentChapterVO { chapterNumber = next });
    }

    /// <summary>A chapter's story, in English where it is not translated; null where there is none.</summary>
    public static Story? Load(string fullBookId, int chapter, string language)
    {
        var bookId = fullBookId.TrimEnd([.. "0123456789"]);
        var folder = $"{bookId}/book{fullBookId[bookId.Length..]}/localized";
        var bundle = BuiltBundles.Open($"{folder}/{language}/chapters/{chapter}") ?? BuiltBundles.Open($"{folder}/en/chapters/{chapter}");
        return bundle == null ? null : Story.Load(bundle.Load<string>(bundle.AssetNames[0])!);
    }

    private static Dictionary<string, InkValue> Read(Story story, Dictionary<string, InkValue> known, ReaderPath path)
    {
        foreach (var (name, value) in known.Where(variable => story.Variables.Contains(variable.Key)))
            story.Variables[name] = value;
        while (story.CanContinue || story.CurrentChoices.Count > 0)
        {
            if (!story.CanContinue)
                story.ChooseChoiceIndex(path.Choose(story.CurrentChoices.Count) - 1);
            else if (story.Continue().Trim() is { Length: > 0 } line)
                Dress(story.Variables, StoryLines.Parse(line, story.CurrentTags));
        }
        return known.Concat(story.Variables.ToDictionary()).GroupBy(variable => variable.Key, variable => variable.Value)
            .ToDictionary(values => values.Key, values => values.Last());
    }

    /// <summary>The heroine takes what a closet has ready for her, and wears what the story puts on her.</summary>
    private static void Dress(StoryVariables variables, ICmdData? command)
    {
        switch (command)
        {
            case OpenClosetCmdDataVO closet:
                variables[PlayerOverallDataVO.NameOfOutfit] = closet.defaultSelectedOutfitName;
                if (closet.saveToVariableName.Length > 0)
                    variables[closet.saveToVariableName] = closet.defaultSelectedOutfitName;
                break;
            case OpenHairClosetCmdDataVO closet:
                variables[PlayerOverallDataVO.NameOfHaircut] = closet.haircutName;
                break;
            case ForceWearOutfitCmdDataVO outfit:
                variables[PlayerOverallDataVO.NameOfSomePreviousOutfit] = variables[PlayerOverallDataVO.NameOfOutfit];
                variables[PlayerOverallDataVO.NameOfOutfit] = outfit.outfitName;
                break;
            case ForceWearFormerOutfitCmdDataVO:
                variables[PlayerOverallDataVO.NameOfOutfit] = variables[PlayerOverallDataVO.NameOfSomePreviousOutfit];
                break;
            case ForceWearHaircutCmdDataVO haircut:
                variables[PlayerOverallDataVO.NameOfSomePreviousHaircut] = variables[PlayerOverallDataVO.NameOfHaircut];
                variables[PlayerOverallDataVO.NameOfHaircut] = haircut.haircutName;
                break;
            case ForceWearFormerHaircutCmdDataVO:
                variables[PlayerOverallDataVO.NameOfHaircut] = variables[PlayerOverallDataVO.NameOfSomePreviousHaircut];
                break;
        }
    }

    private static PlayerOverallDataVO Remember(Dictionary<string, InkValue> known)
    {
        var player = new PlayerOverallDataVO
        {
            name = Text(InkStoryProxy.PlayerNameVariable),
            phenotype = Text(PlayerOverallDataVO.NameOfPhenotype),
            haircut = Text(PlayerOverallDataVO.NameOfHaircut),
            outfit = Text(PlayerOverallDataVO.NameOfOutfit),
            somePreviousOutfit = Text(PlayerOverallDataVO.NameOfSomePreviousOutfit),
            somePreviousHaircut = Text(PlayerOverallDataVO.NameOfSomePreviousHaircut),
            customVariablesMapping = known.ToDictionary(variable => variable.Key, variable => variable.Value.ToString()),
        };
        player.UpdateCustomVariablesMapping();
        return player;

        string Text(string name) => known[name].ToString();
    }
}
