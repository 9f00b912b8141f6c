namespace Storylamp.Game.Economy;

/// <summary>What premium content is; the first three are numbered like their tickets.</summary>
public enum ContentType
{
    Outfit = 0,
    Hairstyle = 1,
    StoryChoice = 2,
    AudioCall = 3,
}
