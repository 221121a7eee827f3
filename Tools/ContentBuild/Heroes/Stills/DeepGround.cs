using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Behind a light head a ground that is as light sinks back, in its own full colour, so that one sees where the head ends.</summary>
static class DeepGround
{
    /// <summary>How much darker than the head it becomes if it was hardly darker, or hardly lighter, and how much of its light it may lose.</summary>
    const float Apart = .24f, Darker = .14f, Lighter = .08f, Most = .36f;

    /// <summary>A head that is darker needs the glow behind it.</summary>
    const float Fair = .5f;

    /// <param name="figure">that comes on the ground</param>
    /// <param name="scale">pixels per unit of the head</param>
    public static void Draw(SKCanvas c, SKImage ground, SKImage figure, SKPoint face, float scale)
    {
        c.DrawImage(ground, 0, 0, SKSamplingOptions.Default);
        var (head, around) = (Pale(figure, Box(-170, -190, 340, 320)), Pale(ground, Box(-260, -260, 520, 420)));
        if (head < Fair || around > head + Lighter || around < head - Darker) return;
        var shade = Tone.White.Mix(Tone.Hex("201858"), MathF.Min(Most, (around - head + Apart) / around));
        c.Wash(SKBlendMode.Multiply, face, 480 * scale, shade, shade, Tone.White.Mix(shade, .6f), Tone.White);

        SKRect Box(float x, float y, float width, float height) =>
            SKRect.Create(face.X + x * scale, face.Y + y * scale, width * scale, height * scale);
    }

    /// <summary>How light a part of a picture is, from 0 to 1.</summary>
    static float Pale(SKImage picture, SKRect part)
    {
        const int cells = 16;
        using var small = Picture.Draw(cells, cells,
            c => c.DrawImage(picture, part, SKRect.Create(cells, cells), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
        using var pixels = small.PeekPixels();
        var (light, all) = (0f, 0f);
        for (var y = 0; y < cells; y++)
            for (var x = 0; x < cells; x++)
            {
                var colour = pixels.GetPixelColor(x, y);
                light += colour.Alpha * (.3f * colour.Red + .55f * colour.Green + .15f * colour.Blue) / 255;
                all += colour.Alpha;
            }
        return light / MathF.Max(1, all);
    }
}
