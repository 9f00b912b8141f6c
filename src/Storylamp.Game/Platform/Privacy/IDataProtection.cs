namespace Storylamp.Game.Platform;

/// <summary>Remembers which agreement the player has accepted.</summary>
public interface IDataProtection
{
    /// <summary>Whether the player has agreed; until then nothing may tell one player from another.</summary>
    bool HasAgreed { get; }

    Task<QeltGDPRShowReason> ShouldShowAgreement();

    void OnAgreementAccepted(bool withAdvertising);
}
