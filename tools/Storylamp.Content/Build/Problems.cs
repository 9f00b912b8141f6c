namespace Storylamp.Content.Build;

/// <summary>Collects what is wrong, so that one build tells everything at once. May be used from any thread.</summary>
public sealed class Problems(bool isRelease = false)
{
    private readonly SortedSet<ContentProblem> _errors = new(ByPlace.Instance);
    private readonly SortedSet<ContentProblem> _warnings = new(ByPlace.Instance);

    public IReadOnlyCollection<ContentProblem> Errors => _errors;

    /// <summary>What its author may want to know, and need not mend at once.</summary>
    public IReadOnlyCollection<ContentProblem> Warnings => _warnings;

    public void Add(string file, int line, string message) => Add(_errors, new ContentProblem(file, line, message));

    /// <summary>Reports a problem at the first line of the file that holds the text.</summary>
    public void AddAt(string file, string text, string message) => Add(file, ContentException.LineOf(file, text), message);

    public void Warn(string file, int line, string message) => Add(_warnings, new ContentProblem(file, line, message));

    /// <summary>Reports what a draft may lack, and a release may not.</summary>
    public void MissForRelease(string file, int line, string message) =>
        Add(isRelease ? _errors : _warnings, new ContentProblem(file, line, message));

    /// <summary>Does a piece of work, and notes the problem that ended it.</summary>
    /// <param name="file">What the work is about.</param>
    public void Guard(string file, Action work)
    {
        try
        {
            ContentException.Naming(file, () =>
            {
                work();
                return true;
            });
        }
        catch (AggregateException exception)
        {
            foreach (var one in exception.Flatten().InnerExceptions)
                Guard(file, () => throw one);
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
