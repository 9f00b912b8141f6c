/*
 * Pins down the rules by which the facade delivers notifications and keeps mediators, proxies and
 * commands. Delivery happens inside SendNotification, so the tests can look at the result on the
 * next line without running a frame. The small classes at the end count calls or note their
 * removal. Taken names are treated differently: a second mediator is refused, while a second proxy
 * or command replaces the first.
 */
namespace Storylamp.Game.Tests.Core;

public sealed class FacadeTests : IDisposable
{
    private readonly TestGame _game = new();

    private Facade Facade => _game.Facade;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_listener_that_joins_during_a_delivery_hears_only_the_next_one()
    {
        using var first = new NotificationObserver(Facade, "Ping");
        // The new listener is added while Ping is being delivered, so this delivery must work on
        // the listeners that were there when it began.
        first.onNotificationReceived += _ => _game.Listen("Ping");

        Facade.SendNotification("Ping");
        Assert.Empty(_game.Heard);
        Facade.SendNotification("Ping");
        Assert.Equal(["Ping"], _game.Heard);
    }

    [Fact]
    public void A_notification_sent_by_a_handler_is_delivered_before_the_first_goes_on()
    {
        using var first = new NotificationObserver(Facade, "Outer");
        first.onNotificationReceived += _ => Facade.SendNotification("Inner");
        // Listening starts after the observer above has joined, so the observer is served first
        // and Inner is complete before Outer gets here.
        _game.Listen("Outer", "Inner");

        Facade.SendNotification("Outer");
        Assert.Equal(["Inner", "Outer"], _game.Heard);
    }

    [Fact]
    public void A_second_mediator_under_a_taken_name_is_refused()
    {
        var first = new Listener(Facade, "A");
        Facade.RegisterMediator(first);
        Facade.RegisterMediator(new Listener(Facade, "A"));

        Facade.SendNotification("A");
        Assert.Same(first, Facade.GetMediator(nameof(Listener)));
        // The refused mediator must not disturb the first one, which still hears the notification
        // once.
        Assert.Equal(1, first.Received);
        Assert.Equal(["Error [Ovrix] View already contains mediator: Listener"], _game.Log);
    }

    [Fact]
    public void A_removed_mediator_leaves_the_names_that_it_lists_at_that_moment()
    {
        var listener = new Listener(Facade, "A", "B");
        Facade.RegisterMediator(listener);
        // The list shrinks after registration, and removal asks for it again. Only A is given up,
        // so B still arrives and makes the count 1. A mediator should therefore list the same
        // names on removal as on registration.
        listener.Interests = ["A"];
        Facade.RemoveMediator(nameof(Listener));

        Facade.SendNotification("A");
        Facade.SendNotification("B");
        Assert.Equal(1, listener.Received);
    }

    [Fact]
    public void A_second_proxy_replaces_the_first_without_a_word_to_it()
    {
        var first = new Holder(Facade);
        var second = new Holder(Facade);
        Facade.RegisterProxy(first);
        Facade.RegisterProxy(second);

        Assert.Same(second, Facade.GetProxy(nameof(Holder)));
        // OnRemove is not called on a proxy that is replaced, so it cannot rely on that call to
        // clean up.
        Assert.False(first.WasRemoved);
    }

    [Fact]
    public void A_second_command_replaces_the_first_and_runs_once()
    {
        var first = new Counter(Facade);
        var second = new Counter(Facade);
        Facade.RegisterCommand(first);
        Facade.RegisterCommand(second);

        Facade.SendNotification("Count");
        Assert.Equal((0, 1), (first.Runs, second.Runs));
        // Removal goes by the notification name and not by the object: passing the replaced
        // command takes away the second one, whose count then stays at 1.
        Facade.RemoveCommand(first);
        Facade.SendNotification("Count");
        Assert.Equal(1, second.Runs);
    }

    [Fact]
    public void Waiting_for_a_notification_ends_with_the_next_one_for_everybody_who_waits()
    {
        var waits = new[] { Facade.WaitForNotification("Done"), Facade.WaitForNotification("Done") };
        Facade.SendNotification("Done", 7);
        // Result would block on an unfinished task, so SendNotification must already have
        // completed both.
        Assert.All(waits, wait => Assert.Equal(7, wait.Result.body));
    }

    [Fact]
    public void Destroying_a_registry_removes_exactly_what_came_through_it()
    {
        var proxies = new Proxies(Facade);
        var mine = new Holder(Facade);
        proxies.AddAndRegister(mine);
        // This proxy goes straight to the facade, past the registry, and so has to survive when
        // the registry is cleared.
        Facade.RegisterProxy(new CurrentGameStateProxy(Facade));

        proxies.UnregisterAllAndClear();
        Assert.True(mine.WasRemoved);
        Assert.Equal("Loading", Facade.GetCurrentGameStateProxy().state);
    }

    private sealed class Listener(IFacade facade, params string[] interests) : Mediator(nameof(Listener), facade)
    {
        /// <summary>
        /// It can be set so that a test can change the list between registration and removal.
        /// </summary>
        public string[] Interests { get; set; } = interests;

        public int Received { get; private set; }

        public override IReadOnlyList<string> ListNotificationInterests() => Interests;

        public override void HandleNotification(INotification notification) => Received++;
    }

    private sealed class Holder(IFacade facade) : Proxy(nameof(Holder), facade)
    {
        public bool WasRemoved { get; private set; }

        public override void OnRemove() => WasRemoved = true;
    }

    private sealed class Counter(IFacade facade) : SimpleCommand(facade)
    {
        public int Runs { get; private set; }

        public override string executeOnNotification => "Count";

        public override void Execute(INotification notification) => Runs++;
    }
}
