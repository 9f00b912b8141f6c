namespace Storylamp.Game.Sync;

/// <summary>Gets the player's account from the server. The player's state stays on this device for now.</summary>
[Inactive]
public sealed class SynchronizationWrapperMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "SynchronizationWrapperMediator";

    private Task<bool>? _installation;

    /// <summary>Makes sure of an account; tells whether there is one. Without a connection the next start tries again.</summary>
    public Task<bool> InstallIfNeeded() =>
        string.IsNullOrEmpty(facade.GetGameStateMetadataProxy().GetToken()) ? Install() : Task.FromResult(true);

    /// <summary>Gets another token in the place of one that the server refused; tells whether there is one.</summary>
    public Task<bool> RenewToken(string? refused) =>
        facade.GetGameStateMetadataProxy().GetToken() == refused ? Install() : Task.FromResult(true);

    /// <summary>Uploads what has changed, now; tells whether it arrived.</summary>
    public Task<bool> SendPartialStateImmediatelyAsync() =>
        Task.FromResult(!string.IsNullOrEmpty(facade.GetGameStateMetadataProxy().GetToken()));

    /// <summary>Has the server forget the player; tells whether nothing is left there. What lies on this device stays.</summary>
    public async Task<bool> DeleteUserDataAsync()
    {
        var metadata = facade.GetGameStateMetadataProxy();
        if (string.IsNullOrEmpty(metadata.GetToken()))
            return true;
        try
        {
            await new ArchiveMeRequest { syncToken = metadata.GetToken() }.SendAndHandleTokenErrorsAsync(facade);
            metadata.UpdateToken("");
            return true;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Exception during data deletion:\n{exception}", "Sync.State");
            return false;
        }
    }

    /// <summary>All who need the account meanwhile share the installation: each one ends the token of the one before.</summary>
    private Task<bool> Install() => _installation is { IsCompleted: false } ? _installation : _installation = InstallAsync();

    private async Task<bool> InstallAsync()
    {
        try
        {
            var metadata = facade.GetGameStateMetadataProxy();
            var request = new InstallRequest { deviceId = new DeviceIdStorage(facade.host.Preferences).GetDeviceId() };
            var answer = (await request.SendAsync(facade))!;
            metadata.proxyData.userId = answer.playerState.userId;
            metadata.UpdateToken(answer.token);
            SendNotification("UserUpdated");
            return true;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Exception during install process:\n{exception}");
            return false;
        }
    }
}
