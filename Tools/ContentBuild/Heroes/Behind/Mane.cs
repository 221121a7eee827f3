namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the hair on the back of a head: a few large locks in two values, and one band of light round the skull.</summary>
abstract class Mane(HairLook look)
{
    protected Shades Tone { get; } = Shades.Hair(look.Color);
    protected SKColor Tip => look.Dye ?? look.Tip;

    /// <summary>From top to bottom, over all locks.</summary>
    protected abstract SKColor[] Run { get; }

    /// <summary>How far the locks reach down.</summary>
    protected abstract float Foot { get; }

    /// <summary>How far along a lock the band of light lies.</summary>
    protected abstract (float From, float To) Shine(Tress one);

    public abstract void Paint(SKCanvas c);

    /// <param name="below">the hair that it lies on</param>
    protected void Lay(SKCanvas c, Tress one, SKPath below)
    {
        using var outline = one.Outline;
        var (middle, tone) = (one.At(.6f, 0), Tone);
        // the far side of the head lies a step deeper, and keeps its light and shade
        if (middle.X > 52) tone = tone with { Base = tone.Base.Mix(tone.Shade, .55f), Shade = tone.Shade.Mix(tone.Line, .22f) };
        c.Inside(below, () =>
        {
            using var thrown = outline.Moved(4, 9);
            c.Fill(thrown, Tone.Shade.Mix(Tone.Line, .3f).Thin(.6f));
        });
        foreach (var side in new[] { -1, 1 })
        {
            using var edge = one.Line(.16f, 1, side, 3.4f);
            c.Fill(edge, Tone.Line.Mix(Tone.Shade, .25f));
        }
        c.Down(outline, -150, Foot, [.. Run.Select(color => color.Mix(tone.Base, middle.X > 52 ? .6f : 0))]);
        c.Inside(outline, () =>
        {
            using (var side = one.Slice(.08f, 1, _ => 1.1f, t => 1 - 1.05f * MathF.Pow(MathF.Sin(MathF.Min(1, (t - .08f) / .8f) * MathF.PI / 2), 1.6f)))
                c.Fill(side, tone.Shade.Thin(.86f));
            // what is seen from its edge is too narrow for strands
            if (SKPoint.Distance(one.At(.6f, -1), one.At(.6f, 1)) < 30) return;
            foreach (var (from, to, u, width) in new[] { (.12f, .8f, -.42f, 3f), (.3f, .96f, .44f, 4.4f), (.44f, .9f, -.12f, 2.4f) })
            {
                using var strand = one.Line(from, to, u, width, 0);
                c.Fill(strand, tone.Shade.Mix(tone.Line, u > 0 ? .36f : .05f).Thin(.8f));
            }
            if (middle.X > 84) return;
            var (begins, ends) = Shine(one);
            foreach (var (u, width, start, far) in new[] { (-.66f, 8f, .1f, .8f), (-.24f, 15, 0, 1f), (.16f, 6, .14f, .6f) })
            {
                using var light = one.Line(begins + (ends - begins) * start, begins + (ends - begins) * far, u, width, 0);
                c.Fill(light, tone.Base.Mix(tone.Light, .8f));
            }
        });
    }

    protected static SKPath Joined(IEnumerable<SKPath> all) => all.Aggregate(new SKPath(), (whole, next) => whole.Op(next, SKPathOp.Union) ?? whole);
}
