using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <param name="id">The pack's number in the sale.</param>
/// <param name="locked">Whether others have to be taken before.</param>
/// <param name="priceText">What it costs, as the player reads it.</param>
/// <param name="itemsVo">What is in it.</param>
public sealed record NesCardVO(int id, bool locked, string priceText, IReadOnlyList<PurchaseItemVO> itemsVo);
