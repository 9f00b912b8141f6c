using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Avalonia;
using Avalonia.Media;

namespace Storylamp.Engine.Pictures;

/// <summary>
/// Puts pictures on a part of the screen's pixels, smoothly moved, scaled and turned, each behind those that are there: what
/// is hidden costs next to nothing. The drawing library takes five times as long for each pixel of a picture that is turned,
/// however little.
/// </summary>
internal sealed unsafe class PixelCanvas
{
    /// <summary>Places within a picture are counted in such parts of a pixel.</summary>
    private const int Fraction = 65536;

    /// <summary>Rounded steps stray less than this many pixels from their way, however wide the screen. They must not leave the picture.</summary>
    private const double Stray = 0.05;

    /// <summary>What lies exactly between two parts of a picture belongs to the second one: glass and light would be brighter where both are drawn.</summary>
    private const double Tie = 1e-6;

    /// <summary>So many are worth the time in which another thread wakes.</summary>
    private const int RowsAtOnce = 64;

    private static readonly (double Begin, double End) Anywhere = (double.NegativeInfinity, double.PositiveInfinity);

    /// <summary>Two pixels that nothing is seen through.</summary>
    private const ulong Opaque = 0xFF00_0000_FF00_0000;

    private uint[] _pixels = [];

    /// <summary>The part of the screen that it stands for.</summary>
    public PixelRect Area { get; private set; }

    public uint* Pixels => (uint*)Marshal.UnsafeAddrOfPinnedArrayElement(_pixels, 0);

    /// <summary>Begins anew with nothing but these pictures.</summary>
    /// <param name="area">The part of the screen.</param>
    /// <param name="pictures">From the lowest up, with the ways from them to the screen.</param>
    /// <param name="light">How much of its red, green and blue each pixel keeps.</param>
    public void Draw(PixelRect area, IEnumerable<PlacedPicture> pictures, Color light)
    {
        Area = area;
        if (_pixels.Length < area.Width * area.Height)
            _pixels = GC.AllocateUninitializedArray<uint>(area.Width * area.Height, pinned: true);
        var fromFront = pictures.Where(picture => picture.Place.HasInverse).Reverse()
            .Select(picture => (picture, picture.Place.Invert(), picture.Area)).ToArray();
        var kept = light == Colors.White ? 0 : light.B | ((ulong)light.G << 16) | ((ulong)light.R << 32) | (256UL << 48);
        if (area.Height < 2 * RowsAtOnce)
        {
            DrawRows(0, area.Height, fromFront, kept);
            return;
        }
        DrawingThreads.Share((area.Height + RowsAtOnce - 1) / RowsAtOnce, part =>
            DrawRows(part * RowsAtOnce, Math.Min((part + 1) * RowsAtOnce, area.Height), fromFront, kept));
    }

    private void DrawRows(int begin, int end, (PlacedPicture Picture, Matrix ToPicture, Rect Area)[] pictures, ulong kept)
    {
        _pixels.AsSpan(begin * Area.Width, (end - begin) * Area.Width).Clear();
        for (var row = begin; row < end; row++)
        {
            var y = Area.Y + row;
            foreach (var (picture, toPicture, area) in pictures)
            {
                if (y + 1 > area.Top && y < area.Bottom)
                    DrawRow(picture, toPicture, y);
            }
        }
        if (kept != 0)
            Shade(Pixels + (begin * Area.Width), (end - begin) * Area.Width, Vector128.Create(kept).AsUInt16());
    }

    private void DrawRow(PlacedPicture placed, Matrix toPicture, int y)
    {
        var target = Pixels + ((y - Area.Y) * Area.Width);
        // Where the middle of the row's first pixel lies between the middles of the picture's pixels.
        const double ToMiddle = PixelPicture.Margin - 0.5;
        var start = new Point(Area.X + 0.5, y + 0.5).Transform(toPicture) + new Point(ToMiddle, ToMiddle);
        var step = new Point(toPicture.M11, toPicture.M12);
        var rows = (placed.Rows.Begin + ToMiddle - Tie, placed.Rows.End + ToMiddle - Tie);
        var columns = (placed.Columns.Begin + ToMiddle - Tie, placed.Columns.End + ToMiddle - Tie);
        if (placed.Pushes.Length == 0)
        {
            DrawPart(target, Area.Width, placed, start, step, rows, columns);
            return;
        }
        var (begin, end) = (0.0, Area.Width - 1.0);
        Limit(ref begin, ref end, start, step, rows, columns);
        var (first, last) = ((int)Math.Ceiling(begin), (int)Math.Floor(end));
        if (first > last)
            return;
        var pushed = FindPushed(placed.Pushes, start - new Point(ToMiddle, ToMiddle), step, first, last);
        for (var x = first; x <= last;)
        {
            // Between two of these places the row is straight, and longer where nothing moves.
            var next = x < pushed.Begin ? Math.Min(pushed.Begin, last + 1) : x < pushed.End ? Math.Min(x + Push.PixelsOfBend, pushed.End) : last + 1;
            var (from, to) = (PlaceAt(x), PlaceAt(next));
            DrawPart(target + x, next - x, placed, from, (to - from) / (next - x), Anywhere, Anywhere);
            x = next;
        }

        Point PlaceAt(int x) => Push.Undo(placed.Pushes, start + (step * x) - new Point(ToMiddle, ToMiddle)) + new Point(ToMiddle, ToMiddle);
    }

    /// <summary>Between which pixels of a row something moves by itself.</summary>
    private static (int Begin, int End) FindPushed(ReadOnlySpan<Push> pushes, Point start, Point step, int first, int last)
    {
        var found = (Begin: int.MaxValue, End: int.MinValue);
        foreach (ref readonly var push in pushes)
        {
            var (begin, end, area) = ((double)first, (double)last, push.Area);
            Limit(ref begin, ref end, start, step, (area.Top, area.Bottom), (area.Left, area.Right));
            if (begin <= end)
                found = (Math.Min(found.Begin, (int)begin), Math.Max(found.End, (int)end + 1));
        }
        return found;
    }

    private static void DrawPart(uint* target, int length, PlacedPicture placed, Point start, Point step, (double Begin, double End) rows, (double Begin, double End) columns)
    {
        var picture = placed.Picture;
        var (begin, end) = (0.0, length - 1.0);
        Limit(ref begin, ref end, start.Y, step.Y, Math.Max(rows.Begin, Stray), Math.Min(rows.End, picture.Height - 1 - Stray));
        if (begin > end)
            return;
        var (oneEnd, otherEnd) = (start.Y + (begin * step.Y), start.Y + (end * step.Y));
        var (left, right) = picture.SeenIn((int)Math.Min(oneEnd, otherEnd), (int)Math.Max(oneEnd, otherEnd) + 1);
        Limit(ref begin, ref end, start.X, step.X, Math.Max(Math.Max(columns.Begin, left - 1), Stray), Math.Min(Math.Min(columns.End, right), picture.Width - 1 - Stray));
        var first = (int)Math.Ceiling(begin);
        var count = (int)Math.Floor(end) - first + 1;
        if (count <= 0)
            return;
        var from = start + (step * first);
        Blend(
            target + first, count, picture.Pixels, picture.Width,
            (int)(from.X * Fraction), (int)(from.Y * Fraction), (int)Math.Round(step.X * Fraction), (int)Math.Round(step.Y * Fraction),
            Vector128.Create((ushort)Math.Round(placed.Opacity * 256)));
    }

    private static void Shade(uint* pixels, int count, Vector128<ushort> kept)
    {
        for (; count > 1; count -= 2, pixels += 2)
        {
            if (*(ulong*)pixels != 0)
                *(ulong*)pixels = Narrow((Widen(*(ulong*)pixels) * kept) >> 8);
        }
        if (count > 0)
            *pixels = (uint)Narrow((Widen(*pixels) * kept) >> 8);
    }

    private static void Limit(ref double begin, ref double end, Point start, Point step, (double Begin, double End) rows, (double Begin, double End) columns)
    {
        Limit(ref begin, ref end, start.Y, step.Y, rows.Begin, rows.End);
        Limit(ref begin, ref end, start.X, step.X, columns.Begin, columns.End);
    }

    /// <summary>Leaves of a way only the steps that end within the limits.</summary>
    private static void Limit(ref double begin, ref double end, double start, double step, double lowest, double highest)
    {
        if (lowest > highest || Math.Abs(step) < 1e-9)
        {
            if (start < lowest || start > highest)
                end = begin - 1;
            return;
        }
        var (one, other) = ((lowest - start) / step, (highest - start) / step);
        (begin, end) = (Math.Max(begin, Math.Min(one, other)), Math.Min(end, Math.Max(one, other)));
    }

    private static void Blend(uint* target, int count, uint* picture, int width, int x, int y, int stepX, int stepY, Vector128<ushort> opacity)
    {
        for (; count > 1; count -= 2, target += 2, x += 2 * stepX, y += 2 * stepY)
        {
            if ((*(ulong*)target & Opaque) == Opaque)
                continue;
            var one = Find(picture, width, x, y);
            var other = Find(picture, width, x + stepX, y + stepY);
            if ((*(ulong*)one | *(ulong*)(one + width) | *(ulong*)other | *(ulong*)(other + width)) == 0)
                continue;
            var pair = Vector128.ConditionalSelect(
                Vector128.Create(ulong.MaxValue, 0).AsUInt16(), Read(one, width, x, y), Read(other, width, x + stepX, y + stepY));
            *(ulong*)target = PutBehind(*(ulong*)target, (pair * opacity) >> 8);
        }
        if (count > 0)
            *target = (uint)PutBehind(*target, (Read(Find(picture, width, x, y), width, x, y) * opacity) >> 8);
    }

    /// <summary>The upper left of the four pixels around a place.</summary>
    private static uint* Find(uint* picture, int width, int x, int y) => picture + ((y >> 16) * width) + (x >> 16);

    /// <summary>The colour between four pixels, twice.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Read(uint* place, int width, int x, int y)
    {
        var (shareX, shareY) = ((ulong)(x >> 8 & 0xFF) * 0x0001_0001_0001_0001, (ushort)(y >> 8 & 0xFF));
        var both = ((Widen(*(ulong*)place) * Vector128.Create((ushort)(256 - shareY)))
            + (Widen(*(ulong*)(place + width)) * Vector128.Create(shareY))) >> 8;
        both *= Vector128.Create(0x0100_0100_0100_0100 - shareX, shareX).AsUInt16();
        return (both + Vector128.Shuffle(both.AsUInt64(), Vector128.Create(1UL, 0)).AsUInt16()) >> 8;
    }

    /// <summary>Adds two pixels as far as they are seen through those before them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong PutBehind(ulong before, Vector128<ushort> pair)
    {
        var front = Widen(before);
        var opacity = Vector128.Shuffle(front, Vector128.Create((ushort)3, 3, 3, 3, 7, 7, 7, 7));
        var sum = front + ((pair * (Vector128.Create((ushort)256) - opacity)) >> 8);
        return Narrow(sum);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong Narrow(Vector128<ushort> pair) => Vector128.Narrow(pair, pair).AsUInt64().ToScalar();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Widen(ulong pixels) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(pixels).AsByte());
}
