/*
 * Lays out a complete content folder in a temporary directory, so that tests can edit it, build it
 * and look at the bundles. The constructor copies deployed files and then writes generated scores,
 * drawings and JSON around them. Tests change files by paths relative to the content folder, call
 * Build for the errors, and then use Open or TimeOf on the output folder of the current Program.
 * The cache lies beside the test program, so instances share it and it outlives Dispose, which
 * removes only the temporary directory.
 */
using System.Text.RegularExpressions;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Stories;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Core;

namespace Storylamp.Content.Tests.Build;

/// <summary>
/// A content folder of its own with the example book of the documentation and the plainest drawings that will do.
/// </summary>
public sealed class SmallContent : IDisposable
{
    private static readonly string Deployed = AppContext.BaseDirectory;

    private readonly string _root = Directory.CreateTempSubdirectory("content-").FullName;

    public SmallContent()
    {
        // The handler is static, so this discards its output for the whole test process, not only
        // for this instance.
        Ovrix.Output = (_, _) => { };
        CopyInto(Path.Combine(Deployed, "example"), "content/books");
        CopyInto(Path.Combine(Deployed, "content", "art"), "content/art");
        CopyInto(Path.Combine(Deployed, "content", "texts"), "content/texts");
        foreach (var file in (string[])["speakers.json", "groups.json"])
            Write("books/" + file, File.ReadAllText(Path.Combine(Deployed, "content", "books", file)));
        Write("minimum_version.json", """{"version":{"major":1}}""");
        foreach (var track in (string[])["warm_evening", "first_evening", "pumpkin_waltz"])
            Write($"music/{track}.score", "tempo 60\npart tune felt\ntune mp | c5:4 |\n");
        Write("sounds/tap.score", "tempo 60\npart tune felt\ntune mp | c5:4 |\n");
        // The names come from the copied set.json, so this has to follow the copying of the art.
        // The pattern drops folder and extension, and Distinct keeps a picture that is named twice
        // from being drawn twice.
        var pictures = Regex.Matches(File.ReadAllText(PathOf("art/backgrounds/cafe/set.json")), @"(\w+)\.svg");
        Draw("backgrounds/cafe", [.. pictures.Select(picture => picture.Groups[1].Value).Distinct()]);
        Draw("items", "brass_key");
        Draw("icons", "best_books_icon", "weekly_update_icon", "new_original_icon", "exclusive_collection_icon",
            "category_fantasy_icon", "category_sweet_icon", "category_spicy_icon", "currently_playing_icon");
        string[] faces = ["face_neutral", "face_happy", "face_sad", "face_angry", "face_surprised", "face_shy"];
        Draw("characters/mira", ["body", "body_sad_shy", "head", "lids", "hair", .. faces]);
        Write("art/characters/mira/character.json", """{"storyNameId":"Mira","characterType":"Npc"}""");
        foreach (var face in (string[])["face_ivory", "face_honey", "face_umber"])
        {
            Draw("heroine/faces/" + face, ["body", "head", "lids", .. faces]);
            Write($"art/heroine/faces/{face}/face.json", "{}");
        }
        Draw("heroine/haircuts/hr1_loose", "front", "back");
        Draw("heroine/outfits/of1_ferry", "outfit");
        Draw("heroine/outfits/of6_lantern", "outfit");
    }

    public string BookFolder => PathOf("books/tea/book1");

    /// <summary>The program whose bundles are built and read.</summary>
    public string Program { get; set; } = "game";

    /// <summary>
    /// Setting Program moves this folder, so the bundles of several programs can lie side by side
    /// under one root.
    /// </summary>
    private string Output => Path.Combine(_root, Program);

    /// <summary>Builds and gives the errors, one a line, with paths below the content folder.</summary>
    public string Build(bool isRelease = false)
    {
        var problems = ContentBuild.Run(new BuildOptions
        {
            Content = PathOf(""),
            Output = Output,
            Cache = Path.Combine(Deployed, "cache"),
            IsRelease = isRelease,
        });
        // Replaced on each build, so read it before building again. Both texts are empty when
        // there is nothing to tell.
        Warnings = Tell(problems.Warnings, "warning");
        return Tell(problems.Errors, "error");
    }

    /// <summary>What the last build warned of, in the same form.</summary>
    public string Warnings { get; private set; } = "";

    public Bundle Open(string name) => Bundle.Open(name, File.ReadAllBytes(Path.Combine(Output, name)));

    /// <summary>
    /// A bundle that does not exist gives a fixed time long past rather than an exception.
    /// </summary>
    public DateTime TimeOf(string bundle) => File.GetLastWriteTimeUtc(Path.Combine(Output, bundle));

    /// <summary>
    /// If the text does not occur, the file is written back with the same content and nothing
    /// fails, so a misspelt text makes the change vanish silently.
    /// </summary>
    public void Change(string file, string text, string replacement) =>
        File.WriteAllText(PathOf(file), File.ReadAllText(PathOf(file)).Replace(text, replacement));

    /// <summary>Writes the story in another language, with some of its text replaced, and compiles it.</summary>
    public void Translate(string language, params (string Text, string Replacement)[] changes)
    {
        var folder = PathOf("books/tea/book1/chapters/1/");
        var (ink, json) = (File.ReadAllText(folder + "en.ink"), File.ReadAllText(folder + "en.json"));
        // Taken before the loop, because ink is overwritten there and the JSON still carries the
        // stamp of the unchanged story.
        var stamp = CompiledStories.StampOf(ink);
        // Changes apply in order, each to the outcome of the one before. The compiled story is
        // edited as text in the same way, so a text has to stand in the JSON exactly as in the ink
        // to be replaced in both.
        foreach (var (text, replacement) in changes)
            (ink, json) = (ink.Replace(text, replacement), json.Replace(text, replacement));
        File.WriteAllText(folder + language + ".ink", ink);
        // The stamp has to match the changed ink, so the old one is swapped for a newly computed
        // one.
        File.WriteAllText(folder + language + ".json", json.Replace(stamp, CompiledStories.StampOf(ink)));
    }

    public void Delete(string file) => File.Delete(PathOf(file));

    public void Rename(string file, string name) => File.Move(PathOf(file), PathOf(name));

    /// <summary>
    /// Throws if nothing has been built for the current Program, since the folder is then missing.
    /// </summary>
    public void DeleteBundles() => Directory.Delete(Output, recursive: true);

    public void Dispose() => Directory.Delete(_root, recursive: true);

    /// <summary>
    /// PathOf("") ends without a separator, so one that followed the content folder in a message
    /// stays at the front of the shortened path.
    /// </summary>
    private string Tell(IEnumerable<ContentProblem> problems, string kind) =>
        string.Join('\n', problems.Select(problem => problem.Describe(kind))).Replace(PathOf(""), "");

    private string PathOf(string file) => Path.Combine(_root, "content", file);

    private void Draw(string folder, params string[] names)
    {
        // Backgrounds have a size of their own; whatever else is drawn gets the canvas size of
        // LayerPainter.
        var (width, height) = folder.StartsWith("backgrounds", StringComparison.Ordinal) ? (1620, 1920) : (LayerPainter.CanvasWidth, LayerPainter.CanvasHeight);
        foreach (var name in names)
        {
            Write($"art/{folder}/{name}.svg", $"""
                <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {width} {height}"><circle cx="{width / 2}" cy="600" r="200" fill="#a38aff"/></svg>
                """);
        }
    }

    /// <summary>
    /// Creates missing folders and overwrites an existing file, which lets tests replace what the
    /// constructor laid out.
    /// </summary>
    public void Write(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(file))!);
        File.WriteAllText(PathOf(file), text);
    }

    /// <summary>Copies a folder within the content.</summary>
    public void Copy(string folder, string target) => CopyInto(PathOf(folder), "content/" + target);

    private void CopyInto(string source, string target)
    {
        foreach (var file in Directory.GetFiles(source, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(_root, target, Path.GetRelativePath(source, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            // Copying does not overwrite: a file that already exists at the target throws. The
            // constructor therefore copies first and writes afterwards.
            File.Copy(file, copy);
        }
    }
}
