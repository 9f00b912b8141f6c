using System.Text.RegularExpressions;

namespace Storylamp.Game.Tests.Core;

public class LayersTests
{
    [Theory]
    [InlineData("Core", "Core")]
    [InlineData("Server", "Core Server")]
    [InlineData("Content", "Core Server Content")]
    public void What_everything_stands_on_knows_nothing_of_what_is_above_it(string folder, string known)
    {
        var used = SourceFiles.In(folder)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"^using Storylamp\.Game\.(\w+)", RegexOptions.Multiline))
            .Select(match => match.Groups[1].Value)
            .Distinct();
        Assert.Empty(used.Except(known.Split(' ')));
    }
}
