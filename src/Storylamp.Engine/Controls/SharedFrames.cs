using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Controls;

/// <summary>
/// What moves in small steps is drawn in every second frame, as in films, and all of it in the same ones: people, the light
/// behind them, dust and the words that are being written then cost one drawing together.
/// </summary>
public static class SharedFrames
{
    /// <summary>In seconds. Where frames come no faster, each of them counts.</summary>
    private const double SlowFrame = 1 / 40.0;

    public static bool Include(FrameLoop loop) => loop.FrameCount % 2 == 0 || loop.DeltaTime > SlowFrame;

    /// <summary>For what moves so slowly that it stays within a pixel, but takes the whole screen.</summary>
    public static bool IncludeSlow(FrameLoop loop) => loop.FrameCount % 4 == 0 || loop.DeltaTime > SlowFrame;

    /// <summary>The same for what goes only some pixels in a second; a machine that is busy is spared it.</summary>
    public static bool IncludeSlowest(FrameLoop loop) => loop.FrameCount % 8 == 0;
}
