
namespace Storylamp.Game.Sync;

/// <summary>Keeps the server token, the user id and what is known of the server's state.</summary>
public sealed class GameStateMetadataProxy : StorageFileProxy<GameStateMetadataVO>
{
    public const string Name = "GameStateMetadataProxy";

    public static readonly Core.Version CurrentStateVersion = new(1, 0, 1);

    public GameStateMetadataProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("csst");

    public string? GetToken() => proxyData.syncToken;

    public string? GetUserId() => proxyData.userId;

    public long GetStateId() => proxyData.stateId;

    public SyncSnInfo? GetSocialNetworkInfo() => proxyData.syncSocialNetworkInfo;

    public void UpdateToken(string token)
    {
        proxyData.syncToken = token;
        Save();
    }

    public void UpdateLastSavedDate()
    {
        proxyData.lastSaveDate = facade.GetTimeServerProxy().GetLocalDateNow();
        Save();
    }

    protected override GameStateMetadataVO GetDefault() => new();
}
