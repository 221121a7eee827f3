using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What weapons are made of: the hero's stone, metal that mirrors, and shafts to hold them by.</summary>
abstract class WeaponCraft(HeroLook look, Suit suit)
{
    protected Suit Suit => suit;
    protected Shades Stone { get; } = Shades.Of(suit.Stone.Color());
    protected Shades Colour { get; } = Shades.Of(suit.Colour);
    protected static Shades Metal => Shades.Brass;
    protected Shades Dark { get; } = Shades.Of(Tone.Dusk);
    protected static Shades Silver { get; } = Shades.Of(Tone.Hex("DCE6F6"));
    protected Shades Pale { get; } = Shades.Of(Tone.Paper);

    /// <summary>The side of a thick piece. As most weapons point to the right, it shows below them; towards the tip it becomes thin.</summary>
    protected static void Side(SKCanvas c, SKPath face, Shades tone, float thick)
    {
        var box = face.Bounds;
        // as one shape, since edges that lie on each other would lose their softness
        using var whole = Enumerable.Range(0, (int)thick + 1).Select(i =>
        {
            var slant = i * .9f / box.Height;
            return face.Moved(new SKMatrix(1, slant, -slant * box.Bottom - i * .2f, 0, 1, 0, 0, 0, 1));
        }).United();
        c.Line(whole, tone.Line, 2.8f);
        c.Fill(whole, tone.Shade.Mix(tone.Line, .3f));
    }

    protected void Forge(SKCanvas c, SKPath shape)
    {
        Side(c, shape, Metal, 3);
        c.Metal(shape, Metal);
        c.Crescent(shape, new(2.4f, 2.2f), Tone.White.Thin(.7f));
    }

    protected void Forge(SKCanvas c, FormattableString outline)
    {
        using var shape = Curve.Closed(outline);
        Forge(c, shape);
    }

    /// <summary>A ring of metal: a light runs along it.</summary>
    protected void Ring(SKCanvas c, float y, float radius, float width)
    {
        using var ring = Geo.Disc(0, y, radius);
        c.Line(ring, Metal.Line, width + 5);
        c.Line(ring, Metal.Base, width);
        c.Inside(ring, () => c.Line(ring, Metal.Base.Mix(Metal.Line, .4f), width * .5f));
        c.Stroke($"{-radius},{y + radius * .3f} {-radius * .7f},{y - radius * .7f} {radius * .3f},{y - radius * .95f}", width * .42f, Tone.White.Fade(.9f));
    }

    protected void Grip(SKCanvas c, float length)
    {
        c.Part($"-6,{-length}! 6,{-length}! 6,12! -6,12!", Dark);
        Forge(c, $"-34,10! 0,4! 34,10! 26,24! -26,24!");
    }

    /// <param name="tone">pale steel unless told</param>
    /// <param name="held">how far towards its tip it is wound for the hand</param>
    protected void Rod(SKCanvas c, float from, float to, float half, Shades? tone = null, float held = 30)
    {
        var steel = tone ?? Pale;
        using (var rod = Curve.Poly(-half, from, half, from, half, to, -half, to))
        {
            var (dark, bright) = (steel.Shade.Mix(Dark.Base, .6f), steel.Light.Mix(Tone.White, .5f));
            c.Rim(rod, Dark.Line, 1.6f);
            c.Fill(rod, new SKPoint(-half, 0), new SKPoint(half, 0), steel.Base, bright, bright, steel.Base, dark, dark, steel.Light);
        }
        c.Part($"{-half - 1},{MathF.Max(from, -30)}! {half + 1},{MathF.Max(from, -30)}! {half + 1},{held}! {-half - 1},{held}!", Dark, .35f);
        for (var y = MathF.Max(from, -30) + 8; y < held - 4; y += 9) c.Trace($"{-half},{y + 3} {half},{y - 3}", Dark.Light, 1.5f);
        foreach (var y in new[] { from, held + 2 }) Forge(c, $"{-half - 3},{y - 4}! {half + 3},{y - 4}! {half + 3},{y + 4}! {-half - 3},{y + 4}!");
    }

    /// <summary>The line round a piece of the stone, and the light that sets it off from a suit of the same colour.</summary>
    protected void Edge(SKCanvas c, SKPath shape, float thick = 0)
    {
        c.Soft(shape, suit.Glow.Mix(Stone.Base, .4f).Fade(.6f), 8);
        c.Line(shape, suit.Glow.Mix(Tone.White, .5f).Fade(.4f), 7);
        Side(c, shape, Stone, thick);
    }

    protected void Plate(SKCanvas c, FormattableString outline)
    {
        using var plate = Curve.Closed(outline);
        c.Part(plate, Colour, 1.5f, 1.3f);
        c.Inside(plate, () => c.Line(plate, Metal.Base, 7));
        c.Line(plate, Colour.Line, 1.3f);
    }

    /// <summary>Steel that curves round hand and fingers.</summary>
    /// <param name="shaded">keeps the gleam on a large plate narrow</param>
    protected void Plated(SKCanvas c, FormattableString outline, float shaded = 0)
    {
        using var plate = Curve.Closed(outline);
        Plated(c, plate, shaded);
    }

    protected void Plated(SKCanvas c, SKPath plate, float shaded)
    {
        c.Rim(plate, Colour.Line, 2.2f);
        c.Fill(plate, Colour.Base.Mix(Tone.Night, .16f));
        c.Inside(plate, () => new PuppetRelief(plate, .8f).Light(c, Colour.Deep, Cloth.Steel, shaded));
    }

    /// <summary>A piece of the stone, of any shape, cut like glass: its edges are bevelled, and the sky is mirrored once across its face.</summary>
    protected void Glass(SKCanvas c, SKPath shape)
    {
        var box = shape.Bounds;
        var size = Math.Clamp(MathF.Min(box.Width, box.Height) / 50, .4f, 1.2f);
        Edge(c, shape, 9 * size);
        c.Fill(shape, new SKPoint(box.Left, box.Top), new SKPoint(box.Right, box.Bottom), Stone.Base, Stone.Base.Mix(Stone.Light, .35f), Stone.Light);
        c.Inside(shape, () =>
        {
            var (x, y, wide) = (box.Left, box.Top + box.Height * .42f, box.Width);
            foreach (var (from, to) in new[] { (0, .16f), (.2f, .24f) })
            {
                using var sky = Curve.Poly(x, y + from * wide * 2, x + wide, y + (from - .7f) * wide, x + wide, y + (to - .7f) * wide, x, y + to * wide * 2);
                c.Fill(sky, Tone.White.Fade(.5f));
            }
        });
        c.Crescent(shape, new(7 * size, 0), Stone.Shade);
        c.Crescent(shape, new(-4.5f * size, -2 * size), Tone.White.Fade(.8f));
        shape.Dispose();
    }

    /// <summary>The stone in a setting of metal: it shines from its core, and light lies along the bevel on the side of the tip.</summary>
    /// <param name="rim">how wide the metal is</param>
    /// <param name="half">how far it is from there to the core</param>
    protected void Inlaid(SKCanvas c, SKPath shape, Shades metal, float rim, float half)
    {
        c.Soft(shape, suit.Glow.Mix(Stone.Base, .3f).Fade(.7f), 10);
        Side(c, shape, metal, rim);
        c.Fill(shape, metal.Base);
        var box = shape.Bounds;
        c.Inside(shape, () =>
        {
            c.Fill(shape, suit.Glow.Mix(Tone.White, .6f));
            Bevel(.86f, Stone.Light);
            Bevel(.66f, Stone.Base);
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                Bevel(.5f, Tone.White);
                c.Wash(SKBlendMode.DstIn, new SKPoint(box.Right, box.Bottom), new SKPoint(box.MidX, box.MidY), Tone.White, Tone.White.Fade(0));
            });
            Bevel(.38f, Stone.Base);
            Bevel(.22f, Stone.Shade);
            c.Line(shape, metal.Line, rim * 2 + 4);
            // polished, it mirrors now the sky and now the dark ground
            var (dark, bright) = (metal.Base.Mix(metal.Line, .42f), metal.Light.Mix(Tone.White, .5f));
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.Line(shape, metal.Base, rim * 2);
                c.Wash(SKBlendMode.SrcATop, box.Location, new SKPoint(box.Right, box.Bottom), metal.Base, bright, metal.Base, metal.Base, dark, dark,
                    bright, metal.Base, metal.Base, metal.Base, dark, bright, metal.Base, metal.Base, dark, metal.Base);
            });
        });
        c.Crescent(shape, new(rim * .6f, 0), metal.Shade.Mix(metal.Line, .3f));
        c.Crescent(shape, new(-rim * .42f, -rim * .2f), metal.Light.Mix(Tone.White, .6f));
        shape.Dispose();

        void Bevel(float deep, SKColor tone) => c.Line(shape, tone, 2 * (rim + half * deep));
    }

    protected void Emblem(SKCanvas c, float y, float radius)
    {
        using var disc = Geo.Disc(0, y, radius);
        Forge(c, disc);
        c.Move(0, y, () => Emblems.Draw(c, look.Team, Tone.Night), radius / 66);
    }

    protected void Crystal(SKCanvas c, float half, float shoulder, float length, float turn = 0, float from = 16) => c.Move(0, 0, () =>
    {
        using var shape = Curve.Poly(-half * .8f, from, half * .8f, from, shoulder, from + (length - from) * .62f, 0, length, -shoulder * .9f,
            from + (length - from) * .52f);
        Edge(c, shape);
        c.Fill(shape, Stone.Light, suit.Glow.Mix(Tone.White, .5f), Tone.White);
        using var shade = Curve.Poly(half * .1f, from, half * .8f, from, shoulder, from + (length - from) * .62f, 0, length, shoulder * .12f,
            from + (length - from) * .5f);
        c.Fill(shade, Stone.Base.Thin(.7f));
        using var glint = Curve.Poly(-half * .5f, from + 8, -half * .1f, from + 8, -shoulder * .1f, from + (length - from) * .5f, -shoulder * .6f,
            from + (length - from) * .5f);
        c.Fill(glint, Tone.White.Fade(.6f));
    }, turn: turn);
}
