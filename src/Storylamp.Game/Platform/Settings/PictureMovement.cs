namespace Storylamp.Game.Platform;

/// <summary>Whether the camera travels through the pictures of stories, and people stir there: some players get dizzy from it.</summary>
public static class PictureMovement
{
    private const string PrefsKey = "PictureMovement";

    public static bool IsWanted(IFacade facade) => facade.host.Preferences.GetInt(PrefsKey, fallback: 1) == 1;

    public static void Set(bool isWanted, IFacade facade) => facade.host.Preferences.Set(PrefsKey, isWanted ? 1 : 0);
}
