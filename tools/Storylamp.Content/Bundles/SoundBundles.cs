/*
 * Plans the bundles of sound, each rendered from scores. Plan yields one bundle with all sounds of
 * the interface, two for the music of events, and then the music and calls of each chapter. Scores
 * are rendered by Render inside the jobs, through the work cache, so planning itself makes no
 * sound.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Sound;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Bundles;

/// <summary>The stories' music and calls, and the sounds of the interface.</summary>
public static class SoundBundles
{
    // To be raised when scores are turned into sound in another way.
    private const string Recipe = "score 2";

    public static IEnumerable<BundleJob> Plan(Catalogue catalogue, WorkCache cache)
    {
        var sounds = Path.Combine(catalogue.Folder, "sounds");
        // Sorted by ordinal, so the order in the bundle depends neither on the file system nor on
        // the language of the machine.
        yield return new BundleJob("sounds", sounds, () => Directory.GetFiles(sounds, "*.score")
            .Order(StringComparer.Ordinal)
            .Select(score => Render(score, cache)));
        // The music of events belongs to no book.
        foreach (var (bundle, track) in new[] { ("music/first_evening", "first_evening"), ("quiz/hlw1/music", "pumpkin_waltz") })
        {
            var score = Path.Combine(catalogue.Folder, "music", track + ".score");
            yield return new BundleJob(bundle, score, () => [Render(score, cache)]);
        }
        foreach (var (book, chapter) in catalogue.Books.SelectMany(book => book.Chapters.Select(chapter => (book, chapter))))
        {
            foreach (var track in chapter.Source.musicTracks)
                yield return Job($"{chapter.Book.bookId}/music/{track}", "music", track, chapter);
            foreach (var call in chapter.Source.audioCalls)
            {
                // Each language gets its own bundle, such as chapter3/en/ and the call's name
                // under the book's root, but all are rendered from the same score.
                foreach (var language in call.languages)
                {
                    var bundle = $"{book.BundleRoot}/chapter{chapter.Number}/{language}/{call.bundle}";
                    yield return Job(bundle, "calls", call.bundle, chapter);
                }
            }
        }

        // A missing score is reported only when the job runs, and then at the chapter that names
        // the sound.
        BundleJob Job(string bundle, string folder, string sound, Chapter user)
        {
            var score = Path.Combine(catalogue.Folder, folder, sound + ".score");
            return new BundleJob(bundle, score, () => File.Exists(score)
                ? [Render(score, cache)]
                : throw ContentException.At(user.Path, sound, $"there is no sound {folder}/{sound}.score"));
        }
    }

    private static (string, byte[]) Render(string score, WorkCache cache)
    {
        var folder = Path.GetDirectoryName(score)!;
        // A score may ask for any recording in its folder by name, so all of them count as input:
        // changing one renders every score of that folder again. Sorting keeps the input the same
        // from run to run.
        var recordings = Directory.GetFiles(folder, "*.ogg").Order(StringComparer.Ordinal);
        var sound = cache.Get(Recipe, recordings.Prepend(score).Select(File.ReadAllBytes), () =>
        {
            try
            {
                return SoundBuild.RenderScore(File.ReadAllText(score), name => File.ReadAllBytes(Path.Combine(folder, name)));
            }
            catch (ScoreException exception)
            {
                // Adds the path of the score, which the renderer does not get, and keeps the line.
                throw new ContentException(score, exception.Line, exception.Message);
            }
        });
        return (Path.GetFileNameWithoutExtension(score) + SoundBuild.Ending, sound);
    }
}
