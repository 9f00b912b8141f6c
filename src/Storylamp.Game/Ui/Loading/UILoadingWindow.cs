using System.Globalization;
using Avalonia.Controls;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Covers the stage while something loads. Its bar follows the target step by step, and never goes back by itself.</summary>
public abstract class UILoadingWindow : UIWindow
{
    /// <summary>How far the bar moves in one frame.</summary>
    public const double LoadingProgressDelta = 0.01;

    protected UILoadingWindow() => this.EachFrame(_ => MoveBar());

    public ProgressBar bar => foot.Bar;

    public TextBlock textLoading => foot.Percentage;

    public TextBlock textTip => foot.Tip;

    public double currentProgress { get; set; }

    public double targetProgress { get; set; }

    /// <summary>While this is empty, no percentage is shown.</summary>
    public string loadingText { get; set; } = "";

    protected abstract LoadingBar foot { get; }

    public void RefreshLoadingWindow()
    {
        var percentage = Math.Round(currentProgress * 100, MidpointRounding.ToEven);
        textLoading.SetText(loadingText.Length == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"{percentage}%"));
        bar.Value = currentProgress;
    }

    public void SetTipText(string tip) => textTip.SetText(tip);

    private void MoveBar()
    {
        if (currentProgress >= targetProgress)
            return;
        var isNear = targetProgress - currentProgress <= LoadingProgressDelta;
        currentProgress = isNear ? targetProgress : currentProgress + LoadingProgressDelta;
        RefreshLoadingWindow();
    }
}
