using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Draws an armed hero in the light of a glory, plane by plane; the weapon shines by itself.</summary>
/// <param name="face">on the picture</param>
/// <param name="scale">pixels per unit of the figure</param>
sealed class LitFigure(GloryLight light, SKColor power, SKPoint face, float scale)
{
    /// <summary>How far a glow reaches beyond a figure.</summary>
    const float Margin = 100;

    /// <summary>All copies that are made smaller fit into it without a rest.</summary>
    const int Step = 24;

    /// <param name="view">from the figure to the picture</param>
    /// <param name="body">pieces drawn on the picture itself, which the head covers</param>
    public SKImage Shoot(Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, params Action<SKCanvas>[] body)
    {
        // no comic signs, which would lie in the shade beside the head
        rig = rig.Only(i => !rig.Parts[i].Name.StartsWith("sign", StringComparison.Ordinal));
        using var whole = pose(rig);
        if (body.Length > 0) return Draw(rig, whole, pose, size, view, body);
        var room = Covered(view.MapRect(whole.Bounds), size);
        var inRoom = view.PostConcat(SKMatrix.CreateTranslation(-room.Left, -room.Top));
        using var part = new LitFigure(light, power, face - room.Location, scale).Draw(rig, whole, pose, room.Size, inRoom);
        return Picture.Draw(size.Width, size.Height, c => c.DrawImage(part, room.Left, room.Top, SKSamplingOptions.Default));
    }

    /// <summary>What a figure takes up of the picture: most are only hair, and fill little of it.</summary>
    static SKRectI Covered(SKRect figure, SKSizeI picture)
    {
        var ((left, right), (top, bottom)) = (Span(figure.Left, figure.Right, picture.Width), Span(figure.Top, figure.Bottom, picture.Height));
        return new(left, top, right, bottom);

        static (int From, int To) Span(float from, float to, int end)
        {
            var (first, last) = ((int)MathF.Floor((from - Margin) / Step), (int)MathF.Ceiling((to + Margin) / Step));
            return (Math.Clamp(first * Step, 0, end - 1), Math.Clamp(last * Step, 1, end));
        }
    }

    SKImage Draw(Rig rig, RigPlayer whole, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, params Action<SKCanvas>[] body)
    {
        var up = (At("face") - At("head")).Unit();
        return Picture.Draw(size.Width, size.Height, c =>
        {
            foreach (var (plane, first) in Planes.Take(rig, pose, size, view))
                using (plane)
                {
                    foreach (var paint in first == "earL" ? body : [])
                    {
                        using var piece = Picture.Draw(size.Width, size.Height, paint);
                        Lay(c, piece, null);
                    }
                    if (Planes.IsWeapon(first))
                        GloryLight.Around(c, plane, 100, _ =>
                        {
                            Planes.Throw(c, plane, scale);
                            c.Aura(plane, power.Fade(.5f), 24);
                            Forged(c, plane);
                        });
                    else Lay(c, plane, first == "earL" ? up : null);
                }
            using var figure = c.Surface!.Snapshot();
            Gather(c, figure);
            Edge(c, figure);
            Soften(c, figure);
            // a head alone has none
            if (rig.FindNode("weapon") < 0) return;
            var (grip, tip) = (At("weapon"), At("tip"));
            c.Wash(SKBlendMode.SrcATop, Curve.Mix(grip, tip, 1.2f), 210 * scale, power.Mix(Tone.White, .3f).Fade(.34f), power.Fade(.12f), power.Fade(0));
        });

        SKPoint At(string node) => GloryPainter.Place(whole, view, node);
    }

    /// <summary>Puts a plane on those behind it.</summary>
    /// <param name="up">to the crown, for the head</param>
    void Lay(SKCanvas c, SKImage plane, SKPoint? up) => GloryLight.Around(c, plane, 14 * scale, small =>
    {
        Planes.Throw(c, plane, scale);
        light.Draw(c, plane, scale, up);
        if (up == null) Roundness.Draw(c, small, light, scale);
        Distance(c, plane);
    });

    /// <summary>A weapon is as thick as it is heavy: its side shows away from the lamp, and its edges are ground.</summary>
    void Forged(SKCanvas c, SKImage plane) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        // what glows round a lamp has no side
        var tone = light.Dusk.Mix(Tone.Night, .6f);
        using var dark = SKColorFilter.CreateColorMatrix([.3f, 0, 0, 0, tone.Red / 400f, 0, .3f, 0, 0, tone.Green / 400f, 0, 0, .3f, 0, tone.Blue / 400f, 0,
            0, 0, 6, -5]);
        using var side = new SKPaint { ColorFilter = dark };
        for (var depth = 4; depth > 0; depth--)
            c.DrawImage(plane, light.Toward.Times(-2.6f * depth * scale), SKSamplingOptions.Default, side);
        c.DrawImage(plane, 0, 0, SKSamplingOptions.Default);
        Round(c, plane);
        Lighting.Rim(c, plane, light.Toward.Times(-1), 11 * scale, light.Key.Fade(.6f), 4 * scale);
    });

    /// <summary>Models a flat thing as if it were thickest in its middle: its own shade on one side, a gleam on the other.</summary>
    void Round(SKCanvas c, SKImage plane)
    {
        const int coarse = 4;
        var (width, height) = (plane.Width / coarse, plane.Height / coarse);
        using var blur = SKImageFilter.CreateBlur(13 * scale / coarse, 13 * scale / coarse);
        using var relief = SKImageFilter.CreateDistantLitDiffuse(new(light.Toward.X, light.Toward.Y, .8f), Tone.White, 9, 1, blur);
        using var lit = new SKPaint { ImageFilter = relief };
        using var small = Picture.Draw(width, height, sheet =>
        {
            sheet.SaveLayer(lit);
            sheet.DrawImage(plane, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            sheet.Restore();
        });
        using var own = OwnShade.Filter(light.Dusk, 1);
        using var dim = new SKPaint { ColorFilter = own };
        Within(SKBlendMode.SrcATop, dim, -4, 2.3f);
        using var white = SKColorFilter.CreateBlendMode(light.Key.Mix(Tone.White, .5f), SKBlendMode.SrcIn);
        using var gleam = new SKPaint { ColorFilter = white };
        Within(SKBlendMode.SrcATop, gleam, 3.2f, -2.5f);

        // as much of it as the relief is light, or dark
        void Within(SKBlendMode mode, SKPaint paint, float share, float from) => c.Layer(mode, () =>
        {
            c.DrawImage(plane, 0, 0, SKSamplingOptions.Default, paint);
            using var strength = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, share, 0, 0, 0, from]);
            using var mask = new SKPaint { ColorFilter = strength, BlendMode = SKBlendMode.DstIn };
            c.DrawImage(small, SKRect.Create(plane.Width, plane.Height), new SKSamplingOptions(SKCubicResampler.Mitchell), mask);
        });
    }

    /// <summary>The lamp draws a broad warm edge where the figure is turned to it, and ever less of what is far from it.</summary>
    void Edge(SKCanvas c, SKImage figure) => c.Layer(SKBlendMode.Screen, () =>
    {
        var way = light.Toward.Times(-1);
        light.Key.ToHsl(out var hue, out _, out _);
        var warm = SKColor.FromHsl(hue, 100, 62);
        Lighting.Rim(c, figure, way, 4 * scale, warm.Mix(light.Key, .5f), 0);
        // a soft glow reaches far into the hair, and a narrow one sharpens its border
        Glow(.35f, 11, 24);
        Glow(.55f, 5, 7);
        var reach = light.Toward.Times(300 * scale);
        c.Wash(SKBlendMode.DstIn, face + reach, face - reach + new SKPoint(0, 260 * scale), Tone.White, Tone.White.Fade(.8f), Tone.White.Fade(.2f));

        void Glow(float strength, float soft, float deep) => c.Layer(SKBlendMode.SrcOver, () =>
        {
            using var flat = SKColorFilter.CreateBlendMode(warm.Fade(strength), SKBlendMode.SrcIn);
            using var lit = new SKPaint { ColorFilter = flat };
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, lit);
            using var blur = SKImageFilter.CreateBlur(soft * scale, soft * scale, SKShaderTileMode.Clamp);
            using var unlit = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = blur };
            c.DrawImage(figure, way.Times(deep * scale), SKSamplingOptions.Default, unlit);
        });
    });

    /// <summary>One large shade over body, arms and cloth alike, which leaves only the face free.</summary>
    void Gather(SKCanvas c, SKImage figure) => c.Layer(SKBlendMode.SrcATop, () =>
    {
        (light with { Width = 1.9f, Depth = .5f }).Draw(c, figure, scale, null);
        c.Wash(SKBlendMode.DstIn, face, 260 * scale, Tone.White.Fade(0), Tone.White.Fade(0), Tone.White.Fade(.8f));
    });

    /// <summary>Broad light and dusk over the hard borders of the shade.</summary>
    void Soften(SKCanvas c, SKImage figure) => c.Layer(SKBlendMode.SoftLight, () =>
    {
        var reach = light.Toward.Times(330 * scale);
        c.Wash(SKBlendMode.SrcOver, face + reach, face + new SKPoint(0, 150 * scale) - reach, light.Key.Fade(.75f), Tone.Hex("808080").Fade(.4f),
            Tone.Night.Fade(.4f));
        // no place is as light as the face
        c.Wash(SKBlendMode.SrcOver, face, 190 * scale, Tone.White.Fade(.3f), Tone.White.Fade(.24f), Tone.White.Fade(0));
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
    });

    /// <summary>Away from the face the ground's hue lies over the figure.</summary>
    void Distance(SKCanvas c, SKImage plane) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        c.DrawImage(plane, 0, 0, SKSamplingOptions.Default);
        c.Wash(SKBlendMode.SrcIn, face, 900 * scale, light.Dusk.Fade(0), light.Dusk.Fade(0), light.Dusk.Mix(Tone.Night, .5f).Fade(.16f));
    });
}
