using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>Things that are drawn by themselves: with a white rim round the whole of them, so that they read on any ground.</summary>
static class Cutout
{
    const int Steps = 24;

    /// <summary>A stage in plain daylight, for the pieces that the city's painters use too.</summary>
    public static Stage Flat(SKCanvas c) => new(c, Light.Day, Kind.Stone, 1);

    /// <param name="size">of the picture; the thing is drawn on a grid from -50 to 50</param>
    public static void Paint(SKCanvas c, float size, Action<Stage> thing)
    {
        const float rim = 4.5f;
        using var recorder = new SKPictureRecorder();
        thing(Flat(recorder.BeginRecording(new SKRect(-80, -80, 80, 80))));
        using var drawing = recorder.EndRecording();
        c.Save();
        c.Translate(size / 2, size / 2 - size * .012f);
        c.Scale(size / 124);
        using (var shape = Grown(c, drawing, rim, out var place))
        {
            Silhouette(c, shape, place, Tone.Ink.Fade(.34f), 3.4f);
            Silhouette(c, shape, place, Tone.White, 0);
        }
        c.DrawPicture(drawing);
        c.Restore();
    }

    /// <summary>The outline with its rim, as fine as the canvas.</summary>
    /// <param name="place">brings its pixels onto those of the canvas</param>
    static SKImage Grown(SKCanvas c, SKPicture drawing, float rim, out SKMatrix place)
    {
        var view = c.TotalMatrix;
        var room = SKRectI.Ceiling(view.MapRect(drawing.CullRect));
        var (width, height, corner) = (room.Width, room.Height, SKMatrix.CreateTranslation(-room.Left, -room.Top));
        place = view.PostConcat(corner).Invert();
        using var flat = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var white = new SKPaint { ColorFilter = flat };
        using var plain = Picture.Draw(width, height, sheet =>
        {
            sheet.SetMatrix(view.PostConcat(corner));
            sheet.DrawPicture(drawing);
        });
        return Picture.Draw(width, height, sheet =>
        {
            for (var i = 0; i < Steps; i++)
            {
                var angle = i * MathF.Tau / Steps;
                sheet.DrawImage(plain, view.MapVector(MathF.Cos(angle) * rim, MathF.Sin(angle) * rim), new SKSamplingOptions(SKFilterMode.Linear), white);
            }
        });
    }

    static void Silhouette(SKCanvas c, SKImage shape, SKMatrix place, SKColor color, float drop)
    {
        using var tint = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint, Color = SKColors.White.WithAlpha(color.Alpha) };
        c.Save();
        c.Translate(0, drop);
        c.Concat(place);
        c.DrawImage(shape, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
        c.Restore();
    }
}
