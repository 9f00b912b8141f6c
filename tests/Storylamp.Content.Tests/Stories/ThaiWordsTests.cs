/*
 * Checks where ThaiWords.Mark lets a line end: the pair U+200B U+2060, shown as a bar here, goes
 * between Thai words but not beside a space, and tags, placeholders and English stay as they were.
 */
using Storylamp.Content.Stories;

namespace Storylamp.Content.Tests.Stories;

public sealed class ThaiWordsTests
{
    [Theory]
    [InlineData("ร้านปิดหกโมง และมีถ้วยสองใบ", "ร้าน|ปิด|หก|โมง และ|มี|ถ้วย|สอง|ใบ")]
    [InlineData("\"Mira: คนอื่นๆไป {0} <b>แล้ว</b>\"", "\"Mira: คน|อื่นๆ|ไป {0} <b>แล้ว</b>\"")]
    [InlineData("ส่วนลดลุคเพชร", "ส่วน|ลด|ลุค|เพชร")]
    [InlineData("We're shut.", "We're shut.")]
    public void Lines_may_end_between_words_only(string text, string expected) =>
        Assert.Equal(expected, ThaiWords.Mark(text).Replace("\u200B\u2060", "|"));
}
