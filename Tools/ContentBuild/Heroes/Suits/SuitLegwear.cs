using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leggings or trousers, and what is on the feet.</summary>
sealed class SuitLegwear(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>Where the boot begins, from hip 0 to ankle 1.</summary>
    float Top => Suit.Legs switch
    {
        // who kneels or dances keeps them clear of the knee
        SuitLegs.Boots when Suit.Below == SuitBelow.Leaves => .655f,
        SuitLegs.Boots when Suit.Below == SuitBelow.Swallowtails => .62f,
        SuitLegs.Boots => .578f,
        SuitLegs.Greaves => .56f,
        SuitLegs.Laced or SuitLegs.Winged => .62f,
        _ => .7f,
    };

    /// <summary>Where trousers end; 0 are leggings.</summary>
    float Hem => Suit.Below switch
    {
        SuitBelow.Joggers or SuitBelow.Sailcloth or SuitBelow.Apron or SuitBelow.LabCoat or SuitBelow.RidingCoat => .573f,
        // into boots, or rolled up above them
        SuitBelow.Baggy => Suit.Legs == SuitLegs.Winged ? .63f : .6f,
        SuitBelow.Swallowtails => .615f,
        _ => 0,
    };

    /// <summary>Under skirts and shorts the darker cloth, so that nobody seems to have bare legs.</summary>
    Shades Hose => Suit.Below is SuitBelow.Nightgown or SuitBelow.RidingCoat or SuitBelow.Leaves or SuitBelow.Hakama or SuitBelow.Bolt ? Trouser
        : Suit.Below is SuitBelow.Flames or SuitBelow.Gown or SuitBelow.Tutu or SuitBelow.Petals or SuitBelow.Baggy or SuitBelow.Curtain
            && Brightness(Panel.Base) < Brightness(Cloth.Base) ? Panel : Cloth;

    /// <summary>Of what shows above the boots.</summary>
    Shades Above => Hem > 0 ? Trouser : Hose;

    /// <summary>The boots where their shaft has grown darker down to the ankle. Slippers have a brim there.</summary>
    public Shades Low => Suit.Below == SuitBelow.Gown ? Boots : Hide(Boots.Base.Times(Legs.Receding(Boots)));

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

    /// <summary>Whether the top of the boots is turned down.</summary>
    bool IsPeaked => Suit.Legs == SuitLegs.Winged || Suit.Legs == SuitLegs.Boots
        && Suit.Below is not (SuitBelow.RidingCoat or SuitBelow.Leaves or SuitBelow.Swallowtails);

    Ribbon Trousers(Legs legs, int side) => Suit.Below == SuitBelow.RidingCoat ? legs.Loose(side, 4) : Puffed(legs.Close(side, 2));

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
            BareLeg.Shade(c, leg, side, Frame.Stance.On(side), Hose, shines: true);
        });
        if (Suit.Below == SuitBelow.Tutu)
            foreach (var (at, tone) in new[] { (.3f, Panel), (.33f, Colour) })
            {
                using var band = Cuff(leg, at, 8, 1);
                Sew(c, band, tone);
            }
        // current runs along it down to the knee, where it would break
        if (Suit.Below == SuitBelow.Bolt)
        {
            using var seam = leg.Slice(.05f, .45f, _ => -side * .6f, _ => -side * .52f);
            c.Fill(seam, Glow);
        }
        if (Hem is > 0 and var end)
        {
            var trouser = Trousers(legs, side);
            // of two dark legs under a white coat the nearer one is lighter, or they would be one shape
            var tone = side > 0 && Suit.Below == SuitBelow.LabCoat ? Tinted(.3f) : Trouser;
            Legs.Cloth(c, trouser, side, tone, 0, end, shade: () =>
            {
                Lit(c, trouser, side, tone);
                if (Suit.Legs == SuitLegs.Winged) Racing(c, trouser, side);
                else if (Suit.Below == SuitBelow.Baggy) Pocket(c, trouser, side);
                // white canvas in two shades would look like glass
                new TrouserFolds(trouser, side, Frame.Stance.On(side)).Draw(c, Trouser, end, isFlat: Suit.Below == SuitBelow.Sailcloth);
            });
            if (Suit.Below is not (SuitBelow.Sailcloth or SuitBelow.RidingCoat) && Suit.Legs != SuitLegs.Winged) Stripe(c, trouser, side);
            if (Suit.Below == SuitBelow.LabCoat && side > 0) Measure(c, trouser);
            if (Suit.Below == SuitBelow.Baggy && Suit.Legs != SuitLegs.Winged)
            {
                using var hem = Cuff(trouser, end - .008f, 9.5f, 1);
                Sew(c, hem, Colour);
            }
        }
        else if (Hose == Cloth && Overhang == 0 && side > 0) Gleam(c, leg, Bared(side) + .07f, .47f);
        Shaft(c, legs.Close(side, Suit.Legs == SuitLegs.Laced ? 9 : 6), side);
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

    /// <summary>On the thigh, with a flap and a button.</summary>
    void Pocket(SKCanvas c, Ribbon trouser, int side)
    {
        foreach (var (from, to, wider) in new[] { (.22f, .345f, 0f), (.205f, .25f, .05f) })
        {
            using var piece = trouser.Slice(from, to, _ => -side * (.5f + wider), _ => side * (.2f + wider));
            c.Throw(piece, 2, 4);
            c.Line(piece, Trouser.Line, 3);
            c.Fill(piece, Trouser.Base.Mix(Trouser.Shade, wider > 0 ? .1f : .3f));
            using var seam = trouser.Slice(from + .008f, to - .008f, _ => -side * (.42f + wider), _ => side * (.12f + wider));
            c.Sew(seam, Trouser.Light, 1.6f, 5, 4);
        }
        var button = trouser.Point(.235f, -side * .15f);
        Stud(c, button.X, button.Y, 5);
    }

    /// <summary>A strap round the thigh with the marks of a ruler, of the same tape as the belt.</summary>
    static void Measure(SKCanvas c, Ribbon trouser)
    {
        const float at = .3f;
        var tape = Shades.Of(Tone.Hex("FFD34A")) with { Shade = Tone.Hex("F0B43C") };
        using var strap = Cuff(trouser, at, 10, 1);
        c.Throw(strap, 2, 8);
        Sew(c, strap, tape);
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
        var tone = Suit.Below == SuitBelow.Baggy ? Cloth.Base : Colour.Base;
        var (low, last) = MathF.Abs(Frame.Stance.On(side).Bent) < far ? (end, 1) : (.42f, 0);
        using var stripe = trouser.Slice(from, low, _ => -side * .86f, t => -side * (.86f - .26f * MathF.Min(1, MathF.Min(t - from, low - t + last) * 8)));
        if (Suit.Below == SuitBelow.Baggy) c.Line(stripe, Panel.Base, 7);
        c.Fill(stripe, tone);
        if (Suit.Below != SuitBelow.Swallowtails) return;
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
        if (Suit.Below == SuitBelow.Bolt) plane = tone.Base.Mix(Colour.Base, .3f);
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

    /// <summary>It grows narrow where it ends within the shoe, so that no corner stands out there when the foot turns.</summary>
    void Shaft(SKCanvas c, Ribbon leg, int side)
    {
        const float narrow = .94f;
        leg = new([.. Enumerable.Range(0, 51).Select(i => leg.Point(i / 50f, 0))],
            t => SKPoint.Distance(leg.Point(t, 0), leg.Point(t, 1)) * (1 - 4 * MathF.Max(0, t - narrow)));
        Legs.Cloth(c, leg, side, Boots, Top, 1, stuff: Suit.Legs == SuitLegs.Slippers ? Cotton : Leather);
        if (Suit.Legs != SuitLegs.Slippers) Polish(c, leg);
        using var cuff = Cuff(leg, Top + .01f, 13, 1.16f);
        switch (Suit.Legs)
        {
            case SuitLegs.Boots:
                Boot(c, leg, side, cuff);
                break;
            // their plates bend with the knees, and are pieces of their own
            case SuitLegs.Greaves: break;
            case SuitLegs.Laced:
                using (var tongue = leg.Slice(Top + .05f, 1, _ => -.34f, _ => .34f)) c.Fill(tongue, Panel.Base);
                for (var t = Top + .075f; t < .95f; t += .058f)
                    foreach (var way in new[] { -1, 1 })
                    {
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
            using (var broad = leg.Slice(from, low, _ => .8f, t => .8f - .75f * MathF.Sin((t - from) / (low - from) * MathF.PI)))
                c.Fill(broad, Boots.Lit(11).Thin(.85f));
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
        switch (Suit.Below)
        {
            case SuitBelow.RidingCoat:
                Forge(c, cuff);
                Straps(c, leg, Shades.Of(Tone.Hex("5A3A34")), .72f, .84f);
                break;
            case SuitBelow.Leaves:
                // soft hide, wound with a vine, under a crown of leaves
                for (var t = Top + .09f; t < .94f; t += .085f)
                {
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
            case SuitBelow.Swallowtails:
                // spats with a row of buttons
                using (var spat = leg.Slice(.76f, 1, _ => -1.06f, _ => 1.06f)) Sew(c, spat, Panel, Calm, 2.4f);
                for (var t = .8f; t < .99f; t += .055f) Stud(c, leg.Point(t, side * .5f).X, leg.Point(t, side * .5f).Y, 4);
                Sew(c, cuff, Panel);
                break;
            case SuitBelow.Curtain:
                for (var t = Top + .14f; t < .92f; t += .06f)
                    foreach (var way in new[] { -1, 1 })
                    {
                        var (a, b) = (leg.Point(t, .36f * way), leg.Point(t + .045f, -.36f * way));
                        c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Metal.Line, 4.6f);
                        c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Metal.Base, 2.8f);
                    }
                break;
            case SuitBelow.LabCoat:
                // every step is measured
                using (var rule = leg.Slice(Top, .93f, _ => -.2f, _ => .3f)) Sew(c, rule, Colour, Calm, 1.6f);
                for (var (t, i) = (Top + .1f, 0); t < .92f; t += .022f, i++)
                {
                    var (a, b) = (leg.Point(t, -.2f), leg.Point(t, i % 4 == 0 ? .2f : 0));
                    c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Tone.White, 2.6f);
                }
                break;
            case SuitBelow.Apron or SuitBelow.Joggers: Straps(c, leg, Shades.Of(Boots.Base.Mix(Tone.Ink, .45f)), .82f); break;
            case SuitBelow.Sailcloth:
                Straps(c, leg, Shades.Of(Boots.Base.Mix(Tone.Ink, .35f)), .82f);
                break;
            default:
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
            if (Suit.Below == SuitBelow.Joggers)
                using (var sun = Geo.Star(0, 0, 24, 8, .62f, 2)) Sign(c, sun);
            if (Suit.Below == SuitBelow.Apron)
                using (var cog = Cogs.Shape(22, 8)) Sign(c, cog);
        });
    }
}
