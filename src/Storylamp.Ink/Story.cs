using System.Text;
using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;
using Storylamp.Ink.Saving;

namespace Storylamp.Ink;

/// <summary>
/// Plays a compiled ink story: <see cref="Continue"/> gives line after line while <see cref="CanContinue"/>,
/// then <see cref="CurrentChoices"/> has the choices, or none at the end.
/// </summary>
/// <remarks>
/// Whatever is wrong with a story or a request is a <see cref="StoryException"/>. After one from <see cref="Continue"/>
/// the story stands still until a state is loaded or another part is chosen.
/// </remarks>
public sealed class Story
{
    private readonly CompiledStory _story;
    private readonly ExternalFunctions _externals = new();
    private readonly Action _continue;
    private Session _session;
    private Choice[]? _choices;

    private Story(CompiledStory story)
    {
        _story = story;
        _session = Session.Start(story, _externals);
        _continue = () => _session.Continue();
        Variables = new StoryVariables(story, () => _session);
    }

    /// <summary>Reads a story from the published JSON format.</summary>
    public static Story Load(string json) => new(StoryReader.Read(Encoding.UTF8.GetBytes(json)));

    /// <inheritdoc cref="Load(string)"/>
    public static Story Load(ReadOnlySpan<byte> json) => new(StoryReader.Read(json.ToArray()));

    public StoryVariables Variables { get; }

    /// <summary>Whether the story has another line before it needs a choice or ends.</summary>
    public bool CanContinue => State.Flow.Position != Flow.Nowhere;

    /// <summary>
    /// Whether the story came to an end that its author wrote. One that neither goes on nor has ended has run out of
    /// content, such as a question whose answers were all given before.
    /// </summary>
    public bool HasEnded => State.Flow is { Position: Flow.Nowhere, Previous: Flow.Nowhere };

    /// <summary>The last line, with its line break. It is there again after a state was loaded.</summary>
    public string CurrentText => State.Line.Text;

    public IReadOnlyList<string> CurrentTags => State.Line.Tags;

    /// <summary>The choices that the story waits for; none while it can continue.</summary>
    public IReadOnlyList<Choice> CurrentChoices => _choices ??= CanContinue ? [] : ListChoices();

    /// <summary>The number of choices taken so far.</summary>
    public int Turn => State.Flow.Turn;

    /// <summary>Decides about all chances to come. A new story has one at random.</summary>
    public int Seed
    {
        get => State.Flow.Seed;
        set => (State.Flow.Seed, State.Flow.LastRandom) = (value, 0);
    }

    private StoryState State => _session.State;

    /// <summary>Plays one line and gives it, with its line break.</summary>
    public string Continue()
    {
        Step(_continue);
        return CurrentText;
    }

    /// <summary>Plays all lines up to the next choice and gives them together.</summary>
    public string ContinueMaximally()
    {
        var text = new StringBuilder();
        while (CanContinue)
            text.Append(Continue());
        return text.ToString();
    }

    /// <param name="index">The <see cref="Choice.Index"/> of one of the <see cref="CurrentChoices"/>.</param>
    public void ChooseChoiceIndex(int index)
    {
        if (index < 0 || index >= CurrentChoices.Count)
            throw new StoryException($"There is no choice {index} among {CurrentChoices.Count}");
        var choice = CurrentChoices[index];
        Step(() => _session.Choose(choice));
    }

    /// <summary>Leaves everything that the story was in and goes on at a knot or stitch, such as "knot.stitch".</summary>
    public void ChoosePathString(string path, params InkValue[] arguments) => Step(() => _session.GoTo(path, arguments));

    /// <summary>Whether the story has a function, or another knot, of that name.</summary>
    public bool HasFunction(string name) => _story.Root.Named.ContainsKey(name);

    /// <summary>Calls a function of the story. The story itself stays where it is.</summary>
    /// <returns>What the function returned; of kind None if it returned nothing.</returns>
    public InkValue EvaluateFunction(string name, params InkValue[] arguments) => EvaluateFunction(name, out _, arguments);

    /// <param name="text">What the function printed.</param>
    /// <inheritdoc cref="EvaluateFunction(string, InkValue[])"/>
    public InkValue EvaluateFunction(string name, out string text, params InkValue[] arguments)
    {
        if (!_story.Root.Named.TryGetValue(name, out var function))
            throw new StoryException($"The story has no function {name}");
        var result = default(InkValue);
        var printed = "";
        Step(() => result = _session.Evaluate(function, arguments, out printed));
        text = printed;
        return result;
    }

    /// <summary>Offers a function to the story, in place of the one that it may declare for want of it.</summary>
    /// <param name="isSafeAhead">
    /// Whether the story may call it before the player has seen the line before the call, and more than once:
    /// true for what only answers, false for what does something.
    /// </param>
    public void BindExternalFunction(string name, Func<InkValue[], InkValue> function, bool isSafeAhead = false) =>
        _externals.Bind(name, function, isSafeAhead);

    /// <summary>Begins the story anew.</summary>
    public void ResetState()
    {
        _session.CheckIsIdle();
        Variables.BeginStep();
        Replace(Session.Start(_story, _externals));
        Variables.EndStep();
    }

    /// <summary>Everything that this playing of the story has come to, as JSON.</summary>
    public string SaveState()
    {
        _session.CheckIsIdle();
        return StateWriter.Write(_story, State);
    }

    /// <summary>How many choices were taken up to a saved state; 0 for a text that is none.</summary>
    public static int CountAnswers(string savedState) => StateReader.ReadTurn(savedState);

    /// <summary>The last line in a saved state, with its line break; empty for a text that is none.</summary>
    public static string GetText(string savedState) => StateReader.ReadText(savedState);

    /// <summary>Goes on from a saved state, without telling observers of variables. One that is damaged or of another story is refused and changes nothing.</summary>
    public void LoadState(string json) => Replace(new Session(_story, StateReader.Read(_story, json), _externals));

    private void Replace(Session session)
    {
        _session.CheckIsIdle();
        _session = session;
        _choices = null;
    }

    private void Step(Action step)
    {
        _session.CheckIsIdle();
        Variables.BeginStep();
        try
        {
            _session.Play(step);
        }
        finally
        {
            _choices = null;
            Variables.EndStep();
        }
    }

    private Choice[] ListChoices()
    {
        var shown = State.Choices.Where(choice => !choice.IsInvisible).ToArray();
        for (var i = 0; i < shown.Length; i++)
            shown[i].Index = i;
        return shown;
    }
}
