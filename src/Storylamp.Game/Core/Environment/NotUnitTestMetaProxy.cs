namespace Storylamp.Game.Core;

/// <summary>Registered where the whole game runs, as opposed to some of its parts.</summary>
[DontGenerateFacadeExtension]
public sealed class NotUnitTestMetaProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "NotUnitTestMetaProxy";
}
