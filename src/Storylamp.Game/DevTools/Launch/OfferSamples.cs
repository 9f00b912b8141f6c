/*
 * Reads sample offers from the settings file's examples and hands each out as a typed record. Some
 * getters look up a key among the remote config values, the others take the payload of the first
 * broadcast or message of a type. A key or type that the examples lack throws instead of giving
 * null.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.DevTools;

/// <summary>The offers of the settings file's examples. Each call makes them anew.</summary>
public static class OfferSamples
{
    public static LongTermOfferAbTest.Config LongTermOffer => SettingsExamples.ReadRemoteConfig<LongTermOfferAbTest.Config>("long_term_offer");

    public static GoldenPassConfig GoldenPass => SettingsExamples.ReadRemoteConfig<GoldenPassConfig>("golden_pass");

    public static ConversionPromoConfig ConversionPacks => SettingsExamples.ReadRemoteConfig<ConversionPromoConfig>("conversion_packs_promo_config");

    public static TargetBundlesConfig TargetBundles => SettingsExamples.ReadRemoteConfig<TargetBundlesConfig>("target_bundles");

    /// <summary>For everybody, however many diamonds they have.</summary>
    public static BookPassConfig Passes
    {
        get
        {
            // A fresh record, so lifting the limits of its hour pass leaves the examples as they
            // are.
            var passes = SettingsExamples.ReadBroadcast<BookPassConfig>(BookPassConfig.BroadcastType);
            (passes.hourPass!.minPaymentGroup, passes.hourPass.maxDiamonds) = (0, int.MaxValue);
            return passes;
        }
    }

    public static StarterPackConfig StarterPack => SettingsExamples.ReadBroadcast<StarterPackConfig>(StarterPackProxy.BroadcastType);

    public static NeverendingSaleConfigVO NeverendingSale => SettingsExamples.ReadBroadcast<NeverendingSaleConfigVO>("neverending_sale");

    public static ProgressOfferProxy.Config ProgressOffer => SettingsExamples.ReadBroadcast<ProgressOfferProxy.Config>("progress_offer");

    /// <summary>
    /// Only the first payment group is used, so the example must list at least one.
    /// </summary>
    public static LuckyOfferProxy.PaymentGroupConfig LuckyOffer =>
        SettingsExamples.ReadBroadcast<LuckyOfferProxy.Config>("lucky_offer").paymentGroups[0]!;

    public static SeasonalOfferForPaymentGroupVO SeasonalPack =>
        SettingsExamples.ReadBroadcast<SeasonalOfferConfigVO>("seasonal_offer").offersForPaymentGroups[0]!;
}
