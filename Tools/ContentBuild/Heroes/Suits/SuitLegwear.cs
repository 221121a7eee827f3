using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leggings or trousers, and what is on the feet.</summary>
sealed class SuitLegwear(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>Where the boot begins, from hip 0 to ankle 1.</summary>
    float Top => Suit.Legs switch
    {
        SuitLegs.Boots => .555f,
        SuitLegs.Greaves => .56f,
        SuitLegs.Laced => .62f,
        SuitLegs.Winged => .8f,
        SuitLegs.Slippers => .7f,
        _ => .84f,
    };

    /// <summary>How loosely trousers hang, and where they end; 0 are leggings.</summary>
    (float Ease, float End) Loose => Suit.Below switch
    {
        SuitBelow.Joggers => (9, .8f),
        SuitBelow.Sailcloth => (15, .93f),
        SuitBelow.Apron => (8, .86f),
        SuitBelow.Baggy => (15, .44f),
        SuitBelow.LabCoat or SuitBelow.Swallowtails => (3, .93f),
        _ => default,
    };

    /// <summary>Under skirts and shorts the darker cloth, so that nobody seems to have bare legs.</summary>
    Shades Hose => Suit.Below is SuitBelow.Flames or SuitBelow.Gown or SuitBelow.Tutu or SuitBelow.Bloomers or SuitBelow.Baggy or SuitBelow.Curtain
        && Brightness(Panel.Base) < Brightness(Cloth.Base) ? Panel : Cloth;

    static int Brightness(SKColor c) => c.Red * 3 + c.Green * 6 + c.Blue;

    public override void Add()
    {
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides)
        {
            var (shape, tone) = Loose is (> 0 and var ease, > .5f) ? (legs.Loose(side, ease), Cloth) : (legs.Close(side, 2), Hose);
            legs.Add(side, name, 44, Legs.Knee(shape), tone, c => Leg(c, legs, side));
        }
    }

    void Leg(SKCanvas c, Legs legs, int side)
    {
        var leg = legs.Close(side, 2);
        Legs.Cloth(c, leg, side, Hose, 0, 1);
        // not over the knee, where it would break
        foreach (var (from, to) in new[] { (.05f, .45f), (.55f, Top) })
        {
            if (from >= to) continue;
            using var seam = leg.Slice(from, to, _ => -side * .6f, _ => -side * .52f);
            c.Fill(seam, Glow);
        }
        if (Loose is (> 0 and var ease, var end))
        {
            var trouser = legs.Loose(side, ease);
            var tone = Suit.Below is SuitBelow.Baggy ? Colour : Cloth;
            Legs.Cloth(c, trouser, side, tone, 0, end);
            using var stripe = trouser.Slice(.04f, end, _ => -side * .86f, _ => -side * .6f);
            c.Fill(stripe, Suit.Below is SuitBelow.Baggy ? Panel.Base : Colour.Base);
            foreach (var (t, from, to) in new[] { (.3f, .9f, -.2f), (.5f, -.9f, .2f), (.55f, .9f, -.1f), (end - .07f, -.9f, .3f), (end - .035f, .9f, -.3f) })
            {
                if (t > end) continue;
                var (a, b) = (trouser.Point(t, from), trouser.Point(t + .015f, to));
                c.Stroke($"{a.X},{a.Y} {(a.X + b.X) / 2},{(a.Y + b.Y) / 2 + 4} {b.X},{b.Y}", 7, tone.Shade.Mix(tone.Line, .3f).Thin(.9f), .2f, .02f);
            }
            Sewn(c, trouser, side);
            using var hem = Cuff(trouser, end - .008f, 9.5f, 1);
            Sew(c, hem, Suit.Below is SuitBelow.Sailcloth ? Metal : Colour);
            if (end > Top) return;
        }
        Shaft(c, legs.Close(side, 6), side);
    }

    /// <summary>A guard on one knee, pockets, or a patch: no two pairs of trousers are alike.</summary>
    void Sewn(SKCanvas c, Ribbon trouser, int side)
    {
        var (place, turn) = Suit.Below switch
        {
            SuitBelow.Joggers when side < 0 => (trouser.Point(.5f, 0), 0),
            SuitBelow.Baggy => (trouser.Point(.27f, -side * .3f), side * -4),
            SuitBelow.Apron when side > 0 => (trouser.Point(.62f, .1f), 9),
            _ => default,
        };
        if (place == default) return;
        c.Move(place.X, place.Y, () =>
        {
            switch (Suit.Below)
            {
                case SuitBelow.Joggers: Sew(c, $"-21,-22! 0,-30 21,-22! 17,20! 0,30! -17,20!", Colour, Calm, 3); break;
                case SuitBelow.Baggy:
                    Sew(c, $"-22,-20! 22,-20! 20,30! 0,36 -20,30!", Colour, Panel.Base, 2);
                    Sew(c, $"-25,-26! 25,-26! 24,-6! 0,4! -24,-6!", Panel, Calm, 1.6f);
                    Stud(c, 0, -10, 5);
                    break;
                default:
                    Sew(c, $"-20,-22! 20,-20! 21,20! -19,22!", Colour with { Base = Colour.Base.Mix(Tone.Orange, .4f) });
                    foreach (var k in new[] { -14, 0, 14 })
                        foreach (var edge in new[] { -20, 20 })
                        {
                            c.Trace($"{k},{edge - 5}! {k},{edge + 5}!", Tone.White, 2.6f);
                            c.Trace($"{edge - 5},{k}! {edge + 5},{k}!", Tone.White, 2.6f);
                        }
                    break;
            }
        }, turn: turn);
    }

    void Shaft(SKCanvas c, Ribbon leg, int side)
    {
        Legs.Cloth(c, leg, side, Colour, Top, 1);
        using var cuff = Cuff(leg, Top + .01f, 13, 1.16f);
        switch (Suit.Legs)
        {
            case SuitLegs.Boots:
                using (var seam = leg.Slice(Top + .05f, .97f, _ => side * .34f, _ => side * .42f)) c.Fill(seam, Glow);
                if (Suit.Below == SuitBelow.GreatCoat) Forge(c, cuff);
                else Peak(c, leg);
                break;
            case SuitLegs.Greaves:
                var (top, low, left, right) = (leg.Point(Top - .09f, 0), leg.Point(.93f, 0), leg.Point(Top + .03f, 1.2f), leg.Point(Top + .03f, -1.2f));
                using (var plate = Curve.Closed($@"{top.X},{top.Y}! {right.X},{right.Y}! {low.X + 11},{low.Y - 50} {low.X},{low.Y}! {low.X - 11},{low.Y - 50}
                    {left.X},{left.Y}!"))
                    Sew(c, plate, Colour with { Base = Colour.Base.Mix(Tone.White, .12f) }, Calm, 3.6f,
                        () => c.Fill(leg.Slice(Top, 1, _ => -side * 1.2f, _ => 0), Colour.Shade.Thin(.5f)));
                break;
            case SuitLegs.Laced:
                for (var i = 0; i < 5; i++)
                {
                    var (a, b) = (leg.Point(Top + .08f + i * .055f, .4f), leg.Point(Top + .1f + i * .055f, -.4f));
                    c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", Glow, 3);
                }
                Sew(c, cuff, Panel);
                break;
            case SuitLegs.Slippers:
                for (var t = Top + .05f; t < .98f; t += .045f)
                {
                    var (a, b, m) = (leg.Point(t, .95f), leg.Point(t, -.95f), leg.Point(t + .014f, 0));
                    c.Stroke($"{a.X},{a.Y} {m.X},{m.Y} {b.X},{b.Y}", 4, Colour.Shade.Mix(Colour.Line, .2f), end: .4f);
                }
                Sew(c, cuff, Panel);
                break;
            default: Sew(c, cuff, Panel); break;
        }
    }

    /// <summary>The turned-down top of a boot, higher in front.</summary>
    void Peak(SKCanvas c, Ribbon leg)
    {
        var (left, right, low, top) = (leg.Point(Top + .01f, 1.24f), leg.Point(Top + .01f, -1.24f), leg.Point(Top + .1f, 0), leg.Point(Top - .045f, 0));
        Sew(c, $"{left.X},{left.Y}! {top.X},{top.Y}! {right.X},{right.Y}! {right.X - 3},{right.Y + 20}! {low.X},{low.Y}! {left.X + 3},{left.Y + 20}!", Panel,
            Metal.Base, 3);
    }
}
