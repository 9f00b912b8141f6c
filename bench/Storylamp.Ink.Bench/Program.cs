/*
 * Runs benchmarks, or writes the chapter's JSON to a given path.
 */
using BenchmarkDotNet.Running;
using Storylamp.Ink.Bench;

if (args is ["story", var path])
    File.WriteAllText(path, LongChapter.Json);
else
    BenchmarkSwitcher.FromAssembly(typeof(StoryBenchmarks).Assembly).Run(args);
