/*
 * Searches the source text for constructor calls and compares the names with the command, proxy
 * and mediator types that reflection finds. A type that no source line creates is reported with
 * the place where it belongs.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Tests.Startup;

/// <summary>A part that nobody makes does nothing, and says nothing.</summary>
public sealed partial class MadePartsTests
{
    [Fact]
    public void Every_command_proxy_and_mediator_is_made()
    {
        var made = SourceFiles.In("").SelectMany(file => Making().Matches(File.ReadAllText(file)))
            .Select(making => making.Groups[1].Value).ToHashSet();
        // Per-second commands and types with [Offer] are left out. Reflection names a generic type
        // like "Name`1", so the part from the backtick on is cut before comparing.
        Rules.Hold(
            from type in typeof(Facade).Assembly.GetTypes()
            where !type.IsAbstract && (type.IsAssignableTo(typeof(ICommand)) || type.IsAssignableTo(typeof(IProxy)) || type.IsAssignableTo(typeof(IMediator)))
            where !type.IsSubclassOf(typeof(PerSecondCommand)) && type.GetCustomAttribute<OfferAttribute>() == null
            let name = type.Name.Split('`')[0]
            where !made.Contains(name)
            let place = type.IsAssignableTo(typeof(ICommand)) ? "a line in GameCommands" : "a line in GameParts, or [Offer]"
            select $"Nobody makes {name}: it needs {place}, unless its feature makes it.");
    }

    /// <summary>
    /// Captures the last name after any qualifiers: "new A.B(" gives "B".
    /// </summary>
    [GeneratedRegex(@"\bnew (?:\w+\.)*(\w+)")]
    private static partial Regex Making();
}
