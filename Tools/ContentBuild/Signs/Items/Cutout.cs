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
        Silhouette(c, drawing, Tone.Ink.Fade(.34f), rim, 3.4f);
        Silhouette(c, drawing, Tone.White, rim, 0);
        c.DrawPicture(drawing);
        c.Restore();
    }

    static void Silhouette(SKCanvas c, SKPicture drawing, SKColor color, float rim, float drop)
    {
        using var flat = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.SrcIn);
        using var inner = new SKPaint { ColorFilter = flat };
        using var whole = new SKPaint { Color = SKColors.White.WithAlpha(color.Alpha) };
        c.SaveLayer(whole);
        for (var i = 0; i < Steps; i++)
        {
            var angle = i * MathF.Tau / Steps;
            c.Save();
            c.Translate(MathF.Cos(angle) * rim, MathF.Sin(angle) * rim + drop);
            c.SaveLayer(inner);
            c.DrawPicture(drawing);
            c.Restore();
            c.Restore();
        }
        c.Restore();
    }
}
