using System.Text;
using System.Xml.Linq;
using Storylamp.Content.Build;

namespace Storylamp.Content.Pictures;

/// <summary>Takes drawings apart by the ids of their elements, so that what moves can be painted by itself.</summary>
public static class SvgParts
{
    /// <summary>The drawing without some of its elements.</summary>
    public static byte[] Without(string path, IReadOnlyCollection<string> parts)
    {
        if (parts.Count == 0)
            return File.ReadAllBytes(path);
        var drawing = XDocument.Load(path);
        foreach (var part in parts)
            Find(drawing, part, path).Remove();
        return ToBytes(drawing);
    }

    /// <summary>One element of the drawing, as it is seen where it stands.</summary>
    public static byte[] Only(string path, string part)
    {
        var drawing = XDocument.Load(path);
        for (var element = Find(drawing, part, path); element.Parent is { } parent; element = parent)
            parent.Elements().Where(other => other != element && other.Name.LocalName != "defs").Remove();
        return ToBytes(drawing);
    }

    /// <summary>The same drawing, in which no two elements share a filter.</summary>
    public static byte[] WithFilterForEach(byte[] drawing)
    {
        using var stream = new MemoryStream(drawing);
        var document = XDocument.Load(stream, LoadOptions.PreserveWhitespace);
        var filters = document.Descendants().Where(element => element.Name.LocalName == "filter")
            .ToLookup(filter => $"url(#{filter.Attribute("id")?.Value})");
        var uses = document.Descendants().Attributes("filter").Where(use => filters.Contains(use.Value)).ToList();
        foreach (var (index, use) in uses.Index())
        {
            var original = filters[use.Value].First();
            var own = new XElement(original);
            own.SetAttributeValue("id", $"{original.Attribute("id")!.Value}-{index}");
            original.AddAfterSelf(own);
            use.Value = $"url(#{own.Attribute("id")!.Value})";
        }
        return ToBytes(document);
    }

    private static XElement Find(XDocument drawing, string part, string path) =>
        drawing.Descendants().FirstOrDefault(element => element.Attribute("id")?.Value == part)
        ?? throw new ContentException(path, 0, $"nothing in this drawing has the id {part}");

    private static byte[] ToBytes(XDocument drawing) => Encoding.UTF8.GetBytes(drawing.ToString(SaveOptions.DisableFormatting));
}
