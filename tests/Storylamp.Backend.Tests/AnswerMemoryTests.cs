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
    public void A_form_that_comes_again_gets_the_first_answer_and_the_work_is_done_once()
    {
        Assert.Equal([1, 1, 2, 1], new[] { Ask("a"), Ask("a"), Ask("b"), Ask("a") });
    }

    [Fact]
    public void An_answer_is_forgotten_when_no_game_asks_for_it_any_more()
    {
        Ask("a");
        _clock.Advance(TimeSpan.FromMinutes(11));
        Assert.Equal(2, Ask("a"));
    }

    [Fact]
    public async Task One_that_comes_while_the_first_is_at_work_waits_for_it()
    {
        var answers = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => Task.Run(() => Ask("a"))));
        Assert.All(answers, answer => Assert.Equal(1, answer));
    }

    [Fact]
    public void Work_that_broke_is_done_anew()
    {
        Assert.Throws<IOException>(() => _memory.GetOrMake("a", () => throw new IOException()));
        Assert.Equal(1, Ask("a"));
    }

    private int Ask(string form) => _memory.GetOrMake(form, () => (Interlocked.Increment(ref _work), [])).Status;
}
