/*
 * Paints what a suit adds to each arm over the sleeve held in under, whose rims pass through
 * unchanged. Upper and Lower work in the limb's own coordinates, measured from its middle line and
 * down from its upper joint. Both let the inner sleeve paint first, except on a forearm hidden by
 * a long glove, and then choose their layers by Suit.Arm. Add paints nothing on the arm itself:
 * for hanging sleeves alone it gives the puppet separate cloth that swings on springs. Side is
 * above zero for the arm that bears a gauntlet or claw.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a suit adds to a close sleeve: gloves, guards, frills. Guards begin below the elbow, so that it can close.</summary>
sealed class SuitSleeves(SuitKit kit, Sleeves under) : SuitPiece(kit), IArmwear
{
    /// <summary>
    /// Lengths that serve as heights: Upper has the elbow at Elbow, while Lower has the elbow at 0
    /// and the wrist at Wrist.
    /// </summary>
    const float Elbow = Frame.UpperArm, Wrist = Frame.Forearm;

    /// <summary>
    /// A suit that names no gloves gets them in its own colour.
    /// </summary>
    readonly Shades _glove = Shades.Of(kit.Suit.Gloves ?? kit.Suit.Colour);
    /// <summary>
    /// Half widths, since the paths run from minus to plus these. A hand of build 1 makes the wrist
    /// reach 13 to each side.
    /// </summary>
    readonly float _arm = kit.Look.Build.Arm, _wrist = 13 * kit.Look.Build.Hand;

    public void Rim(SKCanvas c) => under.Rim(c);
    public void ElbowRim(SKCanvas c) => under.ElbowRim(c);

    /// <summary>A gauntlet leaves no room for one.</summary>
    bool HasLongGlove(int side) => Suit.Arm == SuitArm.LongGlove && (side < 0 || Suit.Weapon != Weapon.Gauntlet);

    /// <summary>Sleeves that hang down from the whole forearm, however it is held.</summary>
    public override void Add()
    {
        if (Suit.Arm != SuitArm.Hanging) return;
        if (!Frame.IsSmall)
        {
            new WideSleeves(Puppet, Frame, Cloth, Colour, armed: true).Add();
            return;
        }
        foreach (var (side, name) in Frame.Sides)
        {
            // This wrist is not the joint but the place .78 down the forearm where the cloth ends.
            // The elbow below is likewise moved, by .04 of that stretch, or about .03 of the
            // forearm.
            var (wrist, length) = (Curve.Mix(Frame.Elbow(side), Frame.Wrist(side), .78f), side < 0 ? 192f : 212);
            var elbow = Curve.Mix(Frame.Elbow(side), wrist, .04f);
            // The three nodes made below share this point as their pivot, so their turns add up.
            // Each hangs on the one before it, so the order of the list matters.
            var middle = Curve.Mix(elbow, wrist, .5f);
            SKPoint near = new(elbow.X - side * 150, wrist.Y + length), far = new(wrist.X - side * 16, wrist.Y + length - 10);
            // one joint alone does not turn far enough for a raised arm
            foreach (var (node, parent) in new[] { ("bagA", "fore"), ("bagB", "bagA"), ("bag", "bagB") })
                Puppet.Node(node + name, parent + name, middle.X, middle.Y, new RigSpring(new(middle.X, far.Y), 40, 7, .3f, 1, .4f));
            // The last node turns about a lower point, so that the hem can swing apart from the
            // cloth above it.
            Puppet.Node("bagEnd" + name, "bag" + name, wrist.X, wrist.Y + 60, new RigSpring(new(wrist.X, far.Y), 40, 6, .8f, 0, 2.4f));
            // Down gives each place its height in the cloth, and the stops tell which node rules
            // there: 0 keeps to the forearm, 1 to the loose end. A place at .07 lies midway
            // between the stops of the forearm and the first bag node.
            var falls = Puppet.Along(place => Down(place, side, (elbow, wrist), (near, far)),
                (0, "fore" + name), (.14f, "bagA" + name), (.28f, "bagB" + name), (.5f, "bag" + name), (1, "bagEnd" + name));
            Puppet.Part("bag" + name, 51, falls, c =>
            {
                // Points halfway down both side edges, so that the sides fall almost straight from
                // forearm to hem.
                var (behind, before) = (Curve.Mix(elbow, near, .5f), Curve.Mix(wrist, far, .5f));
                new Drapery($"{elbow.X},{elbow.Y + 6} {wrist.X},{wrist.Y - 8}", $"{behind.X},{behind.Y} {before.X},{before.Y}",
                    $"{near.X},{near.Y} {far.X},{far.Y}", 7, 4, 2, 3).Draw(c, Colour, Colour.Base.Mix(Cloth.Base, .6f), Lustre.Silk,
                        [Cloth.Base, Cloth.Base.Mix(Colour.Base, .35f), Colour.Base, Colour.Base.Mix(Tone.Pink, .5f)], Metal.Base, .03f);
            }, 13);
        }

        // how far down a place lies between the forearm and the hem
        static float Down(SKPoint place, int side, (SKPoint From, SKPoint To) top, (SKPoint From, SKPoint To) hem)
        {
            // Halves the range ten times, which finds the height to within 1/1024. The place is
            // sought between low and high.
            var (low, high) = (0f, 1f);
            for (var i = 0; i < 10; i++)
            {
                var middle = (low + high) / 2;
                var from = Curve.Mix(top.From, hem.From, middle);
                var (across, to) = (Curve.Mix(top.To, hem.To, middle) - from, place - from);
                // The cross product tells on which side of the line at this height the place lies.
                // Its sign turns over on the mirrored arm, and side turns it back.
                if ((across.X * to.Y - across.Y * to.X) * side > 0) low = middle;
                else high = middle;
            }
            // A place above the forearm never raises low and gives 0; one below the hem gives
            // 1023/1024.
            return low;
        }
    }

    public void Upper(SKCanvas c, int side)
    {
        under.Upper(c, side);
        var r = _arm + 3;
        // It must follow the inner sleeve, as it darkens only what is already painted, and precede
        // the glove or frill, which would otherwise be darkened too.
        Overshadow(c);
        if (Suit.Front == SuitFront.Zip) c.Stroke($"{-r},25 0,34 {r},23", 3.6f, Colour.Line, end: .8f);
        if (HasLongGlove(side))
        {
            // The round end reaches past the elbow, so that it overlaps the forearm's glove when
            // the arm bends.
            using var glove = Curve.Closed($"{-r},108! {r},102! {r * .8f},{Elbow + 2} 0,{Elbow + r * .74f} {-r * .8f},{Elbow + 2}");
            // The outline is kept off the upper edge, over which the band is sewn last.
            c.Below(102, () => c.Line(glove, _glove.Line, 4.4f));
            c.Fill(glove, _glove.Base);
            using var dark = Curve.Closed($"{-r - 4},92! {-r * .4f},108 {-r * .56f},{Elbow - 16} {-r - 4},{Elbow + 6}!");
            c.Inside(glove, () => c.Shade(dark, _glove));
            Sew(c, $"{-r - 3},114! 0,124 {r + 3},106! {r + 1},86! 0,102 {-r - 1},94!", Suit.Front == SuitFront.Romper ? Colour : Metal, Calm, 2.4f);
        }
        else if (Suit.Arm == SuitArm.Frill && Suit.Shoulder != SuitShoulder.Epaulettes)
        {
            var puff = Frame.IsSmall ? 20 : 0;
            Sew(c, $"0,{-r} {r + 10 + puff},{-r * .4f} {r + 15 + puff},34 {r + 2},66! {-r - 2},66! {-r - 9 - puff},30 {-r - puff},{-r * .5f}",
                Panel, null, 0, () =>
            {
                foreach (var x in new[] { -.5f, .1f, .65f }) Fold(c, $"{x * r},66 {x * r * 1.4f},30 {x * r * .8f},-10", Panel, 9);
            });
            // This band covers the lower edge of the puff, which ends at 66.
            Sew(c, $"{-r - 4},62! {r + 4},62! {r + 3},73! {-r - 3},73!", Colour);
        }
        else if (Suit.Arm is SuitArm.Cuff or SuitArm.Work)
        {
            var half = _arm * .95f + 1.5f;
            using var band = Curve.Closed($"{-half},96! 0,103 {half},92! {half},79! 0,90 {-half},83!");
            Sew(c, band, Colour);
        }
    }

    /// <summary>The front of the suit throws its shadow on the sleeve that comes out of it, and it reaches furthest in the armpit.</summary>
    void Overshadow(SKCanvas c)
    {
        var r = _arm;
        using var shadow = Curve.Closed($@"{r * 1.6f},{-r * 1.6f}! {r * .5f},{-r * .3f} {-r * .1f},{r * .16f} {-r * .56f},{r * .6f} {-r * 1.3f},{r * .95f}!
            {-r * 2},{-r * 1.6f}!");
        // as dark as the folds, into which it runs
        using var shade = new SKPaint { IsAntialias = true, Color = Shades.Of(Suit.Front == SuitFront.Zip ? Suit.Colour : Suit.Sleeves).Crisp.Deep.Darker(),
            BlendMode = SKBlendMode.Modulate };
        // Modulate multiplies opacity as well as colour, so the shadow may be larger than the
        // sleeve: where the canvas is still clear, it stays clear.
        c.DrawPath(shadow, shade);
    }

    public void Lower(SKCanvas c, int side)
    {
        // a long glove is close, and leaves nothing of the sleeve to be seen
        if (!HasLongGlove(side)) under.Lower(c, side);
        var (e, w) = (_arm * .84f + 3, _wrist);
        // The cases with a condition must stand before the plain ones of the same kind, which
        // would otherwise take them.
        switch (Suit.Arm)
        {
            case SuitArm.Wide when Suit.Below == SuitBelow.Nightgown: Furred(c, e); break;
            case SuitArm.Wide:
                Sew(c, $"{w + 6},{Wrist - 34}! {w + 5},{Wrist + 2}! {-w - 5},{Wrist + 2}! {-w - 6},{Wrist - 34}! 0,{Wrist - 27}", Colour, Metal.Base, 3);
                break;
            // The arm with the gauntlet fails this condition and ends in the empty case further
            // down, with just the inner sleeve.
            case SuitArm.LongGlove when HasLongGlove(side):
                // round, so that no corner stands out where the hand is bent aside
                using (var joint = Geo.Disc(0, Wrist, w))
                using (var arm = Curve.Closed($@"{-e * .88f},0 0,{-e * .7f} {e * .88f},0 {e * .86f},36 {w * 1.14f},96 {w * .99f},{Wrist + 2}!
                    {-w * .99f},{Wrist + 2}! {-w * 1.1f},98 {-e * .86f},36"))
                using (var glove = arm.Op(joint, SKPathOp.Union))
                {
                    // No outline above 4, or the round end would draw a line across the elbow.
                    c.Below(4, () => c.Line(glove, _glove.Line, 4.4f));
                    c.Fill(glove, _glove.Base);
                    using var dark = Curve.Closed($"{-e - 6},12! {-e * .5f},44 {-w * .4f},96 {-w * .4f},{Wrist + w}! {-e - 6},{Wrist + w}!");
                    c.Inside(glove, () => c.Shade(dark, _glove));
                }
                Fold(c, $"{e},8 {e * .2f},16 {-e * .4f},14", _glove, 6);
                Fold(c, $"{e},26 {e * .3f},36 {-e * .2f},33", _glove, 5);
                Fold(c, $"{-w - 4},{Wrist - 8} {-w * .2f},{Wrist - 15} {w * .6f},{Wrist - 12}", _glove, 4);
                if (Suit.Weapon == Weapon.Gauntlet) Bracer(c);
                break;
            case SuitArm.Frill:
                Sew(c, $@"{-w - 2},{Wrist - 24}! {w + 2},{Wrist - 24}! {w + 1},{Wrist - 6} {w - 3},{Wrist + 2} 0,{Wrist + 5} {3 - w},{Wrist + 2}
                    {-w - 1},{Wrist - 6}", _glove);
                // It overlaps the frill by 2, so that no gap shows between them.
                Sew(c, $"{-w - 4},{Wrist - 36}! {w + 4},{Wrist - 36}! {w + 3},{Wrist - 22}! {-w - 3},{Wrist - 22}!", Colour);
                break;
            // the gauntlet itself is the cuff
            case SuitArm.Work when side > 0 && Suit.Weapon == Weapon.Claw: break;
            case SuitArm.Work:
                Sew(c, $"{w + 15},56! {w + 8},{Wrist - 8} {w + 5},{Wrist + 3}! {-w - 5},{Wrist + 3}! {-w - 8},{Wrist - 8} {-w - 15},60!",
                    Colour with { Base = Colour.Base.Mix(Colour.Shade, .4f) }, Panel.Base, 4);
                foreach (var y in new[] { 84, 106 }) c.Trace($"{-w - 9},{y} 0,{y + 6} {w + 9},{y}", Colour.Line.Thin(.6f), 2.4f);
                Stud(c, 0, 74, 5);
                break;
            // Hanging cloth is a part of its own, made in Add.
            case SuitArm.Hanging or SuitArm.LongGlove: break;
            default:
                Sew(c, $"{w + 19},46! {w + 7},92 {w + 4},{Wrist + 2}! {-w - 4},{Wrist + 2}! {-w - 6},96 {-w - 11},66! 0,74!", Colour, Metal.Base, 2.6f,
                    stuff: Leather);
                if (Suit.Worn != StonePlace.Hand) c.Trace($"0,84! 0,{Wrist - 8}!", Glow, 3);
                break;
        }
        // After the switch, so that the stone lies on top of whichever cuff was chosen.
        if (Suit.Worn == StonePlace.Hand && side > 0) c.Move(0, Wrist - 30, () => Jewel(c, 0, 0, .36f));
    }

    /// <summary>The free arm is armed like the one with the gauntlet: a flame of gold along it, and a cuff that catches the fire.</summary>
    void Bracer(SKCanvas c)
    {
        var (e, w) = (_arm * .84f + 3, _wrist);
        c.Stroke($"{e - 3},2 {e * .9f - 1},40 {w + 1},96", 7, Suit.Shine, .3f, .6f);
        using (var flame = Curve.Closed($@"{-w * .7f},{Wrist - 12}! {-w * 1.1f},78 {-w * .5f},50 {w * .2f},16! {w * .9f},52 {w * 1.2f},84
            {w * .8f},{Wrist - 12}!"))
            Forge(c, flame);
        using (var stone = Curve.Closed($"0,{Wrist - 26}! {-w * .4f},84 {w * .16f},46! {w * .6f},84"))
        {
            c.Rim(stone, Stone.Line, 1.4f);
            c.Fill(stone, Stone.Light, Stone.Base);
        }
        // Forged last, since it covers the foot of the flame at Wrist - 12. The stone ends at
        // Wrist - 26 and stays free of it.
        Forge(c, $"{-w - 7},{Wrist - 20}! 0,{Wrist - 13} {w + 7},{Wrist - 20}! {w + 4},{Wrist + 2}! 0,{Wrist + 6} {-w - 4},{Wrist + 2}!");
    }

    /// <summary>It widens down to a ring of wool, out of which the hand looks.</summary>
    void Furred(SKCanvas c, float elbow)
    {
        const float end = Wrist - 8;
        // Half the width at the hem: an elbow of 20 opens to 50.
        var open = elbow + 30;
        using var bell = Curve.Closed($@"{-elbow},8! {elbow},8! {elbow + 16},54 {open},{end}! 0,{end + 10} {-open},{end}! {-elbow - 16},54");
        Sew(c, bell, Cloth, null, 0, () =>
        {
            c.Down(bell, 10, end, Cloth.Base, Colour.Base.Mix(Cloth.Base, .4f));
            Fold(c, $"{-elbow * .3f},24 {-elbow * .5f},70 {-open * .6f},{end}", Colour, 11);
            Fold(c, $"{elbow * .2f},20 {elbow * .6f},70 {open * .64f},{end}", Colour, 13);
            Stitch(c, elbow * .1f, 38, 13);
            Stitch(c, -open * .2f, 84, 14);
        });
        // Covers the straight upper edge of the bell, which lies at 8.
        Sew(c, $"{-elbow - 3},6! 0,0 {elbow + 3},6! {elbow + 5},22! 0,16 {-elbow - 5},22!", Boots, Metal.Base, 3.4f);
        // The tufts follow the curve of the hem: the middle one lies at end + 6, the outer two at
        // end + 1.
        Fluff(c, [.. new[] { -1f, 1, -.5f, .5f, 0 }.Select(x => (x * open, end + 6 - 5 * x * x, 19f))]);
    }
}
