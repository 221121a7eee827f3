using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One strong lamp. What is turned away from it lies in a clear shade of its own colour, limb by limb and over the whole figure.</summary>
/// <param name="Key">the lamp's colour</param>
/// <param name="Dusk">the colour of the air where the lamp does not reach</param>
/// <param name="Toward">one unit towards the lamp, on the picture</param>
sealed record GloryLight(SKColor Key, SKColor Dusk, SKPoint Toward)
{
    /// <summary>Soft things are made from a copy that is so many times smaller.</summary>
    public const int Coarse = 4;

    /// <summary>Of the shade, beside that of a glory.</summary>
    public float Width { get; init; } = 1;

    /// <summary>Whether it falls on an arm alone, which is too thin for the shade of a body.</summary>
    public bool IsOnLimb { get; init; }

    /// <summary>What a limb grows out of, in small: there it has no border that could turn away from the lamp.</summary>
    public SKImage? Root { get; init; }

    /// <summary>Of the shade: 0 leaves everything lit.</summary>
    public float Depth { get; init; } = 1;

    /// <summary>How wide the light runs along the borders of a form in space, beside that of a glory.</summary>
    public float Rim { get; init; } = 1;

    /// <summary>How much hair takes of the lamp's colour, from 0 to 1.</summary>
    public float Hue { get; init; }

    /// <summary>Whether it hangs beside the hero: it grazes the borders, and does not reach the far side.</summary>
    public bool IsNear { get; init; }

    /// <summary>Whether dusk lies over the legs as well as over the ground.</summary>
    public bool IsDeep { get; init; }

    /// <summary>How thick the line round each form in space is, beside that of a glory.</summary>
    public float Contour { get; init; } = 1;

    /// <summary>How much of it comes back from ground and sky into the shade of cloth, beside that of a glory.</summary>
    public float Bounce { get; init; } = 1;

    /// <summary>What white cloth takes in its shade from something large beside it; violet if there is nothing.</summary>
    public SKColor? Reflex { get; init; }

    /// <summary>How wide the shade is and how softly its border follows the outline, in units of the figure.</summary>
    static readonly (float Width, float Soft)[] _body = [(26, 9), (84, 34)], _head = [(24, 8), (52, 24)], _limb = [(22, 8)];

    /// <summary>Moves the border of the shade along the locks, as each strand that is painted lighter or darker turns to the lamp or away from it.</summary>
    static readonly SKRuntimeEffect Strands = SKRuntimeEffect.CreateShader("""
        uniform shader drawing;
        uniform shader around;
        uniform shader lit;

        float pale(half4 color) {
            return dot(color.rgb, half3(.3, .5, .2)) / max(color.a, .01);
        }

        half4 main(float2 at) {
            float usual = pale(around.eval(at));
            float strand = clamp((pale(drawing.eval(at)) - usual) / (usual + .12), -.45, .45);
            return half4(clamp((lit.eval(at).a + strand - .47) * 16, 0, 1));
        }
        """, out var errors) ?? throw new ContentException(errors);

    static readonly byte[] Same = [.. Enumerable.Range(0, 256).Select(i => (byte)i)];
    static readonly byte[] Edge = [.. Same.Select(i => (byte)Math.Clamp((i - 120) * 16, 0, 255))];

    /// <summary>Draws a plane of the figure in this light.</summary>
    /// <param name="up">to the crown, for the head: a shade from below would hide the mouth, so the lamp comes to its side there</param>
    public void Draw(SKCanvas c, SKImage plane, float scale, SKPoint? up) => Around(c, plane, 0, small => Draw(c, plane, small, scale, up));

    public static SKImage Small(SKImage plane) => Picture.Draw(plane.Width / Coarse, plane.Height / Coarse,
        sheet => sheet.DrawImage(plane, SKRect.Create(plane.Width / Coarse, plane.Height / Coarse),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));

    /// <summary>Paints only where a picture has something and a little round it, for most planes are an arm and fill little of it.</summary>
    /// <param name="paint">is given a small copy of it</param>
    public static void Around(SKCanvas c, SKImage plane, float margin, Action<SKImage> paint)
    {
        using var small = Small(plane);
        if (Painted(small) is not { } painted) return;
        c.Save();
        c.ClipRect(painted.Grow(margin));
        paint(small);
        c.Restore();
    }

    /// <summary>What of a picture is not empty, in pixels of the whole one.</summary>
    public static SKRect? Painted(SKImage small) => Ink.Painted(small) is var (left, top, right, bottom) && right > left
        ? new SKRect(left * Coarse, top * Coarse, right * Coarse, bottom * Coarse).Grow(Coarse) : null;

    void Draw(SKCanvas c, SKImage plane, SKImage small, float scale, SKPoint? up)
    {
        using var warm = SKColorFilter.CreateColorMatrix([1.04f, 0, 0, 0, .01f, 0, 1.02f, 0, 0, .01f, 0, 0, .97f + .04f * Key.Blue / 255, 0, 0, 0, 0, 0, 1, 0]);
        using var lit = new SKPaint { ColorFilter = warm };
        c.DrawImage(plane, 0, 0, SKSamplingOptions.Default, lit);
        var toward = up is { } crown ? Beside(crown) : Toward;
        using var own = OwnShade.Filter(Dusk, up == null ? Depth : .8f);
        using var dim = new SKPaint { ColorFilter = own };
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawImage(plane, 0, 0, SKSamplingOptions.Default, dim);
            c.Layer(SKBlendMode.DstOut, () => Lit(c, plane, small, toward, scale, up));
        });
    }

    SKPoint Beside(SKPoint crown)
    {
        SKPoint right = new(-crown.Y, crown.X);
        var side = MathF.Sign(right.X * Toward.X + right.Y * Toward.Y);
        return (right.Times(side) + crown.Times(.12f)).Unit();
    }

    /// <summary>Solid wherever the lamp reaches.</summary>
    void Lit(SKCanvas c, SKImage drawing, SKImage plane, SKPoint toward, float scale, SKPoint? up)
    {
        using var clear = SKColorFilter.CreateTable(Edge, Same, Same, Same);
        // the neck goes on below the chin, which else would have a shade like a beard
        using var longer = up == null ? null : Picture.Draw(plane.Width, plane.Height, sheet =>
        {
            for (var below = 0; below < 7; below++) sheet.DrawImage(plane, up.Value.Times(-below * 14 * scale / Coarse),
                new SKSamplingOptions(SKFilterMode.Linear));
        });
        using var rooted = Root == null || up != null ? null : Picture.Draw(plane.Width, plane.Height, sheet =>
        {
            sheet.DrawImage(Root, 0, 0, SKSamplingOptions.Default);
            sheet.DrawImage(plane, 0, 0, SKSamplingOptions.Default);
        });
        var small = longer ?? rooted ?? plane;
        foreach (var (i, (width, soft)) in (up != null ? _head : IsOnLimb ? _limb : _body).Index())
        {
            // what leaves the picture goes on there
            using var blur = SKImageFilter.CreateBlur(soft * scale / Coarse, soft * scale / Coarse, SKShaderTileMode.Clamp);
            using var hazy = new SKPaint { ImageFilter = blur };
            using var haze = Picture.Draw(small.Width, small.Height, sheet => sheet.DrawImage(small, 0, 0, SKSamplingOptions.Default, hazy));
            using var moved = SKShader.CreateImage(haze, SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKCubicResampler.Mitchell),
                SKMatrix.CreateScaleTranslation(Coarse, Coarse, toward.X * width * Width * scale, toward.Y * width * Width * scale));
            using var border = up == null ? null : AlongStrands(drawing, plane, moved, scale);
            using var within = new SKPaint
            {
                Shader = border ?? moved, ColorFilter = border == null ? clear : null, BlendMode = i == 0 ? SKBlendMode.SrcOver : SKBlendMode.DstIn,
            };
            c.DrawPaint(within);
        }
    }

    static SKShader AlongStrands(SKImage drawing, SKImage small, SKShader lit, float scale)
    {
        var soft = 16 * scale / Coarse;
        using var blur = SKImageFilter.CreateBlur(soft, soft);
        using var hazy = new SKPaint { ImageFilter = blur };
        using var haze = Picture.Draw(small.Width, small.Height, sheet => sheet.DrawImage(small, 0, 0, SKSamplingOptions.Default, hazy));
        using var sharp = drawing.ToShader();
        using var around = haze.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear), SKMatrix.CreateScale(Coarse, Coarse));
        return Strands.ToShader(new(Strands), new(Strands) { ["drawing"] = sharp, ["around"] = around, ["lit"] = lit });
    }
}
