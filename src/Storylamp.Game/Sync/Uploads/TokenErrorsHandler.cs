using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Sends what only the player may ask for. A token that the server refuses is renewed, once, and the request sent again.</summary>
internal sealed class TokenErrorsHandler(IFacade facade)
{
    private readonly DeviceIdStorage _device = new(facade.host.Preferences);
    private Task? _renewal;

    private GameStateMetadataProxy Metadata => facade.GetGameStateMetadataProxy();

    /// <summary>Makes sure of an account, and that the server knows this device by its secret; one that knows of none is asked once in a run.</summary>
    public Task InstallIfNeeded() =>
        string.IsNullOrEmpty(Metadata.GetToken()) || (!_device.IsSecretKnown && _renewal == null) ? Renew() : Task.CompletedTask;

    /// <exception cref="NetworkException">The server refused for another reason, or again, or did not answer.</exception>
    public async Task<T> Send<T>(ClientRequestWithToken<T> request) where T : class
    {
        request.syncToken = Metadata.GetToken();
        try
        {
            return (await request.SendAsync(facade))!;
        }
        catch (NetworkException exception) when (exception.code is SynchronizationError.WrongToken or SynchronizationError.OldToken)
        {
            // Somebody else may have renewed it meanwhile.
            if (Metadata.GetToken() == request.syncToken)
                await Renew();
            request.syncToken = Metadata.GetToken();
            request.UpdateRequestId();
            return (await request.SendAsync(facade))!;
        }
    }

    private Task Renew()
    {
        if (_renewal is not { IsCompleted: false })
            _renewal = Install();
        return _renewal;
    }

    /// <summary>
    /// The device itself says which account is its own. Whatever progress lies there touches nothing here: the next upload
    /// meets it as any other conflict.
    /// </summary>
    private async Task Install()
    {
        var request = new InstallRequest
        {
            deviceId = _device.GetDeviceId(),
            deviceSecret = _device.GetSecret(),
            syncToken = !_device.IsSecretKnown && Metadata.GetToken() is { Length: > 0 } token ? token : null,
        };
        var answer = (await request.SendAsync(facade))!;
        _device.IsSecretKnown = answer.knowsSecret;
        var player = Metadata.GetUserId();
        Metadata.TakeAccount(answer);
        if (Metadata.lostProfile is { } profile && Metadata.GetUserId() != player)
            Metadata.lostProfile = profile with { IsAccountGone = true };
    }
}
