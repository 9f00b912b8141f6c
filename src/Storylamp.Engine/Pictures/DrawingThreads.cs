using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Storylamp.Engine.Pictures;

/// <summary>
/// Helps whoever draws with threads that do nothing else. Those of the pool are late while it unpacks pictures, and a frame
/// would wait for them.
/// </summary>
internal static class DrawingThreads
{
    /// <summary>More threads would gain little, and take from what else the machine does.</summary>
    private static readonly int Helpers = Math.Min(Environment.ProcessorCount, 4) - 1;

    private static readonly BlockingCollection<Job> Jobs = [];

    static DrawingThreads()
    {
        for (var i = 0; i < Helpers; i++)
            new Thread(Help) { IsBackground = true, Name = "Drawing" }.Start();
    }

    /// <summary>Draws all parts, from the first on. It waits for nobody who has not begun.</summary>
    public static void Share(int parts, Action<int> draw)
    {
        var job = new Job(parts, draw);
        for (var i = 0; i < Math.Min(Helpers, parts - 1); i++)
            Jobs.Add(job);
        job.Work();
        job.Wait();
    }

    private static void Help()
    {
        foreach (var job in Jobs.GetConsumingEnumerable())
            job.Work();
    }

    private sealed class Job(int parts, Action<int> draw)
    {
        private readonly CountdownEvent _left = new(parts);
        private int _begun;
        private ExceptionDispatchInfo? _failure;

        public void Work()
        {
            for (int part; (part = Interlocked.Increment(ref _begun) - 1) < parts;)
            {
                try
                {
                    draw(part);
                }
                catch (Exception exception)
                {
                    _failure = ExceptionDispatchInfo.Capture(exception);
                }
                _left.Signal();
            }
        }

        public void Wait()
        {
            _left.Wait();
            _failure?.Throw();
        }
    }
}
