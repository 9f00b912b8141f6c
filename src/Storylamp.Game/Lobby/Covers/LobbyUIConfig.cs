/*
 * Finds the lobby's brushes among the application's resources by name, anew at each access, so
 * nothing is kept here and a replaced resource is seen at the next read. Most properties pass
 * their own name as the resource key, which ties the two together: rename one and the other must
 * follow. The methods that take a pass, a coupon or a day choose among these brushes.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Lobby;

/// <summary>The colours by which the lobby tells weekdays, passes and kinds of books apart.</summary>
public static class LobbyUIConfig
{
    public static IBrush defaultButtonBackground => Brush(nameof(defaultButtonBackground));

    public static IBrush hourPassButtonBackground => Brush(nameof(hourPassButtonBackground));

    /// <summary>
    /// The spelling is the resource key as well, through nameof; change it only together with the
    /// resource.
    /// </summary>
    public static IBrush dayPassButtonBackgorund => Brush(nameof(dayPassButtonBackgorund));

    public static IBrush goldPassButtonBackground => Brush(nameof(goldPassButtonBackground));

    public static IBrush saleBookPriceActivatedButtonBackground => Brush(nameof(saleBookPriceActivatedButtonBackground));

    public static IBrush halloweenActivatedButtonBackground => Brush(nameof(halloweenActivatedButtonBackground));

    public static IBrush exclusiveBackgroundGradient => Brush(nameof(exclusiveBackgroundGradient));

    public static IBrush novellBackgroundGradient => Brush(nameof(novellBackgroundGradient));

    public static IBrush ExclusiveOrange => Brush(nameof(ExclusiveOrange));

    public static IBrush NovellBlue => Brush(nameof(NovellBlue));

    /// <summary>
    /// Its key differs from the property's name, so renaming the property does not touch the
    /// lookup.
    /// </summary>
    public static IBrush unusedCouponBackground => Brush("CouponPaper");

    /// <summary>
    /// Gold has no case of its own: it falls to the last one, as would a type added later.
    /// </summary>
    public static IBrush BackgroundOf(BookPassStorageVO.Type pass) => pass switch
    {
        BookPassStorageVO.Type.Hour => hourPassButtonBackground,
        BookPassStorageVO.Type.Day => dayPassButtonBackgorund,
        _ => goldPassButtonBackground,
    };

    /// <summary>
    /// Types without a colour of their own get the default button brush, so a new coupon type shows
    /// without a change here.
    /// </summary>
    public static IBrush BackgroundOf(CouponType coupon) => coupon switch
    {
        CouponType.SaleBookPrice => saleBookPriceActivatedButtonBackground,
        CouponType.Halloween => halloweenActivatedButtonBackground,
        _ => defaultButtonBackground,
    };

    /// <summary>The colour of a day key such as "#day_of_week_monday"; null for anything else.</summary>
    public static IBrush? WeekdayBackground(string dayKey) => dayKey switch
    {
        "#day_of_week_monday" => Brush("mondayBackground"),
        "#day_of_week_tuesday" => Brush("tuesdayBackground"),
        "#day_of_week_wednesday" => Brush("wednesdayBackground"),
        "#day_of_week_thursday" => Brush("trursdayBackground"),
        "#day_of_week_friday" => Brush("fridayBackground"),
        "#day_of_week_saturday" => Brush("saturdayBackground"),
        "#day_of_week_sunday" => Brush("sundayBackground"),
        _ => null,
    };

    /// <summary>
    /// Needs a running Application. The cast wants a brush: a plain Color stored under the name
    /// would throw.
    /// </summary>
    private static IBrush Brush(string name) => (IBrush)Application.Current!.FindResource(name)!;
}
