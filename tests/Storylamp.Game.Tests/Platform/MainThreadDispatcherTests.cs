/*
 * Checks that actions given to the dispatcher wait for the next frame, keep their order and do not
 * stop each other when one fails. The test steps the game loop by hand and compares what has run.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Platform;

public class MainThreadDispatcherTests
{
    [Fact]
    public void Actions_run_in_the_next_frame_in_their_order_and_one_that_fails_stops_none()
    {
        using var game = new TestGame();
        var done = new List<string>();
        var failures = new List<Exception>();
        var dispatcher = new QeltDoOnMainThread(game.Host.Loop, failures.Add);
        dispatcher.Execute(() =>
        {
            done.Add("first");
            // An action added while others run waits one frame more, so "later" comes after
            // "last".
            dispatcher.Execute(() => done.Add("later"));
        });
        dispatcher.Execute(() => throw new InvalidOperationException());
        dispatcher.Execute(() => done.Add("last"));
        Assert.Empty(done);
        game.Step();
        Assert.Equal(["first", "last"], done);
        game.Step();
        Assert.Equal(["first", "last", "later"], done);
        Assert.Single(failures);
    }
}
