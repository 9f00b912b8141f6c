using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>
/// What an operator can do wrong in what is sold or given: a line that says so, or null. The configurations tell these by
/// <see cref="Engine.Records.ICheckedRecord.FindSlips"/>.
/// </summary>
public static partial class Slip
{
    /// <summary>More than ten of the largest packs: somebody has typed some zeros too many.</summary>
    public const int MaxAmount = 20_000;

    /// <summary>What all choices and looks of a long book cost.</summary>
    private const int DiamondsOfBook = 400;

    /// <summary>The hours of two years. Who writes five hours in seconds has more.</summary>
    private const double MaxHours = 17520;

    /// <summary>Ten years, which is for ever.</summary>
    private const double MaxDays = 3650;

    /// <summary>Who writes a time that is so many times the usual one has hardly thought of hours.</summary>
    private const double MostTimesAsLong = 20;

    [GeneratedRegex(@"\$\{\w*\}?|\{\w+\}|(?<!^)#[a-z]+_\w+")]
    private static partial Regex Unfilled { get; }

    /// <summary>A product that the store does not sell.</summary>
    public static string? OfProduct(string? sku, [CallerArgumentExpression(nameof(sku))] string name = "") => If(
        StoreProducts.PriceOf(sku ?? "") == null || StoreProducts.TypeOf(sku!) == QeltBankProductType.Subscription,
        $"the store sells no \"{sku}\" ({name})");

    /// <summary>An offer that crosses out a price, though the player saves nothing.</summary>
    /// <param name="diamonds">How many are sold.</param>
    /// <param name="keys">Those that are sold with them.</param>
    /// <param name="sku">The product that is paid.</param>
    /// <param name="crossed">The product whose price is crossed out.</param>
    /// <param name="name">What the settings call it.</param>
    public static string? OfSaving(
        int diamonds, int keys, string? sku, string? crossed, [CallerArgumentExpression(nameof(crossed))] string name = "") =>
        (StoreProducts.PriceOf(sku ?? ""), StoreProducts.PriceOf(crossed ?? "")) is not ({ } price, { } full) ? null
        : full <= price ? $"the price that is crossed out is not above the one that is paid ({name})"
        : If(PurchaseExecutorsProxy.CompareWithShop(price, diamonds, keys) <= 1, "the shop gives at least as much for that price (diamonds)");

    /// <summary>Goods of which the shop gives more for the same price.</summary>
    public static string? OfPrice(
        string? sku, IEnumerable<PurchaseItemVO> items, [CallerArgumentExpression(nameof(sku))] string name = "") =>
        OfWorth(PurchaseExecutorsProxy.CompareWithShop(StoreProducts.PriceOf(sku ?? "") ?? 0, items), name);

    /// <inheritdoc cref="OfPrice"/>
    /// <param name="worth">How many times as much they are as what the shop gives.</param>
    /// <param name="name">What the settings call the product that is paid.</param>
    public static string? OfWorth(float worth, string name) => If(worth < 1, $"the shop gives more for that price ({name})");

    /// <summary>A coupon that costs more than it saves in a book.</summary>
    public static string? OfCoupon(string? sku, int discount, [CallerArgumentExpression(nameof(sku))] string name = "") =>
        OfPrice(sku, [new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, DiamondsOfBook * discount / 100)], name);

    /// <summary>No goods at all, or some that the game cannot give.</summary>
    public static string? OfItems(IReadOnlyCollection<PurchaseItemVO> items) => items.Count == 0
        ? "there is nothing in it"
        : items.FirstOrDefault(item => !item.CanBeGiven()) is { } wrong ? $"{wrong.amount} of {wrong.type} cannot be given" : null;

    /// <summary>A list from which nobody gets anything.</summary>
    public static string? OfList<T>(IEnumerable<T> entries, [CallerArgumentExpression(nameof(entries))] string name = "") =>
        If(!entries.Any(), $"without an entry nobody gets anything ({name})");

    /// <summary>Languages that the game does not speak. Those of the others go on.</summary>
    /// <param name="codes">Their codes.</param>
    /// <param name="name">What the settings call them.</param>
    public static string? OfLanguages(IEnumerable<string?> codes, [CallerArgumentExpression(nameof(codes))] string name = "") =>
        codes.Except(BuiltInTexts.LoadAvailableLanguages(), StringComparer.OrdinalIgnoreCase).ToList() is { Count: > 0 } unknown
            ? $"there is no language {string.Join(", ", unknown.Select(code => $"\"{code}\""))} ({name})"
            : null;

    /// <summary>Steps that do not go up: one of them never has its turn, or has it at the wrong time.</summary>
    /// <param name="steps">What each of them takes.</param>
    /// <param name="mayRepeat">Whether two of them may take the same.</param>
    /// <param name="name">What the settings call them.</param>
    public static string? OfOrder<T>(
        IEnumerable<T> steps, bool mayRepeat = false, [CallerArgumentExpression(nameof(steps))] string name = "") => If(
        steps.Zip(steps.Skip(1), Comparer<T>.Default.Compare).Any(order => mayRepeat ? order > 0 : order >= 0),
        $"the smallest must come first, and the largest last ({name})");

    /// <summary>A multiplier or a worth of which nothing comes.</summary>
    public static string? OfFactor(double factor, [CallerArgumentExpression(nameof(factor))] string name = "") =>
        If(!(factor > 0), FormattableString.Invariant($"it must be more than nothing, not {factor} ({name})"));

    public static string? OfAmount(int amount, [CallerArgumentExpression(nameof(amount))] string name = "") =>
        If(amount is <= 0 or > MaxAmount, $"{amount} cannot be given ({name})");

    public static string? OfAmountOrNone(int amount, [CallerArgumentExpression(nameof(amount))] string name = "") =>
        amount == 0 ? null : OfAmount(amount, name);

    /// <summary>A time that never passes, or has passed already.</summary>
    public static string? OfHours(double hours, [CallerArgumentExpression(nameof(hours))] string name = "") =>
        If(!(hours is > 0 and <= MaxHours), $"the time must be more than nothing and at most two years ({name})");

    /// <summary>Minutes where hours belong: players wait for days.</summary>
    public static string? OfWait(double hours, double usual, [CallerArgumentExpression(nameof(hours))] string name = "") => If(
        hours > MostTimesAsLong * usual, FormattableString.Invariant($"these are hours, and {hours:0.#} of them are {hours / 24:0.#} days ({name})"));

    /// <inheritdoc cref="OfHours"/>
    public static string? OfDays(double days, [CallerArgumentExpression(nameof(days))] string name = "") =>
        If(!(days is > 0 and <= MaxDays), $"the time must be more than nothing and at most ten years ({name})");

    public static string? OfPercentage(double percentage, [CallerArgumentExpression(nameof(percentage))] string name = "") =>
        If(!(percentage is > 0 and <= 100), $"{percentage} is no part of a hundred ({name})");

    /// <summary>A chance that was written as a percentage.</summary>
    public static string? OfChance(double chance, [CallerArgumentExpression(nameof(chance))] string name = "") =>
        If(chance > 1, FormattableString.Invariant($"{chance} is more often than always; every second time is 0.5 ({name})"));

    /// <summary>A discount that is not there: the price that is crossed out is lower than it promises.</summary>
    public static string? OfDiscount(
        double percentage, string? sku, string? crossed, [CallerArgumentExpression(nameof(percentage))] string name = "") =>
        (StoreProducts.PriceOf(sku ?? ""), StoreProducts.PriceOf(crossed ?? "")) is ({ } price, { } full)
        && Math.Ceiling(100 * (1 - (price / full))) is var real && percentage > real
            ? FormattableString.Invariant($"players read {percentage}%, but the price is {real}% below the one that is crossed out ({name})")
            : null;

    /// <summary>A placeholder or a key within a text, which players read as it stands there.</summary>
    public static string? OfText(string text, [CallerArgumentExpression(nameof(text))] string name = "") =>
        Unfilled.Match(text) is { Success: true } found ? $"players read \"{found.Value}\" as it stands here ({name})" : null;

    /// <summary>The address of a page that the game does not open.</summary>
    public static string? OfPage(string address, [CallerArgumentExpression(nameof(address))] string name = "") => If(
        !Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttps,
        $"nothing leads to \"{address}\", which should begin with https:// ({name})");

    public static string? If(bool isWrong, string slip) => isWrong ? slip : null;
}
