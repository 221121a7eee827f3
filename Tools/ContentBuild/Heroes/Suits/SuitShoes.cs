using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// What is on the feet: plate, laced, heeled, soft or winged. One line runs from the shaft over the instep to the toe, and the sole follows the foot.
/// Painted half from the side with the toes to the right and the ankle at 0,0, and then seen from a little above, so that toes lie lower than heels.
/// </summary>
sealed class SuitShoes(SuitKit kit) : SuitPiece(kit)
{
    const float Ground = 54;

    /// <summary>Half the width of the shaft that the shoe grows out of.</summary>
    readonly float _ankle = (13.5f * kit.Look.Build.Leg / 42 + 5.4f) / kit.Frame.Foot;

    /// <summary>Who runs and climbs has thick soles of rubber; broad heroes have low heels.</summary>
    bool Rugged => Suit.Legs is SuitLegs.Ankle or SuitLegs.Laced;
    bool Broad => Look.Build.Shoulder > 107;

    float Heel => Suit.Legs switch
    {
        SuitLegs.Boots => Broad ? 6 : 16,
        SuitLegs.Greaves => Broad ? 4 : 11,
        _ => 3,
    };

    /// <summary>How far the toe reaches.</summary>
    float Toe => Suit.Legs switch { SuitLegs.Boots or SuitLegs.Greaves => Broad ? 64 : 60, SuitLegs.Slippers => 50, _ => 58 };

    public override void Add()
    {
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides)
        {
            var (x, y) = (Frame.AnkleJoint(side).X, Frame.Ankle);
            Puppet.Parameter("Sole" + name, 0, 1, steps: true);
            Puppet.Part("shoe" + name, 44.5f - side, legs.Foot(name), c => c.Move(x, y, () => FromAbove(c, side != Frame.Free),
                Frame.Foot, mirror: side < 0), 24).In("Sole" + name, 0);
            Puppet.Part("under" + name, 51 - side * .1f, Puppet.On("foot" + name), c => c.Move(x, y, () => Under(c), Frame.Foot, mirror: side < 0))
                .In("Sole" + name, 1);
            if (Suit.Legs != SuitLegs.Winged) continue;
            Mount("heelWing" + name, 45.8f, "shin" + name, new(x + side * 12, y - 10), new(x + side * 90, y - 80), c => Wing(c, x + side * 4, y - 2, side),
                .5f);
        }
    }

    /// <summary>The sole of a foot that comes towards the viewer, toes down.</summary>
    void Under(SKCanvas c)
    {
        var rubber = Shades.Of(Tone.Night.Mix(Colour.Base, .22f));
        using var upper = Curve.Closed($"-26,-30 0,-42 26,-30 31,10 38,58 26,92 0,102 -27,90 -36,54 -30,10");
        c.Rim(upper, Colour.Line, 2.3f);
        c.Fill(upper, Colour.Base, Colour.Shade);
        using var sole = Curve.Closed($"-20,-24 0,-33 20,-24 22,8 31,54 20,84 0,92 -21,82 -29,50 -22,8");
        c.Part(sole, rubber, 2, .5f);
        c.Inside(sole, () =>
        {
            for (var y = 26; y < 96; y += 13) c.Trace($"-40,{y + 9}! 0,{y - 4}! 40,{y + 9}!", rubber.Light.Mix(Colour.Base, .35f), 4.4f);
            c.Part($"-30,-40! 30,-40! 30,2! 0,8! -30,2!", rubber with { Base = rubber.Base.Mix(Colour.Base, .3f) }, .4f);
        });
        Stud(c, 0, -14, 7);
    }

    /// <param name="ahead">the foot that bears the weight comes towards the viewer, and so is shorter</param>
    void FromAbove(SKCanvas c, bool ahead)
    {
        c.Save();
        c.Concat(new SKMatrix { ScaleX = 1, ScaleY = 1, SkewY = ahead ? .4f : .27f, Persp2 = 1 });
        Shoe(c, Toe * (ahead ? .68f : .82f));
        c.Restore();
    }

    void Shoe(SKCanvas c, float t)
    {
        float a = _ankle, h = Heel, round = Rugged ? 18 : Suit.Legs is SuitLegs.Boots or SuitLegs.Greaves ? Broad ? 28 : 36 : 26;
        using var upper = Curve.Closed($@"{-a},-30! {a},-30! {a + 1},-8 {a + 9},9 {t * .72f},{round - 6} {t - 5},{round + 6} {t},45 {t - 4},49!
            {t * .6f},50 {t * .25f},49 -2,{48 - h * .7f} {-a - 3},{47 - h}! {-a - 5},24 {-a - 1},0");
        Sole(c, a, h, t);
        c.Below(-25, () => c.Rim(upper, Colour.Line, 2.3f));
        c.Fill(upper, Colour.Base);
        c.Inside(upper, () =>
        {
            c.Turned(Colour, Heroes.Cloth.Cotton,
                $"{-a - 20},-40! {-a * .42f},-30! {-a * .5f},4 {-a * .1f},28 {t * .5f},41 {t + 10},44! {t},70! {-a - 20},70!");
            Cap(c, t, round);
            c.Stroke($"{a * .5f},-26 {a * .6f},-4 {a + 6},14 {t * .66f},{round - 1}", 6, Colour.Light.Thin(.55f), .45f);
        });
        Front(c, a, t);
    }

    void Sole(SKCanvas c, float a, float h, float t)
    {
        if (Rugged)
        {
            using var rubber = Curve.Closed($"{-a - 9},35! {t * .5f},40 {t + 5},33! {t + 9},44 {t + 3},{Ground}! {-a - 7},{Ground}! {-a - 12},44");
            c.Part(rubber, Shades.Of(Tone.Paper.Mix(Colour.Base, .1f)), 2, .6f);
            for (var x = -a; x < t; x += 13) c.Trace($"{x},{Ground - 6}! {x},{Ground + 1}!", Tone.Dusk, 4.4f);
            return;
        }
        var soft = Suit.Legs is SuitLegs.Winged or SuitLegs.Slippers;
        using var sole = soft
            ? Curve.Closed($"{-a - 7},40! {t * .5f},43 {t + 1},40! {t + 5},47 {t - 4},{Ground} {t * .4f},{Ground} {-a - 2},{Ground} {-a - 9},48")
            : Curve.Closed($@"{-a - 6},{45 - h}! -1,{46 - h * .7f} {t * .25f},46 {t * .7f},47 {t + 2},44! {t + 2},50 {t - 6},{Ground} {t * .3f},{Ground}
                {t * .08f},{52 - h * .4f} {-a * .15f},{51 - h * .5f}! {-a * .3f},{Ground}! {-a - 5},{Ground}!");
        c.Part(sole, Shades.Of(soft ? Tone.Paper : Tone.Night.Mix(Colour.Base, .12f)), 2, .4f);
    }

    /// <summary>Over the toes; its edge bends with the foot.</summary>
    void Cap(SKCanvas c, float t, float round)
    {
        if (Suit.Legs is SuitLegs.Slippers) return;
        var metal = Suit.Legs is SuitLegs.Greaves or SuitLegs.Boots;
        var tone = metal ? Metal : Panel;
        var from = t * (metal ? .66f : .56f);
        using var cap = Curve.Closed($"{from},{round - 14}! {from + 7},{round + 6} {from + 2},58! {t + 20},58! {t + 20},{round - 20}!");
        c.Fill(cap, new SKPoint(0, round - 6), new SKPoint(0, 50), tone.Light, tone.Base, tone.Shade);
        c.Stroke($"{from},{round - 14} {from + 7},{round + 6} {from + 2},52", 3.4f, tone.Line, end: .8f);
        if (metal) c.Stroke($"{from + 9},{round + 3} {t - 6},{round + 12}", 4, Tone.White.Fade(.7f));
    }

    void Front(SKCanvas c, float a, float t)
    {
        switch (Suit.Legs)
        {
            case SuitLegs.Greaves:
                foreach (var (x, y, w) in new[] { (a + 17, 27f, 20f), (a + 8, 15, 18), (a - 1, 1, 17) })
                    Sew(c, $"{x - w},{y - 9}! {x - w * .3f},{y - 16} {x + 4},{y - 9}! {x + 5},{y + 1} {x - w * .2f},{y + 7} {x - w},{y + 9}!",
                        Colour with { Base = Colour.Base.Mix(Tone.White, .12f) }, Metal.Base, 1.8f);
                break;
            case SuitLegs.Boots:
                c.Stroke($"{-a - 2},22 {a * .2f},20 {a + 9},10", 2.6f, Colour.Line.Thin(.7f), end: .5f);
                break;
            case SuitLegs.Slippers when Suit.Below == SuitBelow.Gown:
                Sew(c, $"{-a - 4},-34! {a * .2f},-18 {a + 6},-36! {a + 24},-4 {a + 8},6 {-a - 2},-8", Panel, Glow, 2);
                Stud(c, a + 6, 4, 8);
                break;
            case SuitLegs.Slippers:
                Fluff(c, [(-a + 1, -18, 9), (a - 1, -18, 9), (-a * .4f, -15, 10), (a * .45f, -15, 10)]);
                Fluff(c, [(t * .66f, 18, 9)]);
                break;
            default:
                using (var tongue = Curve.Closed($"{a * .1f},-24! {a + 1},-26! {a + 3},-6 {a + 10},10 {t * .6f},20! {t * .42f},27 {a * .4f},8"))
                    Sew(c, tongue, Panel);
                foreach (var (x, y) in new[] { (a * .62f, -14f), (a * .82f, -2), (a * 1.16f, 8), (a * 1.7f, 16) })
                {
                    c.Stroke($"{x - 9},{y + 5} {x},{y + 2} {x + 9},{y - 5}", 4.6f, Colour.Line, end: .7f);
                    c.Stroke($"{x - 9},{y + 5} {x},{y + 2} {x + 9},{y - 5}", 3, Glow.Mix(Tone.White, .3f), end: .7f);
                }
                break;
        }
    }

    void Wing(SKCanvas c, float x, float y, int side) => c.Move(x, y, () =>
    {
        foreach (var (turn, length) in new[] { (52f, 62f), (30, 86), (8, 106) })
            c.Move(0, 0, () =>
            {
                using var feather = Curve.Closed($"-9,4! -16,{-length * .5f} 2,{-length}! 15,{-length * .55f} 11,0!");
                Sew(c, feather, Panel, Colour.Base, 3);
            }, turn: turn);
        Stud(c, 0, 2, 11);
    }, mirror: side < 0);
}
