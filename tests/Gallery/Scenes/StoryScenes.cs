/*
 * Plays short pieces of story: people who talk, come and go, choices, and timers.
 * PreparedStage.Open sets a background and the people in it, and hands back the story that Say and
 * SetPendingChoices work on. Say takes a speaker, a line and, if wanted, tags for feelings and
 * movements. The waits between lines run on the host's loop and leave each line standing before
 * the next takes its place. The written call and the two timers need no stage and go straight onto
 * the canvas.
 */
using Avalonia;
using Avalonia.Layout;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Gallery.Scenes;

public static class StoryScenes
{
    public static async Task WrittenCall(IFacade facade)
    {
        var call = new ProgramCallConverse { callerName = "Elias", Margin = new Thickness(80), VerticalAlignment = VerticalAlignment.Center };
        facade.host.Canvas.uiRoot.Children.Add(call);
        // The call gets a frame in the tree before its first message arrives.
        await facade.host.Loop.NextFrame();
        call.ShowMessage(CharacterType.Npc, "The lamp is burning. You can see it from the boat.");
        // Keeps the two messages apart, so that the second is seen to join the first.
        await facade.host.Loop.Seconds(1);
        call.ShowMessage(CharacterType.Player, "I know. I'm standing beside it.");
    }

    public static async Task OtherSpeaks(IFacade facade)
    {
        // The names after the background are the people on the stage. The player can speak without
        // being named there, as the next scene shows.
        var story = await PreparedStage.Open(facade, "ferry_deck", "Elias");
        story.Say("Elias", "Nobody comes over in November.");
    }

    public static async Task HeroineSpeaks(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "harbor_night");
        // The line carries markup of its own, the bold steps, and the feeling comes separately as
        // a tag.
        story.Say("Player", "I've come to sell a lighthouse. Know anyone who needs one? It has <b>112 steps</b> and a view.", "fe_happy");
    }

    public static async Task SadWords(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "lighthouse_hill", "Tilda");
        story.Say("Tilda", "She did that. Sat. Most people can't.", "fe_sad");
    }

    /// <summary>Three people, of whom one speaks and the others listen.</summary>
    public static async Task Conversation(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "harbor_night", "Elias", "Mira");
        foreach (var (speaker, feeling, line) in new[]
        {
            ("Player", "neutral", "Who has a key?"), ("Elias", "happy", "You do."), ("Mira", "surprised", "She does?"), ("Narrator", "neutral", "She does."),
            ("Elias", "neutral", "Ask her."), ("Player", "happy", "Ask me what?"),
        })
        {
            // The tag is put together from the list: "surprised" becomes "fe_surprised". The
            // narrator gets one as well, because the loop makes no exception.
            story.Say(speaker, line, "fe_" + feeling);
            // The wait follows the last line too, so six lines take twelve seconds in all.
            await facade.host.Loop.Seconds(2);
        }
    }

    /// <summary>Two who talk in a full picture, and the camera that cuts to their faces.</summary>
    public static async Task TalkInAPicture(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "moment_piano", "Elias");
        foreach (var (speaker, feeling, line) in new[]
        {
            ("Elias", "neutral", "You're leaning on my piano."), ("Player", "surprised", "Sorry. It's yours?"), ("Elias", "happy", "Till Monday. Hired, for a wedding."),
            ("Player", "neutral", "And you play?"), ("Elias", "neutral", "I carry."),
        })
        {
            // Speakers alternate from line to line, Elias first, so each line is a reason for the
            // camera to move to the other face.
            story.Say(speaker, line, "fe_" + feeling);
            await facade.host.Loop.Seconds(2);
        }
    }

    /// <summary>Two who sit between the sides of a boat.</summary>
    public static async Task Boat(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "cliff_boat", "Elias");
        // Leaves the stage without words for a moment, so that the people are in place before the
        // first line.
        await facade.host.Loop.Seconds(1.5);
        // Several tags go into one string with "#" between them: here a feeling, and the person
        // the line is spoken with, written in lower case.
        story.Say("Player", "Did you build this?", "fe_surprised # with elias");
        await facade.host.Loop.Seconds(2);
        story.Say("Elias", "Four times. Three were practice.", "fe_neutral");
    }

    /// <summary>People who come and go as they feel.</summary>
    public static async Task ComingsAndGoings(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "harbor_night", "Elias", "Mira");
        await facade.host.Loop.Seconds(1.5);
        // The tags are written out in full, because some are not feelings: "without mira" sends
        // her off while the narrator speaks. Her last line comes after that, so the list also
        // covers somebody who speaks when she has already left. Six lines of 2.5 seconds and the
        // wait before them make 16.5 seconds.
        foreach (var (speaker, line, tags) in new[]
        {
            ("Player", "Nobody here.", "fe_neutral"), ("Mira", "You owe me a bicycle!", "fe_angry"), ("Narrator", "She goes.", "without mira"),
            ("Elias", "She'll be back.", "fe_sad"), ("Narrator", "He goes, too.", "without elias"), ("Mira", "It was red.", "fe_happy"),
        })
        {
            story.Say(speaker, line, tags);
            await facade.host.Loop.Seconds(2.5);
        }
    }

    /// <summary>Somebody who plays the piano while one listens.</summary>
    public static async Task Piano(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "boathouse_wedding", "Ansel_piano");
        await facade.host.Loop.Seconds(1.5);
        // The tag names the same figure as the stage was opened with, piano and all, only in lower
        // case.
        story.Say("Player", "Play something nobody asked for.", "with ansel_piano");
        // Longer than the wait before it, to leave time for the playing before the narrator
        // remarks on it.
        await facade.host.Loop.Seconds(3);
        story.Say("Narrator", "He does.");
    }

    /// <summary>What strikes somebody, and the camera with them.</summary>
    public static async Task Turn(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "lantern_room", "Corvin");
        await facade.host.Loop.Seconds(1.5);
        story.Say("Corvin", "Ah. I hoped you'd be asleep.", "fe_surprised # instant_emotion");
        // There is no wait between the line and these two calls, so the camera moves with the
        // words and not after them.
        facade.GetStoryBackgrounds().MoveCloser();
        facade.GetStoryBackgrounds().Shake();
        // Gives the movement and the line time to be seen before the answer replaces them.
        await facade.host.Loop.Seconds(2.5);
        story.Say("Player", "You said there was only one key.", "fe_angry");
    }

    /// <summary>Somebody who feels something else with the next line: the arms change, too.</summary>
    public static Task ChangeOfHeart(IFacade facade) => Change(facade, "Player");

    public static Task ChangeOfHisHeart(IFacade facade) => Change(facade, "Corvin");

    public static async Task Fireside(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "cottage_room");
        // The fire burns for three seconds with nothing said, so that it can be looked at by
        // itself.
        await facade.host.Loop.Seconds(3);
        story.Say("Narrator", "The fire has heard worse.");
    }

    /// <summary>
    /// No line is spoken, so the scene is done as soon as the stage is open.
    /// </summary>
    public static Task Waltz(IFacade facade) => PreparedStage.Open(facade, "moment_waltz");

    public static async Task Narration(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "lantern_room");
        story.Say("Narrator", "The lamp is taller than you are: a glass beehive made of rings. There isn't a speck of dust on it. It's humming.");
    }

    public static async Task Choices(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "harbor_night", "Mira");
        story.Say("Mira", "There's the road. Forty minutes, and I'll talk the whole way, because of the dead.", "fe_happy");
        // Shows the three kinds of choice side by side: free, to be paid for, and paid for
        // already. The last two have the same cost and tier, so any difference between them comes
        // from alreadyBought. The first leaves choiceIndex out, which makes it 0.
        story.SetPendingChoices(
        [
            new InkChoiceVO { id = "road", answer = "Take the road with Mira" },
            new InkChoiceVO { id = "row", answer = "Let Elias row you in under the cliff", cost = 12, priceTier = 103, choiceIndex = 1 },
            new InkChoiceVO { id = "swim", answer = "Swim", cost = 12, priceTier = 103, choiceIndex = 2, alreadyBought = true },
        ]);
    }

    public static async Task LongChoices(IFacade facade)
    {
        var story = await PreparedStage.Open(facade, "cottage_room", "Corvin");
        story.Say("Corvin",
            "You do have the key with you? There's only the one, I'm told, and it would be a pity if it were to fall into the harbour on a night like this.", "fe_sad");
        // The timer is prepared before the choices are set, so that it is ready when they appear.
        facade.GetChoiceTimer().PrepareTimer(10, 1);
        // The long answers show how the text wraps. In the last one the discounted price equals
        // the cost, 12 and 12, so nothing is taken off, unlike a true discount such as 11 for 15.
        story.SetPendingChoices(
        [
            new InkChoiceVO { id = "show", answer = "Hold up the key, so that the light of the lamp falls on it" },
            new InkChoiceVO { id = "hide", answer = "Tell him that it is with your solicitor on the mainland", choiceIndex = 1 },
            new InkChoiceVO { id = "swim", answer = "Throw it into the fire and ask him what it was worth", cost = 12, discountedPrice = 12, priceTier = 103, choiceIndex = 2 },
        ]);
    }

    /// <summary>
    /// Corvin is on the stage whoever speaks, so both scenes start from the same picture.
    /// </summary>
    private static async Task Change(IFacade facade, string speaker)
    {
        var story = await PreparedStage.Open(facade, "harbor_night", "Corvin");
        // No feeling follows itself, so each of the four lines brings a change. At two seconds a
        // line the scene takes eight.
        foreach (var (feeling, line) in new[] { ("happy", "There it is."), ("angry", "No, it isn't."), ("surprised", "It is!"), ("sad", "It was.") })
        {
            story.Say(speaker, line, "fe_" + feeling);
            await facade.host.Loop.Seconds(2);
        }
    }

    public static void RingTimer(IFacade facade)
    {
        // Put into the tree before it is started. The callback is empty, so nothing follows when
        // the time runs out.
        var timer = new ChoiceTimerPanelV2();
        facade.host.Canvas.uiRoot.Children.Add(timer);
        timer.StartAnimation(10, () => { });
    }

    public static void FreeTimer(IFacade facade)
    {
        // Runs for the same 10 as the ring, so that the two can be compared, but this one takes no
        // callback.
        var timer = new TimerAnimation();
        facade.host.Canvas.uiRoot.Children.Add(timer);
        timer.Start(10);
    }
}
