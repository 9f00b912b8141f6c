namespace Storylamp.Backend.Synchronization;

/// <summary>Forgets players, with all that the server keeps of them.</summary>
internal static class PlayerRemoval
{
    public static void Forget(this BackendServices services, string userId) => services.Database.Run(_ =>
    {
        services.Messages.Delete(userId);
        services.Payments.Delete(userId);
        services.States.Delete(userId);
        services.Profiles.Delete(userId);
        services.Accounts.Delete(userId);
        return true;
    });

    /// <summary>A player to whom neither a device nor a profile leads could never ask for it themselves.</summary>
    public static void ForgetIfOutOfReach(this BackendServices services, string userId)
    {
        if (!services.Accounts.HasDevice(userId) && services.Profiles.Find(userId) == null)
            services.Forget(userId);
    }
}
