using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>There is a reward window for each kind of reward; they differ in their picture only.</summary>
public static class RewardWindows
{
    private static readonly RewardType[] Kinds =
        [RewardType.Diamonds, RewardType.Keys, RewardType.OutfitTickets, RewardType.HaircutTickets, RewardType.ChoiceTickets];

    public static string MediatorOf(RewardType type) => $"UI{type}RewardAnimationWindowMediator";

    public static string TemplateOf(RewardType type) => $"RewardAnimations/UI{type}RewardAnimationWindow";

    /// <summary>The window that lets such a reward fly; null while it is not loaded, and for no reward.</summary>
    public static IRewardAnimation? FindRewardAnimation(this IFacade facade, RewardType type) =>
        facade.GetMediator(MediatorOf(type)) as IRewardAnimation;

    internal static void AddTo(WindowTemplates templates)
    {
        foreach (var type in Kinds)
            templates.Register(TemplateOf(type), () => new UIRewardAnimationWindow(type));
    }
}
