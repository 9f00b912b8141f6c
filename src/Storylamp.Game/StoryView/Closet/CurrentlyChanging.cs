namespace Storylamp.Game.StoryView;

/// <summary>The part of the heroine's look that a closet offers.</summary>
public enum CurrentlyChanging
{
    Phenotype = 0,
    Haircut = 1,
    Outfit = 2,
}
