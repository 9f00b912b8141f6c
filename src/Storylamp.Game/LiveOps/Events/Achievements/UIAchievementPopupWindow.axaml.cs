using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Slides in over a chapter, lets an achievement fill by one step, and goes. It leaves faces and words free, and taps reach the
/// story through it.
/// </summary>
[WindowTemplate("UIAchievementPopup")]
public sealed partial class UIAchievementPopupWindow : UIWindow
{
    private const double MinSliderValue = 0.16;
    private const double SlideTime = 0.3;
    private const double WobbleTime = 0.1;
    private const double WobbleAngle = 7;

    private readonly object _givingWay = new();
    private Sequence? _motion;
    private Func<Rect, double>? _findRoom;
    private double _height;

    public UIAchievementPopupWindow()
    {
        InitializeComponent();
        this.EachFrame(_ => GiveWay(SlideTime));
    }

    /// <summary>Where the diamonds fly from.</summary>
    public RewardUIHolder rewardUIHolder => RewardHolder;

    // Out of sight beside the stage.
    private static double FadeOutPosition => -Stage.Units.Width;

    public override IMediator GetMediator(IFacade facade) => new UIAchievementPopupMediator(this, facade);

    /// <param name="achievement">What has come a step closer.</param>
    /// <param name="findRoom">Tells how high on the stage it is out of the way, if it is there now.</param>
    /// <param name="claim">Collects the reward, if there is one.</param>
    /// <returns>Ends when the popup has gone or was stopped.</returns>
    public Task Play(IAchievement achievement, Func<Rect, double> findRoom, Action claim)
    {
        Abort();
        var before = Math.Max(achievement.currentStage - 1, 0);
        Icon.Source = AchievementPictures.Of(achievement.name, this);
        Title.SetText(achievement.GetLocalizedName());
        RewardHolder.Source = RewardPictures.Of(RewardType.Diamonds, this);
        SpokenAmount.SetOf(RewardHolder.rewardText, "Diamonds");
        RewardHolder.rewardText.Text = $"{achievement.diamondsReward}";
        RewardHolder.Opacity = 1;
        ShowProgress(before, achievement.maxStage);
        Progress.Value = AchievementCard.SliderValueOf((double)before / achievement.maxStage, MinSliderValue);
        IsVisible = true;
        // Its diamonds are told when they fly; so who hears the screen knows what they are for.
        var progress = SpokenName.OfPart(achievement.currentStage, $"{achievement.maxStage}", GameView.GetFacade(this)!);
        this.AnnounceBesides($"{achievement.GetLocalizedName()}\n{progress}", isPatient: true);
        UpdateLayout();
        Pose.Of(Notice).X = FadeOutPosition;
        (_findRoom, _height) = (findRoom, 0);
        GiveWay(0);

        var tweens = this.Tweens();
        var all = _motion = tweens.Sequence();
        all.Unscaled();
        all.Append(tweens.MoveXTo(Notice, 0, SlideTime).Ease(Ease.OutSine));
        var filling = all.Duration;
        var full = AchievementCard.SliderValueOf(achievement.GetProgress(), MinSliderValue);
        all.Append(tweens.To(() => Progress.Value, value => Progress.Value = value, full, 0.3).Ease(Ease.OutSine));
        all.InsertCallback(filling + 0.2, () => ShowProgress(achievement.currentStage, achievement.maxStage));
        if (achievement is { isCompleted: true, isClaimed: false })
            Reward(all, tweens, claim);
        else
            all.AppendInterval(1.5);
        all.Append(tweens.MoveXTo(Notice, FadeOutPosition, SlideTime).Ease(Ease.InSine));
        all.AppendInterval(0.2);
        return all.Ended;
    }

    public void Abort()
    {
        _motion?.Kill();
        Pose.Of(RewardBadge).Angle = 0;
    }

    /// <summary>Moves to where no face is, also when the story shows somebody else meanwhile.</summary>
    private void GiveWay(double seconds)
    {
        if (!IsVisible || _findRoom == null)
            return;
        var height = _findRoom(new Rect(Notice.Bounds.X, _height, Notice.Bounds.Width, Notice.Bounds.Height));
        if (height == _height)
            return;
        _height = height;
        this.Tweens().Kill(_givingWay);
        this.Tweens().MoveYTo(Notice, height, seconds).Ease(Ease.InOutSine).On(_givingWay).Unscaled();
    }

    private void Reward(Sequence all, Tweener tweens, Action claim)
    {
        all.AppendCallback(() => Stars.Burst(14));
        foreach (var angle in (double[])[WobbleAngle, -WobbleAngle, WobbleAngle, -WobbleAngle])
            all.Append(tweens.TurnTo(RewardBadge, angle, WobbleTime).Ease(Ease.InOutSine));
        all.Append(tweens.TurnTo(RewardBadge, 0, WobbleTime).Ease(Ease.InSine));
        all.AppendInterval(0.2);
        all.AppendCallback(() =>
        {
            claim();
            RewardHolder.Opacity = 0;
        });
        all.AppendInterval(0.3);
    }

    private void ShowProgress(int stage, int maxStage) => ProgressText.Text = $"{stage}/{maxStage}";
}
