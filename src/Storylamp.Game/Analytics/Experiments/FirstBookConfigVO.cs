using Storylamp.Game.Operator;

namespace Storylamp.Game.Analytics;

/// <summary>Which book a new player lands in.</summary>
[OperatorValue("first_books_config", Default = """{ "config": [], "defaultBook": "ml1" }""")]
public sealed class FirstBookConfigVO
{
    public FirstBookConfigEntry[] config = [];
    public string? defaultBook;
}
