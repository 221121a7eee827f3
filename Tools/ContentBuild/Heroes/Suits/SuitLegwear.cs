using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leggings or trousers, and what is on the feet.</summary>
sealed partial class SuitLegwear(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>Where trousers end; 0 are leggings.</summary>
    float Hem => Suit.Legwear switch
    {
        Legwear.Hose or Legwear.Garters or Legwear.Current or Legwear.Kindled or Legwear.Entwined or Legwear.Ringed or Legwear.Spotted => 0,
        // rolled up above the boots
        Legwear.Pocketed => .6f,
        Legwear.Racing => .63f,
        _ => Top - .005f,
    };

    /// <summary>Under skirts and shorts the darker cloth, so that nobody seems to have bare legs.</summary>
    Shades Hose => Suit.Below is SuitBelow.Nightgown or SuitBelow.RidingCoat or SuitBelow.Leaves or SuitBelow.Hakama or SuitBelow.Bolt ? Trouser
        : Suit.Below is SuitBelow.Flames or SuitBelow.Gown or SuitBelow.Tutu or SuitBelow.Petals or SuitBelow.Baggy or SuitBelow.Curtain
            && Brightness(Panel.Base) < Brightness(Cloth.Base) ? Panel : Cloth;

    /// <summary>Of what shows above the boots.</summary>
    Shades Above => Hem > 0 ? Trouser : Hose;

    static int Brightness(SKColor c) => c.Red * 3 + c.Green * 6 + c.Blue;

    public override void Add()
    {
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides)
        {
            var shape = Hem > 0 ? Trousers(legs, side) : legs.Close(side, 2);
            legs.Add(side, name, 44, Legs.Knee(shape), Above, c =>
            {
                Leg(c, legs, side);
                Overshadow(c, Hose == Panel ? Colour : Above);
            }, Boots, isClose: true);
            if (!IsPeaked) continue;
            // the light of day lies on it, however dark the boot is below
            var top = Puppet.Part("bootTop" + name, 44.05f + side * Frame.Stance.Near,
                Puppet.Along(p => p.Y, (Frame.Knee, "shin" + name), (Frame.Ankle, "ankle" + name)), c => Peak(c, legs.Close(side, 6)), 20);
            legs.Turn(top, side, name, Legs.Knee(shape));
        }
    }

    Ribbon Trousers(Legs legs, int side) => Suit.Legwear == Legwear.Breeches ? legs.Loose(side, 4) : Puffed(legs.Close(side, 2));

    /// <summary>Much cloth, gathered above the knee or tucked into boots.</summary>
    Ribbon Puffed(Ribbon leg)
    {
        var end = Hem;
        return new([.. Enumerable.Range(0, 37).Select(i => leg.Point(i / 36f, 0))],
            t => SKPoint.Distance(leg.Point(t, 0), leg.Point(t, 1)) + 3 + 7 * MathF.Pow(MathF.Max(0, MathF.Sin(t / end * MathF.PI)), .8f) * (t < end ? 1 : 0));
    }

    void Leg(SKCanvas c, Legs legs, int side)
    {
        var leg = legs.Close(side, 2);
        Legs.Cloth(c, leg, side, Hose, 0, 1, shade: () =>
        {
            Lit(c, leg, side, Hose);
            Sewn(c, leg, side);
            BareLeg.Shade(c, leg, side, Frame.Stance.On(side), Hose, shines: true);
        });
        if (Suit.Legwear == Legwear.Garters)
            foreach (var (at, tone) in new[] { (.3f, Panel), (.33f, Colour) })
            {
                using var band = Cuff(leg, at, 8, .95f);
                Sew(c, band, tone);
            }
        if (Suit.Legwear == Legwear.Current) new LegEmbroidery(leg, side).Bolt(c, Cloth, Glow);
        if (Hem > 0) TrouserLeg(c, Trousers(legs, side), side);
        else if (Hose == Cloth && Overhang == 0 && side > 0) Gleam(c, leg, Bared(side) + .07f, .47f);
        Shaft(c, legs.Close(side, 6), side);
    }

    void TrouserLeg(SKCanvas c, Ribbon leg, int side)
    {
        // of two dark legs under a white coat the nearer one is lighter, or they would be one shape
        var tone = side > 0 && Suit.Legwear == Legwear.Measured ? Tinted(.3f) : Trouser;
        Legs.Cloth(c, leg, side, tone, 0, Hem, shade: () =>
        {
            Lit(c, leg, side, tone);
            if (Suit.Legwear == Legwear.Racing) Racing(c, leg, side);
            if (Suit.Legwear == Legwear.Pocketed) Pocket(c, leg, side);
            // white canvas in two shades would look like glass
            new TrouserFolds(leg, side, Frame.Stance.On(side)).Draw(c, Trouser, Hem, isFlat: Suit.Legwear == Legwear.Canvas);
            // the shade of yellow cloth would be dirt on white
            if (Suit.Legwear == Legwear.Racing) new LegEmbroidery(leg, side).Checks(c, Cloth);
        });
        if (Suit.Legwear is not (Legwear.Breeches or Legwear.Racing)) Stripe(c, leg, side);
        if (Suit.Legwear == Legwear.Measured && side > 0) Measure(c, leg);
        if (Suit.Legwear != Legwear.Pocketed) return;
        using var hem = Cuff(leg, Hem - .008f, 9.5f, 1);
        Sew(c, hem, Colour);
    }

    /// <summary>Stronger cloth in the jacket's colour lies along the outer thigh, and narrows to the knee.</summary>
    void Racing(SKCanvas c, Ribbon trouser, int side)
    {
        const float end = .47f;
        var from = Bared(side);
        float Wide(float t) => .86f * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.Pow((t - from) / (end - from), .75f) * MathF.PI)), .8f);
        using var panel = trouser.Slice(from, end, _ => -side * 1.1f, t => -side * (1.06f - Wide(t)));
        c.Line(panel, Trouser.Line, 13);
        c.Line(panel, Panel.Base, 9);
        c.Fill(panel, Cloth.Base);
        using var seam = trouser.Slice(from + .03f, end - .04f, _ => -side * 1.4f, t => -side * (1.2f - Wide(t)));
        c.Sew(seam, Cloth.Light, 1.8f, 6, 4);
    }

    void Sewn(SKCanvas c, Ribbon leg, int side)
    {
        var thread = new LegEmbroidery(leg, side);
        switch (Suit.Legwear)
        {
            case Legwear.Kindled: thread.Flames(c, Colour.Base); break;
            case Legwear.Entwined: thread.Vine(c, Colour, Glow); break;
            case Legwear.Spotted: thread.Spots(c, Glow); break;
            case Legwear.Ringed:
                for (var at = .1f; at < Top; at += .09f)
                    using (var ring = Cuff(leg, at, 13, 1)) c.Fill(ring, Colour.Base);
                break;
        }
    }

    /// <summary>On the thigh, with a flap and a button.</summary>
    void Pocket(SKCanvas c, Ribbon trouser, int side)
    {
        foreach (var (from, to, wider) in new[] { (.22f, .345f, 0f), (.205f, .25f, .05f) })
        {
            using var piece = trouser.Slice(from, to, _ => -side * (.5f + wider), _ => side * (.2f + wider));
            c.Throw(piece, 2, 4);
            c.Line(piece, Trouser.Line, 3);
            // the flap is as yellow as the stripe beside it
            c.Fill(piece, wider > 0 ? Cloth.Base : Trouser.Base.Mix(Trouser.Shade, .3f));
            using var seam = trouser.Slice(from + .008f, to - .008f, _ => -side * (.42f + wider), _ => side * (.12f + wider));
            c.Sew(seam, wider > 0 ? Panel.Base : Trouser.Light, 1.6f, 5, 4);
        }
        var button = trouser.Point(.235f, -side * .15f);
        Stud(c, button.X, button.Y, 5);
    }

    /// <summary>A strap round the thigh with the marks of a ruler.</summary>
    static void Measure(SKCanvas c, Ribbon trouser)
    {
        const float at = .3f;
        using var strap = Cuff(trouser, at, 10, 1);
        c.Throw(strap, 2, 8);
        Sew(c, strap, Tape);
        for (var x = -.84f; x < .9f; x += .16f)
        {
            var top = trouser.Point(at, x) + new SKPoint(0, 9 * (1 - x * x) - 8);
            c.Trace($"{top.X},{top.Y}! {top.X},{top.Y + 8}!", Tone.Dusk, 2);
        }
    }

    /// <summary>It begins in a point, and ends in one above a knee that is bent far.</summary>
    void Stripe(SKCanvas c, Ribbon trouser, int side)
    {
        const float far = 45;
        var (from, end) = (Bared(side), Hem);
        var isEdged = Suit.Legwear is Legwear.Pocketed or Legwear.Canvas;
        var (low, last) = MathF.Abs(Frame.Stance.On(side).Bent) < far ? (end, 1) : (.42f, 0);
        using var stripe = trouser.Slice(from, low, _ => -side * .86f, t => -side * (.86f - .26f * MathF.Min(1, MathF.Min(t - from, low - t + last) * 8)));
        if (isEdged) c.Line(stripe, Suit.Legwear == Legwear.Canvas ? Metal.Base : Panel.Base, 7);
        c.Fill(stripe, isEdged ? Cloth.Base : Colour.Base);
        if (Suit.Legwear != Legwear.Staved) return;
        // a conductor has a stave on it, and pressed trousers
        foreach (var across in new[] { .81f, .74f, .67f })
        {
            using var line = trouser.Slice(from + .05f, low - .1f * (1 - last), _ => -side * across, _ => -side * (across - .02f));
            c.Fill(line, Panel.Base);
        }
        using var crease = trouser.Slice(.2f, .46f, _ => -side * .12f, t => -side * (.12f - .07f * MathF.Sin((t - .2f) / .26f * MathF.PI)));
        c.Fill(crease, Trouser.Lit(20));
    }

    /// <summary>Where a leg comes out of the hip: further down, the higher it is raised.</summary>
    float Bared(int side) => .03f + .13f * Math.Clamp((Frame.Stance.On(side).Raised - 40) / 40, 0, 1);

    /// <summary>Dark cloth shows its form by the planes that meet the light: the front of the thigh, and the shin.</summary>
    void Lit(SKCanvas c, Ribbon leg, int side, Shades tone)
    {
        if (Plane(tone) is not { } plane) return;
        if (Suit.Legwear == Legwear.Current) plane = tone.Base.Mix(Colour.Base, .3f);
        var (thigh, shin) = LegPlanes.Lit(leg, side, Frame.Stance.On(side));
        var from = 100 * Bared(side) + 4;
        thigh.Paint([FormattableString.Invariant($"-84,{from}! -50,{from + 5} -12,{from * .5f + 22} -24,39 -60,47! -86,40 -88,{from * .6f + 16}")],
            shape => c.Fill(shape, plane));
        shin.Paint(["-80,54! -36,58 -30,68 -52,82 -84,92! -86,70"], shape => c.Fill(shape, plane));
        if (Suit.Fabric != Leather) return;
        // a bright core lies within the broad light on leather
        thigh.Paint([FormattableString.Invariant($"-70,{from + 4}! -52,{from + 8} -40,{from * .5f + 18} -46,34 -66,41! -58,{from * .5f + 17}")],
            shape => c.Fill(shape, plane.Mix(Tone.White, .32f)));
    }

    /// <summary>How far down skirts and coats keep the light from the legs.</summary>
    float Overhang => Suit.Below switch
    {
        SuitBelow.Petals or SuitBelow.Tutu => 760,
        SuitBelow.Nightgown or SuitBelow.Flames => 800,
        SuitBelow.Curtain or SuitBelow.Gown => 700,
        SuitBelow.LabCoat or SuitBelow.Apron => 800,
        SuitBelow.Hakama => 1060,
        _ => 0,
    };

    void Overshadow(SKCanvas c, Shades tone)
    {
        if (Overhang == 0) return;
        using var all = Geo.Round(Geo.Box(-400, 400, 800, 1000), 0);
        c.Layer(SKBlendMode.SrcATop, () => c.Fill(all, new SKPoint(0, 500), new SKPoint(0, Frame.Low(Overhang)), tone.Line.Fade(.5f), tone.Line.Fade(.4f),
            tone.Line.Fade(0)));
    }
}
