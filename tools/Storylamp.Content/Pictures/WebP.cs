using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>Packs pictures small, without harm that an eye could see.</summary>
public static class WebP
{
    private const float Quality = 90;

    public static byte[] Encode(SKBitmap bitmap)
    {
        using var pixels = bitmap.PeekPixels()!;
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, Quality))!;
        return data.ToArray();
    }
}
