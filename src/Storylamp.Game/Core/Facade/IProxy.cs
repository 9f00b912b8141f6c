namespace Storylamp.Game.Core;

/// <summary>A model object, found by its registered name.</summary>
public interface IProxy
{
    string proxyName { get; }

    object? data { get; set; }

    void InitializeNotifier();

    void OnRegister();

    void OnRemove();
}
