namespace Storylamp.Engine.Records;

/// <summary>A record that somebody writes by hand, and that can tell what is wrong in it.</summary>
public interface ICheckedRecord
{
    /// <summary>A line for each mistake; null for what is right.</summary>
    IEnumerable<string?> FindSlips() => [];

    /// <summary>
    /// A line when players would pay more for it than it is worth; null for a fair price, and where nobody can tell. Only what somebody
    /// writes now is asked for it: what has begun or was paid goes on.
    /// </summary>
    string? FindOverprice() => null;

    /// <summary>A line for each thing that can be used as it stands, but that hardly anybody means; null for what is right.</summary>
    IEnumerable<string?> FindDoubts() => [];

    /// <summary>The numbers that mean something below 0. Everywhere else that is a doubt by itself.</summary>
    IReadOnlyCollection<string> MayBeNegative => [];
}
