/*
 * Checks that AnswerMemory does the work for a form once, shares the answer, and forgets it with
 * age or size. Ask's work raises the shared counter _work and returns the new number as the
 * status, so a status tells which run of the work made the answer. xUnit builds the class anew for
 * each test, so clock, memory and counter start fresh.
 */
using Microsoft.Extensions.Time.Testing;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Tests;

public sealed class AnswerMemoryTests
{
    private readonly FakeTimeProvider _clock = new();
    private readonly AnswerMemory _memory;
    private int _work;

    public AnswerMemoryTests() => _memory = new AnswerMemory(_clock);

    [Fact]
    public async Task A_form_that_comes_again_gets_the_first_answer_and_the_work_is_done_once()
    {
        int[] answers = [await Ask("a"), await Ask("a"), await Ask("b"), await Ask("a")];
        Assert.Equal([1, 1, 2, 1], answers);
    }

    [Fact]
    public async Task An_answer_is_forgotten_when_no_game_asks_for_it_any_more()
    {
        await Ask("a");
        _clock.Advance(TimeSpan.FromMinutes(11));
        Assert.Equal(2, await Ask("a"));
    }

    [Fact]
    public async Task Large_answers_do_not_fill_the_memory()
    {
        for (var form = 0; form < 100; form++)
            await Ask($"{form}", size: 1_000_000);
        // The newest form is still held and keeps status 100, while the first had to make room and
        // is made again as run 101.
        Assert.Equal(100, await Ask("99"));
        Assert.Equal(101, await Ask("0"));
    }

    [Fact]
    public async Task One_that_comes_while_the_first_is_at_work_waits_for_it()
    {
        var answers = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => Task.Run(() => Ask("a"))));
        Assert.All(answers, answer => Assert.Equal(1, answer));
    }

    [Fact]
    public async Task Work_that_broke_is_done_anew()
    {
        await Assert.ThrowsAsync<IOException>(() => _memory.GetOrMake("a", () => throw new IOException()));
        Assert.Equal(1, await Ask("a"));
    }

    private async Task<int> Ask(string form, int size = 0) =>
        (await _memory.GetOrMake(form, async () =>
        {
            // Yielding lets other callers arrive while the work is unfinished.
            await Task.Yield();
            return new Answer(Interlocked.Increment(ref _work), new byte[size]);
        })).Status;
}
