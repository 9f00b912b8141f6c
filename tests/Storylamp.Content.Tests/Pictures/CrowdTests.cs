/*
 * Builds two drawings in a temporary folder, a quay with two people and a post, and a tower window
 * that shows the quay moved by 100, then checks what Crowd.In finds through the window.
 */
using Storylamp.Content.Sources;
using Storylamp.Game.Content;

namespace Storylamp.Content.Tests.Pictures;

public sealed class CrowdTests
{
    /// <summary>
    /// A person spans 100 to either side of x, plus the shift of 100. At 200 that is 200 to 400,
    /// which is free; at 640 it is 640 to 840, overlapping the other person at 600 to 800; at 1060
    /// it is 1060 to 1260, across the post at 1100.
    /// </summary>
    [Theory]
    [InlineData(200, "sways waves burns")]
    [InlineData(640, "sways burns")]
    [InlineData(1060, "burns")]
    public void People_of_a_place_that_a_drawing_shows_live_but_bend_neither_faces_nor_posts(int x, string lives)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Write("quay", "quay", $"""
            <path d="M1000 300L1010 300L1010 1300L1000 1300Z"/>
            {Person("waits-baker", 600, "")}{Person("waves-baker", x, """<ellipse cx="9" cy="9" rx="200" ry="200"/><ellipse cx="-100" cy="-700" rx="50" ry="50"/>""")}
            """);
        Write("tower", "window", """<g transform="translate(100 0)"><use href="../quay/quay.svg"/></g>""");
        var all = Crowd.In(Path.Combine(folder, "tower", "window.svg"), new Dictionary<string, float[]> { ["waves-baker"] = [-100, -1000] });
        Directory.Delete(folder, recursive: true);

        // Leaves out the waiting person, who stands at 600 + 100.
        var parts = all.Where(part => part.begin.x != 700).ToList();
        Assert.Equal(lives, string.Join(' ', parts.Select(part => part.does)));
        // The small ellipse at -100, -700 is halved to -50, -350 and moved by x + 100 and 1200,
        // which gives x + 50 and 850.
        Assert.Equal((x + 50, 850), (parts[^1].end.x, parts[^1].end.y));

        static string Person(string name, int x, string light) =>
            $"""<g transform="translate({x} 1200) scale(0.5)"><image href="../../kit/people/{name}.webp" x="-200" y="-1000" width="400" height="1040"/>{light}</g>""";

        void Write(string place, string name, string drawing)
        {
            Directory.CreateDirectory(Path.Combine(folder, place));
            File.WriteAllText(Path.Combine(folder, place, name + ".svg"), $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1620 1920">{drawing}</svg>""");
        }
    }
}
