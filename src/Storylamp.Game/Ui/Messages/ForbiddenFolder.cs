using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>Names the folder that the system keeps from the game, whatever else fails for it.</summary>
public static class ForbiddenFolder
{
    /// <summary>Null where the game may save.</summary>
    public static string? Explain(IFacade facade) => facade.host.Files.IsForbidden
        ? "#saving_forbidden".ToLocalized(facade).Replace("${folder}", facade.host.DataFolder.KeepLeftToRight(), StringComparison.Ordinal)
        : null;
}
