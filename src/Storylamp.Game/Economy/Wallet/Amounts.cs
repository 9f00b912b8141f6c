namespace Storylamp.Game.Economy;

/// <summary>Sums of currency: never below zero, and held at the largest number there is.</summary>
public static class Amounts
{
    public static int Add(int amount, int change) => (int)Math.Clamp((long)amount + change, 0, int.MaxValue);
}
