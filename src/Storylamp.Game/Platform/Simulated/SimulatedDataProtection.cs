/*
 * Remembers the agreement as a preference whose presence alone counts: after OnAgreementAccepted,
 * ShouldShowAgreement answers None instead of Initial, whatever withAdvertising was.
 */
namespace Storylamp.Game.Platform;

/// <summary>Wants the agreement once.</summary>
internal sealed class SimulatedDataProtection(GameHost host, QeltDoOnMainThread mainThread) : IDataProtection
{
    private const string Key = "agreement_accepted";

    public bool HasAgreed => host.Preferences.Has(Key);

    public Task<QeltGDPRShowReason> ShouldShowAgreement() =>
        mainThread.Answer(HasAgreed ? QeltGDPRShowReason.None : QeltGDPRShowReason.Initial);

    public void OnAgreementAccepted(bool withAdvertising) => host.Preferences.Set(Key, 1);
}
