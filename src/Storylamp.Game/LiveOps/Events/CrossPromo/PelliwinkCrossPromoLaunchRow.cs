/*
 * Gives the base launch row its label and the same key as
 * PelliwinkCrossPromoProxy.RemoteConfigName.
 */
namespace Storylamp.Game.LiveOps.Events;

internal sealed class PelliwinkCrossPromoLaunchRow() : CrossPromoLaunchRow("Pelliwink promo", "pelliwink_cross_promo");
