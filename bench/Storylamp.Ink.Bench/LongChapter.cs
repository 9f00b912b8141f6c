/*
 * Builds the JSON of a compiled story once: a frame with the root, a function and the global
 * variables, into which 80 generated scenes are put. Each scene has 16 lines and two choices, and
 * both choices lead to the next scene. The last leads to the first, so play can go on for as long
 * as a benchmark wants.
 */
using System.Text;

namespace Storylamp.Ink.Bench;

/// <summary>A compiled story of some 150 KB, built like a chapter: dialogue, commands, choices, variables, and round again.</summary>
internal static class LongChapter
{
    private const int Scenes = 80;
    private const int LinesPerScene = 16;

    public static string Json { get; } = Write();

    private static string Write()
    {
        // The function "mood" adds its argument to "trust" and says "warmly" above 3, otherwise
        // "coldly". Its target "mood.14" is the index of "nop" in the array, so an element added
        // before that moves the target.
        const string Frame = """
            {"inkVersion":21,"root":[[{"->":"scene0"},["done",{"#n":"g-0"}],null],"done",{SCENES,
            "mood":[{"temp=":"amount"},"ev",{"VAR?":"trust"},{"VAR?":"amount"},"+","/ev",{"VAR=":"trust","re":true},
            "ev",{"VAR?":"trust"},3,">","/ev",[{"->":".^.b","c":true},{"b":["^warmly",{"->":"mood.14"},null]}],[{"->":".^.b"},{"b":["^coldly",{"->":"mood.14"},null]}],"nop",null],
            "global decl":["ev",0,{"VAR=":"trust"},"str","^Mara","/str",{"VAR=":"name"},"/ev","end",null]}],"listDefs":{}}
            """;
        return Frame.Replace("SCENES", string.Join(",", Enumerable.Range(0, Scenes).Select(Scene)));
    }

    private static string Scene(int number)
    {
        var text = new StringBuilder($"\"scene{number}\":[[");
        // The pattern repeats after eight lines, so a scene has two commands, two lines that call
        // "mood", two with a tag and ten of plain narration.
        for (var line = 0; line < LinesPerScene; line++)
            text.Append((line % 8) switch
            {
                0 => $"\"^CMD FadeToBg street_{number}_{line}\",\"\\n\",",
                3 => "\"^anna: You look \",\"ev\",{\"VAR?\":\"trust\"},{\"f()\":\"mood\"},\"out\",\"/ev\",\"^ at me, \",\"ev\",{\"VAR?\":\"name\"},\"out\",\"/ev\",\"^.\",\"\\n\",",
                5 => $"\"^ben: Did you hear that, on floor {line}? \",\"#\",\"^scared\",\"/#\",\"\\n\",",
                _ => $"\"^narrator: The rain of night {number} runs down the window, and the lamp burns low for the time {line}.\",\"\\n\",",
            });
        // Scene 79 gets (79 + 1) % 80 = 0.
        var next = $"scene{(number + 1) % Scenes}";
        text.Append("\"ev\",\"str\",\"^Go closer\",\"/str\",\"/ev\",{\"*\":\".^.c-0\",\"flg\":4},\"ev\",\"str\",\"^Turn away\",\"/str\",\"/ev\",{\"*\":\".^.c-1\",\"flg\":4},");
        // The first choice lowers "trust" by one; the second leaves it alone and adds a line.
        text.Append($"{{\"c-0\":[\"\\n\",\"ev\",{{\"VAR?\":\"trust\"}},1,\"-\",\"/ev\",{{\"VAR=\":\"trust\",\"re\":true}},{{\"->\":\"{next}\"}},{{\"#f\":5}}],");
        text.Append($"\"c-1\":[\"\\n\",\"^anna: Wait!\",\"\\n\",{{\"->\":\"{next}\"}},{{\"#f\":5}}]}}],{{\"#f\":1}}]");
        return text.ToString();
    }
}
