using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Sync;
using Storylamp.Ink;

namespace Storylamp.Game.Story;

/// <summary>The compiled story of the chapter, its variables, and the last point at which it can be taken up again.</summary>
public sealed class InkStoryProxy(Ink.Story story, IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "InkStoryProxy";
    public const string PlayerNameVariable = "player_name";

    private bool _isToBeSaved;

    public Ink.Story story { get; } = story;

    /// <summary>What is saved: the state at the last safe point, not the live one.</summary>
    public string savableStateJson { get; private set; } = "";

    private PlayerOverallDataProxy Player => facade.GetPlayerOverallDataProxy();

    private Dictionary<string, string> Remembered => Player.playerData.customVariablesMapping;

    /// <summary>Makes this moment the one at which a saved chapter is taken up again, and saves it.</summary>
    /// <param name="isAnswered">Whether the story has just got the answer to what it asks here, and goes on behind it.</param>
    public void UpdateSavableState(bool isAnswered = false)
    {
        if (isAnswered)
            facade.GetCurrentChapterCustomStateProxy().SetForceContinue(true);
        var (state, stage) = (story.SaveState(), facade.GetCurrentChapterCustomStateProxy().customData);
        // A chapter that is only opened again is where it was, and its line finds people as they were before it.
        if (state != savableStateJson)
        {
            var screen = facade.GetStoryScreen();
            (stage.linesRead, stage.company, stage.isTurned) = (stage.linesRead + 1, screen.people, screen.isTurned);
            facade.GetGameStateMetadataProxy().UpdateLastRead(facade.GetCurrentChapterManifestProxy().manifest.GetFullId());
        }
        savableStateJson = state;
        stage.look = LookVO.Of(Player.playerData);
        if (_isToBeSaved)
            return;
        _isToBeSaved = true;
        facade.host.Loop.AtEndOfFrame(Save);
    }

    public void ReplaceStoryStateWith(string stateJson)
    {
        story.LoadState(stateJson);
        savableStateJson = stateJson;
    }

    /// <summary>A variable's value as text; empty when the story declares none of that name.</summary>
    public string GetVariable(string name) => Declares(name) ? story.Variables[name].ToString() : "";

    public void SetVariable(string name, InkValue value)
    {
        if (Declares(name))
            story.Variables[name] = value;
    }

    /// <summary>Gives a chapter that begins what the chapters before it remembered.</summary>
    public void ApplyCustomVariables()
    {
        TranslateName();
        ApplyName();
        foreach (var (name, value) in Remembered.Where(variable => story.Variables.Contains(variable.Key)))
        {
            if (!PlayerOverallDataVO.IsLook(name))
                story.Variables[name] = SavedVariable.Read(value, story.Variables[name]);
        }
        ApplyLooks();
        ObserveVariables();
    }

    /// <summary>
    /// For a chapter taken up in the middle: its own values hold, since what the player did after the safe point is done
    /// again. Only the heroine's name and looks come from her record.
    /// </summary>
    public void KeepOwnVariables()
    {
        foreach (var name in story.Variables.Names.Where(Remembered.ContainsKey))
            Player.SetCustomVariable(name, story.Variables[name].ToString());
        ApplyName();
        Player.playerData.UpdateCustomVariablesMapping();
        ApplyLooks();
        ObserveVariables();
    }

    /// <summary>Tells the story what the heroine wears; a look that she lacks stays as the story has it.</summary>
    public void ApplyLooks()
    {
        foreach (var (name, value) in Remembered.Where(variable => PlayerOverallDataVO.IsLook(variable.Key)).ToList())
        {
            if (value.Length > 0 && story.Variables.Contains(name))
                story.Variables[name] = value;
        }
    }

    /// <summary>Lets go of the story when its chapter is left.</summary>
    public void Clear()
    {
        story.Variables.StopObserving(OnVariableChanged);
        _isToBeSaved = false;
    }

    /// <summary>A heroine who has kept her usual name is called as in the language that the story now is told in.</summary>
    private void TranslateName()
    {
        if (!facade.GetDisplayNamesMappingProxy().names.usualNames.Contains(Player.playerData.name))
            return;
        var name = GetVariable(PlayerNameVariable);
        Player.SetName(name);
        Player.SetCustomVariable(PlayerNameVariable, name);
    }

    /// <summary>Whoever has a name keeps it, also in a chapter that asks for it again.</summary>
    private void ApplyName()
    {
        if (Player.playerData.name.Length > 0 && story.Variables.Contains(PlayerNameVariable))
            story.Variables[PlayerNameVariable] = Player.playerData.name;
    }

    private void ObserveVariables()
    {
        story.Variables.StopObserving(OnVariableChanged);
        story.Variables.ObserveAll(OnVariableChanged);
    }

    private void OnVariableChanged(string name, InkValue value) => Player.SetCustomVariable(name, value.ToString());

    private void Save()
    {
        if (_isToBeSaved)
            SaveChapterProgressCommand.SaveInBackground(facade);
        _isToBeSaved = false;
    }

    private bool Declares(string name)
    {
        if (story.Variables.Contains(name))
            return true;
        Ovrix.LogError($"Variable name {name} not found in this Ink story");
        return false;
    }
}
