/*
 * Carries the Facebook login within BindFbRequest; both texts start empty, not null.
 */
namespace Storylamp.Game.Sync;

public sealed class SyncFbLoginParam
{
    public string facebookAccessToken = "";
    public string faceBookUserId = "";
}
