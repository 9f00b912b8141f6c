using Storylamp.Backend.Api;

namespace Storylamp.Backend.Tests;

public sealed class AnswerMemoryTests
{
    private readonly AnswerMemory _memory = new();
    private int _work;

    [Fact]
    public void A_form_that_comes_again_gets_the_first_answer_and_the_work_is_done_once()
    {
        Assert.Equal(1, Ask("pay", "a"));
        Assert.Equal(1, Ask("pay", "a"));
        Assert.Equal([2, 3, 4, 5], new[] { Ask("pay", "b"), Ask("sync", "a"), Ask("pay", null), Ask("pay", null) });
    }

    [Fact]
    public async Task One_that_comes_while_the_first_is_at_work_waits_for_it()
    {
        var answers = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => Task.Run(() => Ask("pay", "a"))));
        Assert.All(answers, answer => Assert.Equal(1, answer));
    }

    [Fact]
    public void Work_that_broke_is_done_anew()
    {
        Assert.Throws<IOException>(() => _memory.GetOrMake("pay", "a", () => throw new IOException()));
        Assert.Equal(1, Ask("pay", "a"));
    }

    private int Ask(string path, string? id) => _memory.GetOrMake(path, id, () => (Interlocked.Increment(ref _work), [])).Status;
}
