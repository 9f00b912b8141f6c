/*
 * Shows one perk as an icon, a localized text and a short value. The markup or owner sets which
 * modifier it stands for, and UISubscriptionCommon calls UpdateValue to read the current figure
 * from the subscription proxy.
 */
using System.Globalization;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Ui;
using static Storylamp.Game.Economy.PremiumSubscriptionProxy;

namespace Storylamp.Game.Economy;

/// <summary>One benefit of the subscription, and how large it is now.</summary>
public sealed partial class UISubscriptionPerk : UserControl
{
    public UISubscriptionPerk() => InitializeComponent();

    /// <summary>
    /// Discount, restoration time and reward multiplier have their own form; any other value is
    /// shown as the daily diamonds.
    /// </summary>
    public ModifierType ModifierType { get; set; }

    public Geometry? Icon
    {
        get => Picture.Data;
        set => Picture.Data = value!;
    }

    public string? TextKey
    {
        get => Localized.GetKey(Description);
        set => Localized.SetKey(Description, value);
    }

    /// <summary>
    /// A discount of 0.2 becomes -20%. The restoration modifier is a share of the time, so it is
    /// inverted to a speed: 0.5 gives x2 and 0.4 gives x2.5.
    /// </summary>
    public void UpdateValue(PremiumSubscriptionProxy subscription) => PerkValue.Text = Describe(subscription, ModifierType);

    /// <summary>The benefit in a few letters: -20%, x2, +15.</summary>
    public static string Describe(PremiumSubscriptionProxy subscription, ModifierType type) => type switch
    {
        ModifierType.PremiumDiscount => Format($"-{subscription.GetPremiumDiscount() * 100:F0}%"),
        ModifierType.RestorationTime => Format($"x{1 / subscription.GetRestorationTimeModifier():0.#}"),
        ModifierType.RewardMultiplier => Format($"x{subscription.GetRewardMultiplier():0.#}"),
        _ => Format($"+{subscription.GetDailyDiamondsAmount()}"),
    };

    /// <summary>
    /// Taking a FormattableString delays the formatting until the culture is given, so 2.5 keeps
    /// its point in every language.
    /// </summary>
    private static string Format(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
