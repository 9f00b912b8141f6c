using Storylamp.Gallery;

// No arguments: browse. "--shoot DIR [NAME [LANGUAGE [SIZE]]]": render the scenes whose names contain NAME to PNG files, in a
// window of a size such as "1600x900".
// "--film DIR NAME [FROM [SECONDS]]": ten pictures of a movement in the first such scene, from a time in seconds on.
// "--frames NAME": measure how smoothly the first such scene scrolls in a real window, drawn without a graphics card.
// "--read BOOK CHAPTER DIR [PATH [LANGUAGE [FROM TO]]]": read a chapter, such as "ml1 3", with a picture of each moment, and
// a film of those from one number up to another.
return args switch
{
    ["--frames", var scene] => FrameMeter.Run(scene),
    ["--shoot", var folder, .. var rest] => Shooter.Run(
        folder, rest.ElementAtOrDefault(0) ?? "", rest.ElementAtOrDefault(1) ?? "en", rest.ElementAtOrDefault(2) ?? "720x1280"),
    ["--film", var folder, var scene, .. var rest] => Shooter.Film(
        folder, scene, ReadSeconds(rest.ElementAtOrDefault(0) ?? "0"), ReadSeconds(rest.ElementAtOrDefault(1) ?? "1")),
    ["--read", var book, var chapter, var folder, .. var rest] =>
        ChapterReader.Run(book, chapter, folder, rest.ElementAtOrDefault(0) ?? "first", rest.ElementAtOrDefault(1) ?? "en",
            ReadNumber(rest.ElementAtOrDefault(2))..ReadNumber(rest.ElementAtOrDefault(3))),
    _ => Browser.Run(args),
};

static double ReadSeconds(string text) => double.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

static int ReadNumber(string? text) => int.Parse(text ?? "0", System.Globalization.CultureInfo.InvariantCulture);
