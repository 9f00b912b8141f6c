using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Ads;

[Broadcast("offerwall_promo")]
public sealed class OfferwallPromoBroadcastDTO : ICheckedRecord
{
    /// <summary>How much more the wall pays, as it is shown, such as "x2".</summary>
    public string multiplier = "";

    /// <summary>The multiplier as a number; 1 where it is said in words.</summary>
    public double GetFactor() => double.TryParse(
        string.Concat(multiplier.Split('x', 'X', '×', ' ')).Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out var factor) ? factor : 1;

    public IEnumerable<string?> FindSlips() => [Slip.OfFactor(GetFactor(), nameof(multiplier))];

    public IEnumerable<string?> FindDoubts() =>
    [
        Slip.If(
            multiplier.All(sign => char.IsAsciiDigit(sign) || sign is '.' or ','),
            $"players read \"{multiplier}\" as it stands here, not \"x{multiplier}\" (multiplier)"),
    ];
}
