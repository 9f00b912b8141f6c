/*
 * Feeds AudioClip.Decode bytes that hold no sound, from none at all to text that starts like an
 * Ogg file, and expects an InvalidDataException that names the clip.
 */
using Storylamp.Engine.Audio;

namespace Storylamp.Engine.Tests.Audio;

public sealed class AudioClipTests
{
    [Theory]
    [InlineData("")]
    [InlineData("no sound at all")]
    [InlineData("OggS and then nothing that belongs there, for a good while and more")]
    public void Bytes_that_are_no_sound_are_refused_by_name(string bytes)
    {
        var error = Assert.Throws<InvalidDataException>(() => AudioClip.Decode("bell", System.Text.Encoding.ASCII.GetBytes(bytes)));
        Assert.Contains("bell", error.Message);
    }
}
