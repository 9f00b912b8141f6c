using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Five stars, of which the player lights as many as the game deserves.</summary>
public sealed class RateUsStarsContainer : UniformGrid
{
    private const int Count = 5;

    public RateUsStarsContainer()
    {
        Rows = 1;
        for (var i = 1; i <= Count; i++)
        {
            var stars = i;
            var button = new Button { Classes = { "star" }, HorizontalAlignment = HorizontalAlignment.Center };
            ButtonId.SetId(button, $"star{stars}");
            Localized.SetName(button, $"#spoken_stars_{stars}");
            button.Click += (_, _) => SetStarsSelected(stars);
            Children.Add(button);
        }
    }

    /// <summary>Raised with the number of stars whenever the player taps one.</summary>
    public event Action<int>? onStartCountChanged;

    public int starsSelected { get; private set; }

    public void SetStarsSelected(int stars)
    {
        starsSelected = stars;
        for (var i = 0; i < Count; i++)
            Children[i].Classes.Set("lit", i < stars);
        onStartCountChanged?.Invoke(stars);
    }
}
