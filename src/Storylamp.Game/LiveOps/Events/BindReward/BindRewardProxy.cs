namespace Storylamp.Game.LiveOps.Events;

/// <summary>A reward for linking an account.</summary>
[Inactive]
public sealed class BindRewardProxy : StorageFileProxy<BindRewardProxyVO>
{
    public const string Name = "BindRewardProxy";

    public BindRewardProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("bndrwrd");

    /// <summary>What there is for linking; nothing yet.</summary>
    public int GetDiamonds() => 0;

    /// <inheritdoc cref="GetDiamonds"/>
    public int GetKeys() => 0;

    protected override BindRewardProxyVO GetDefault() => new();
}
