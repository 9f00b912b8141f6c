using Storylamp.Game.Books;
using Source = Storylamp.Game.Lobby.LobbySourceProxy.Source;

namespace Storylamp.Game.Lobby;

/// <summary>
/// Where features join what happens after the lobby is shown. Each has its own place in the order, whenever it joins:
/// <c>facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.LuckyOffer, _ =&gt; ShowOffer());</c>
/// </summary>
public sealed class AfterShowingStepsProxy : Proxy
{
    public const string Name = "AfterShowingStepsProxy";

    public AfterShowingStepsProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new SortedDictionary<AfterShowingStep, Func<Source?, Task>>();
    }

    private SortedDictionary<AfterShowingStep, Func<Source?, Task>> Steps =>
        (SortedDictionary<AfterShowingStep, Func<Source?, Task>>)data!;

    /// <param name="step">The feature's place in the order.</param>
    /// <param name="run">Told why the lobby is shown; the next step waits for its end.</param>
    public void Join(AfterShowingStep step, Func<Source?, Task> run) => Steps.Add(step, run);

    /// <summary>Runs all steps that fit the reason. One that fails is reported and does not stop those after it.</summary>
    public async Task Run(Source? source)
    {
        foreach (var (step, run) in Steps.ToList())
        {
            if (!Fits(step, source))
                continue;
            try
            {
                await run(source);
            }
            catch (Exception exception)
            {
                facade.host.ReportFailure(exception);
            }
        }
    }

    private static bool Fits(AfterShowingStep step, Source? source) => step switch
    {
        AfterShowingStep.LuckyOffer => source is Source.SoftStart or Source.Startup,
        AfterShowingStep.WelcomeBackGift => source != Source.Book,
        _ => true,
    };
}
