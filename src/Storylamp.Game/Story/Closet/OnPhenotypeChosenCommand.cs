/*
 * Reports and stores the phenotype picked in the face closet and marks the story's step as
 * answered. The closet is then hidden, and the story continues from its callback. Nothing is
 * charged on this path.
 */
namespace Storylamp.Game.Story;

public sealed class OnPhenotypeChosenCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string PhenotypeSelected = "PhenotypeSelected";
    public const string AnalyticsPhenotypeSelected = "AnalyticsPhenotypeSelected";

    public override string executeOnNotification => PhenotypeSelected;

    public override void Execute(INotification notification)
    {
        var id = (string)notification.body!;
        SendNotification(AnalyticsPhenotypeSelected, id);
        facade.GetPlayerOverallDataProxy().SetPhenotype(id);
        facade.GetInkStoryProxy().UpdateSavableState(isAnswered: true);
        facade.GetLookCloset().Hide(() => facade.ContinueStoryAfter(OpenFaceClosetCmdData.CmdName));
    }
}
