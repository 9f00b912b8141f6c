using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the achievements look like; the pictures themselves are resources of the theme.</summary>
internal static class AchievementPictures
{
    /// <param name="achievement">The name of the achievement.</param>
    /// <param name="view">Any control on the stage.</param>
    public static IImage? Of(string achievement, Control view) => view.FindResource(achievement switch
    {
        AchievementsProxy.SelectOutfit or AchievementsProxy.SelectPremiumOutfit => "DressPicture",
        AchievementsProxy.InteractiveChoices or AchievementsProxy.PremiumChoices => "ChoicePicture",
        AchievementsProxy.BuyKeys => "KeyPicture",
        AchievementsProxy.BuyDiamonds or AchievementsProxy.DailyReward => "DiamondPicture",
        _ => "BookPicture",
    }) as IImage;
}
