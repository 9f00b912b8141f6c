using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.Economy;

/// <summary>What the goods look like; the pictures themselves are resources of the theme.</summary>
public static class RewardPictures
{
    /// <param name="type">The kind of reward.</param>
    /// <param name="view">Any control on the stage.</param>
    public static IImage? Of(RewardType type, Control view) => Find(view, type switch
    {
        RewardType.Diamonds => "DiamondPicture",
        RewardType.Keys => "KeyPicture",
        RewardType.OutfitTickets => "OutfitTicketPicture",
        RewardType.HaircutTickets => "HaircutTicketPicture",
        RewardType.ChoiceTickets => "ChoiceTicketPicture",
        _ => "",
    });

    /// <inheritdoc cref="Of(RewardType, Control)"/>
    public static IImage? Of(PurchaseItemVO.Type type, Control view) => Find(view, type switch
    {
        PurchaseItemVO.Type.Diamonds => "DiamondPicture",
        PurchaseItemVO.Type.Keys => "KeyPicture",
        PurchaseItemVO.Type.OutfitTickets => "OutfitTicketPicture",
        PurchaseItemVO.Type.HaircutTickets => "HaircutTicketPicture",
        PurchaseItemVO.Type.ChoiceTickets => "ChoiceTicketPicture",
        PurchaseItemVO.Type.HourPass => "HourPassPicture",
        _ => "",
    });

    /// <inheritdoc cref="Of(RewardType, Control)"/>
    public static IImage? Of(BookPassStorageVO.Type type, Control view) => Find(view, $"{type}PassPicture");

    private static IImage? Find(Control view, string resource) => view.FindResource(resource) as IImage;
}
