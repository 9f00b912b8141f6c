/*
 * Turns coupons into JSON text and back, with the class name in each element deciding what is
 * created on reading.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>
/// The coupons as text: a JSON array whose elements name their class first, as the server's copy of the state has it.
/// </summary>
public static class CouponText
{
    private const string TypeKey = "$type";
    private const string Assembly = "StoryGame";

    /// <summary>
    /// A new coupon class needs an entry here, since one unknown name makes the reading of the
    /// whole list throw.
    /// </summary>
    private static readonly Dictionary<string, Type> Types = new()
    {
        [nameof(SaleBookPriceCoupon)] = typeof(SaleBookPriceCoupon),
        [nameof(HalloweenCoupon)] = typeof(HalloweenCoupon),
    };

    public static string Write(IEnumerable<GenericCoupon> coupons) =>
        new JsonArray([.. coupons.Select(Describe)]).ToJsonString();

    public static List<GenericCoupon> Read(string text) =>
        [.. (JsonNode.Parse(text) as JsonArray ?? throw new JsonException("The coupons are no list.")).Select(ReadCoupon)];

    private static JsonObject Describe(GenericCoupon coupon)
    {
        var described = new JsonObject
        {
            [TypeKey] = $"{coupon.GetType().Name}, {Assembly}",
            ["couponType"] = (int)coupon.couponType,
        };
        // A JSON node can have only one parent, so each value is cloned before it joins the new
        // object.
        foreach (var (name, value) in JsonNode.Parse(RecordJson.Write(coupon))!.AsObject())
            described[name] = value?.DeepClone();
        return described;
    }

    private static GenericCoupon ReadCoupon(JsonNode? node)
    {
        // "HalloweenCoupon, StoryGame" gives "HalloweenCoupon"; a missing type gives an empty
        // name, which ends in the exception.
        var name = ((string?)node?[TypeKey] ?? "").Split(',')[0];
        return Types.TryGetValue(name, out var type)
            ? (GenericCoupon)RecordJson.Read(node!.ToJsonString(), type)!
            : throw new JsonException($"Unknown type {name}");
    }
}
