using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The icons of all that is on offer now: a column at the edge of the stage, which shows those that fit the window in front.</summary>
[WindowTemplate("UIActivePromotionsPanel")]
public class ActivePromotionsPanel : UIWindow
{
    private const double Spacing = 30;
    private const double TweenTime = 0.3;

    /// <summary>Lower down begins what the player has come for. More icons than fit stand in two rows, and only then get smaller.</summary>
    private const double RoomForIcons = 530;

    /// <summary>Icons that have moved up this far with the lobby have faded away, so that they cover no book.</summary>
    private const double WayToFade = 240;

    /// <summary>The windows for which the icons are arranged. Under any other they stay as they are.</summary>
    private static readonly string[] Windows =
    [
        LobbyWindowMediator.Name, StoryMenuHidingMediator.Name, UIDailyPassPromoWindowMediator.Name,
        UILobbyBooksGroupWindowMediator.Name, UIWheelOfFortuneWindowMediator.Name,
    ];

    private readonly Panel _edges;
    private readonly Panel _column = new() { Width = 176, Margin = new Thickness(24, 176, 24, 0) };

    private IReadOnlyDictionary<string, int> _priorities = new Dictionary<string, int>();
    private GameHost? _host;
    private Sequence? _show;
    private double _totalHeight;
    private double _indent;
    private double _lobbyOffset;

    public ActivePromotionsPanel()
        : this(PromoPanelLayout.Main, HorizontalAlignment.Left)
    {
    }

    protected ActivePromotionsPanel(PromoPanelLayout layout, HorizontalAlignment side)
    {
        layoutType = layout;
        _column.HorizontalAlignment = side;
        _column.RenderTransformOrigin = new RelativePoint(side == HorizontalAlignment.Left ? 0 : 1, 0, RelativeUnit.Relative);
        _edges = new Panel { Children = { _column } };
        Localized.SetMirrors(_edges, true);
        Content = _edges;
    }

    public PromoPanelLayout layoutType { get; }

    /// <summary>The icons of this column, from top to bottom.</summary>
    public List<ActivePromotionDataVO> ActivePromotions { get; } = [];

    /// <summary>The window for which the icons are arranged.</summary>
    public string? CurrentWindow { get; private set; }

    private double Outside => (_column.HorizontalAlignment == HorizontalAlignment.Left ? -1 : 1) * (_column.Width + _column.Margin.Left);

    public override IMediator GetMediator(IFacade facade)
    {
        _host = facade.host;
        _priorities = facade.GetRemoteConfigControllerMediator()
            .GetObjectFromRemoteConfig<PromotionsPriorityVO[]>("promotional_events_priorities", [])
            .SelectMany(entry => entry.promotions.Select(id => (id, entry.priority)))
            .GroupBy(pair => pair.id)
            .ToDictionary(group => group.Key, group => group.Last().priority);
        return new ActivePromotionsPanelMediator(this, facade);
    }

    public static bool IsArrangedFor(string window) => Windows.Contains(window);

    /// <summary>Takes the icon in, or takes it away from here if it belongs to the other column.</summary>
    public void AddIcon(ActivePromotionDataVO promotion)
    {
        if (promotion.layout != layoutType)
        {
            ActivePromotions.RemoveAll(other => other.promotionId == promotion.promotionId);
            return;
        }
        if (!ActivePromotions.Contains(promotion))
            Add(promotion, promotion.icon!);
        SetWindow(CurrentWindow);
    }

    public void RemoveIcon(string promotionId)
    {
        if (ActivePromotions.Find(other => other.promotionId == promotionId) is { } promotion)
        {
            ActivePromotions.Remove(promotion);
            SetIconState(promotion.icon!, isShown: false, onShown: null);
            promotion.onShown?.Invoke(false);
        }
        ArrangeIcons(isImmediate: false, onShown: null);
    }

    /// <summary>Shows the icons that belong over a window.</summary>
    /// <param name="window">The name of its mediator.</param>
    /// <param name="isImmediate">Without an animation.</param>
    /// <param name="onShown">Called for each icon when it has arrived.</param>
    public void SetWindow(string? window, bool isImmediate = false, Action? onShown = null)
    {
        CurrentWindow = window;
        isImmediate |= _edges.Opacity < 1;   // what had left with the page is not seen to go
        FollowLobby(_lobbyOffset);
        if (window != null && (IsArrangedFor(window) || ActivePromotions.Exists(promotion => promotion.promotionId == window)))
            IsVisible = true;
        ArrangeIcons(isImmediate, onShown);
    }

    /// <summary>Lets the icons leave with the head of the lobby's page, where they stand.</summary>
    public void FollowLobby(double offset)
    {
        _lobbyOffset = offset;
        var way = CurrentWindow == LobbyWindowMediator.Name ? offset : 0;
        Pose.Of(_edges).Y = -way;
        _edges.Opacity = Math.Clamp(1 - way / WayToFade, 0, 1);
        _edges.IsVisible = _edges.Opacity > 0;
    }

    private void Add(ActivePromotionDataVO promotion, Control icon)
    {
        icon.IsVisible = false;
        icon.Margin = default;
        (icon.HorizontalAlignment, icon.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Top);
        (icon.Parent as Panel)?.Children.Remove(icon);
        _column.Children.Add(icon);
        ActivePromotions.Add(promotion);
        var sorted = ActivePromotions.OrderBy(other => _priorities.GetValueOrDefault(other.promotionId)).ThenBy(other => other.startTime).ToList();
        ActivePromotions.Clear();
        ActivePromotions.AddRange(sorted);
    }

    private void ArrangeIcons(bool isImmediate, Action? onShown)
    {
        _show?.Kill();
        // An owner that went while its icon was out of sight has left it here.
        ActivePromotions.RemoveAll(promotion => promotion.icon!.Parent == null);
        var show = _show = this.Tweens().Sequence();
        (_totalHeight, _indent) = (0, 0);
        var told = new List<Action>();
        var (shown, added) = (new List<ActivePromotionDataVO>(), new List<ActivePromotionDataVO>());
        foreach (var promotion in ActivePromotions)
            _host!.Try(() => Find(promotion));
        var heights = shown.ConvertAll(promotion => HeightOf(promotion.icon!));
        var inFirstRow = heights.Sum() - Spacing > RoomForIcons ? (shown.Count + 1) / 2 : shown.Count;
        foreach (var promotion in ActivePromotions)
            _host!.Try(() => Arrange(promotion));
        var height = Math.Max(heights.Take(inFirstRow).Sum(), heights.Skip(inFirstRow).Sum()) - Spacing;
        var scale = Math.Min(1, RoomForIcons / Math.Max(1, height));
        show.Insert(0, this.Tweens().ScaleTo(_column, scale, TweenTime).Ease(Ease.OutQuad));
        if (isImmediate)
            show.Complete();
        // Last, since an owner may take its icon away now.
        told.ForEach(_host!.Try);

        void Find(ActivePromotionDataVO promotion)
        {
            if (!IsShownOver(promotion, CurrentWindow ?? ""))
                return;
            shown.Add(promotion);
            if (promotion.icon!.IsVisible)
                return;
            added.Add(promotion);
            promotion.icon.IsVisible = true;   // what is hidden has no height
        }

        void Arrange(ActivePromotionDataVO promotion)
        {
            var (isShown, isNew) = (shown.Contains(promotion), added.Contains(promotion));
            if (isShown && shown.IndexOf(promotion) == inFirstRow)
                (_totalHeight, _indent) = (0, -Outside);
            if (isNew)
                (Pose.Of(promotion.icon!).X, Pose.Of(promotion.icon!).Y) = (Outside, _totalHeight);
            show.Insert(0, SetIconState(promotion.icon!, isShown, onShown));
            told.Add(() => promotion.onShown?.Invoke(isNew));
        }
    }

    /// <summary>With the gap below it.</summary>
    private static double HeightOf(Control icon)
    {
        icon.Measure(Size.Infinity);
        return icon.DesiredSize.Height + Spacing;
    }

    private static bool IsShownOver(ActivePromotionDataVO promotion, string window) =>
        promotion.promotionId == window || promotion.windowFilterPredicate(window);

    private Sequence SetIconState(Control icon, bool isShown, Action? onShown)
    {
        var tweens = this.Tweens();
        tweens.Kill(icon);
        var move = tweens.Sequence();
        move.Insert(0, tweens.MoveXTo(icon, isShown ? _indent : Outside, TweenTime).Ease(Ease.OutQuad));
        move.OnComplete(() =>
        {
            onShown?.Invoke();
            icon.IsVisible = isShown;
        });
        if (isShown)
        {
            move.Insert(0, tweens.MoveYTo(icon, _totalHeight, TweenTime).Ease(Ease.OutQuad));
            _totalHeight += HeightOf(icon);
        }
        return move;
    }
}
