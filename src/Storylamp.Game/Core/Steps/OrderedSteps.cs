namespace Storylamp.Game.Core;

/// <summary>
/// A moment of the game in which features have their turn, each at its own place in the order, whenever it joins:
/// <c>facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Calendar, _ =&gt; ShowPromotion());</c>
/// </summary>
/// <typeparam name="TStep">The places, in their order.</typeparam>
/// <typeparam name="TMoment">What a step is told about the moment.</typeparam>
public abstract class OrderedSteps<TStep, TMoment>(string name, IFacade facade) : Proxy(name, facade)
    where TStep : struct, Enum
{
    private readonly SortedDictionary<(TStep Step, string Name), Func<TMoment, Task>> _steps = [];

    public IEnumerable<TStep> Joined => _steps.Keys.Select(key => key.Step).Distinct();

    /// <summary>The step that has its turn now.</summary>
    protected TStep? Current { get; private set; }

    /// <summary>Usually called when the feature's proxy or mediator is registered.</summary>
    /// <param name="step">The feature's place in the order; who joins it again takes the place of the former.</param>
    /// <param name="run">The next step waits for its end.</param>
    /// <param name="name">Tells apart those who share a place.</param>
    public void Join(TStep step, Func<TMoment, Task> run, string name = "") => _steps[(step, name)] = run;

    public void Join(TStep step, Action<TMoment> run, string name = "") => Join(step, moment =>
    {
        run(moment);
        return Task.CompletedTask;
    }, name);

    /// <summary>Runs all steps that fit the moment. One that fails is reported and does not stop those after it.</summary>
    public virtual Task Run(TMoment moment) => Run(moment, isOver: () => false);

    /// <param name="moment">What the steps are told.</param>
    /// <param name="isOver">Whether the moment has passed, so that no other step begins.</param>
    protected async Task Run(TMoment moment, Func<bool> isOver)
    {
        foreach (var ((step, _), run) in _steps.ToList())
        {
            if (isOver())
                return;
            if (!Fits(step, moment))
                continue;
            Current = step;
            await facade.host.Try(() => run(moment));
        }
        Current = null;
    }

    protected virtual bool Fits(TStep step, TMoment moment) => true;
}
