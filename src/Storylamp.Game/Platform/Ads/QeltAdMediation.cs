/*
 * Listens to the network's Happened event and turns each AdEvent into a named report with a
 * dictionary of details for the publisher. StartModule subscribes Forward, which picks the report
 * by kind and by the parts that are present; Describe flattens the AdInfo.
 */
namespace Storylamp.Game.Platform;

/// <summary>Lets the publisher's service know what becomes of each advertisement. Reports that lack a part are dropped.</summary>
public sealed class QeltAdMediation(IAdNetwork network, IPlatformSession publisher)
{
    /// <summary>May be called again; each event is still reported once.</summary>
    public void StartModule()
    {
        network.Happened -= Forward;
        network.Happened += Forward;
    }

    private void Forward(AdEvent ad)
    {
        switch (ad)
        {
            case { Kind: AdEventKind.LoadFailed, Error: { } error }:
                publisher.ReportAd("onAdLoadFailed", new Dictionary<string, object?> { ["error"] = error.Code });
                break;
            // Info may be null here, unlike in the cases below; the report then holds only the
            // error code.
            case { Kind: AdEventKind.ShowFailed, Error: { } error }:
                publisher.ReportAd("onAdShowFailed", Describe(ad.Info, ("error", error.Code)));
                break;
            case { Kind: AdEventKind.Rewarded, Info: { } info, Placement: { } placement }:
                publisher.ReportAd("onAdRewarded", Describe(info, ("placement", placement)));
                break;
            // The kind's name becomes part of the report's name, Loaded giving "onAdLoaded", so
            // renaming one of these members changes what is sent.
            case { Kind: AdEventKind.Loaded or AdEventKind.Opened or AdEventKind.Closed, Info: { } info }:
                publisher.ReportAd($"onAd{ad.Kind}", Describe(info));
                break;
        }
    }

    private static Dictionary<string, object?> Describe(AdInfo? info, params (string Key, object Value)[] more)
    {
        var described = more.ToDictionary(pair => pair.Key, object? (pair) => pair.Value);
        if (info == null)
            return described;
        // A property added to AdInfo is reported under its own name without a change here, and
        // would replace an entry of the same name in "more".
        foreach (var property in typeof(AdInfo).GetProperties())
            described[property.Name] = property.GetValue(info);
        return described;
    }
}
