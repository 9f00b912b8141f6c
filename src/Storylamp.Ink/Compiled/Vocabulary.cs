/*
 * Translates the words by which published story content names its steps into instructions. Words
 * puts the table together from fixed entries and the operators' own word list. It is built once,
 * when the class is first used, and then frozen, so every lookup reads the same table. TryRead
 * matches a word exactly, case included, and answers false for a word that stands for no
 * instruction.
 */
using System.Collections.Frozen;
using Storylamp.Ink.Running;

namespace Storylamp.Ink.Compiled;

/// <summary>The words of the published format that stand for an instruction.</summary>
internal static class Vocabulary
{
    private static readonly FrozenDictionary<string, Instruction> s_words = Words().ToFrozenDictionary(StringComparer.Ordinal);

    public static bool TryRead(string word, out Instruction instruction) => s_words.TryGetValue(word, out instruction);

    private static Dictionary<string, Instruction> Words()
    {
        var words = new Dictionary<string, Instruction>
        {
            ["\n"] = new(Op.Newline),
            ["<>"] = new(Op.Glue),
            ["#"] = new(Op.TagStart),
            ["/#"] = new(Op.TagEnd),
            ["ev"] = new(Op.Calculate),
            ["/ev"] = new(Op.EndCalculate),
            ["str"] = new(Op.TextStart),
            ["/str"] = new(Op.TextEnd),
            ["out"] = new(Op.Print),
            ["du"] = new(Op.Duplicate),
            ["pop"] = new(Op.Drop),
            ["void"] = new(Op.Value, Data: default(InkValue)),
            ["nop"] = new(Op.Skip),
            ["->->"] = new(Op.ReturnFromTunnel),
            ["~ret"] = new(Op.ReturnFromFunction),
            ["thread"] = new(Op.StartThread),
            ["done"] = new(Op.Done),
            ["end"] = new(Op.End),
            ["visit"] = new(Op.EarlierVisits),
            ["readc"] = new(Op.ReadCount),
            ["turns"] = new(Op.TurnsSince),
            ["turn"] = new(Op.Turns),
            ["choiceCnt"] = new(Op.ChoiceCount),
            ["seq"] = new(Op.Shuffle),
            ["rnd"] = new(Op.Random),
            ["srnd"] = new(Op.SeedRandom),
            ["listInt"] = new(Op.ListFromNumber),
            ["range"] = new(Op.ListRange),
            ["lrnd"] = new(Op.ListRandom),
        };
        // Add, unlike the indexer above, throws on a word that is already there, so an operator
        // word that clashes with an instruction fails when the table is built. The operator itself
        // travels in the instruction's argument.
        foreach (var (word, action) in Operators.Words)
            words.Add(word, new Instruction(Op.Operator, (int)action));
        return words;
    }
}
