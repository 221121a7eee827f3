/*
 * Builds a hero's transformed outfit as parts of a puppet, each with a depth, a hold on the rig's
 * nodes and a callback that paints it. Add is the entry: it sets up the halo and its turning, then
 * adds ribbons, neck, body, boots, lower garment, belt, collar, chest stone, shoulder pads and
 * hair crest. Higher depths lie in front, so the halo at 2 is behind the body at 40. The painters
 * share the shades made in the fields and take their measures from the frame, while the suit's cut
 * and collar choose between shapes. It relies on a puppet that knows nodes such as chest, hips and
 * hairFront, and parameters such as Breath and BodyTurn.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The transformed suit: fitted cloth with glowing seams, a stone on the chest, crystals on the shoulders and long ribbons.</summary>
sealed class SuitParts(Puppet puppet, Frame frame, HeroLook look, Suit suit, SKColor metal, Trunk trunk)
{
    readonly Shades _cloth = Shades.Of(suit.Cloth), _panel = Shades.Of(suit.Panel), _colour = Shades.Of(suit.Colour), _metal = Shades.Of(metal),
        _stone = Shades.Of(suit.Stone.Color());

    public void Add()
    {
        puppet.Parameter("Halo", 0, 1, 1);
        puppet.Parameter("HaloTurn", -30, 30);
        puppet.Sway("HaloTurn", 7, 9);
        puppet.Node("halo", "neck", 0, -28);
        puppet.Bend("HaloTurn", "halo", RigChannel.Angle, 1);
        puppet.Part("halo", 2, puppet.On("halo"), Halo).FadesBy("Halo");
        foreach (var (side, name) in Frame.Sides) Ribbons(side, name);
        trunk.AddNeck(Shades.Skin(look.Skin));
        // The stops share the cloth out between nodes by height: a point at y 134 lies midway
        // between the stops of head and neck and follows both, so the neck bends without a tear.
        puppet.Part("roll", 42, puppet.Along(p => p.Y, (118, "head"), (150, "neck"), (176, "chest")), HighNeck, 26);
        trunk.Round(puppet.Part("body", 40, trunk.Hold, Body, 30), 12);
        Boots();
        Lower();
        trunk.Round(puppet.Part("belt", 48, trunk.Hold, Belt, 30), 12);
        trunk.Round(puppet.Part("collar", 56, puppet.Along(p => p.Y, (128, "neck"), (178, "chest")), Collar, 34), 12);
        // The node sits at the same 0,226 where Core paints the stone, so that breathing swells it
        // about its own middle. Move both together.
        puppet.Node("core", "chest", 0, 226);
        puppet.Bend("Breath", "core", RigChannel.ScaleX, .04f);
        puppet.Bend("Breath", "core", RigChannel.ScaleY, .04f);
        puppet.Bend("BodyTurn", "core", RigChannel.X, 24);
        puppet.Part("core", 58, puppet.On("core"), Core);
        foreach (var (side, name) in Frame.Sides)
        {
            var joint = frame.ArmJoint(side);
            puppet.Node("pad" + name, "chest", joint.X, joint.Y);
            // The pad follows its arm by less than half: for side 1 an arm value of 40 turns it by
            // -18, for side -1 by +18.
            puppet.Bend("Arm" + name, "pad" + name, RigChannel.Angle, -side * .45f);
            puppet.Part("pad" + name, 76, puppet.On("pad" + name), c => Pad(c, side, joint));
        }
        puppet.Part("crest", 167, puppet.On("hairFront"), Crest);
    }

    void Halo(SKCanvas c) => c.Move(0, -38, () =>
    {
        using var disc = Geo.Disc(0, 0, 176);
        c.Fill(disc, new SKPoint(0, -176), new SKPoint(0, 176), Tone.White.Fade(.9f), suit.Glow.Mix(Tone.White, .35f).Fade(.78f),
            _stone.Base.Mix(Tone.White, .45f).Fade(.6f));
        c.Dots(disc, new(0, -20), new(60, 180), _stone.Base.Fade(.35f), 11);
        for (var i = 0; i < 12; i++)
        {
            // Leaves out the turns of 60 and 90 degrees, so ten crystals remain. The tall ones
            // stand at -90, 0 and 180; the fourth, at 90, falls into the gap.
            if (i is 5 or 6) continue;
            var tall = i % 3 == 0 ? 52 : 29;
            // Two moves are needed: the outer one turns about the middle of the disc, then the
            // inner one steps 198 outwards along the turned axis. A single move with both would
            // spin the crystal on its own spot.
            c.Move(0, 0, () => c.Move(0, -198, () =>
            {
                using var shard = Curve.Poly(0, -tall, 10.5f, -4, 0, tall * .5f, -10.5f, -4);
                c.Rim(shard, _stone.Line, 1.6f);
                c.Fill(shard, Tone.White, _stone.Base);
                using var glint = Curve.Poly(0, -tall, 10.5f, -4, 0, 2);
                c.Fill(glint, Tone.White.Fade(.6f));
            }), turn: i * 30 - 90);
        }
        // Drawn after the crystals to cover the feet of the tall ones, which reach in to radius
        // 172, inside the disc's 176.
        c.Line(disc, _metal.Base, 5.5f);
        using var inner = Geo.Disc(0, 0, 161);
        c.Line(inner, Tone.White.Fade(.9f), 2.6f);
    });

    /// <summary>Ribbons hang on three joints in a row, so that they wave.</summary>
    void Ribbons(int side, string name)
    {
        var band = new Ribbon(Curve.Points($"{side * 24},150 {side * 128},204 {side * 196},330 {side * 218},450 {side * 262},580"),
            Ribbon.Widths(9, 26, 36, 33, 3));
        var stops = new List<(float, string)> { (.02f, "chest") };
        var parent = "chest";
        foreach (var (t, letter) in new[] { (.05f, "a"), (.35f, "b"), (.65f, "c") })
        {
            // The tip lies .4 further along the band, which gives .45 and .75 for the first two
            // joints; the third would reach 1.05 and is held at the band's end.
            var (at, tip) = (band.Point(t, 0), band.Point(MathF.Min(1, t + .4f), 0));
            puppet.Node($"ribbon{letter}{name}", parent, at.X, at.Y, new RigSpring(new(tip.X, tip.Y), 34, 4.5f, .8f, .35f, 3.5f));
            parent = $"ribbon{letter}{name}";
            // A joint takes over fully .3 after its own place, just where the next joint sits: a
            // at .35, b at .65, c at .95. The spot about which b turns is thus carried by a, and
            // the ribbon stays in one piece when it swings.
            stops.Add((t + .3f, parent));
        }
        puppet.Part("ribbon" + name, 4, puppet.Along(band.Along, [.. stops]), c =>
        {
            using var shape = band.Outline;
            c.Rim(shape, _colour.Line, 2.4f);
            c.Down(shape, 150, 580, _colour.Base, _colour.Base, suit.Glow.Mix(_colour.Base, .25f));
            using var shade = band.Slice(.05f, 1, _ => -side * .25f, _ => -side);
            c.Fill(shade, _colour.Shade.Thin(.75f));
            using var trim = band.Slice(.1f, .97f, _ => side * .74f, _ => side * .56f);
            c.Fill(trim, suit.Glow);
            // Both edges follow the same sine, so the fold keeps a width of .08 while it snakes
            // along the band.
            using var fold = band.Slice(.2f, .95f, t => -.2f + .2f * MathF.Sin(t * 9), t => -.12f + .2f * MathF.Sin(t * 9));
            c.Fill(fold, _colour.Line.Thin(.45f));
        }, 40);
    }

    void HighNeck(SKCanvas c)
    {
        var n = frame.Neck;
        // Just the right half is written, with its first and last point on the middle line at x 0;
        // the curve is completed on the other side.
        using var high = Curve.Both($"0,136 {n + 2},124! {n + 3},146 {n + 10},160! 0,176");
        c.Part(high, _panel, 2, .5f);
    }

    void Body(SKCanvas c)
    {
        var (s, w, n) = (frame.Chest, frame.Waist, frame.Neck);
        using var body = Curve.Both($"0,158 {n + 4},142! {trunk.Flank(1, 484)} {frame.Hip - 4},506! 12,{Frame.Crotch + 14} 0,{Frame.Crotch + 12}");
        c.Part(body, _cloth, depth: 0);
        // The flanks run out to the waist plus 60 and the panel starts above the neckline, so they
        // have to be cut off at the outline of the body. The drape comes last, to fall over panels
        // and seams alike.
        c.Inside(body, () =>
        {
            using var middle = Curve.Both($"0,140! {n + 2},120! {n * 1.25f},172 {w * .78f},256 {w * .42f},396! 0,396!");
            c.Part(middle, _panel, 2, .7f);
            foreach (var side in new[] { -1, 1 })
            {
                using var flank =
                    Curve.Closed($"{side * (s + 24)},226! {side * (s - 8)},274 {side * (w - 13)},360 {side * (w + 2)},416! {side * (w + 60)},392!");
                c.Part(flank, _colour, 2, .6f);
                Seam(c, $"{side * n * 1.15f},156 {side * w * .84f},258 {side * w * .48f},392", 3.6f);
                c.Stroke($"{side * (s - 2)},276 {side * s * .5f},296 0,326", 7, _metal.Base, .4f, .4f);
            }
            trunk.Drape(c, _cloth, 1);
        });
    }

    /// <summary>
    /// Two strokes along the same points make the seam glow: first a faint one 2.6 times as wide,
    /// then the bright line over it. At width 3.6 the glow is about 9.4 wide. The points stay a
    /// FormattableString because a plain string would take the decimal comma of the current
    /// culture, which could not be told from the comma between x and y.
    /// </summary>
    void Seam(SKCanvas c, FormattableString points, float width)
    {
        using var glow = Ribbon.Stroke(points, width * 2.6f, .5f, .5f);
        c.Fill(glow, suit.Glow.Fade(.35f));
        using var line = Ribbon.Stroke(points, width, .5f, .5f);
        c.Fill(line, suit.Glow.Mix(Tone.White, .35f));
    }

    void Boots()
    {
        var legs = new Legs(puppet, frame);
        foreach (var (side, name) in Frame.Sides)
        {
            legs.Add(side, name, 44, Legs.Knee(legs.Close(side, 6)), _colour, c =>
            {
                var leg = legs.Close(side, 2);
                // Under a skirt the legs take the panel's colour, since the pleats are painted in
                // the cloth's and the two would run together.
                Legs.Cloth(c, leg, side, suit.Cut == SuitCut.Skirt ? _panel : _cloth, 0, 1);
                using var seam = leg.Slice(.05f, .46f, _ => -side * .55f, _ => -side * .47f);
                c.Fill(seam, suit.Glow);
                Legs.Cloth(c, legs.Close(side, 6), side, _colour, .46f, 1);
                // Covers the join at .46, where the boot begins on the trouser leg, so it has to
                // be painted after both.
                using var ring = leg.Slice(.44f, .475f, _ => -1.2f, _ => 1.2f);
                c.Part(ring, _metal, 2, .3f);
                var knee = leg.Point(.52f, 0);
                using var plate = Curve.Poly(knee.X, knee.Y - 30, knee.X + 15, knee.Y - 4, knee.X, knee.Y + 30, knee.X - 15, knee.Y - 4);
                c.Part(plate, _stone, 1.9f, .4f);
            });
            // One boot is drawn, with its toe towards positive x, and mirrored for the negative
            // side. The two depths differ so that it is settled which shoe lies in front.
            puppet.Part("shoe" + name, side < 0 ? 42 : 41, puppet.On("foot" + name), c => c.Move(side * frame.Hip * .46f, frame.Ankle, () =>
            {
                using var boot = Curve.Closed($"-19,-24! 18,-24! 21,4 29,26 32,50! -20,50! -21,8");
                c.Part(boot, _colour, 2.3f);
                using var cap = Curve.Closed($"2,50! 2,30 16,24 30,32 33,50!");
                c.Part(cap, _metal, 1.9f, .4f);
            }, 1.15f, mirror: side < 0));
        }
    }

    void Lower()
    {
        var (w, h) = (frame.Waist, frame.Hip);
        switch (suit.Cut)
        {
            case SuitCut.Skirt:
                puppet.Node("skirt", "hips", 0, 396, new RigSpring(new(0, 560), 80, 9, .8f, .4f, .8f));
                puppet.Part("skirt", 46, puppet.Along(p => p.Y, (396, "hips"), (580, "skirt")), Pleats, 40);
                break;
            case SuitCut.Tails:
                foreach (var (side, name) in Frame.Sides)
                {
                    // Two pieces for each side: a long tail at depth 20, behind the body and legs,
                    // and a short hip flap at 46 in front of them.
                    Tail("tail" + name, 20, side,
                        $@"{side * 6},396! {side * (w + 14)},396! {side * (h + 10)},460 {side * (h + 46)},580 {side * (h + 62)},780!
                            {side * (h - 26)},724! {side * 10},620!", 780);
                    Tail("hip" + name, 46, side,
                        $@"{side * (w - 26)},396! {side * (w + 14)},394! {side * (h + 6)},446 {side * (h + 18)},508! {side * (h + 2)},556!
                            {side * (h - 40)},456!", 540);
                }
                break;
            // Whatever is neither Skirt nor Tails gets a long coat, in front of the legs and open
            // in the middle from x 22 outwards.
            default:
                foreach (var (side, name) in Frame.Sides)
                    Tail("coat" + name, 46, side,
                        $@"{side * 22},396! {side * (w + 14)},394! {side * (h + 8)},456 {side * (h + 26)},560 {side * (h + 44)},800!
                            {side * (h * .56f)},770! {side * (h * .40f + 14)},560", 800);
                break;
        }
    }

    /// <summary>
    /// The end sets both the tip of the spring and the height at which the cloth belongs wholly to
    /// the swinging node; at 400 it still holds to the hips. It should stay near the lowest point
    /// of the shape.
    /// </summary>
    void Tail(string name, float depth, int side, FormattableString shape, float end)
    {
        puppet.Node(name, "hips", side * frame.Waist * .7f, 400, new RigSpring(new(side * frame.Hip, end), 50, 6, .7f, .5f, 1.6f));
        puppet.Part(name, depth, puppet.Along(p => p.Y, (400, "hips"), (end, name)), c =>
        {
            using var tail = Curve.Closed(shape);
            c.Trimmed(tail, _colour, suit.Glow, 8.5f);
            var box = tail.Bounds;
            c.Inside(tail, () => c.Stroke($"{side * frame.Waist},400 {box.MidX},{box.MidY} {box.MidX + side * 14},{box.Bottom}", box.Width * .22f,
                _colour.Shade.Thin(.7f), .8f));
        }, 44);
    }

    /// <summary>Every pleat is a part of its own; the outer ones lie below.</summary>
    void Pleats(SKCanvas c)
    {
        var (w, wide) = (frame.Waist, frame.Hip + 64);
        // The order matters: from the outside in, so that the middle pleat lies on top. At the hem
        // they stand .29 of the full width apart and are .38 wide, so neighbours overlap by .09
        // and no gap opens. The drop falls from 596 in the middle to 569 at the outermost, which
        // rounds the hem.
        foreach (var i in new[] { -3, 3, -2, 2, -1, 1, 0 })
        {
            var (top, low, half, drop) = (i * w * .33f, i * wide * .29f, wide * .19f, 596 - MathF.Abs(i) * 9);
            using var pleat = Curve.Closed($"{top - w * .24f},394! {top + w * .24f},394! {low + half},{drop - 7}! {low},{drop + 8}! {low - half},{drop - 7}!");
            c.Part(pleat, _cloth, 2.2f, .8f, false);
            c.Inside(pleat, () =>
            {
                // Runs 9 above the lower edge and is 6.5 thick, which leaves a narrow strip of
                // cloth showing below it.
                using var hem = Curve.Open($"{low - half},{drop - 16}! {low},{drop - 1}! {low + half},{drop - 16}!");
                c.Line(hem, _colour.Base, 6.5f);
            });
        }
    }

    void Belt(SKCanvas c)
    {
        var w = frame.Waist;
        // Lies across y 394 to 396, where the skirt, tails or coat begin, and at depth 48 it hides
        // their upper edges.
        using var belt = Curve.Both($"0,380 {w + 4},364! {w + 16},395! 0,414");
        c.Part(belt, Shades.Of(Tone.Night), 2.4f, .6f);
        using var buckle = Curve.Poly(0, 370, 27, 397, 0, 430, -27, 397);
        c.Part(buckle, _metal, 2.3f, .6f);
        c.Move(0, 399, () => Emblems.Draw(c, look.Team, Tone.Night), .30f);
    }

    void Collar(SKCanvas c)
    {
        var n = frame.Neck;
        // Gives the right wing; the left is its mirror image. A collar that is neither Wings nor
        // High lies flat and reaches out past the shoulder.
        using var right = suit.Collar switch
        {
            SuitCollar.Wings => Curve.Closed($"{n - 8},182! {n + 7},138 {n + 22},102! {n + 62},84! {n + 55},146 {n + 29},202!"),
            SuitCollar.High => Curve.Closed($"{n - 6},186! {n + 4},142 {n + 8},96! {n + 36},88! {n + 44},150 {n + 34},206!"),
            _ => Curve.Closed(
                $@"{n - 10},200! {n + 2},140 {n + 10},122! {n + 40},132 {frame.Shoulder - 4},170 {frame.Shoulder + 22},232! {frame.Shoulder - 20},236
                    {n + 20},214"),
        };
        using var left = right.Mirrored();
        foreach (var wing in new[] { left, right }) c.Trimmed(wing, _colour, suit.Glow, 6.5f);
    }

    /// <summary>The stone on the chest.</summary>
    void Core(SKCanvas c) => c.Move(0, 226, () =>
    {
        c.Spot(0, 0, 74, 74, suit.Glow.Fade(.75f));
        using var mount = Curve.Poly(0, -43, 32, -9, 24, 24, 0, 47, -24, 24, -32, -9);
        c.Part(mount, _metal, 2.4f, .6f);
        c.Facets([new(0, -33), new(22, -7), new(17, 19), new(0, 36), new(-17, 19), new(-22, -7)], _stone.Base, .42f, 1.8f);
    });

    void Pad(SKCanvas c, int side, SKPoint joint) => c.Move(joint.X + side * 3, joint.Y - 8, () =>
    {
        // The two shoulders differ on purpose of this factor: the longest crystal measures about
        // 99 on the negative side and 79 on the other. Widths stay the same.
        var size = side < 0 ? 1.05f : .84f;
        foreach (var (turn, length, width) in new[] { (74f, 70f, 17f), (46f, 94f, 21f), (16f, 68f, 17f) }) Crystal(c, turn * side, length * size, width);
        // Painted after the crystals, so that it covers their feet and they seem to grow from
        // under it.
        using var plate = Curve.Closed($"{side * -31},-14! {side * -4},-27 {side * 27},-12 {side * 40},36! {side * 8},24! {side * -24},15!");
        c.Trimmed(plate, _colour, _metal.Base, 5.5f);
    });

    /// <summary>
    /// The move stays at 0,0 and serves to turn the crystal about its foot; shade and glint turn
    /// with it. With length 70 and width 17 the corners lie at 17,-29.4 and -13.6,-21, which keeps
    /// it uneven.
    /// </summary>
    void Crystal(SKCanvas c, float turn, float length, float width) => c.Move(0, 0, () =>
    {
        using var shape = Curve.Poly(0, 10, width, -length * .42f, 2, -length, -width * .8f, -length * .30f);
        c.Rim(shape, _stone.Line, 2.2f);
        c.Fill(shape, suit.Glow.Mix(Tone.White, .4f), _stone.Base);
        using var shade = Curve.Poly(0, 10, width, -length * .42f, 2, -length, 3, -length * .4f);
        c.Fill(shade, _stone.Shade.Thin(.75f));
        using var glint = Curve.Poly(2, -length, -width * .5f, -length * .38f, -2, -length * .36f);
        c.Fill(glint, Tone.White.Fade(.7f));
    }, turn: turn);

    void Crest(SKCanvas c) => c.Move(92, -90, () =>
    {
        // The longest crystal comes last to lie over its neighbours, and the knob then covers the
        // point where the three meet.
        foreach (var (turn, length, width) in new[] { (96f, 44f, 11f), (20f, 46f, 11f), (56f, 78f, 14f) }) Crystal(c, turn, length, width);
        using var knob = Geo.Disc(0, 0, 14);
        c.Part(knob, _metal, 2.2f, .4f);
        c.Spot(0, 0, 9, 9, _stone.Base, .8f);
        c.Spot(-2.5f, -3, 3.4f, 3.4f, Tone.White, .6f);
    });
}
