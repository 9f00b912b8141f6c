/*
 * Opens places and moments of the books on a prepared stage and has one line spoken there. Each
 * scene but TalkAtThePiano is a single call to Show with the id of a view, a speaker and a line.
 * Show opens the view, waits two seconds and then says the line, and a Narrator line leaves the
 * stage without a named figure. TalkAtThePiano opens its stage directly, because it has several
 * speakers in turn. View ids and speaker names are plain strings, so the compiler can't catch a
 * wrong one.
 */
using Storylamp.Game.Core;

namespace Storylamp.Gallery.Scenes;

/// <summary>Places of the books as players see them: behind somebody who speaks.</summary>
public static class PlaceScenes
{
    /// <summary>
    /// The Narrator speaks, so the picture is seen with nobody named in front of it.
    /// CliffLadderInOilskin opens the same view with a figure.
    /// </summary>
    public static Task CliffLadder(IFacade facade) => Show(facade, "cliff_ladder", "Narrator", "An iron ladder climbs the rock, straight up to the tower. It has no business being there.");

    /// <summary>
    /// Elias is handed to the stage as well as to the line, so the view opens with him named before
    /// he speaks.
    /// </summary>
    public static Task WreckAtLowTide(IFacade facade) => Show(facade, "wreck_low_tide", "Elias", "She's half a ship.");

    /// <summary>
    /// Night has a view id of its own, so a change to wreck_low_tide doesn't reach this scene.
    /// </summary>
    public static Task WreckAtNight(IFacade facade) => Show(facade, "wreck_night", "Elias", "That's only animals. Very small ones.");

    public static Task QuayInTheGale(IFacade facade) => Show(facade, "quay_gale", "Narrator", "There's a white thing that stands up, and looks at you, and falls over.");

    public static Task QuayInTheFog(IFacade facade) => Show(facade, "quay_fog", "Jonah", "Green boat, green boat, this is harbour radio.");

    public static Task ChurchOrgan(IFacade facade) => Show(facade, "church_organ", "Ansel", "There's a lever at the side. One has to keep going.");

    /// <summary>
    /// BallroomInJacket shares this view, while BallroomWithGuests has another id, so a change to
    /// ballroom_lisle shows in two scenes and not in the third.
    /// </summary>
    public static Task Ballroom(IFacade facade) => Show(facade, "ballroom_lisle", "Corvin", "Capacity two hundred. Present attendance, one mouse.");

    public static Task BallroomWithGuests(IFacade facade) => Show(facade, "ballroom_guests", "Narrator", "And nobody listens to the pianist. That's how one does it.");

    /// <summary>
    /// The speaker is the whole string Corvin_sleeves. Show passes it on unchanged both for the
    /// figure and for the line, so the two can't come apart.
    /// </summary>
    public static Task OvenWithTrays(IFacade facade) => Show(facade, "oven_open", "Corvin_sleeves", "Well, I'm damned. It points.");

    public static Task OvenWithMirrors(IFacade facade) => Show(facade, "oven_mirrors", "Narrator", "One white bar that you could have hung washing on.");

    public static Task CafeFloorByNight(IFacade facade) => Show(facade, "cafe_floor_night", "Narrator", "There's nothing left to sit on.");

    /// <summary>
    /// The daylight floor is used again by CafeFloorInApron; the night scene above has its own id.
    /// </summary>
    public static Task CafeFloor(IFacade facade) => Show(facade, "cafe_floor", "Mira", "There's rolls! They're burnt on the left!");

    public static Task BoathouseLaid(IFacade facade) => Show(facade, "boathouse_laid", "Mira", "Left! Left! That's the cake!");

    public static Task BoathouseWedding(IFacade facade) => Show(facade, "boathouse_wedding", "Narrator", "The purser waits beneath a garland of signal flags.");

    /// <summary>
    /// Three scenes fill the quay, with backs, kettles and chairs, and each has a separate view id.
    /// The third stands further down, with Ansel as its speaker.
    /// </summary>
    public static Task QuayFullOfBacks(IFacade facade) => Show(facade, "quay_backs", "Mira", "You owe me a bicycle.");

    public static Task QuayFullOfKettles(IFacade facade) => Show(facade, "quay_kettles", "Narrator", "This time nobody's got their back to the boat.");

    /// <summary>
    /// The scenes whose view id begins with moment_ and that go through Show are spoken by the
    /// Narrator, so no figure is named to stand over the picture. A character's name here would ask
    /// the stage for one.
    /// </summary>
    public static Task MomentOfTheRope(IFacade facade) => Show(facade, "moment_rope", "Narrator", "It hits you like a wet dog. You hold on.");

    public static Task MomentAtTheOrgan(IFacade facade) => Show(facade, "moment_organ", "Narrator", "He kisses you as he does everything, with great attention.");

    public static Task MomentOfTheSparks(IFacade facade) => Show(facade, "moment_sparks", "Narrator", "You couldn't say who's kissing whom.");

    public static Task MomentOfTheHands(IFacade facade) => Show(facade, "moment_hands", "Narrator", "Their hands are on the edge of the quay. Four of them, side by side.");

    public static Task MomentOfTheDance(IFacade facade) => Show(facade, "moment_dance", "Narrator", "We danced to that. He's good. He holds you as if you were something that he'd signed for.");

    public static Task MomentOfTheBite(IFacade facade) => Show(facade, "moment_bite", "Narrator", "You bite into it. It makes a noise like a thin window. And then they come out.");

    public static Task MomentAtTheTelephone(IFacade facade) => Show(facade, "moment_phone", "Narrator", "A hiss like rain. And then, out of the rain, a man in a very good mood.");

    /// <summary>
    /// The view is called moment_grasp, after the hand and not after the wreck, so a search for
    /// wreck finds only the two place views.
    /// </summary>
    public static Task MomentAtTheWreck(IFacade facade) => Show(facade, "moment_grasp", "Narrator", "You take his hand, which is cold and full of splinters and very careful.");

    public static Task MomentOnTheFloor(IFacade facade) => Show(facade, "moment_floor", "Narrator", "You sit down on the floor and hold on.");

    /// <summary>
    /// Not to be confused with moment_lamp, which MomentOfTheLamp uses: the two ids differ only in
    /// their ending and name two views.
    /// </summary>
    public static Task MomentInTheLamplight(IFacade facade) => Show(facade, "moment_lamplight", "Narrator", "The beam goes round. Dark. He tastes of salt and pencil. Light. Dark. Light.");

    public static Task MomentOfTheMatch(IFacade facade) => Show(facade, "moment_match", "Narrator", "He strikes a match. In his other hand is a notebook, but it isn't his.");

    public static Task MomentInTheSail(IFacade facade) => Show(facade, "moment_sail", "Narrator", "It's no more than his forehead against yours, and salt water running down between you.");

    public static Task MomentOnTheStep(IFacade facade) => Show(facade, "moment_step", "Narrator", "In the end it isn't laughing, and you hold her by the oilskin till it's over.");

    public static Task MomentOfTheChair(IFacade facade) => Show(facade, "moment_chair", "Narrator", "So you take his face in both hands. It's full of sawdust.");

    public static Task MomentOnTheGangway(IFacade facade) => Show(facade, "moment_gangway", "Narrator", "You kiss him on the gangway.");

    /// <summary>
    /// The id is moment_kiss, although the method is named after the orchard. The orchard's own
    /// views are orchard_day and orchard_people.
    /// </summary>
    public static Task MomentInTheOrchard(IFacade facade) => Show(facade, "moment_kiss", "Narrator", "There are things one can't lie with.");

    /// <summary>
    /// The view id has a further part after moment_hold, and the whole of it is needed to find the
    /// view. The same goes for moment_scar_honey in MomentOfTheScar.
    /// </summary>
    public static Task MomentOfTheTwoHands(IFacade facade) => Show(facade, "moment_hold_umber", "Narrator", "I put my hand on top of hers.");

    public static Task MomentOfTheSong(IFacade facade) => Show(facade, "moment_sing", "Narrator", "I sang for fifty minutes. I don't remember any of it.");

    public static Task MomentOfTheHat(IFacade facade) => Show(facade, "moment_hat", "Narrator", "He'd forgotten to take off his hat, and had to catch it behind his back.");

    public static Task MomentOfTheLamp(IFacade facade) => Show(facade, "moment_lamp", "Narrator", "Your hand lay in the grass next to his, quite by accident.");

    public static Task MomentOfTheBread(IFacade facade) => Show(facade, "moment_bread", "Narrator", "He breaks the bread in two. His half is bigger.");

    public static Task MomentOfTheScar(IFacade facade) => Show(facade, "moment_scar_honey", "Narrator", "She bent down over your hand, and looked at it for a long time.");

    /// <summary>
    /// The id is moment_carry. MomentInTheWaltz is a separate view, though both lines speak of
    /// moving to music.
    /// </summary>
    public static Task MomentInHisArms(IFacade facade) => Show(facade, "moment_carry", "Narrator", "He walks you round the boathouse in time to the music, looking straight ahead.");

    /// <summary>
    /// This view is moment_pages. The one called moment_piano belongs to TalkAtThePiano, so the two
    /// piano scenes don't share a picture.
    /// </summary>
    public static Task MomentAtThePiano(IFacade facade) => Show(facade, "moment_pages", "Narrator", "You lean across and turn over a page of nothing.");

    public static Task MomentInTheWaltz(IFacade facade) => Show(facade, "moment_waltz", "Narrator", "You turn until the lanterns are one long line.");

    public static Task MomentInTheFlour(IFacade facade) => Show(facade, "moment_flour", "Narrator", "You put your arms round her. She's small, and very strong, and she holds her breath.");

    public static Task MomentOfThePiece(IFacade facade) => Show(facade, "moment_piece", "Narrator", "But he only puts something into yours. You can't see it in the dark.");

    public static Task MomentOnTheShore(IFacade facade) => Show(facade, "moment_shore", "Narrator", "You put it round both of you. It's big enough.");

    public static Task MomentOnTheTram(IFacade facade) => Show(facade, "moment_tram", "Narrator", "I've leant against that for years. Now there was a shoulder.");

    public static Task MomentOfThePaper(IFacade facade) => Show(facade, "moment_paper", "Narrator", "He held out the paper.");

    public static Task MomentOfTheCello(IFacade facade) => Show(facade, "moment_cello", "Narrator", "Four minutes are exactly as long as the slow one, if you take the repeat.");

    public static Task MomentWithTheGoose(IFacade facade) => Show(facade, "moment_goose", "Narrator", "Then she puts her neck over your arm and goes to sleep.");

    public static Task MomentAtTheUrn(IFacade facade) => Show(facade, "moment_urn", "Narrator", "You put your arm in as far as the elbow.");

    public static Task MomentAtTheWall(IFacade facade) => Show(facade, "moment_wall", "Narrator", "I put my finger in it. It went in up to the second joint.");

    public static Task MomentInTheHail(IFacade facade) => Show(facade, "moment_hail", "Narrator", "You put your hands over your ears. Rowan is shouting.");

    public static Task MomentOfTheSplinter(IFacade facade) => Show(facade, "moment_splinter", "Narrator", "He has a splinter in his thumb, and you have it out before he's noticed.");

    /// <summary>
    /// The id speaks of a reel where the method speaks of a tape.
    /// </summary>
    public static Task MomentOfTheTape(IFacade facade) => Show(facade, "moment_reel", "Narrator", "It's a strange thing to meet yourself when you've thought you were alone.");

    public static Task MomentOfTheSlap(IFacade facade) => Show(facade, "moment_slap", "Narrator", "It hurts more than you'd think, and it makes hardly any noise.");

    public static Task MomentOfTheHandshake(IFacade facade) => Show(facade, "moment_shake", "Narrator", "Then I went on holding it.");

    /// <summary>
    /// The id is moment_hug, so this scene is independent of the quay_ views and of changes to
    /// them.
    /// </summary>
    public static Task MomentOnTheQuay(IFacade facade) => Show(facade, "moment_hug", "Narrator", "She hugs you hard, smelling of cinnamon.");

    public static Task MomentOfTrust(IFacade facade) => Show(facade, "moment_trust", "Narrator", "They just hold on, like people testing a rope.");

    /// <summary>
    /// The id is moment_downhill; no view id here contains the word bicycle.
    /// </summary>
    public static Task MomentOnTheBicycle(IFacade facade) => Show(facade, "moment_downhill", "Narrator", "Mira comes down the hill on a red bicycle, with her feet off both pedals.");

    /// <summary>
    /// The id names the result, moment_unveiled, and the method the cloth that comes off.
    /// </summary>
    public static Task MomentUnderTheCloth(IFacade facade) => Show(facade, "moment_unveiled", "Narrator", "He pulls off the cloth.");

    public static Task OrchardByDay(IFacade facade) => Show(facade, "orchard_day", "Narrator", "We're trees. We're made of glass.");

    /// <summary>
    /// A second view of the orchard with its own id, so the people are asked for through the view
    /// and not through the speaker.
    /// </summary>
    public static Task OrchardWithPeople(IFacade facade) => Show(facade, "orchard_people", "Narrator", "At eight they come in. There are nine judges, with their cushions.");

    public static Task ThroneWithCat(IFacade facade) => Show(facade, "throne_cat", "Narrator", "She looked at you as one looks at people who haven't got an appointment.");

    public static Task DressingBooth(IFacade facade) => Show(facade, "dressing_booth", "Narrator", "The mirror has thirty bulbs. Nineteen of them work. I look fine in nineteen.");

    public static Task AlleyWithHydrant(IFacade facade) => Show(facade, "alley_hydrant", "Narrator", "In the alley stood Marlow, next to his car. He'd parked on the hydrant again.");

    public static Task VivienneRoom(IFacade facade) => Show(facade, "vivienne_room", "Narrator", "She'd made the bed. She was sitting on it in the green dress, with a small suitcase.");

    public static Task RehearsalRoom(IFacade facade) => Show(facade, "rehearsal_room", "Narrator", "The parquet creaks. It's warmer than it ought to be.");

    /// <summary>
    /// The id is spelled harbor, while the method has harbour. Show passes the string on as it is,
    /// so bringing the spelling into line here alone would ask for a different view.
    /// </summary>
    public static Task HarbourInRain(IFacade facade) => Show(facade, "harbor_rain", "Narrator", "You've begun to hold the umbrella for him.");

    /// <summary>
    /// The view is lighthouse_day, though the method speaks of a hill. Tilda is named to the stage,
    /// as other speakers than the Narrator are.
    /// </summary>
    public static Task HillByDay(IFacade facade) => Show(facade, "lighthouse_day", "Tilda", "You could have had either of them.");

    /// <summary>
    /// Elias_coat is a different speaker string from the plain Elias in the wreck scenes, and it
    /// goes to the stage and to the line alike.
    /// </summary>
    public static Task BoathouseByNight(IFacade facade) => Show(facade, "boathouse_night", "Elias_coat", "I'm as old as he was.");

    public static Task Churchyard(IFacade facade) => Show(facade, "churchyard", "Narrator", "It's got a cabbage. It's got a jar of honey, half a dozen eggs, a ball of green wool.");

    public static Task CapeRoad(IFacade facade) => Show(facade, "cape_road_day", "Elias", "The grain's good on that one.");

    /// <summary>
    /// The same view as CliffLadder, now with Ansel_oilskin named in front of it, so the pair shows
    /// one picture with and without a figure.
    /// </summary>
    public static Task CliffLadderInOilskin(IFacade facade) => Show(facade, "cliff_ladder", "Ansel_oilskin", "I'm told that one shouldn't go out there alone. I asked several people.");

    /// <summary>
    /// Reuses ballroom_lisle with another speaker than Ballroom has, so only the figure and the
    /// line differ between the two.
    /// </summary>
    public static Task BallroomInJacket(IFacade facade) => Show(facade, "ballroom_lisle", "Ansel_jacket", "I thought I'd find out what it was like. Eight till one.");

    /// <summary>
    /// Corvin_apron takes the place that Mira has in CafeFloor, before the same view.
    /// </summary>
    public static Task CafeFloorInApron(IFacade facade) => Show(facade, "cafe_floor", "Corvin_apron", "They've made me wash up.");

    public static Task QuayFullOfChairs(IFacade facade) => Show(facade, "quay_chairs", "Ansel", "The Continental's closing its ballroom.");

    /// <summary>
    /// The stairs and the piano below are separate views of the tower; this one has Ansel as a
    /// figure, the other only the Narrator.
    /// </summary>
    public static Task TowerStairs(IFacade facade) => Show(facade, "tower_stairs", "Ansel", "May I ask you something on the stairs?");

    public static Task TowerPiano(IFacade facade) => Show(facade, "tower_piano", "Narrator", "Eight men at the bottom, six at the top, and a piano in the middle.");

    /// <summary>
    /// Boathouse scenes use four view ids, for the laid table, the wedding, the night and this one,
    /// so each can change without the others.
    /// </summary>
    public static Task BoathouseNocturne(IFacade facade) => Show(facade, "boathouse_nocturne", "Narrator", "One after another the lanterns go out.");

    /// <summary>A talk in a full picture: the camera goes from one face to the other.</summary>
    public static async Task TalkAtThePiano(IFacade facade)
    {
        // The stage opens with Elias named, although the Narrator has the first line, so that he
        // is there from the start.
        var story = await PreparedStage.Open(facade, "moment_piano", "Elias");
        // The order of the entries is the order of the talk. The third part of each goes to Say as
        // the feelings, and is empty for the Narrator's line; the Player's entry also carries one
        // for Elias.
        foreach (var (speaker, line, feelings) in new[]
        {
            ("Narrator", "He pulls a knot tight that was tight already.", ""), ("Elias", "Nobody comes over in November.", "fe_surprised"), ("Player", "I like rain.", "fe_happy # elias fe_sad"),
        })
        {
            // The wait comes before each line and not after it, so the lines fall at about 2, 4
            // and 6 seconds and the scene returns as soon as the last is said.
            await facade.host.Loop.Seconds(2);
            story.Say(speaker, line, feelings);
        }
    }

    /// <summary>
    /// Opens one view and has one line spoken in it. The task ends right after Say is called, so a
    /// caller that wants the line fully on screen has to wait for that itself.
    /// </summary>
    private static async Task Show(IFacade facade, string view, string speaker, string line)
    {
        // The comparison is exact, so only the string Narrator opens the view alone. For
        // Elias_coat, say, the stage is opened with that name as its figure.
        var story = speaker == "Narrator" ? await PreparedStage.Open(facade, view) : await PreparedStage.Open(facade, view, speaker);
        // Gives the opened view two seconds on the host's loop before the line comes, so the line
        // isn't the first thing to appear.
        await facade.host.Loop.Seconds(2);
        story.Say(speaker, line);
    }
}
