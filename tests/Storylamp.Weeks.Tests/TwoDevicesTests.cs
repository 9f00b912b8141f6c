/*
 * Plays random lives on two devices against one test server and watches how many questions they
 * come to. Each test gives Live a loop, and Live calls it with both devices, the list of deeds
 * they share and an act that lets one device do something and then moves all clocks on. One Random
 * made from the seed picks the device and is handed to both of them, so one more call to it
 * changes the rest of a life.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Content;
using Storylamp.Play.Tests;

namespace Storylamp.Game.Tests.Playing;

public sealed class TwoDevicesTests
{
    /// <summary>A few of them, or as many as the environment asks for: STORYLAMP_SEEDS=1-60.</summary>
    public static TheoryData<int> Lives() => [.. Seeds.Choose("4-9")];

    [AvaloniaTheory]
    [MemberData(nameof(Lives))]
    public void Nothing_is_lost_between_two_devices_that_the_player_did_not_give_up(int seed) => Live(seed, (phone, tablet, deeds, act) =>
    {
        // Goes on for at least 80 deeds, and then until there has been a question: 90 deeds with
        // one are enough, 90 without are not. A life with 500 deeds and no question fails, as it
        // never tried what is tested here.
        while (deeds.Count < 80 || phone.Questions + tablet.Questions == 0)
        {
            Assert.True(deeds.Count < 500, "The devices never meet.");
            act(false);
        }
    });

    [AvaloniaTheory]
    [MemberData(nameof(Lives))]
    public void Gifts_and_different_books_are_never_a_question(int seed) => Live(seed, (phone, tablet, deeds, act) =>
    {
        phone.SignIn();
        tablet.SignIn();
        // Counted after both have signed in, so that questions from before are not held against
        // the quiet acts.
        var questions = phone.Questions + tablet.Questions;
        while (deeds.Count < 60)
        {
            act(true);
            Assert.Equal(questions, phone.Questions + tablet.Questions);
            Assert.Empty(phone.Unexplained.Concat(tablet.Unexplained));
        }
    });

    private static void Live(int seed, Action<PairedDevice, PairedDevice, List<string>, Action<bool>> live)
    {
        using var server = new TestGame();
        server.PublishBasics();
        server.Publish("all_presented_books", "books", new AllPresentedBooksManifest
        {
            books = [WholeGame.PresentedBook, .. Belongings.SoldBooks, .. Belongings.OwnBooks],
        });
        server.ConnectServer();
        var (random, deeds) = (new Random(seed), new List<string>());
        using var phone = new PairedDevice("phone", server, random, deeds);
        using var tablet = new PairedDevice("tablet", server, random, deeds) { Other = phone };
        phone.Other = tablet;
        try
        {
            live(phone, tablet, deeds, isQuiet =>
            {
                var (held, other) = random.Next(2) == 0 ? (phone, tablet) : (tablet, phone);
                held.Act(isQuiet);
                // The later clock counts for both: with one at 12:00:07 and the other at 12:00:00,
                // both rest until 12:00:17, and the server's clock is moved on to the same time.
                var now = (held.Now > other.Now ? held.Now : other.Now).AddSeconds(10);
                held.RestUntil(now);
                other.RestUntil(now);
                server.Clock.Advance(now - server.Clock.GetUtcNow());
            });
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"Seed {seed}: {exception.Message}\n{string.Join('\n', deeds)}", exception);
        }
    }
}
