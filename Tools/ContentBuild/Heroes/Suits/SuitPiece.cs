using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Whom a suit is made for, and what of.</summary>
sealed record SuitKit(Puppet Puppet, Frame Frame, HeroLook Look, Suit Suit, Trunk Trunk);

/// <summary>What all pieces of a suit share: the hero's measures, the suit's colours, and how cloth hangs, folds and is trimmed.</summary>
abstract class SuitPiece(SuitKit kit)
{
    protected Puppet Puppet { get; } = kit.Puppet;
    protected Frame Frame { get; } = kit.Frame;
    protected Suit Suit { get; } = kit.Suit;
    protected HeroLook Look { get; } = kit.Look;
    protected Trunk Trunk { get; } = kit.Trunk;
    protected Shades Cloth { get; } = Shades.Of(kit.Suit.Cloth);
    protected Shades Panel { get; } = Shades.Of(kit.Suit.Panel);
    protected Shades Colour { get; } = Shades.Of(kit.Suit.Colour);

    /// <summary>Of boots, greaves and the sash.</summary>
    protected Shades Boots { get; } = Hide(kit.Suit.Boots);
    protected static Shades Metal => Shades.Brass;

    /// <summary>With which one measures: a belt and a strap round the thigh.</summary>
    protected static Shades Tape { get; } = Shades.Of(Tone.Hex("FFD34A")) with { Shade = Tone.Hex("F0B43C") };
    protected Shades Stone { get; } = Shades.Of(kit.Suit.Stone.Color());
    protected SKColor Glow { get; } = kit.Suit.Glow;

    /// <summary>A border in a darker shade of the cloth itself. Gold and light are kept for collar, shoulder and hat.</summary>
    protected static SKColor Calm { get; } = SKColors.Transparent;

    /// <summary>Sailors wear white canvas, mechanics what hides oil, riders pale breeches; under a pale gown or leaves legs are dark.</summary>
    protected Shades Trouser => Suit.Below switch
    {
        SuitBelow.Baggy => Colour,
        SuitBelow.Sailcloth => Panel,
        SuitBelow.Apron => Shades.Of(Colour.Base.Mix(Tone.Dusk, .74f)),
        SuitBelow.Nightgown => Shades.Of(Boots.Base.Mix(Tone.Dusk, .5f)),
        SuitBelow.Hakama => Shades.Of(Colour.Base.Mix(Tone.Dusk, .6f)),
        SuitBelow.LabCoat => Tinted(.24f),
        SuitBelow.RidingCoat => Shades.Of(Tone.Hex("F8F0E6")) with { Shade = Tone.Hex("C4B4DC") },
        SuitBelow.Bolt => Shades.Of(Colour.Base.Mix(Cloth.Base, .9f)),
        SuitBelow.Leaves => Shades.Of(Cloth.Base.Times(Tone.Hex("B4B4B4"))),
        _ => Cloth,
    };

    /// <summary>Of a riding coat and its cape: the lightest of their wearer's blues.</summary>
    protected Shades Coat => Shades.Of(Colour.Base.Mix(Tone.Hex("8CC4FF"), .2f));

    /// <summary>Pale yellow leather turns brown in the shade, where cloth would turn orange.</summary>
    protected static Shades Hide(SKColor colour)
    {
        colour.ToHsl(out var hue, out _, out var light);
        return hue is > 40 and < 55 && light > 60 ? Shades.Of(colour) with { Shade = colour.Mix(Tone.Hex("C86A2C"), .42f) } : Shades.Of(colour);
    }

    /// <summary>What a lamplighter's cloth shows: the panes of his lantern, some of them lit.</summary>
    protected void Panes(SKCanvas c, Drapery cloth, int columns, int rows, float high) =>
        PaneWeave.Draw(c, cloth, columns, rows, high, Metal.Base, Tone.Hex("FFB83E"), Tone.Hex("2A459E"), Tone.Hex("5C9EF0"));

    /// <summary>How far folds stand out at a hem: less on short legs, where they would tear it.</summary>
    protected float Waving(float most) => most * Frame.Build.Height;

    /// <summary>The suit's cloth with a share of the colour of its large pieces.</summary>
    protected Shades Tinted(float share) => Cloth with { Base = Cloth.Base.Mix(Colour.Base, share) };

    protected const Cloth Cotton = Heroes.Cloth.Cotton, Leather = Heroes.Cloth.Leather, Steel = Heroes.Cloth.Steel;

    public abstract void Add();

    /// <summary>Cloth that hangs from a joint in two links, so that it waves.</summary>
    /// <param name="free">how far it swings; 1 is a long ribbon</param>
    /// <param name="cell">smaller for what is pushed far out of its shape</param>
    /// <param name="soft">along which share of it the lower link takes over: a short one makes a knee</param>
    protected Piece Hang(string name, float depth, string parent, SKPoint from, SKPoint to, Action<SKCanvas> paint, float free = 1, float cell = 34,
        float soft = .6f)
    {
        var (way, middle) = (to - from, Curve.Mix(from, to, .42f));
        Puppet.Node(name, parent, from.X, from.Y, new RigSpring(new(to.X, to.Y), 66, 9, .5f * free, .5f, 1.1f * free));
        Puppet.Node(name + "End", name, middle.X, middle.Y, new RigSpring(new(to.X, to.Y), 42, 6, .8f * free, .5f, 2.2f * free));
        if (parent == "hips") PushByLegs(name, to);
        return Puppet.Part(name, depth, Puppet.Along(p => ((p.X - from.X) * way.X + (p.Y - from.Y) * way.Y) / way.LengthSquared, (0, parent), (.4f, name),
            (.4f + soft, name + "End")), c => Paint(c, depth, paint), cell);
    }

    /// <summary>Raised knees take the cloth before them along; what hangs at one side goes with that leg alone.</summary>
    void PushByLegs(string name, SKPoint to)
    {
        const float share = .8f;
        var right = Math.Clamp(.5f + to.X / Frame.Hip * .5f, 0, 1);
        Puppet.Bend("LegL", name, RigChannel.Angle, share * (1 - right));
        Puppet.Bend("LegR", name, RigChannel.Angle, -share * right);
    }

    /// <summary>A stiff thing that goes with a joint and trembles a little.</summary>
    /// <param name="hangs">how far it stays upright while its joint leans</param>
    protected Piece Mount(string name, float depth, string parent, SKPoint from, SKPoint to, Action<SKCanvas> paint, float free = .3f, float hangs = .1f)
    {
        Puppet.Node(name, parent, from.X, from.Y, new RigSpring(new(to.X, to.Y), 90, 9, free, hangs, free));
        return Puppet.Part(name, depth, Puppet.On(name), c => Paint(c, depth, paint));
    }

    /// <summary>What some pieces do to all that hangs from them or is mounted.</summary>
    protected virtual void Paint(SKCanvas c, float depth, Action<SKCanvas> paint) => paint(c);

    /// <summary>Where dark cloth meets the light it is a clear step lighter, leather more than cotton. Pale cloth shows its form by shade alone.</summary>
    protected SKColor? Plane(Shades tone)
    {
        const float dark = 50;
        tone.Base.ToHsl(out _, out _, out var light);
        return light < dark ? tone.Lit(Suit.Fabric == Leather ? 25 : 15) : null;
    }

    /// <summary>The light of the weapon on the right: it lies along the edge of a limb on that side, and runs out at both ends.</summary>
    protected void Gleam(SKCanvas c, Ribbon limb, float from, float to)
    {
        const float wide = .12f;
        using var light = limb.Slice(from, to, _ => -.99f, t => -.99f + wide * MathF.Sin(MathF.Pow((t - from) / (to - from), .7f) * MathF.PI));
        c.Fill(light, Suit.Shine.Thin(.85f));
    }

    /// <summary>A piece of cloth: lighter above, shaded on the right and below, with a border that follows its edge.</summary>
    protected static void Sew(SKCanvas c, SKPath shape, Shades tone, SKColor? trim = null, float width = 6, Action? details = null,
        Cloth stuff = Cotton)
    {
        c.Rim(shape, tone.Line, 3);
        c.Fill(shape, tone.Base.Mix(tone.Light, .3f), tone.Base, tone.Base.Mix(tone.Shade, .4f));
        c.Inside(shape, () =>
        {
            details?.Invoke();
            new PuppetRelief(shape, .7f).Light(c, tone.Deep, stuff);
            if (trim is not { } border) return;
            if (border == Calm) (border, width) = (tone.Shade.Mix(tone.Line, .22f), width * .8f);
            Border(c, shape, tone, border, width);
        });
        c.Crescent(shape, new(3.5f, 3), tone.Light.Thin(.45f));
    }

    protected static void Border(SKCanvas c, SKPath shape, Shades tone, SKColor border, float width)
    {
        c.Line(shape, tone.Line.Thin(.55f), width * 2 + 3);
        c.Line(shape, border, width * 2);
        if (border != Metal.Base && border != Metal.Light) return;
        // a rounded cord: its inner half is turned from the light
        c.Line(shape, Metal.Shade.Mix(Metal.Line, .15f), width * 2);
        c.Line(shape, border, width * 1.2f);
    }

    protected static void Sew(SKCanvas c, FormattableString outline, Shades tone, SKColor? trim = null, float width = 6, Action? details = null,
        Cloth stuff = Cotton)
    {
        using var shape = Curve.Closed(outline);
        Sew(c, shape, tone, trim, width, details, stuff);
    }

    /// <summary>A band round a limb, which bends with it.</summary>
    protected static SKPath Cuff(Ribbon limb, float at, float half, float wide = 1.05f) => new Ribbon(
        [limb.Point(at, -wide), limb.Point(at, 0) + new SKPoint(0, half * .9f), limb.Point(at, wide)], _ => half).Outline;

    /// <summary>A fold that widens towards its end.</summary>
    protected static void Fold(SKCanvas c, FormattableString line, Shades tone, float width = 14)
    {
        c.Stroke(line, width, tone.Shade.Thin(.85f), .92f, .06f);
        c.Stroke(line, 2.2f, tone.Line.Thin(.55f), .6f, .1f);
    }

    /// <summary>A line of light along a seam.</summary>
    protected void Seam(SKCanvas c, FormattableString line)
    {
        const float width = 3.4f;
        c.Stroke(line, width * 2.6f, Glow.Fade(.35f), end: .5f);
        c.Stroke(line, width, Glow.Mix(Tone.White, .35f), end: .5f);
    }

    /// <summary>Metal mirrors the sky above and the dark ground below, with a hard line between them.</summary>
    protected void Forge(SKCanvas c, SKPath shape, float line = 2.1f)
    {
        c.Rim(shape, Metal.Line, line);
        c.Metal(shape, Metal);
        c.Crescent(shape, new(2.4f, 2.2f), Tone.White.Thin(.8f));
    }

    protected void Forge(SKCanvas c, FormattableString outline, float line = 2.1f)
    {
        using var shape = Curve.Closed(outline);
        Forge(c, shape, line);
    }

    protected void Stud(SKCanvas c, float x, float y, float radius)
    {
        using var disc = Geo.Disc(x, y, radius);
        Forge(c, disc, MathF.Min(2, radius * .3f));
    }

    /// <summary>The hero's stone in its setting.</summary>
    protected void Jewel(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        c.Spot(0, 0, 70, 70, Glow.Fade(.55f));
        using var mount = Curve.Poly(0, -43, 32, -9, 24, 24, 0, 47, -24, 24, -32, -9);
        Forge(c, mount, 2.4f);
        c.Facets([new(0, -33), new(22, -7), new(17, 19), new(0, 36), new(-17, 19), new(-22, -7)], Stone.Base, .42f, 1.8f);
        c.Spot(-8, -14, 5, 7, Tone.White, .5f);
    }, size);

    /// <summary>A pane of the stone, through which one sees.</summary>
    protected void Pane(SKCanvas c, SKPath shape, SKColor tint, float clear = .1f)
    {
        var box = shape.Bounds;
        c.Line(shape, Glow.Mix(Tone.White, .4f).Fade(.3f), 12);
        c.Rim(shape, Shades.Of(tint).Line, 2);
        c.Fill(shape, new SKPoint(box.Left, box.Top), new SKPoint(box.Right, box.Bottom), Tone.White.Fade(1 - clear * .5f),
            tint.Mix(Tone.White, .45f).Fade(1 - clear), tint.Fade(1 - clear * .5f));
        c.Inside(shape, () =>
        {
            c.Stripes(shape, Tone.White.Fade(.28f), box.Width * .07f + 4, box.Width * .34f + 12);
            c.Line(shape, Tone.White.Fade(.85f), 4);
        });
    }

    /// <summary>A splinter of the stone; it points up from 0,0.</summary>
    protected void Splinter(SKCanvas c, float x, float y, float turn, float length, float width) => c.Move(x, y, () =>
    {
        using var shape = Curve.Poly(0, 10, width, -length * .42f, 2, -length, -width * .8f, -length * .30f);
        c.Rim(shape, Stone.Line, 2.2f);
        c.Fill(shape, Glow.Mix(Tone.White, .4f), Stone.Base);
        using var shade = Curve.Poly(0, 10, width, -length * .42f, 2, -length, 3, -length * .4f);
        c.Fill(shade, Stone.Shade.Thin(.75f));
        using var glint = Curve.Poly(2, -length, -width * .5f, -length * .38f, -2, -length * .36f);
        c.Fill(glint, Tone.White.Fade(.7f));
    }, turn: turn);

    /// <summary>Round tufts of wool or cloud with one line round all.</summary>
    protected void Fluff(SKCanvas c, (float X, float Y, float Radius)[] tufts)
    {
        var discs = Array.ConvertAll(tufts, tuft => Geo.Disc(tuft.X, tuft.Y, tuft.Radius));
        foreach (var disc in discs) c.Rim(disc, Colour.Line, 2.4f);
        foreach (var disc in discs)
        {
            c.Fill(disc, Tone.White.Mix(Panel.Base, .3f), Tone.White.Mix(Colour.Base, .14f));
            c.Crescent(disc, new(-disc.Bounds.Width * .1f, -disc.Bounds.Width * .12f), Colour.Base.Mix(Tone.White, .6f));
            disc.Dispose();
        }
    }

    /// <summary>A star sewn on with light thread.</summary>
    protected void Stitch(SKCanvas c, float x, float y, float size)
    {
        using var star = Geo.Star(x, y, size, 4, .34f);
        c.Fill(star, Metal.Light);
    }
}
