using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <param name="id">The pack's number in the sale.</param>
/// <param name="locked">Whether others have to be taken before.</param>
/// <param name="priceText">What it costs, as the player reads it.</param>
/// <param name="spokenText">What its button is called, for who hears the screen.</param>
/// <param name="itemsVo">What is in it.</param>
public sealed record NesCardVO(int id, bool locked, string priceText, string spokenText, IReadOnlyList<PurchaseItemVO> itemsVo);
