/*
 * Checks the arguments against three shapes in turn and runs the first that fits: painting a cover
 * sheet, copying marked texts, or building all bundles. Each mode gathers its findings in a
 * Problems object, which Tell prints and turns into the exit code. Arguments that fit no shape
 * give the usage text and exit code 2.
 */
using System.Globalization;
using System.Text.Json;
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Covers;
using Storylamp.Content.Sources;
using Storylamp.Content.Stories;
using Storylamp.Game.Core;

const string MissingArt = "--allow-missing-art";
const string Release = "--release";
const string Usage = """
    Storylamp.Content CONTENT OUTPUT --cache DIR [--allow-missing-art] [--release]
                                                                          builds all bundles
    Storylamp.Content CONTENT --covers LANGUAGE FILE.png                  paints all covers on one sheet
    Storylamp.Content TEXTS --texts FOLDER                                copies texts, with marks between Thai words
    """;

// Content is the same wherever it is built.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
// Only then does the drawing library use what this processor can do.
SKGraphics.Init();

if (args is [var folder, "--covers", var language, var sheet])
{
    var slips = new Problems();
    slips.Guard(folder, () => CoverSheet.Write(sheet, Catalogue.Read(folder), folder, language, slips));
    return Tell(slips);
}

if (args is [var texts, "--texts", var target])
{
    var slips = new Problems();
    foreach (var file in Directory.GetFiles(texts, "*.json", SearchOption.AllDirectories))
    {
        // The parsed result is dropped; reading only checks that the file is a JSON object. The
        // copy below is made from the raw text, so its layout stays.
        slips.Guard(file, () => SourceReader.Read<Dictionary<string, JsonElement>>(file));
        var copy = Path.Combine(target, Path.GetRelativePath(texts, file));
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.WriteAllText(copy, ThaiWords.Mark(File.ReadAllText(file)));
    }
    return Tell(slips);
}

// Except compares as sets, so flags may come in either order or twice, but one unknown word
// rejects the whole call.
if (args is not [var content, var output, "--cache", var cache, .. var rest] || rest.Except([MissingArt, Release]).Any())
{
    Console.Error.WriteLine(Usage);
    return 2;
}

// What the stage has to say of a broken line is said once, with its place.
Ovrix.Output = (_, _) => { };

var options = new BuildOptions
{
    Content = Path.GetFullPath(content),
    Output = Path.GetFullPath(output),
    Cache = Path.GetFullPath(cache),
    AllowsMissingArt = rest.Contains(MissingArt),
    IsRelease = rest.Contains(Release),
};
// Held until the program returns, so it spans both the build and its report.
using var turn = new BuildTurn(options.Cache);
return Tell(ContentBuild.Run(options));

// Warnings come first and leave the exit code at 0; a single error makes it 1.
static int Tell(Problems problems)
{
    foreach (var problem in problems.Warnings)
        Console.WriteLine(problem.Describe("warning"));
    foreach (var problem in problems.Errors)
        Console.WriteLine(problem.Describe("error"));
    return problems.Errors.Count == 0 ? 0 : 1;
}
