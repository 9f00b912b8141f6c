namespace Storylamp.Backend.Configuration;

/// <summary>The record that a game asks for first. Each address is followed by "/" and a method's path.</summary>
internal sealed class ConfigurationRecord
{
    public string bundleApiServer = "";
    public string bundleCloudRoot = "";
    public string bundleCloudRootAlt = "";
    public string promoApiServer = "";
    public string syncApiServer = "";
    public string broApiServer = "";
    public string testerLogServer = "";
    public string pmtApiServer = "";
    public int syncApiServerPeriodSec;
    public long timestamp;
    public UserMessage? messageToClient;
    public string countryCode = "";

    internal sealed class UserMessage
    {
        public string type = "";
        public string message = "";
    }
}
