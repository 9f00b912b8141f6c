/*
 * Decides, when its notification arrives, whether to register an AdBannerProxy, which brings its
 * own mediator and makes the banner once the network has started. Either a personalised broadcast
 * that lists the player's country or the remote flag is enough. Config is the payload of that
 * broadcast and also reports country codes that it cannot match.
 */
using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>Gives a chapter its banner: for players who have never paid, where the operator wants that.</summary>
[OperatorValue("banner_enabled", "Banner Ads", Form = typeof(bool), Default = "false")]
public sealed class InitializeAdBannerCommand(IAdNetwork network, IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "InitializeAdBannerCommand";

    private const string BroadcastType = "ad_banner_config";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        // The second check keeps a repeated notification from registering another proxy over the
        // one in place.
        if (facade.GetPlayerPlaythroughProgressProxy().HasBoughtSomething() || facade.HasProxy(AdBannerProxy.Name))
            return;
        // The flag is only read when no broadcast matched, so a false flag does not switch off a
        // listed country.
        if (IsMeantForCountry() || facade.GetRemoteConfigControllerMediator().GetBoolFromRemoteConfig("banner_enabled") == true)
            facade.RegisterProxy(new AdBannerProxy(network, facade));
    }

    /// <summary>
    /// One matching broadcast is enough; a payload that cannot be parsed is passed over.
    /// </summary>
    private bool IsMeantForCountry() => facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType).Any(broadcast =>
        broadcast.TryParsePayload<Config>(out var config)
        && config.countries.ContainsIgnoreCase(facade.GetConfigServerDataProxy().GetCountryCode()));

    [Broadcast("ad_banner_config", isPersonal: true)]
    public sealed class Config : ICheckedRecord
    {
        /// <summary>The codes of the countries that have banners.</summary>
        public List<string> countries = [];

        public IEnumerable<string?> FindDoubts()
        {
            var cultures = CultureInfo.GetCultures(CultureTypes.SpecificCultures);
            // A code counts as known when some culture's name ends with it after a hyphen: "us"
            // matches "en-US".
            return countries.Where(country => !Array.Exists(cultures, culture => culture.Name.EndsWith("-" + country, StringComparison.OrdinalIgnoreCase)))
                .Select(country => $"no country has the code \"{country}\" (countries)");
        }
    }
}
