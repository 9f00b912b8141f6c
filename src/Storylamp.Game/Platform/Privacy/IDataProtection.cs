namespace Storylamp.Game.Platform;

/// <summary>Remembers which agreement the player has accepted.</summary>
public interface IDataProtection
{
    Task<QeltGDPRShowReason> ShouldShowAgreement();

    void OnAgreementAccepted(bool withAdvertising);
}
