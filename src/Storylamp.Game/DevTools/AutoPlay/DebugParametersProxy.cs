/*
 * Holds the developer's switches in memory and ties the life of DebugMediator to its own, so
 * reading on by itself works only while this proxy is registered.
 */
namespace Storylamp.Game.DevTools;

public sealed class DebugParametersProxy : Proxy
{
    public const string Name = "DebugParametersProxy";

    public DebugParametersProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new DebugParametersVO();
    }

    public DebugParametersVO debugParameters => (DebugParametersVO)data!;

    /// <summary>
    /// Done here and not in the constructor, because the mediator looks this proxy up through the
    /// facade.
    /// </summary>
    public override void OnRegister() => facade.RegisterMediator(new DebugMediator(facade));

    public override void OnRemove() => facade.RemoveMediator(DebugMediator.Name);

    public void SetAutoContinue(bool isOn) => debugParameters.autoContinue = isOn;

    public void SetLocalBundlesExist(bool exist) => debugParameters.localBundlesExist = exist;

    public bool AreLocalBundlesExist() => debugParameters.localBundlesExist;
}
