/*
 * Renders a score into one stereo mix. Each part is played into a sound of its own, coloured and
 * set to its loudness; Play then pans it into the dry mix and, scaled by its Room, into a second
 * sound that becomes the shared echo. Both are added up and mastered. Loops wrap round at their
 * exact length, other pieces get 7 seconds more to ring out.
 */
using Storylamp.Content.Sound.Instruments;

namespace Storylamp.Content.Sound;

/// <summary>Plays a score: every part with its instrument, then all of them in one room.</summary>
internal sealed class Performance(Score score, Func<string, byte[]>? open)
{
    private const double Tail = 7;
    private const double Unhurried = 0.004;
    private const double PartLoudness = -23;

    public Stereo Play()
    {
        Stereo mix = NewSound(), room = NewSound();
        // Instruments are found before the parallel work begins, so open is called for one part
        // after another. AsOrdered keeps the order in which floats are added, on which the last
        // bits of the result depend.
        foreach (var (part, sound) in score.Parts.Select(part => (Part: part, Instrument: Find(part.Instrument))).ToArray()
            .AsParallel().AsOrdered().Select(voice => (voice.Part, Play(voice.Part, voice.Instrument))))
        {
            // The squares of both gains add up to 2 wherever the part stands: pan 0 gives 1 and 1,
            // pan 100 gives 0 and about 1.41.
            double angle = (part.Pan + 100) / 200 * Math.PI / 2, left = Math.Cos(angle) * Math.Sqrt(2), right = Math.Sin(angle) * Math.Sqrt(2);
            mix.Add(sound, 0, left, right, loop: false);
            room.Add(sound, 0, left * part.Room / 100, right * part.Room / 100, loop: false);
        }
        Reverb.Apply(room, score.Loop);
        mix.Add(room, 0, 1, 1, loop: false);
        return Mastering.Finish(mix, score.Loudness, score.Loop);
    }

    private Stereo NewSound() => Stereo.Seconds(score.Loop ? score.Length : score.Length + Tail);

    /// <summary>Notes that differ in their time alone sound the same, and are made once.</summary>
    private Stereo Play(Part part, IInstrument instrument)
    {
        Stereo sound = NewSound();
        // The seeds come from the score alone, so playing it again gives the same sound.
        var hand = new Dice((uint)part.Name.Length);
        foreach (IGrouping<Note, Note> alike in part.Notes.GroupBy(note => note with { Start = 0, Length = Math.Round(note.Length, 3) }))
        {
            Stereo played = instrument.Play(alike.Key, new Dice((uint)((alike.Key.Pitch * 1000) + (alike.Key.Length * 100))));
            foreach (Note note in alike)
                sound.Add(played, (int)(Math.Max(0, note.Start + (Unhurried * hand.Next())) * Stereo.Rate), 1, 1, score.Loop);
        }
        Colour(sound, part);
        // Comes after the colouring, because filters and drive change the loudness. A Level of -6
        // gives -29 LUFS.
        Loudness.Set(sound, PartLoudness + part.Level);
        return sound;
    }

    private IInstrument Find(string name) =>
        Orchestra.ByName.TryGetValue(name, out IInstrument? instrument) ? instrument
        : open != null ? new Recording(open(name))
        : throw new FileNotFoundException("The recording is not at hand", name);

    private void Colour(Stereo sound, Part part)
    {
        double drive = Math.Pow(10, part.Drive / 20);
        foreach (float[] channel in sound.Channels)
        {
            // Low notes are cut before the drive, so that they do not push it; the low pass comes
            // after it and can soften the overtones that tanh adds.
            if (part.Above > 0) Filter.HighPass(part.Above).Apply(channel, score.Loop);
            if (part.Drive > 0)
                for (int i = 0; i < channel.Length; i++)
                    channel[i] = (float)Math.Tanh(channel[i] * drive);
            if (part.Below > 0) Filter.LowPass(part.Below).Apply(channel, score.Loop);
        }
    }
}
