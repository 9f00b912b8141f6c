namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The columns for icons.</summary>
public enum PromoPanelLayout
{
    Main = 0,
    Alternative = 1,
}
