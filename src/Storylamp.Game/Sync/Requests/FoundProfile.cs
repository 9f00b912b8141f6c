/*
 * Answers a FindProfileRequest; a name without a profile comes back as typed.
 */
namespace Storylamp.Game.Sync;

public sealed class FoundProfile
{
    public string id = "";
}
