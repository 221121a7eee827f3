/*
 * Adds large loose garments to the puppet: a stole, a towel, a blanket and coat tails. Where a
 * garment swings, its method first creates a sprung node and then a part whose binding names that
 * node; the towel and the blanket's front follow the trunk's hold instead. The paint callbacks
 * fill an outline first and then lay folds, trims and edges inside it, so later steps cover
 * earlier ones. Stole folds are placed by shares along and across a Ribbon, those of hanging
 * cloths by points on the canvas.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large cloths that hang and fly, each worn by one hero alone.</summary>
sealed class Drapes(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    static readonly Shades Gold = Shades.Of(Tone.Hex("E2A83A"));

    /// <summary>A stage star's stole: over one shoulder it runs down across the chest, and flies away from the waist.</summary>
    public void Stole()
    {
        var (cloth, waist, top, trunk) = (Shades.Of(Tone.Hex("FFE7B8")), frame.Waist, frame.Shoulder * .58f, new Trunk(puppet, frame));
        // The node must exist under this name before the part below binds to it.
        puppet.Node("stoleWind", "chest", -waist, 330, new RigSpring(new(-waist - 320, 330), 34, 4, .3f, 1, 2.4f));
        Frame.Plumb(puppet, "stoleWind", 1);
        // The cloth flies towards negative x, so -p.X makes the stops rise. With a waist of 100
        // the chest's stop lies at x = -70 and the wind's at x = -230.
        trunk.Round(puppet.Part("stole", 61, puppet.Along(p => -p.X, (waist * .7f, "chest"), (waist + 130, "stoleWind")), c =>
        {
            var way = Curve.Points($@"{top + 6},{frame.Slope(top) - 46} {top - 14},214 {top * .05f},288 {-waist * .8f},346 {-waist - 84},362 {-waist - 172},322
                {-waist - 262},330 {-waist - 346},398 {-waist - 432},404 {-waist - 500},350");
            // Ten widths for ten points: the narrowest, 35, is the fourth, as is the point where
            // the waist gathers the cloth. Change both lists together.
            var band = new Ribbon([.. way], Ribbon.Widths(44, 46, 42, 35, 39, 47, 53, 57, 59, 60));
            using var shape = band.Outline;
            trunk.OverShoulder(c, shape, cloth, () => Fly(c, cloth, band));
            // Painted after the long end, so that the turn round the neck lies over its beginning.
            Loop(c, cloth);
        }, 34), 6);
    }

    /// <summary>Once round the neck, from where the long end runs down.</summary>
    void Loop(SKCanvas c, Shades cloth)
    {
        var neck = frame.Neck;
        // It starts and ends at 104, thin on both sides of the neck, and is widest, 23, at the
        // fourth of its six points, in front.
        var band = new Ribbon([.. Curve.Points($"{-neck + 3},104 {-neck - 7},136 {-neck * .6f},168 {neck * .5f},174 {neck + 11},146 {neck - 2},104")],
            Ribbon.Widths(3, 13, 20, 23, 17, 4));
        using var shape = band.Outline;
        c.Throw(shape, 2, 8);
        c.Part(shape, cloth, 3, 0);
        c.Inside(shape, () =>
        {
            // Each row gives both places along the band first, then both places across; the call
            // regroups them. The first fold thus runs from (.04, .1) to (.62, .5).
            foreach (var (from, to, begins, ends, wide) in new[] { (.04f, .62f, .1f, .5f, 13f), (.96f, .4f, -.1f, -.35f, 12), (.9f, .6f, .5f, .8f, 9) })
                Fold(c, cloth, band, (from, begins), (to, ends), wide);
            c.Edge(shape, cloth);
            // Reaches past the edge at 1, so that the clip cuts it flush and no strip of cloth
            // shows outside the gold.
            using var hem = band.Slice(0, 1, _ => .78f, _ => 1.04f);
            c.Part(hem, Gold, 2, .5f);
        });
    }

    /// <param name="from">how far along the band and how far across, as the other end</param>
    static void Fold(SKCanvas c, Shades cloth, Ribbon band, (float Along, float Across) from, (float Along, float Across) to, float wide)
    {
        // The middle point is averaged in shares of the band and not on the canvas, so the fold
        // bends with the band: from (.37, .5) to (.02, .7) it passes (.195, .6). The root moves
        // the widest place to a quarter of the way, where a fold of 15 has its full 7.5 to either
        // side; both ends run out to nothing.
        using var fold = new Ribbon([band.Point(from.Along, from.Across), band.Point((from.Along + to.Along) / 2, (from.Across + to.Across) / 2),
            band.Point(to.Along, to.Across)], t => wide / 2 * MathF.Sin(MathF.PI * MathF.Sqrt(t))).Outline;
        c.Shade(fold, cloth);
    }

    /// <summary>A golden face shows along one edge until the wind turns it over, and fringes hang from the end.</summary>
    static void Fly(SKCanvas c, Shades cloth, Ribbon band)
    {
        // The share along the band at which the wind turns it over. The golden edge ends here, and
        // the folds of the underside are measured from it.
        const float twist = .66f;
        using var shape = band.Outline;
        // The direction in which the band leaves its end; fringes follow it and the stripes are
        // set back along it.
        var away = (band.End - band.Point(.97f, 0)).Unit();
        for (var i = -4; i <= 4; i++)
        {
            // they trail behind, and their own weight bends them down
            var (from, middle) = (band.Point(.98f, i * .22f), band.Point(1, i * .23f) + away.Times(26));
            // The remainder keeps its sign, so the lengths vary: 30 for even i, 37 for 1 and 3,
            // and 23 for -1 and -3. The added 17 pulls the tip down.
            var to = middle + away.Times(30 + i % 2 * 7) + new SKPoint(0, 17);
            // Widths are spread over the length and not tied to points, so four of them fit three
            // points. The tassels come before the cloth, which covers their roots at .98.
            using var tassel = new Ribbon([from, middle, to], Ribbon.Widths(4, 5.4f, 6.4f, 1.5f)).Outline;
            c.Part(tassel, Gold, 2.4f, .4f);
        }
        c.Throw(shape, 3, 6);
        c.Part(shape, cloth, 3, 0);
        c.Inside(shape, () =>
        {
            // the waist holds it: folds run from there up to the shoulder and out into the wind
            foreach (var (from, to, begins, ends, wide) in new[] { (.37f, .02f, .5f, .7f, 15f), (.37f, .08f, .1f, -.1f, 13), (.37f, .2f, -.3f, -.75f, 10),
                (.39f, .66f, .3f, .1f, 17), (.39f, .56f, .7f, .75f, 14) })
                Fold(c, cloth, band, (from, begins), (to, ends), wide);
            // hair and chin keep the light from the shoulder
            using (var shoulder = band.Slice(0, .1f, t => -1.1f + t * 4, _ => 1.1f)) c.Shade(shoulder, cloth);
            // Comes before the gold, which would otherwise have the cloth's edge drawn across it.
            c.Edge(shape, cloth);
            // The gold starts at nothing, is widest at about t = .25, where it reaches from the
            // edge to -.54, and is back at the edge at twist. The power of .7 brings that widest
            // place forward from the middle.
            using var turned = band.Slice(0, twist, _ => -1.02f, t => -1 + .46f * MathF.Sin(MathF.Pow(t / twist, .7f) * MathF.PI));
            c.Part(turned, Gold, 2, .5f);
            // the near edge runs across to the other side, over what is then seen from below
            using var under = band.Slice(twist - .12f, 1, t => 1.05f - 2.1f * MathF.Min(1, MathF.Max(0, t - twist + .12f) * 5), _ => 1.05f);
            c.Part(under, Gold, 2, .5f);
            c.Inside(under, () =>
            {
                // woven in, they are parallel to the fringes
                foreach (var (up, wide) in new[] { (36f, 8f), (60, 20) })
                {
                    // The ends lie beyond the edges at 1.3 and are cut by the clip. Measured back
                    // from the end of the band, the stripes cover 32 to 40 and 50 to 70.
                    var (left, right) = (band.Point(1, -1.3f) - away.Times(up), band.Point(1, 1.3f) - away.Times(up));
                    using var stripe = new Ribbon([left, right], _ => wide / 2).Outline;
                    c.Fill(stripe, cloth.Base);
                }
                foreach (var (to, from, half) in new[] { (.98f, .55f, .5f), (.8f, -.25f, .2f) })
                {
                    // In these rows from is a place across the band, while to is one along it. The
                    // first fold spans .05 to 1.05 at twist and narrows to a point at .98. A value
                    // of to equal to twist would divide by zero.
                    using var fold = band.Slice(twist - .06f, to, t => from - half * (to - t) / (to - twist), t => from + half * (to - t) / (to - twist));
                    c.Shade(fold, Gold);
                }
            });
        });
    }

    /// <summary>A cook's cloth over the shoulder; its longer end hangs on the back.</summary>
    public void Towel()
    {
        var (linen, trunk, x) = (Shades.Of(Tone.Hex("FFF6E8")), new Trunk(puppet, frame), -frame.Shoulder * .6f);
        trunk.Round(puppet.Part("towel", 61, trunk.Hold, c =>
        {
            // Slope is asked for distances from the middle, so the negative x is turned round.
            // With a shoulder of 100, x is -60, and low is taken at 92, high at 26.
            var (low, high) = (frame.Slope(-x + 32) - 9, frame.Slope(-x - 34) - 11);
            // folded once: the half beneath looks out towards the arm
            using var beneath = Curve.Closed(
                $"{x - 38},{low + 8}! {x},{(low + high) / 2 - 2} {x + 20},{high + 2}! {x + 24},{high + 122}! {x - 44},{low + 84}!");
            using var cloth = Curve.Closed($@"{x - 30},{low + 22} {x - 22},{low + 2} {x + 4},{(low + high) / 2 - 12} {x + 30},{high - 3} {x + 39},{high + 14}
                {x + 43},{high + 34} {x + 38},{high + 74} {x + 43},{high + 116}!
                {x + 26},{high + 126} {x + 10},{high + 113} {x - 8},{high + 119} {x - 22},{low + 106} {x - 38},{low + 90}! {x - 31},{low + 52}");
            c.Throw(beneath);
            c.Part(beneath, linen.Far, 3, 0);
            c.Throw(cloth);
            c.Part(cloth, linen, 3, 0);
            c.Inside(cloth, () =>
            {
                // The stripes run on to high + 200, well below the hem, and the clip ends them
                // there.
                foreach (var (inwards, wide) in new[] { (11f, 7f), (20, 2.6f) })
                    c.Trace($"{x + 34 - inwards},{high - 8} {x + 42 - inwards},{high + 44} {x + 40 - inwards},{high + 200}", look.Accent, wide);
                // Hanging expects three points for each fold, from the hem up. It skips a fold
                // with any other number without an error.
                c.Hanging(cloth, linen, false, (30, $"{x - 22},{low + 114} {x - 16},{low + 60} {x - 8},{low - 8}"),
                    (28, $"{x + 12},{high + 124} {x + 6},{high + 66} {x + 12},{high - 8}"));
                c.Edge(cloth, linen);
            });
        }, 30), 12, _ => x);
    }

    /// <summary>Buttoned round the shoulders, it drags along the floor behind.</summary>
    public void Blanket()
    {
        var (cloth, gold, violet) = (Shades.Of(Tone.Hex("FFD488")) with { Shade = Tone.Hex("EFAE6C") }, Shades.Of(Tone.Hex("FFF3D6")),
            Shades.Of(wear.Top.Color.Mix(Tone.White, .2f)));
        var (s, n, floor, trunk) = (frame.Shoulder, frame.Neck, frame.Sole, new Trunk(puppet, frame));
        // The spring's point lies on the floor, while the node itself sits at the shoulder.
        puppet.Node("blanket", "chest", s * .7f, 200, new RigSpring(new(s, floor), 50, 8, .6f, .7f, .4f));
        Frame.Plumb(puppet, "blanket", 1);
        puppet.Part("blanketBack", 5, puppet.Along(p => p.Y, (190, "chest"), (330, "blanket")), c =>
        {
            // Heights down to 500 are fixed; deeper ones go through frame.Low or are measured from
            // the floor, so that the lower cloth adapts to the hero. Keep to this when adding
            // points, in the folds and stars too.
            FormattableString border = $@"0,190! {s * .1f},330 {s * .46f},480 {s * .9f},{frame.Low(616)} {s + 40},{frame.Low(748)}
                {s + 100},{frame.Low(869)} {s + 150},{frame.Low(1012)}
                {s + 192},{floor - 26} {s + 260},{floor + 6} {s + 330},{floor - 6} {s + 440},{floor + 6}! {s + 476},{floor - 22} {s + 430},{frame.Low(1065)}
                {s + 346},{frame.Low(1024)} {s + 268},{frame.Low(917)} {s + 212},{frame.Low(712)} {s + 172},500 {s + 122},340 {s + 58},236 {s + 8},186!";
            using var back = Curve.Closed(border);
            c.Part(back, cloth, 3.6f, 0);
            c.Inside(back, () =>
            {
                // held on the shoulder, it falls from there in two long folds
                foreach (var (wide, way) in new (float, FormattableString)[]
                {
                    (30, $"{s + 34},250 {s + 78},{frame.Low(560)} {s + 148},{frame.Low(900)}"), (22, $"{s + 52},262 {s + 130},470 {s + 186},{frame.Low(790)}"),
                })
                {
                    // The fold starts at about a quarter of its width, since it is already
                    // gathered on the shoulder, is fullest just before the middle and runs out at
                    // the floor end. For 30 that is 3.7, then 15, then 0 to either side.
                    using var fold = new Ribbon(Curve.Points(way), t => wide / 2 * MathF.Sin(MathF.PI * (.08f + .92f * t))).Outline;
                    c.Shade(fold, cloth);
                }
                c.Hanging(back, cloth, false, Cloth.Knit, (50, $"{s + 200},{floor} {s + 96},{frame.Low(736)} {s * .9f},300"),
                    (52, $"{s + 340},{floor + 10} {s + 164},{frame.Low(857)} {s + 26},330"),
                    (46, $"{s + 110},{frame.Low(976)} {s + 20},{frame.Low(664)} {s * .4f},360"),
                    (40, $"{s + 430},{floor - 6} {s + 262},{frame.Low(1039)} {s + 120},{frame.Low(724)}"));
                // Just the right border of this shape is seen; the other sides lie far outside the
                // cloth and are clipped. It darkens the part nearer to the body.
                using var under = Curve.Closed($@"{-s},140! {s + 20},140! {s + 60},470 {s + 92},{frame.Low(700)}
                    {s + 150},{frame.Low(860)} {s + 196},{frame.Low(1000)} {s + 170},{floor}! {-s},{floor}!");
                c.Shade(under, cloth);
                // After the shading, so the stars keep their full colour.
                Stars(c, violet, (s + 70, 372, 17), (s + 112, 478, 22), (s + 66, frame.Low(640), 20), (s + 132, frame.Low(760), 25),
                    (s + 150, frame.Low(888), 20), (s + 216, frame.Low(1000), 26), (s + 336, floor - 46, 22));
                // bound with satin
                foreach (var (color, wide) in new[] { (cloth.Shade, 49f), (violet.Base, 44), (gold.Base, 21) }) c.Line(back, color, wide);
            });
        }, 50);
        trunk.Round(puppet.Part("blanketFront", 61, trunk.Hold, c =>
        {
            // One half is drawn twice, the second time mirrored. The flag goes along so that the
            // relief can allow for the flipped canvas when it lights the folds.
            foreach (var side in new[] { -1, 1 }) c.Move(0, 0, () => OverShoulder(c, side < 0), mirror: side < 0);
            // Covers the seam: both halves reach 6 past the middle between 212 and 232, within the
            // button's radius of 13.
            using var button = Geo.Disc(0, 222, 13);
            c.Throw(button);
            c.Part(button, Shades.Brass, 2.8f, .7f);
        }, 40), 12);

        void OverShoulder(SKCanvas c, bool mirrored)
        {
            using var front = Curve.Closed($@"-6,212! {n + 8},186 {n + 16},{frame.Slope(n + 16) - 14}! {s * .74f},{frame.Slope(s * .74f) - 14} {s + 8},186
                {s + 19},250 {s + 18},364! {s * .9f},374 {s * .64f},336 {s * .46f},276 -6,232!");
            c.Throw(front);
            c.Part(front, cloth, 3, 0);
            c.Inside(front, () =>
            {
                // all folds go to the button
                c.Hanging(front, cloth, mirrored, Cloth.Knit, (34, $"{s * .9f},374 {s * .56f},276 8,236"), (28, $"{s * 1.16f},270 {s * .66f},226 8,232"),
                    (22, $"{s * .6f},150 {s * .4f},190 8,228"));
                Stars(c, violet, (s * .8f, 214, 20), (s * .78f, 300, 13));
                // Follows the lower border 4 further up; gold on violet leaves 7 of violet on
                // either side.
                foreach (var (color, wide) in new[] { (violet.Base, 25), (gold.Base, 11) })
                    c.Trace($"{s + 18},360 {s * .9f},370 {s * .64f},332 {s * .46f},272 -6,228", color, wide);
                c.Edge(front, cloth);
            });
        }

        // Takes any shades in spite of the parameter's name: both calls pass violet, and just Base
        // is used.
        static void Stars(SKCanvas c, Shades gold, params (float X, float Y, float R)[] places)
        {
            foreach (var (x, y, r) in places)
            {
                using var star = Geo.Star(x, y, r, 5, .5f);
                c.Fill(star, gold.Base);
            }
        }
    }

    /// <summary>Tails of a coat: the wind takes the far one a long way out.</summary>
    public void Tails()
    {
        // Without a jacket the tails take the colour of the trousers or skirt below.
        var (cloth, lining) = (Shades.Of(wear.Jacket?.Color ?? wear.BottomColor), Shades.Of(look.Accent.Mix(Tone.Night, .18f)));
        foreach (var (side, name) in Frame.Sides)
        {
            var x = side * frame.Waist * .74f;
            // The near tail is short and narrow, the far one long and wide. Its tip at 350 comes
            // to lie 231 from x on one side and 525 on the other.
            var (length, width) = side < 0 ? (330f, .66f) : (440, 1.5f);
            puppet.Node("tail" + name, "hips", x, 400, new RigSpring(new(x + side * 90, 400 + length), 30, 5, .7f, .6f, 2.6f));
            // The addition of .1 or -.1 gives the two tails different places in the order, 45.9
            // and 46.1.
            puppet.Part("tail" + name, 46 + side * .1f, puppet.Along(p => p.Y, (400, "hips"), (560, "tail" + name)),
                c => InShade(c, side, () => c.Move(x, 404, () =>
                {
                    c.Scale(width, 1);
                    Tail(c, cloth, lining, length, side < 0);
                }, mirror: side < 0)), 40);
        }

        // the far one is as dark as the leg beside it
        static void InShade(SKCanvas c, int side, Action paint)
        {
            if (side < 0) paint();
            else FarLeg.Draw(c, paint, FarLeg.Cloth);
        }
    }

    /// <summary>It runs out in a point on the right; the lining turns up along the edge that is nearer to the legs.</summary>
    static void Tail(SKCanvas c, Shades cloth, Shades lining, float l, bool mirrored)
    {
        // Heights are shares of the length and x values are fixed, so a longer tail hangs lower
        // without getting wider.
        using var shape = Curve.Closed($@"-34,0! 24,-8! 84,{l * .13f} 156,{l * .35f} 214,{l * .56f} 262,{l * .75f} 350,{l * .94f}! 246,{l * .93f}
            176,{l * .84f} 128,{l * .68f} 84,{l * .48f} 34,{l * .26f}");
        c.Part(shape, cloth, 3.4f, 0);
        c.Inside(shape, () =>
        {
            // Before the folds, so that their light and shade fall on the embroidery too.
            Line(c, l);
            c.Hanging(shape, cloth, mirrored, (64, $"270,{l * .94f} 138,{l * .5f} 10,{l * .02f}"), (44, $"330,{l * .92f} 186,{l * .46f} 40,{l * .04f}"));
            // Repeats the right edge of the outline above, and the clip leaves 4.5 of its 9.
            // Change both together.
            c.Trace($"24,-8! 84,{l * .13f} 156,{l * .35f} 214,{l * .56f} 262,{l * .75f} 350,{l * .94f}!", lining.Base, 9);
            c.Edge(shape, cloth);
        });
        // Ends in the same point as the tail, at 350 and .94 of the length, so that the lining
        // does not stick out at the tip.
        using var turned = Curve.Closed($@"-14,{l * .06f}! 58,{l * .24f} 112,{l * .44f} 156,{l * .62f} 208,{l * .78f} 350,{l * .94f}! 242,{l * .96f}
            164,{l * .88f} 112,{l * .7f} 72,{l * .5f} 24,{l * .28f}");
        c.Throw(turned);
        c.Part(turned, lining, 2.8f, 0);
        c.Inside(turned, () => c.Hanging(turned, lining, mirrored, (50, $"230,{l * .98f} 100,{l * .6f} 10,{l * .14f}")));
    }

    /// <summary>The last tram's way through the city is embroidered on it, with its stops.</summary>
    static void Line(SKCanvas c, float l)
    {
        c.Trace($"36,{l * .02f}! 62,{l * .16f}! 108,{l * .29f}! 128,{l * .42f}! 182,{l * .56f}! 206,{l * .7f}! 270,{l * .85f}!", Tone.Hex("FF6FA8"), 8);
        // Stops sit on corners of the line or halfway between two: (118, .355) is the middle of
        // (108, .29) and (128, .42). When a corner moves, its stops must move too.
        foreach (var (x, y) in new[] { (62f, .16f), (118f, .355f), (182, .56f), (238, .775f) })
        {
            using var stop = Geo.Disc(x, l * y, 9.5f);
            c.Part(stop, Shades.Of(Tone.White), 4, 0);
        }
    }
}
