/*
 * Splits the ordered start steps into two runs around Publisher, which itself belongs to the
 * first.
 */
namespace Storylamp.Game.Platform;

/// <summary>Where features join the start of the services.</summary>
public sealed class ServicesStepsProxy(IFacade facade) : OrderedSteps<ServicesStep, bool>(Name, facade)
{
    public const string Name = "ServicesStepsProxy";

    public Task RunBeforePublisher() => Run(false);

    public Task RunAfterPublisher() => Run(true);

    /// <summary>
    /// For Ads the comparison is true, so it fits only Run(true).
    /// </summary>
    protected override bool Fits(ServicesStep step, bool isPublisherReady) => step > ServicesStep.Publisher == isPublisherReady;
}
