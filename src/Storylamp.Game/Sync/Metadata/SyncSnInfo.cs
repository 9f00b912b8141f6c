namespace Storylamp.Game.Sync;

/// <summary>The social profile that the player's state is bound to.</summary>
public sealed class SyncSnInfo
{
    public string? id;
    public SyncSNType type;

    /// <summary>The network's name as the player knows it.</summary>
    public static string GetSocialNetworkTypeName(SyncSNType type) => type switch
    {
        SyncSNType.NONE => "None",
        SyncSNType.G => "Google Play",
        SyncSNType.I => "Game Center",
        SyncSNType.F => "Facebook",
        SyncSNType.G_ADV => "Google adv",
        SyncSNType.I_S => "Apple",
        _ => "",
    };
}
