using Avalonia.Automation;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>The wardrobe: the heroine before the mirror, a row of looks, and what can be done with the selected one.</summary>
[WindowTemplate("UILookCloset")]
public sealed partial class LookClosetWindow : UIWindow
{
    private const double NearScale = 1.22;
    private const double NearDuration = 0.25;

    private readonly List<ToggleIconClosetTemplate> _icons = [];
    private readonly CommonClosetAnimationBehaviour _animation;
    private bool _hasTabs;

    public LookClosetWindow()
    {
        InitializeComponent();
        _animation = new CommonClosetAnimationBehaviour(this);
        ConfirmButton.Click += (_, _) => Confirmed?.Invoke();
        BuyButton.Click += (_, _) => Confirmed?.Invoke();
        AlreadyPaidButton.Click += (_, _) => Confirmed?.Invoke();
        LookButton.Click += (_, _) => ToggleLookState();
        OutfitsTab.Click += (_, _) => TabSelected?.Invoke(CurrentlyChanging.Outfit);
        HaircutsTab.Click += (_, _) => TabSelected?.Invoke(CurrentlyChanging.Haircut);
    }

    public event Action<string>? LookSelected;

    public event Action? Confirmed;

    public event Action<CurrentlyChanging>? TabSelected;

    /// <summary>Raised with true when everything but the heroine has gone aside.</summary>
    public event Action<bool>? LookStateChanged;

    /// <summary>The options in the order of the row.</summary>
    public IEnumerable<ToggleIconClosetTemplate> activeIcons => _icons.Where(icon => icon.IsVisible);

    /// <summary>The one that puts the selected look on; the look itself when she wears it.</summary>
    public override Button? mainButton => ((Button[])[ConfirmButton, BuyButton, AlreadyPaidButton]).FirstOrDefault(button => button.IsVisible)
        ?? activeIcons.FirstOrDefault(icon => icon.IsChecked == true);

    public override bool isForGood => true;

    public override IMediator GetMediator(IFacade facade) => new LookClosetWindowMediator(this, facade);

    /// <summary>The digits select a look.</summary>
    public override Button? FindChoice(int index) => activeIcons.ElementAtOrDefault(index);

    /// <param name="hasTabs">Whether the player can go from outfits to haircuts.</param>
    public void Open(bool hasTabs)
    {
        _hasTabs = hasTabs;
        SetLookState(false);
        this.PutOnTop();
        _animation.Show();
    }

    public void Hide(Action? onComplete)
    {
        PremiumSparkles.Stop();
        _animation.Hide(onComplete);
    }

    /// <summary>Fills the row. Nothing is selected yet.</summary>
    public void SetOptions(IReadOnlyList<ClosetOption> options, CurrentlyChanging part, bool hasGoldPass)
    {
        while (_icons.Count < options.Count)
            AddIcon();
        for (var i = 0; i < _icons.Count; i++)
        {
            _icons[i].IsChecked = false;
            _icons[i].IsVisible = i < options.Count;
            if (i >= options.Count)
                continue;
            _icons[i].Show(options[i], part, hasGoldPass);
        }
        (OutfitsTab.IsChecked, HaircutsTab.IsChecked) = (part == CurrentlyChanging.Outfit, part == CurrentlyChanging.Haircut);
    }

    /// <summary>Selects a look, or the first one when there is none of that id, and brings it into view.</summary>
    public void SelectWithId(string id)
    {
        if ((activeIcons.FirstOrDefault(icon => icon.toggleId == id) ?? activeIcons.FirstOrDefault()) is not { } icon)
            return;
        icon.IsChecked = true;
        UpdateLayout();
        BringIntoView(icon);
    }

    /// <summary>Lets the heroine come in another look.</summary>
    public void ChangePreview(ClosetOption option) => _animation.SetSomethingWithAnimation(
        () =>
        {
            // She doesn't come back in the old clothes, however long the new ones take.
            Fullbody.Show(null);
            Fullbody.Show(option.Phenotype, option.Outfit, option.Haircut);
            Fullbody.SetExpression(option.IsPremium ? "happy" : "neutral", isTweened: false);
            PremiumSparkles.Stop();
        },
        () => PremiumSparkles.IsPlaying = option.IsPremium);

    /// <summary>Shows the heroine as she is, at once.</summary>
    public void ShowPreview(ClosetOption option)
    {
        Fullbody.Show(option.Phenotype, option.Outfit, option.Haircut);
        (Preview.IsVisible, Preview.Opacity, Pose.Of(Preview).X) = (true, 1, 0);
    }

    public void ShowButton(ClosetButton button)
    {
        ConfirmButton.IsVisible = button == ClosetButton.Confirm;
        BuyButton.IsVisible = button == ClosetButton.Buy;
        AlreadyPaidButton.IsVisible = button == ClosetButton.AlreadyPaid;
        BlockedConfirmButton.IsVisible = button == ClosetButton.BlockedConfirm;
    }

    public void SetPrice(int cost, int discountedPrice, DiscountType? discount)
    {
        PremiumPrice.Show(cost, discountedPrice, discount);
        var facade = GameView.GetFacade(this)!;
        BuyButton.SetSpokenName("#spoken_put_on".ToLocalized(facade), SpokenPrice.Of(discountedPrice, discount, facade));
    }

    public void MarkOptions(Func<string, bool> isMarked)
    {
        foreach (var icon in activeIcons)
            icon.IsMarked = isMarked(icon.toggleId);
    }

    /// <summary>Tells who hears the screen what each look is, and what it costs.</summary>
    public void NameOptions(Func<string, string> priceOf)
    {
        foreach (var icon in activeIcons)
            icon.SetSpokenName(SpokenName.OfPicture(icon.toggleId, GameView.GetFacade(this)!), priceOf(icon.toggleId));
    }

    /// <summary>Says which look was selected; without an id, what there is to choose from.</summary>
    public void Tell(string? id)
    {
        if (id == null)
            this.AnnounceChoices(activeIcons);
        else
            this.Announce(AutomationProperties.GetName(activeIcons.First(icon => icon.toggleId == id)) ?? "");
    }

    public void PlayConfirmEffect(Action onComplete) => _animation.PlayConfirmEffect(onComplete);

    private void AddIcon()
    {
        var icon = new ToggleIconClosetTemplate();
        ButtonId.SetIsTemplate(icon, true);
        ButtonId.SetId(icon, "look");
        icon.IsCheckedChanged += (_, _) =>
        {
            if (icon.IsChecked != true)
                return;
            BringIntoView(icon);
            LookSelected?.Invoke(icon.toggleId);
        };
        _icons.Add(icon);
        Row.Children.Add(icon);
    }

    /// <summary>By its place in the row, since an icon that is still growing has no size of its own.</summary>
    private void BringIntoView(ToggleIconClosetTemplate icon) => Row.BringIntoView(icon.Bounds.Inflate(Row.Spacing));

    /// <summary>Who hears the screen is told how to come back, and then what there is to choose from.</summary>
    private void ToggleLookState()
    {
        SetLookState(Options.IsVisible);
        if (Options.IsVisible)
            Tell(null);
        else
            LookButton.AnnounceName();
    }

    private void SetLookState(bool isOn)
    {
        Localized.SetName(LookButton, isOn ? "#spoken_wardrobe" : "#spoken_look_only");
        Options.IsVisible = !isOn;
        TabToggle.IsVisible = _hasTabs && !isOn;
        LookButton.Opacity = isOn ? 1 : 0.7;
        // She comes nearer, down to the edge of what is left of the sheet.
        var tweens = this.Tweens();
        tweens.Kill(Fullbody);
        tweens.ScaleTo(Fullbody, isOn ? NearScale : 1, NearDuration).Ease(Ease.OutCubic);
        LookStateChanged?.Invoke(isOn);
    }
}
