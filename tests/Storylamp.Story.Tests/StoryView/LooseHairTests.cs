/*
 * Checks how loose hair sways behind a head and in the wind, by stepping LooseHair through time
 * and reading WayAt, its sideways shift at a given height. Begin has to come first, as it sets the
 * wind, the face and whether there is a layer of hair. The limits are loose on purpose: they hold
 * for direction, order and range, not for exact curves.
 */
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Story.Tests.StoryView;

public sealed class LooseHairTests
{
    private const double Frame = 1 / 60.0;
    private const double Eyes = 500;
    private const double Shoulders = 700;
    private const double Ends = 850;

    private readonly LooseHair _hair = new();

    [Fact]
    public void It_follows_late_and_swings_back_and_the_ends_do_most_of_it()
    {
        Begin(wind: 0);
        var before = _hair.WayAt(Ends);
        // The second argument jumps to 40 and stays there. The hair first lags to the negative
        // side, the ends more than the shoulders, while at the eyes it does not move at all.
        _hair.Update(0.1, 40);
        Assert.True(_hair.WayAt(Ends) < _hair.WayAt(Shoulders) && _hair.WayAt(Shoulders) < -5);
        Assert.Equal(0, _hair.WayAt(Eyes));
        var farthest = 0.0;
        for (var time = 0.0; time < 6; time += Frame)
        {
            _hair.Update(Frame, 40);
            // Keeps the greatest swing to the other side. At the end of the six seconds the hair
            // must have come to rest near zero.
            farthest = Math.Max(farthest, _hair.WayAt(Ends));
        }
        Assert.True(farthest > before + 5);
        Assert.InRange(_hair.WayAt(Ends), -10, 10);
    }

    [Theory]
    [InlineData(20, -1)]
    [InlineData(-20, 1)]
    public void The_wind_leaves_her_face_free(float looksAside, int side)
    {
        Begin(wind: 1, looksAside);
        for (var time = 0.0; time < 10; time += Frame)
        {
            _hair.Update(Frame, 0);
            // With 20 the eyes are at 790 and 850, to the right of the face at 800, and the hair
            // must blow left, from -80 to 0. With -20 it is the other way round.
            Assert.InRange(side * _hair.WayAt(Ends), 0, 80);
        }
    }

    [Theory]
    [InlineData(0.01)]
    [InlineData(0.3)]
    [InlineData(5)]
    public void It_stays_on_her_head_however_long_a_frame_takes(double frame)
    {
        Begin(wind: 1.3);
        for (var turn = 0; turn < 200; turn++)
        {
            // The argument alternates between 0 and 30, which could build up a swing, and a frame
            // of five seconds would throw a simple step far off. The shift has to stay bounded in
            // each turn.
            _hair.Update(frame, turn % 2 * 30);
            Assert.InRange(_hair.WayAt(Ends), -200, 200);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_hair_that_one_sees_is_drawn_more_often_in_the_wind(bool isThere)
    {
        Begin(wind: 1.3, isThere: isThere);
        var wasFast = false;
        for (var time = 0.0; time < 10; time += Frame)
        {
            _hair.Update(Frame, 0);
            // Remembers whether the hair was fast in any frame, since it need not be so in all of
            // them.
            wasFast |= _hair.IsFast;
        }
        Assert.Equal(isThere, wasFast);
    }

    private void Begin(double wind, float looksAside = -20, bool isThere = true) => _hair.Begin(new BackgroundView
    {
        layers = isThere ? [new BackgroundLayer { kind = BackgroundLayer.Hair }] : [],
        faces = [new PaintedFace { person = PaintedFace.Heroine, x = 800, y = (float)Eyes, height = 270, eyes = [new CanvasPoint(770 + looksAside, 500), new CanvasPoint(830 + looksAside, 500)] }],
    }, wind);
}
