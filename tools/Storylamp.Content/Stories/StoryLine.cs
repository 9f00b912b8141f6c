/*
 * Splits a compiled story into lines and answers, keeping what is translated apart from what must
 * be the same in every language. ReadAll goes through the JSON token by token: text, marked by a
 * leading ^, is divided by FixedPart, and all other tokens go into Shape. EndLine closes a piece
 * and empties the three builders for the next.
 */
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Storylamp.Content.Stories;

/// <summary>A line or an answer of a compiled story, in two parts.</summary>
/// <param name="Shape">What all languages share and a saved game depends on: logic, commands, speakers, ids.</param>
/// <param name="Words">What is translated.</param>
/// <param name="Text">All that is written of it, for finding its place.</param>
public readonly partial record struct StoryLine(string Shape, string Words, string Text)
{
    public static IReadOnlyList<StoryLine> ReadAll(string compiledStory)
    {
        var lines = new List<StoryLine>();
        var (shape, words, text) = (new StringBuilder(), new StringBuilder(), new StringBuilder());
        var isTag = false;
        // The default limit is 64 levels, beyond which the reader throws; compiled stories may
        // nest deeper.
        var reader = new Utf8JsonReader(File.ReadAllBytes(compiledStory), new JsonReaderOptions { MaxDepth = 1000 });
        while (reader.Read())
        {
            // The stamp is a hash of the written text and differs between translations, so it must
            // stay out of Shape. Skip moves on past its value.
            if (reader.TokenType == JsonTokenType.PropertyName && reader.ValueTextEquals("compiledFrom"))
                reader.Skip();
            else if (reader.TokenType == JsonTokenType.String && reader.GetString() is ['^', .. var written])
            {
                // A tag belongs to Shape as a whole. Otherwise "Anna: Hello" gives "Anna: " to
                // Shape and "Hello" to Words; where nothing matches, all of it is Words.
                var fixedPart = isTag ? written : FixedPart().Match(written).Value;
                shape.Append('^').Append(fixedPart);
                words.Append(written, fixedPart.Length, written.Length - fixedPart.Length);
                text.Append(written);
            }
            else
            {
                // The token's type goes along with its value, so the number 1 and the string "1"
                // give different shapes.
                shape.Append(Encoding.UTF8.GetString(reader.ValueSpan)).Append((char)reader.TokenType);
                // A line of the story ends with "\n", the text of an answer with "/str".
                if (reader.TokenType == JsonTokenType.String && (reader.ValueTextEquals("\n"u8) || reader.ValueTextEquals("/str"u8)))
                    EndLine();
            }
            // Set anew after each token, so only the one that directly follows "#" is taken for a
            // tag.
            isTag = reader.TokenType == JsonTokenType.String && reader.ValueTextEquals("#"u8);
        }
        // What comes after the last end of a line is kept as a piece of its own.
        EndLine();
        return lines;

        void EndLine()
        {
            lines.Add(new StoryLine(shape.ToString(), words.ToString().Trim(), text.ToString().Trim()));
            shape.Clear();
            words.Clear();
            text.Clear();
        }
    }

    /// <summary>
    /// The order matters: "CMD .*" would swallow the words after EnterName and StartChooseItem if
    /// it came before them. In "CMD EnterName hero Your name", only "Your name" is left to
    /// translate.
    /// </summary>
    [GeneratedRegex(@"^(FREE \w+ |PRICE_TIER \d+ ID \w+ |CMD EnterName \w+ |CMD StartChooseItem |CMD .*|[A-Za-z]+: )")]
    private static partial Regex FixedPart();
}
