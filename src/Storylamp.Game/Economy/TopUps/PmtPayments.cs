/*
 * Carries the answer to GetAllUnconsumedPaymentsRequest; TopUpsProxy treats a null list as empty.
 */
namespace Storylamp.Game.Economy;

public sealed class PmtPayments
{
    public List<PmtPaymentContent>? payments;
}
