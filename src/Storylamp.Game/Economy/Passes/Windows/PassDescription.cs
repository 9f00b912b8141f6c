/*
 * Stacks the picture of a pass above its text, both chosen by the type given to the constructor;
 * all types but the golden one share a text.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The picture of a pass, and what it does.</summary>
public sealed class PassDescription : StackPanel
{
    public PassDescription(BookPassStorageVO.Type type)
    {
        Spacing = 28;
        var picture = new Image { Width = 200, Height = 200 };
        var text = new BookText { Classes = { "center" } };
        Localized.SetKey(text, type == BookPassStorageVO.Type.Gold ? "#gold_pass_offer" : "#pass_desc");
        // The picture is looked up when the panel is shown, not while it is being built.
        Presence.Watch(this, () => picture.Source = RewardPictures.Of(type, this), () => { });
        Children.AddRange([picture, text]);
    }
}
