/*
 * Loads the generated chapter, plays 2,000 lines as preparation and saves that state; the
 * benchmarks then time loading, playing, saving and resuming. All but Load share one story.
 */
using System.Text;
using BenchmarkDotNet.Attributes;

namespace Storylamp.Ink.Bench;

/// <summary>How fast a long chapter is loaded, played, saved and resumed.</summary>
[MemoryDiagnoser]
public class StoryBenchmarks
{
    private const int Lines = 1000;

    private readonly byte[] _json = Encoding.UTF8.GetBytes(LongChapter.Json);
    private Story _story = null!;
    private string _state = "";

    [GlobalSetup]
    public void Begin()
    {
        _story = Story.Load(_json);
        Play();
        Play();
        _state = _story.SaveState();
    }

    [Benchmark]
    public Story Load() => Story.Load(_json);

    [Benchmark(OperationsPerInvoke = Lines)]
    public void Play()
    {
        // Goes on where the last call stopped. The time is given per line, not per call.
        for (var line = 0; line < Lines; line++)
        {
            // Even lines take the first choice, odd ones the second.
            if (!_story.CanContinue)
                _story.ChooseChoiceIndex(line % 2);
            _story.Continue();
        }
    }

    [Benchmark]
    public string Save() => _story.SaveState();

    [Benchmark]
    public void Resume() => _story.LoadState(_state);
}
