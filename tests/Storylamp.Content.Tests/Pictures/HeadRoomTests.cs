/*
 * Paints two oval heads above a block for the bodies and checks the room that HeadRoom.Find writes
 * into the faces it is given. A fresh cache folder keeps results of earlier runs out.
 */
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Content.Tests.Pictures;

public sealed class HeadRoomTests
{
    [Theory]
    [InlineData(1000, 700)]     // two who talk
    [InlineData(1000, 0)]       // a hand lies on a cheek
    [InlineData(700, 0)]        // they lean on each other
    public void A_head_has_room_that_touches_nobody_else(int other, int down)
    {
        // The first face is the right one and the second the left one, which the comparisons of
        // left and right below depend on.
        PaintedFace[] faces = [new() { person = "elias", x = other, y = 500, height = 250 }, new() { person = "player", x = 500, y = 500, height = 250 }];
        using var bitmap = new SKBitmap((int)BackgroundView.PictureWidth, (int)BackgroundView.PictureHeight);
        using (var canvas = new SKCanvas(bitmap))
        {
            using var paint = new SKPaint { Color = SKColors.Brown };
            foreach (var face in faces)
                canvas.DrawOval(face.x, face.y, 100, 140, paint);
            // The bodies begin at y 700, which is the expected down when nothing joins the heads.
            canvas.DrawRect(300, 700, 1000, 1000, paint);
            // A raised arm comes the nearer to the other's head the higher it is.
            if (other == 1000 && down == 700)
                canvas.DrawLine(610, 700, 890, 690, paint);
            // A bar from the middle of one head to the middle of the other. For 700 no bar is
            // needed, as the ovals reach from 400 to 600 and from 600 to 800 and so meet.
            if (other == 1000 && down == 0)
                canvas.DrawRect(500, 560, 500, 30, paint);
        }
        var folder = Directory.CreateTempSubdirectory();
        HeadRoom.Find(faces, [new Layer(new Placement(0, 0, bitmap.Width, bitmap.Height), WebP.Encode(bitmap))], new WorkCache(folder.FullName));
        folder.Delete(recursive: true);
        Assert.All(faces, face => Assert.Equal(down, face.down, 4f));
        if (down == 0)
            return;
        // Both rooms share one border between the heads, near the middle at 750, and reach past
        // the outer edges of the ovals at 400 and 1100.
        Assert.Equal(faces[1].right, faces[0].left);
        Assert.InRange(faces[0].left, 625, 875);
        Assert.True(faces[1].left < 400 && faces[0].right > 1100);
    }
}
