/*
 * Splits the features' ordered steps into two runs, one before and one after the lobby's rows are
 * built.
 */
namespace Storylamp.Game.Lobby;

/// <summary>Where features join the loading of the lobby.</summary>
public sealed class LobbyLoadingStepsProxy(IFacade facade) : OrderedSteps<LobbyLoadingStep, bool>(Name, facade)
{
    public const string Name = "LobbyLoadingStepsProxy";

    public Task RunBeforeRows() => Run(false);

    public Task RunAfterRows() => Run(true);

    /// <summary>
    /// The comparison binds before the equality: Halloween gives false and runs before the rows,
    /// and all later values give true and run after them. A step that must precede the rows has to
    /// stand at or above Halloween in the enum.
    /// </summary>
    protected override bool Fits(LobbyLoadingStep step, bool areRowsBuilt) => step > LobbyLoadingStep.Halloween == areRowsBuilt;
}
