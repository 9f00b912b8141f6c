/*
 * Sorts characters by role; a field left unset reads as Npc, not None.
 */
namespace Storylamp.Game.Content;

public enum CharacterType
{
    None = -1,
    Npc = 0,
    Player = 1,
    Narrator = 2,
}
