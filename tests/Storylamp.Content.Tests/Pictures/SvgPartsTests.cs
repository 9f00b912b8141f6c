/*
 * Checks how SvgParts.LayersOf cuts a drawing into layers that are small drawings themselves. One
 * test compares the last layer of two different files byte for byte as text and paints it; the
 * other looks at where the layers are divided around an embedded person.
 */
using System.Text;
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class SvgPartsTests
{
    [Fact]
    public void The_same_layer_of_two_drawings_is_the_same_whatever_else_they_define()
    {
        // The first drawing has a pattern more and another place, and the ids differ by file name.
        // None of this may reach the shade layer, or the texts below would differ.
        var one = LayersOf("one", """<pattern id="one-1" width="9" height="9"><rect width="9" height="9"/></pattern>""", """<rect width="40" height="20" fill="url(#one-1)"/>""");
        var other = LayersOf("other", "", """<rect width="30" height="20" fill="#00f"/>""");

        Assert.Equal(Encoding.UTF8.GetString(one[^1]), Encoding.UTF8.GetString(other[^1]));
        using var bitmap = new SKBitmap(40, 20);
        using var canvas = new SKCanvas(bitmap);
        SvgPainter.Paint(canvas, one[^1], "one.svg", new SKRect(0, 0, 40, 20));
        // The shade takes its fill from one gradient, which takes its stops from another. Red here
        // shows that the layer brought both definitions along.
        Assert.True(bitmap.GetPixel(20, 10) is { Red: > 250, Green: < 5, Alpha: 255 });
    }

    [Fact]
    public void People_of_the_studio_lie_apart_from_the_things_that_are_drawn_behind_and_before_them()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(folder, "people"));
        using (var person = new SKBitmap(8, 8))
            File.WriteAllBytes(Path.Combine(folder, "people", "talk-people.webp"), WebP.Encode(person));
        var path = Path.Combine(folder, "talk.svg");
        const string Thing = """<g><rect width="9" height="9" fill="#0f0"/></g>""";
        File.WriteAllText(path, $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20"><g data-place=""><rect width="40" height="20"/></g>
            {Thing}<g><image href="people/talk-people.webp" x="0" y="0" width="8" height="8"/></g>{Thing}{Thing}</svg>
            """);

        // Five groups make three layers: the place with the thing on it, the person, and the two
        // things in front together. Select runs only while the assertion reads it, so the folder
        // is deleted afterwards.
        Assert.Equal([false, true, false], SvgParts.LayersOf(path).Select(layer => SvgParts.FindPeople(layer.Drawing) != null));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>A place with something before it, and a red shade over all, whose colours stand in a definition of their own.</summary>
    private static byte[][] LayersOf(string name, string definition, string place)
    {
        var path = Path.Combine(Directory.CreateTempSubdirectory().FullName, name + ".svg");
        // The ids begin with the file name, so two calls give the same shade under different ids.
        File.WriteAllText(path, $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20">
            <defs>{definition}<linearGradient id="{name}-2"><stop offset="0" stop-color="#f00"/></linearGradient><linearGradient id="{name}-3" href="#{name}-2"/></defs>
            <g data-place="">{place}</g><g data-haircut="hr1_loose"><rect width="9" height="9" fill="#0f0"/></g>
            <g data-light="shade"><rect width="40" height="20" fill="url(#{name}-3)"/></g>
            </svg>
            """);
        // ToArray reads all layers now, before the folder they come from is deleted.
        var layers = SvgParts.LayersOf(path).Select(layer => layer.Drawing).ToArray();
        Directory.Delete(Path.GetDirectoryName(path)!, recursive: true);
        return layers;
    }
}
