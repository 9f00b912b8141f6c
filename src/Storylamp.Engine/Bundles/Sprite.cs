using System.Text.Json.Serialization;
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Pictures;

namespace Storylamp.Engine.Bundles;

/// <summary>A picture of a bundle. It can be the source of any image; once it is disposed, it draws nothing.</summary>
[JsonConverter(typeof(SpriteConverter))]
public sealed class Sprite : IImage, IDisposable
{
    private readonly Lock _fitting = new();
    private Func<byte[]>? _readAgain;
    private SKBitmap? _decoded;
    private Bitmap? _bitmap;
    private FittedPictures? _fitted;

    /// <param name="name">The picture's name in its bundle.</param>
    /// <param name="file">The picture as it is stored.</param>
    /// <param name="readAgain">For one of many that may never be seen: finds the same file when it is needed. Until then only its size is known.</param>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    public Sprite(string name, byte[] file, Func<byte[]>? readAgain = null)
    {
        Name = name;
        var info = Describe(file);
        Size = new Size(info.Width, info.Height);
        _readAgain = readAgain;
        if (readAgain == null)
            Decode(file);
        if (info.IsEmpty || (readAgain == null && _decoded == null))
            throw new InvalidDataException($"The picture {name} cannot be read.");
    }

    private Sprite(string name)
    {
        Name = name;
        IsDecoded = true;
    }

    public string Name { get; }

    public Size Size { get; }

    /// <summary>Whether it can be drawn without a delay.</summary>
    public bool IsDecoded { get; private set; }

    /// <summary>The picture for brushes, which take no other source; null once it is disposed. Main thread only.</summary>
    public Bitmap? Bitmap
    {
        get
        {
            lock (_fitting)
            {
                Decode();
                if (_decoded is { } decoded)
                {
                    _bitmap = new Bitmap(PixelFormat.Bgra8888, AlphaFormat.Premul, decoded.GetPixels(),
                        new PixelSize(decoded.Width, decoded.Height), new Vector(96, 96), decoded.RowBytes);
                    _decoded = null;
                    decoded.Dispose();
                }
                return _bitmap;
            }
        }
    }

    /// <summary>
    /// The picture with exactly that many pixels, for a <see cref="PictureGroup"/>: many times quicker to draw than one that must
    /// be scaled. It is made on another thread; until then this is null. Main thread only.
    /// </summary>
    /// <param name="onReady">Called when the picture is ready, if it is not yet.</param>
    /// <param name="light">What it is seen in, if that isn't plain.</param>
    public PixelPicture? Fitted(PixelSize size, FrameLoop loop, Action onReady, Illumination? light = null)
    {
        if (size.Width <= 0 || size.Height <= 0)
            return null;
        _fitted ??= new(Fit);
        return _fitted.Get(size, light, loop, onReady);
    }

    /// <summary>Stands for a picture in a record that is being written; there is nothing to see.</summary>
    public static Sprite Named(string name) => new(name);

    /// <summary>Unpacks the picture, if it is not yet; from any thread.</summary>
    public void Decode()
    {
        lock (_fitting)
        {
            if (!IsDecoded)
                Decode(_readAgain!());
        }
    }

    /// <summary>
    /// Lets the pixels go while nobody sees the picture, if it is one that is decoded later; it can be used as before. Main
    /// thread only.
    /// </summary>
    public void Pack()
    {
        lock (_fitting)
        {
            if (_readAgain == null)
                return;
            _fitted = null;
            DropPixels();
            IsDecoded = false;
        }
    }

    public void Draw(DrawingContext context, Rect sourceRect, Rect destRect)
    {
        if (Bitmap is { } bitmap)
            context.DrawImage(bitmap, sourceRect, destRect);
    }

    public void Dispose()
    {
        lock (_fitting)
        {
            _readAgain = null;
            _fitted = null;
            DropPixels();
            IsDecoded = true;
        }
    }

    public override string ToString() => Name;

    private void Decode(byte[] file)
    {
        var info = Describe(file);
        _decoded = info.IsEmpty ? null : SKBitmap.Decode(file, info);
        IsDecoded = true;
    }

    private void DropPixels()
    {
        _decoded?.Dispose();
        _decoded = null;
        _bitmap?.Dispose();
        _bitmap = null;
    }

    private PixelPicture? Fit(PixelSize size, Illumination? light)
    {
        lock (_fitting)
        {
            var wasDecoded = IsDecoded;
            using var fitted = Bitmap?.CreateScaledBitmap(size);
            if (!wasDecoded)
            {
                // Nobody needs it in its own size; all people and places of a chapter would fill the memory.
                DropPixels();
                IsDecoded = false;
            }
            return fitted == null ? null : new PixelPicture(fitted, light);
        }
    }

    private static SKImageInfo Describe(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file));
        return codec?.Info.WithColorType(SKColorType.Bgra8888).WithAlphaType(SKAlphaType.Premul) ?? default;
    }
}
