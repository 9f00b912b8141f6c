using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>What somebody says, and who it is. The panel unfolds for each line and folds when the speaker leaves.</summary>
public sealed partial class SpeechPanel : UserControl
{
    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private string _spokenName = "";

    public SpeechPanel()
    {
        InitializeComponent();
        Paper.Height = _settings.dialogStartHeight;
    }

    /// <summary>Where the unfolded panel ends, counted from its top.</summary>
    public double UnfoldedHeight { get; private set; }

    /// <summary>The line, as it is read.</summary>
    public string Words => Message.Words;

    /// <param name="name">Who speaks; it is written in capitals.</param>
    public void SetName(string name)
    {
        _spokenName = name;
        SpeakerName.SetText(name.ToUpperUsingCurrentCulture(GameView.GetFacade(this)!));
    }

    /// <summary>Puts the line on the panel, still unseen. Who hears the screen hears it now.</summary>
    public void SetMessage(string message)
    {
        IsVisible = true;
        Message.IsForceTransparent = true;
        Message.SetText(message);
        var spoken = Classes.Contains("narrator") ? message : $"{_spokenName}: {message}";
        this.SetSpokenName(spoken);
        this.Announce(spoken);
        Classes.Set("rtl", this.IsReadFromRight(message));
    }

    /// <summary>Unfolds to the size of the line, and then writes it.</summary>
    public Sequence Unfold(Action onWritten)
    {
        var tweens = this.Tweens();
        tweens.Kill(this);
        IsVisible = true;
        var height = HeightOfWords();
        UnfoldedHeight = height;
        var unfold = tweens.Sequence();
        unfold.On(this);
        unfold.Append(tweens.FadeTo(this, 1, _settings.unfoldingDialogDuration));
        unfold.Append(HeightTo(height, _settings.unfoldingDialogDuration).Ease(Ease.OutBack));
        unfold.OnComplete(() =>
        {
            Message.IsForceTransparent = false;
            Message.EnableWriter(onWritten);
        });
        return unfold;
    }

    public Sequence Fold()
    {
        var tweens = this.Tweens();
        tweens.Kill(this);
        Message.DisableWriter();
        var fold = tweens.Sequence();
        fold.On(this);
        fold.Append(HeightTo(Paper.Height + _settings.springDialogHeight, _settings.springDialogDuration));
        // The words have faded before the paper cuts them off.
        fold.Append(HeightTo(_settings.dialogStartHeight, _settings.unfoldingDialogDuration).Ease(Ease.InCubic));
        fold.Join(tweens.FadeTo(this, 0, _settings.unfoldingDialogDuration).Ease(Ease.OutCubic));
        fold.OnComplete(() => IsVisible = false);
        return fold;
    }

    /// <summary>Is gone for a while, and what is being written waits.</summary>
    public void SetShown(bool isShown)
    {
        var tweens = this.Tweens();
        tweens.Kill(this);
        IsVisible = true;
        tweens.FadeTo(this, isShown ? 1 : 0, _settings.springDialogDuration).OnComplete(() => IsVisible = isShown);
    }

    private double HeightOfWords()
    {
        Lines.Measure(new Size(Width, double.PositiveInfinity));
        return Math.Max(Math.Ceiling(Lines.DesiredSize.Height), _settings.minDialogHeight);
    }

    private ValueTween HeightTo(double height, double duration) =>
        this.Tweens().To(() => Paper.Height, value => Paper.Height = value, height, duration);
}
