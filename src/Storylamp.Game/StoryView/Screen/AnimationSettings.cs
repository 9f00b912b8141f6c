namespace Storylamp.Game.StoryView;

/// <summary>How fast and how far the story's views move; durations in seconds, distances in stage units.</summary>
public sealed class AnimationSettings
{
    public static readonly AnimationSettings Story = new();

    public double bgFadeDuration = 0.8;
    public double bgFirstDelay = 0.3;

    /// <summary>The same where another picture shows the same place: nobody waits in the dark for what goes on.</summary>
    public double bgGlanceDuration = 0.24;
    public double bgPanDuration = 1.4;

    /// <summary>How long people take from one drawing to the next of the same talk.</summary>
    public double inBetweenDuration = 0.4;

    /// <summary>In the units of a view's size.</summary>
    public double bgSmallPanDistance = 0.25;

    /// <summary>How far beside a new place the camera comes from, in the same units.</summary>
    public double bgArrivalDistance = 0.15;
    public double bgArrivalDuration = 1;

    /// <summary>How much of a view is left when the camera has come closer, and how much larger the speaker is then.</summary>
    public double closerView = 0.92;
    public double closerSpeaker = 1.04;
    public double closerDuration = 1.8;
    public double stepBackDuration = 2.6;

    /// <summary>How long it takes to look at people in another way, who all move together then.</summary>
    public double shotDuration = 0.6;

    /// <summary>How much of a view is left behind who is looked at from near.</summary>
    public double nearView = 0.84;

    /// <summary>How much of a full picture is left when the camera has come as close to its people as it does, and of a place without any.</summary>
    public double approachView = 0.89;
    public double placeView = 0.95;
    public double approachDuration = 16;

    /// <summary>How long the camera takes to come to rest after a cut to people.</summary>
    public double settleDuration = 5;

    /// <summary>How long it takes from the face that one sees first to all who are there.</summary>
    public double revealDuration = 2.6;

    /// <summary>How long it takes to the face of who speaks there, and back; it is nearly there after a third of that.</summary>
    public double travelDuration = 3;

    /// <summary>Where their faces are, from the picture's middle in its units.</summary>
    public double approachHeight = -400;

    /// <summary>How large a head is on the stage when the camera looks at whom something strikes in a full picture.</summary>
    public double struckHeadHeight = 560;

    /// <summary>How many times as large people of a full picture are seen as they are painted: when all of them are looked at, in the middle of their talk, and at most.</summary>
    public double magnifiedAtRest = 1.18;
    public double magnifiedInTalk = 1.4;
    public double mostMagnified = 1.6;

    /// <summary>How high on the stage such a face is, and down to where heads are not under the words.</summary>
    public double faceHeight = 630;
    public double roomForHeads = 1120;

    /// <summary>Down to where hands are not under them, and how much is left above heads where both are seen.</summary>
    public double roomForHands = 1370;
    public double roomAboveHeads = 100;

    /// <summary>What share of its way to the middle a face stays aside.</summary>
    public double faceAside = 0.4;
    public double lookDuration = 1.1;

    /// <summary>How long it takes to drift a little towards who speaks there.</summary>
    public double driftDuration = 9;

    /// <summary>How far the place goes aside behind people of a full picture when the camera goes round them, in units of the picture.</summary>
    public double roundDistance = 40;
    public double roundDuration = 2.4;

    /// <summary>In units of the picture.</summary>
    public double shakeDistance = 14;
    public double shakeDuration = 0.5;

    public double tapFadeDuration = 0.5;

    public double portraitStartScale = 0.94;
    public double expressionFadeDuration = 0.4;

    public double dialogStartHeight = 132;
    public double minDialogHeight = 132;
    public double springDialogHeight = 12;
    public double springDialogDuration = 0.06;
    public double unfoldingDialogDuration = 0.1;

    public double buttonFadeDuration = 0.3;
    public double buttonFadeInDelay = 0.05;
    public double buttonFadeOutDelay = 0.2;
    public double buttonFadeOutScale = 0.9;

    public double timerStartScale = 0.5;
    public double timerFadeDuration = 0.3;
    public double timerWarningScale = 1.1;
    public double timerWarningPulseDuration = 2.5;

    public double pccMessageFadeDuration = 0.3;

    /// <summary>Characters written in a second.</summary>
    public double textWriterSpeed = 60;
}
