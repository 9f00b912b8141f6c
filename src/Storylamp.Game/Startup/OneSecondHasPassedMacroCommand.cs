using Storylamp.Game.Economy;
using Storylamp.Game.Server;

namespace Storylamp.Game.Startup;

/// <summary>What may fall due at any second: first of all what time it is, and at last every <see cref="PerSecondCommand"/>.</summary>
public sealed class OneSecondHasPassedMacroCommand(IFacade facade) : PerSecondMacroCommand(facade)
{
    protected override void InitializeMacroCommand()
    {
        AddSubCommand(new FollowClockCommand(facade));
        AddSubCommand(new CheckIfKeysRestoredCommand(facade));
        foreach (var command in FoundParts.MakePerSecondCommands(facade))
            AddSubCommand(command);
    }
}
