namespace Storylamp.Game.Tests.Harness;

internal static class Rules
{
    /// <summary>Fails with all that breaks a rule, in full.</summary>
    /// <param name="breaches">A sentence each, which says where to mend it.</param>
    public static void Hold(IEnumerable<string> breaches)
    {
        var found = breaches.ToList();
        Assert.True(found.Count == 0, string.Join('\n', found));
    }
}
