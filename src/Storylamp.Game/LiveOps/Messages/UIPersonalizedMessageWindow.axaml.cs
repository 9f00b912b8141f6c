/*
 * Puts a message's texts, pictures and present into the controls of the letter. The mediator calls
 * Fill before it shows the window, and ShowArt a frame later if the message has a background. It
 * also hands out the reward holders, from which the reward's flight starts.
 */
using Avalonia.Controls;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Economy;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Messages;

/// <summary>A letter to the player: a text, perhaps with a picture, perhaps with a present.</summary>
[WindowTemplate("UIPersonalizedMessage")]
public sealed partial class UIPersonalizedMessageWindow : UIWindow
{
    public UIPersonalizedMessageWindow() => InitializeComponent();

    public TextBlock title => TitleText;

    public RewardUIHolder diamondsReward => DiamondsReward;

    public RewardUIHolder keysReward => KeysReward;

    public override IMediator GetMediator(IFacade facade) => new UIPersonalizedMessageWindowMediator(this, facade);

    public void Fill(PersonalizedMessageDto message)
    {
        TitleText.SetText(message.title);
        MessageText.SetText(message.message);
        ButtonText.SetText(message.buttonText);
        ContentImage.Source = message.icon;
        ContentImage.IsVisible = message.icon != null;
        RewardContent.IsVisible = message.rewardType != RewardType.None;
        Fill(diamondsReward, RewardType.Diamonds, message);
        Fill(keysReward, RewardType.Keys, message);
        Letter.Classes.Set("overArt", message.background != null);
        DefaultBackground.IsVisible = message.background == null;
        // Hides art left from an earlier message; until ShowArt sets the new picture, a message
        // with a background shows neither ground.
        BackgroundArt.IsVisible = false;
    }

    public void ShowArt(Sprite picture)
    {
        BackgroundArtImage.Source = picture;
        BackgroundArt.IsVisible = true;
    }

    private static void Fill(RewardUIHolder holder, RewardType type, PersonalizedMessageDto message)
    {
        // Both holders get the amount, but only the one of the message's type is seen: 50 keys
        // show in keysReward alone.
        holder.IsVisible = message.rewardType == type;
        SpokenAmount.SetOf(holder.rewardText, $"{type}");
        holder.rewardText.SetText($"{message.reward}");
    }
}
