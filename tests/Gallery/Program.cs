using Storylamp.Gallery;

// No arguments: browse. "--shoot DIR [NAME [LANGUAGE [SIZE]]]": render the scenes whose names contain NAME to PNG files, in a
// window of a size such as "1600x900".
// "--frames NAME": measure how smoothly the first such scene scrolls in a real window, drawn without a graphics card.
// "--read BOOK CHAPTER DIR [PATH [LANGUAGE]]": read a chapter, such as "ml1 3", with a picture of each moment.
return args switch
{
    ["--frames", var scene] => FrameMeter.Run(scene),
    ["--shoot", var folder, .. var rest] => Shooter.Run(
        folder, rest.ElementAtOrDefault(0) ?? "", rest.ElementAtOrDefault(1) ?? "en", rest.ElementAtOrDefault(2) ?? "720x1280"),
    ["--read", var book, var chapter, var folder, .. var rest] =>
        ChapterReader.Run(book, chapter, folder, rest.ElementAtOrDefault(0) ?? "first", rest.ElementAtOrDefault(1) ?? "en"),
    _ => Browser.Run(args),
};
