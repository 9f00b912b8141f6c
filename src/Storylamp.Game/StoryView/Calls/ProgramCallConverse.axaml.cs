/*
 * Swaps two speech bubbles so that the speaker's one appears where the other has gone. ShowMessage
 * sets the text, shrinks the other bubble and grows the speaker's, both through tweens of the same
 * Duration.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A call in writing: what the caller and the heroine say to each other, one bubble at a time.</summary>
public sealed partial class ProgramCallConverse : UserControl
{
    private static readonly double Duration = AnimationSettings.Story.pccMessageFadeDuration;

    public ProgramCallConverse() => InitializeComponent();

    public string? callerName { get => CallerName.Text; set => CallerName.Text = value; }

    public void ShowMessage(CharacterType speaker, string text)
    {
        switch (speaker)
        {
            case CharacterType.Player:
                HeroineMessage.SetText(text);
                PopOut(Caller);
                PopIn(Heroine);
                break;
            case CharacterType.Npc:
                CallerMessage.SetText(text);
                PopOut(Heroine);
                PopIn(Caller);
                break;
        }
    }

    /// <summary>
    /// Both tweens wait one Duration, the time PopOut needs, so the bubbles do not overlap. A
    /// second message from the same speaker starts again from zero.
    /// </summary>
    private void PopIn(Border bubble)
    {
        var tweens = this.Tweens();
        // A pop-out still under way would otherwise finish during the wait and hide this bubble
        // again.
        tweens.Kill(bubble);
        bubble.IsVisible = true;
        bubble.Opacity = Pose.Of(bubble).Scale = 0;
        tweens.ScaleTo(bubble, 1, Duration).Ease(Ease.OutBack).After(Duration);
        tweens.FadeTo(bubble, 1, Duration).After(Duration);
    }

    private void PopOut(Border bubble)
    {
        var tweens = this.Tweens();
        tweens.Kill(bubble);
        tweens.ScaleTo(bubble, 0, Duration).Ease(Ease.InBack);
        // Hiding waits for the end of the fade, or the shrinking would not be seen.
        tweens.FadeTo(bubble, 0, Duration).OnComplete(() => bubble.IsVisible = false);
    }
}
