using ShimSkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>Tells which things a drawing consists of.</summary>
public static class ShapeFinder
{
    /// <summary>What hides less than this is a light or a shadow on something, and no thing of its own.</summary>
    private const byte Hiding = 230;

    /// <summary>Thinner lines are drawn on something, too.</summary>
    private const float ThinLine = 9;

    /// <summary>Numbers of things are this far apart as colours, so that a mixture of two is hardly a third one.</summary>
    private const uint Apart = 0x9E3779B1;

    /// <summary>Makes a drawing paint each thing in a plain colour of its own, and nothing else.</summary>
    /// <returns>
    /// The things' numbers by their colours: who lies over another has the larger one. 0 is nothing. And which of them are painted
    /// pictures, such as people, or have light of their own.
    /// </returns>
    public static (Dictionary<uint, int> Numbers, HashSet<int> Painted) PaintAsNumbers(SKPicture drawing)
    {
        var numbers = new Dictionary<uint, int> { [0] = 0 };
        var painted = new HashSet<int>();
        Number(drawing.Commands!);
        return (numbers, painted);

        void Number(IList<CanvasCommand> commands)
        {
            var (seeThrough, lit) = (0, 0);
            CanvasCommand[] steps = [.. commands];
            commands.Clear();
            foreach (var step in steps)
            {
                switch (step)
                {
                    case var _ when lit > 0:
                        lit += step switch { SaveCanvasCommand or SaveLayerCanvasCommand => 1, RestoreCanvasCommand => -1, _ => 0 };
                        commands.Add(step);
                        break;
                    case SaveCanvasCommand or SaveLayerCanvasCommand when seeThrough > 0:
                        seeThrough++;
                        break;
                    case SaveLayerCanvasCommand { Paint.ImageFilter: BlendModeImageFilter } form when seeThrough == 0:
                        // Light falls on all of it as on one thing.
                        lit = 1;
                        painted.Add(numbers.Count);
                        commands.Add(form with { Paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(NextColour(), SKBlendMode.SrcIn) } });
                        break;
                    case SaveLayerCanvasCommand { Paint: { } layer } when !Hides(layer):
                        seeThrough = 1;
                        break;
                    case RestoreCanvasCommand when seeThrough > 0:
                        seeThrough--;
                        break;
                    case var _ when seeThrough > 0:
                        break;
                    case SaveLayerCanvasCommand layer:
                        commands.Add(layer with { Paint = new SKPaint() });
                        break;
                    case DrawPathCanvasCommand { Paint: { } paint } path:
                        // Shapes of one colour may share their paint.
                        if (Hides(paint) && (paint.Style == SKPaintStyle.Fill || paint.StrokeWidth >= ThinLine))
                            commands.Add(path with { Paint = Plain(paint, NextColour()) });
                        break;
                    case DrawImageCanvasCommand image:
                        painted.Add(numbers.Count);
                        commands.Add(image with { Paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(NextColour(), SKBlendMode.SrcIn) } });
                        break;
                    case DrawPictureCanvasCommand { Picture: { } part }:
                        // An image that a filter lights is a drawing of its own.
                        Number(part.Commands!);
                        commands.Add(step);
                        break;
                    default:
                        commands.Add(step);
                        break;
                }
            }
        }

        SKColor NextColour()
        {
            var colour = ((uint)numbers.Count * Apart) | 0xFF000000;
            numbers.Add(colour, numbers.Count);
            return new SKColor((byte)(colour >> 16), (byte)(colour >> 8), (byte)colour, 255);
        }
    }

    private static SKPaint Plain(SKPaint paint, SKColor colour) => new()
    {
        Color = colour,
        Style = paint.Style,
        StrokeWidth = paint.StrokeWidth,
        StrokeCap = paint.StrokeCap,
        StrokeJoin = paint.StrokeJoin,
        StrokeMiter = paint.StrokeMiter,
    };

    private static bool Hides(SKPaint paint) => KeepsShape(paint.ImageFilter) && paint.BlendMode == SKBlendMode.SrcOver && paint.Color is not { Alpha: < Hiding } && paint.Shader switch
    {
        LinearGradientShader shader => Hide(shader.Colors),
        RadialGradientShader shader => Hide(shader.Colors),
        TwoPointConicalGradientShader shader => Hide(shader.Colors),
        _ => true,
    };

    /// <summary>People are lit by a filter that only changes colours. What is blurred is a glow or a shadow.</summary>
    private static bool KeepsShape(SKImageFilter? filter) => filter switch
    {
        null or PictureImageFilter => true,
        ColorFilterImageFilter colours => KeepsShape(colours.Input),
        _ => false,
    };

    private static bool Hide(SKColorF[]? colours) => colours!.All(colour => colour.Alpha * 255 >= Hiding);
}
