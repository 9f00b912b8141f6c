/*
 * Holds a Facebook user id and access token, empty until set.
 */
namespace Storylamp.Backend.Synchronization;

internal sealed class FacebookLogin
{
    public string faceBookUserId = "";
    public string facebookAccessToken = "";
}
