/*
 * Draws what covers the lower leg, from its top edge down into the shoe. Shaft is the main path:
 * it reshapes the leg's ribbon, lays on the material and its shine, then adds the details of the
 * kind of legwear, which for boots means a trim painted by Boot. Peak paints the turned-down top
 * as a step of its own. Places are given on the ribbon, along from 0 at the hip to 1 at the ankle
 * and across from -1 to 1 at the edges; many are counted from Top and move with it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitLegwear
{
    /// <summary>Where the boot begins, from hip 0 to ankle 1.</summary>
    float Top => Suit.Legs switch
    {
        // who kneels or dances keeps them clear of the knee
        SuitLegs.Boots when Suit.Boot == BootTrim.Vine => .655f,
        SuitLegs.Boots when Suit.Boot == BootTrim.Spats => .62f,
        SuitLegs.Boots => .578f,
        SuitLegs.Greaves => .56f,
        SuitLegs.Laced or SuitLegs.Winged => .62f,
        _ => .7f,
    };

    /// <summary>The boots where their shaft has grown darker down to the ankle. Slippers have a brim there.</summary>
    public Shades Low => Suit.Below == SuitBelow.Gown ? Boots : Hide(Boots.Base.Times(Legs.Receding(Boots)));

    /// <summary>Whether the top of the boots is turned down.</summary>
    bool IsPeaked => Suit.Legs == SuitLegs.Winged || Suit.Legs == SuitLegs.Boots
        && Suit.Boot is not (BootTrim.Buckles or BootTrim.Vine or BootTrim.Spats);

    /// <summary>How much wider the shaft is above the foot than the leg in it.</summary>
    public float Ease => Suit.Legs == SuitLegs.Boots && Suit.Boot != BootTrim.Spats ? 1.28f : 1;

    /// <summary>It grows narrow where it ends within the shoe, so that no corner stands out there when the foot turns.</summary>
    void Shaft(SKCanvas c, Ribbon leg, int side)
    {
        const float calf = .72f, narrow = .94f;
        // Takes 51 points of the middle line and gives them new half widths. With an Ease of 1.28
        // the shaft widens from .72 on, to 1.14 at .83 and 1.28 at .94; from there it shrinks, to
        // 1 - 4 * .06 = .76 of that at the ankle. The width function reads leg, the variable being
        // replaced, so it has to run within the constructor: later it would ask the new ribbon for
        // its own width.
        leg = new([.. Enumerable.Range(0, 51).Select(i => leg.Point(i / 50f, 0))],
            t => SKPoint.Distance(leg.Point(t, 0), leg.Point(t, 1)) * (1 + (Ease - 1) * Math.Clamp((t - calf) / (narrow - calf), 0, 1))
                * (1 - 4 * MathF.Max(0, t - narrow)));
        Legs.Cloth(c, leg, side, Boots, Top, 1, stuff: Suit.Legs == SuitLegs.Slippers ? Cotton : Leather);
        if (Suit.Legs != SuitLegs.Slippers) Polish(c, leg);
        // a rolled sock lies close
        using var cuff = Suit.Legs == SuitLegs.Laced ? Cuff(leg, Top + .01f, 9.5f, .99f) : Cuff(leg, Top + .01f, 13, 1.16f);
        // The cuff is shaped for all kinds but painted only for some: here for Laced and the
        // default, and in Boot for Buckles and Spats. Shaft owns the path and disposes it, so Boot
        // just borrows it.
        switch (Suit.Legs)
        {
            case SuitLegs.Boots:
                Boot(c, leg, side, cuff);
                break;
            // their plates bend with the knees, and are pieces of their own
            case SuitLegs.Greaves: break;
            case SuitLegs.Laced:
                using (var tongue = leg.Slice(Top + .05f, 1, _ => -.34f, _ => .34f)) c.Fill(tongue, Frame.IsSmall ? Boots.Lit(8) : Panel.Base);
                for (var t = Top + .075f; t < .95f; t += .058f)
                    foreach (var way in new[] { -1, 1 })
                    {
                        // With Top at .62 there are five crossings, from .695 to .927. Each lace
                        // is a dark line of 4.8 under a light one of 2.8, finished before the next
                        // begins, so a dark edge parts the two where they cross.
                        var (a, b) = (leg.Point(t, .44f * way), leg.Point(t + .045f, -.44f * way));
                        c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Boots.Line, 4.8f);
                        c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Glow.Mix(Tone.White, .3f), 2.8f);
                    }
                Sew(c, cuff, Panel);
                break;
            case SuitLegs.Winged: break;
            default:
                for (var t = Top + .05f; t < .98f; t += .045f)
                {
                    // The middle lies .014 lower than the ends, so the wrinkle sags. From a Top of
                    // .7 there are six, at .75 down to .975.
                    var (a, b, m) = (leg.Point(t, .95f), leg.Point(t, -.95f), leg.Point(t + .014f, 0));
                    c.Stroke($"{a.X},{a.Y} {m.X},{m.Y} {b.X},{b.Y}", 4, Boots.Shade.Mix(Boots.Line, .2f), end: .4f);
                }
                Sew(c, cuff, Panel);
                break;
        }
    }

    /// <summary>Leather has one broad plane of light with a bright core, and breaks in creases above the foot.</summary>
    void Polish(SKCanvas c, Ribbon leg)
    {
        const float low = .93f;
        var from = Top + .04f;
        using var shaft = leg.Slice(Top, 1, _ => -1, _ => 1);
        c.Inside(shaft, () =>
        {
            using (var dark = leg.Slice(Top, 1, _ => -1.1f, _ => -.5f)) c.Fill(dark, Boots.Line.Thin(.4f));
            // The inner edge swings from .8 to .05 and back by half a sine wave, so the plane
            // tapers to nothing at both ends.
            using (var broad = leg.Slice(from, low, _ => .8f, t => .8f - .75f * MathF.Sin((t - from) / (low - from) * MathF.PI)))
                c.Fill(broad, Boots.Lit(11).Thin(.85f));
            // The divisor low - .12 - from is the very length of this slice, which makes the sine
            // start and end at 0. Change a limit and the divisor must follow. Top has to stay
            // below .77, or the core would have no length.
            using (var core = leg.Slice(from + .02f, low - .1f, _ => .62f, t => .62f - .2f * MathF.Sin((t - from - .02f) / (low - .12f - from) * MathF.PI)))
                c.Fill(core, ShoeLast.Sky(Boots));
            foreach (var at in new[] { .87f, .915f })
            {
                var (a, m, b) = (leg.Point(at - .012f, 1), leg.Point(at + .012f, .1f), leg.Point(at - .006f, -.8f));
                c.Stroke($"{a.X},{a.Y + 3} {m.X},{m.Y + 3} {b.X},{b.Y + 3}", 3.4f, Boots.Lit(14), .4f);
                c.Stroke($"{a.X},{a.Y} {m.X},{m.Y} {b.X},{b.Y}", 3.6f, Boots.Line.Thin(.8f), .4f);
            }
        });
    }

    /// <summary>No two heroes have their boots from the same maker.</summary>
    void Boot(SKCanvas c, Ribbon leg, int side, SKPath cuff)
    {
        // A trim without a case leaves the leather plain. Sun and Cog get just a strap here, as
        // their sign is painted by Peak.
        switch (Suit.Boot)
        {
            case BootTrim.Buckles:
                Forge(c, cuff);
                Straps(c, leg, Shades.Of(Tone.Hex("5A3A34")), .72f, .84f);
                break;
            case BootTrim.Vine:
                // soft hide, wound with a vine, under a crown of leaves
                for (var t = Top + .09f; t < .94f; t += .085f)
                {
                    // The ends lie at 1.02, just past the edges, so the vine seems to go on behind
                    // the leg, and side turns its slope round for the other leg. A Top of .655
                    // gives three windings, from .745 to .915.
                    var (a, b) = (leg.Point(t, side * 1.02f), leg.Point(t + .05f, -side * 1.02f));
                    c.Trace($"{a.X},{a.Y} {(a.X + b.X) / 2},{(a.Y + b.Y) / 2 + 7} {b.X},{b.Y}", Boots.Line, 6.4f);
                    c.Trace($"{a.X},{a.Y} {(a.X + b.X) / 2},{(a.Y + b.Y) / 2 + 7} {b.X},{b.Y}", Panel.Base, 3.6f);
                }
                foreach (var u in new[] { -.9f, .9f, 0 })
                {
                    var (root, tip) = (leg.Point(Top + .07f, u * .7f), leg.Point(Top - (u == 0 ? .085f : .06f), u * 1.15f));
                    var middle = Curve.Mix(root, tip, .45f);
                    Sew(c, $"{root.X},{root.Y}! {middle.X - 15},{middle.Y} {tip.X},{tip.Y}! {middle.X + 15},{middle.Y}",
                        Boots with { Base = Boots.Base.Mix(Glow, .3f) }, Calm, 2);
                    c.Trace($"{root.X},{root.Y}! {tip.X},{tip.Y}!", Glow, 2.4f);
                }
                break;
            case BootTrim.Spats:
                // spats with a row of buttons
                using (var spat = leg.Slice(.76f, 1, _ => -1.06f, _ => 1.06f)) Sew(c, spat, Panel, Metal.Base, 2.4f);
                for (var t = .8f; t < .99f; t += .055f) Stud(c, leg.Point(t, side * .5f).X, leg.Point(t, side * .5f).Y, 5);
                Sew(c, cuff, Colour, Metal.Base, 3);
                break;
            case BootTrim.Cord:
                // It starts .14 below Top, as this trim has a turned-down top to keep clear of,
                // and ends above the creases: with .578 there are two crossings, at .718 and .778.
                for (var t = Top + .14f; t < .82f; t += .06f)
                    foreach (var way in new[] { -1, 1 })
                    {
                        var (a, b) = (leg.Point(t, .36f * way), leg.Point(t + .045f, -.36f * way));
                        c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Metal.Line, 4.6f);
                        c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Metal.Base, 2.8f);
                    }
                break;
            case BootTrim.Rule:
                // every step is measured
                const float end = .87f, point = .05f;
                // Nothing until .82, then it grows to .25 at .87. There the edges meet, -.2 + .25
                // = .05 and .3 - .25 = .05, and the rule ends in a point.
                float Narrow(float t) => .25f * MathF.Max(0, 1 - (end - t) / point);
                using (var rule = leg.Slice(Top, end, t => -.2f + Narrow(t), t => .3f - Narrow(t))) Sew(c, rule, Colour, Metal.Base, 2.4f);
                // Seven marks, of which the first and the fifth are long. They stop before end -
                // point, where the rule still has its full width, so that none sticks out.
                for (var (t, i) = (Top + .1f, 0); t < end - point; t += .022f, i++)
                {
                    var (a, b) = (leg.Point(t, -.2f), leg.Point(t, i % 4 == 0 ? .2f : 0));
                    c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Tone.White, 2.6f);
                }
                break;
            case BootTrim.Sun or BootTrim.Cog: Straps(c, leg, Shades.Of(Boots.Base.Mix(Tone.Ink, .45f)), .82f); break;
            case BootTrim.Strap: Straps(c, leg, Shades.Of(Boots.Base.Mix(Tone.Ink, .35f)), .82f); break;
            case BootTrim.Moon:
                var moon = leg.Point(Top + .27f, 0);
                c.Move(moon.X, moon.Y, () => Forge(c, $"10,-25! -18,-22 -27,3 -10,23 18,19! -1,14 -8,-4"));
                break;
        }
    }

    /// <summary>Of brass, on the ridge.</summary>
    void Sign(SKCanvas c, SKPath shape) => c.Move(0, 22, () =>
    {
        Forge(c, shape);
        using var middle = Geo.Disc(0, 0, 7);
        c.Part(middle, Shades.Of(Tone.Night.Mix(Cloth.Base, .4f)), 1.4f, 0);
    });

    void Straps(SKCanvas c, Ribbon leg, Shades tone, params float[] places)
    {
        foreach (var at in places)
        {
            using var strap = Cuff(leg, at, 6.5f, 1.08f);
            Sew(c, strap, tone);
            var buckle = leg.Point(at, .3f);
            Forge(c, $"{buckle.X - 8},{buckle.Y - 4}! {buckle.X + 8},{buckle.Y - 4}! {buckle.X + 8},{buckle.Y + 13}! {buckle.X - 8},{buckle.Y + 13}!", 1.6f);
        }
    }

    /// <summary>The turned-down top of a boot: it lies round the leg, has a ridge in front and ends in a point.</summary>
    void Peak(SKCanvas c, Ribbon leg)
    {
        // half is .55 of the leg's full width, a tenth more than half of it, so the fold stands
        // off on both sides: a leg 80 wide gives 44.
        var (at, half) = (leg.Point(Top, 0), SKPoint.Distance(leg.Point(Top, 1), leg.Point(Top, -1)) * .55f);
        var tone = Panel with { Base = Panel.Base.Mix(Tone.White, .5f) };
        c.Move(at.X, at.Y, () =>
        {
            Sew(c, $@"{-half},-12! {-half * .6f},-3 0,1 {half * .6f},-3 {half},-12! {half - 1},14! {half * .66f},27 {half * .26f},40 0,58! {-half * .26f},40
                {-half * .66f},27 {1 - half},14!", tone, Metal.Base, 4, () =>
            {
                using var away = Curve.Closed($"{half * .06f},-20! {half * .12f},20 0,70! {half + 20},70! {half + 20},-20!");
                c.Fill(away, tone.Shade.Mix(Boots.Base, .12f));
            });
            // The signs are painted after the fold and within its Move, so Sign's own shift of 22
            // counts from the boot's top edge. The shape is disposed here, once Sign has returned.
            if (Suit.Boot == BootTrim.Sun)
                using (var sun = Geo.Star(0, 0, 24, 8, .62f, 2)) Sign(c, sun);
            if (Suit.Boot == BootTrim.Cog)
                using (var cog = Cogs.Shape(22, 8)) Sign(c, cog);
        });
    }
}
