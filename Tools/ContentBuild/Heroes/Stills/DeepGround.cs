using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Behind a light head a ground that is as light sinks back, in its own full colour, so that one sees where the head ends.</summary>
static class DeepGround
{
    /// <summary>How much darker than the head it becomes if it was hardly darker, or hardly lighter, and how much of its light it may lose.</summary>
    const float Apart = .24f, Darker = .14f, Lighter = .08f, Most = .36f;

    /// <summary>A head that is darker needs the glow behind it.</summary>
    const float Fair = .5f;

    /// <param name="glowing">the ground with the glow behind the head, which would take its colour away where it is dark</param>
    /// <param name="figure">that comes on the ground</param>
    /// <param name="scale">pixels per unit of the head</param>
    public static void Draw(SKCanvas c, SKImage ground, SKImage glowing, SKImage figure, SKPoint face, float scale)
    {
        c.DrawImage(glowing, 0, 0, SKSamplingOptions.Default);
        var (head, around) = (Pale(figure, Box(-170, -190, 340, 320)), Pale(glowing, Box(-260, -260, 520, 420)));
        if (head < Fair || around > head + Lighter || around < head - Darker) return;
        var left = Math.Clamp((head - Apart) / Pale(ground, Box(-260, -260, 520, 420)), 1 - Most, 1);
        using var full = Full(left);
        using var deep = new SKPaint { ColorFilter = full };
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawImage(ground, 0, 0, SKSamplingOptions.Default, deep);
            c.Wash(SKBlendMode.DstIn, face, 480 * scale, Tone.White, Tone.White, Tone.White.Fade(.6f), Tone.White.Fade(0));
        });

        SKRect Box(float x, float y, float width, float height) =>
            SKRect.Create(face.X + x * scale, face.Y + y * scale, width * scale, height * scale);
    }

    /// <summary>Takes light away, and the gray in a colour rather than the colour.</summary>
    /// <param name="left">how much of the light stays</param>
    static SKColorFilter Full(float left)
    {
        const float vivid = 1.4f;
        var (red, green, blue, own) = ((1 - vivid) * .3f * left, (1 - vivid) * .55f * left, (1 - vivid) * .15f * left, vivid * left);
        return SKColorFilter.CreateColorMatrix(
            [red + own, green, blue, 0, 0, red, green + own, blue, 0, 0, red, green, blue + own, 0, 0, 0, 0, 0, 1, 0]);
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
