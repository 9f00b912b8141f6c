namespace Storylamp.Game.Core;

/// <summary>Whether this is the game that players have; only a developer's build says otherwise.</summary>
public sealed class EnvironmentProxy : Proxy
{
    public const string Name = "EnvironmentProxy";

    public EnvironmentProxy(IFacade facade)
        : base(Name, facade)
    {
        data = true;
    }

    public bool isProd => (bool)data!;

    public bool isNotProd => !isProd;
}
