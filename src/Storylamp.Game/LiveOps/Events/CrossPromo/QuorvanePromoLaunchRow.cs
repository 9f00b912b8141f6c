/*
 * Gives the base launch row its label and the same key as QuorvanePromoProxy.RemoteConfigName.
 */
namespace Storylamp.Game.LiveOps.Events;

internal sealed class QuorvanePromoLaunchRow() : CrossPromoLaunchRow("QVP cross promo", "quorvane_cross_promo");
