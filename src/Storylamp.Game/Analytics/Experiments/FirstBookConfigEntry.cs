/*
 * Ties languages to a landing book; FindDoubts passes the languages to Slip.OfLanguages.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

public sealed class FirstBookConfigEntry : ICheckedRecord
{
    public string[] languages = [];
    public string bookId = "";
    public bool isInTest;

    public IEnumerable<string?> FindDoubts() => [Slip.OfLanguages(languages)];
}
