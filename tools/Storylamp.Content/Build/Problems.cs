namespace Storylamp.Content.Build;

/// <summary>Collects what is wrong, so that one build tells everything at once. May be used from any thread.</summary>
public sealed class Problems
{
    private readonly SortedSet<ContentProblem> _errors = new(ByPlace.Instance);
    private readonly SortedSet<ContentProblem> _unfinished = new(ByPlace.Instance);

    public IReadOnlyCollection<ContentProblem> Errors => _errors;

    /// <summary>What is still missing, in a build that allows for it.</summary>
    public IReadOnlyCollection<ContentProblem> Unfinished => _unfinished;

    public void Add(string file, int line, string message) => Add(_errors, new ContentProblem(file, line, message));

    /// <summary>Reports a problem at the first line of the file that holds the text.</summary>
    public void AddAt(string file, string text, string message) => Add(file, ContentException.LineOf(file, text), message);

    public void AddUnfinished(string file, string message) => Add(_unfinished, new ContentProblem(file, 0, message));

    /// <summary>Does a piece of work, and notes the problem that ended it.</summary>
    public void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (ContentException exception)
        {
            Add(exception.File, exception.Line, exception.Message);
        }
        catch (FileNotFoundException exception)
        {
            Add(exception.FileName ?? "", 0, "the file is missing");
        }
    }

    private static void Add(SortedSet<ContentProblem> problems, ContentProblem problem)
    {
        lock (problems)
            problems.Add(problem);
    }

    private sealed class ByPlace : IComparer<ContentProblem>
    {
        public static readonly ByPlace Instance = new();

        public int Compare(ContentProblem a, ContentProblem b)
        {
            var file = string.CompareOrdinal(a.File, b.File);
            return file != 0 ? file : (a.Line, string.CompareOrdinal(a.Message, b.Message)).CompareTo((b.Line, 0));
        }
    }
}
