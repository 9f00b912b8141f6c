namespace Storylamp.Backend.Api;

/// <summary>The endpoints of one thing that the game asks the server for.</summary>
public interface IFeature
{
    void Map(ApiRoutes api);
}
