using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The transformed suit: fitted cloth with glowing seams, a stone on the chest, crystals on the shoulders and long ribbons.</summary>
sealed class SuitParts(Puppet puppet, Frame frame, HeroLook look, Suit suit, SKColor metal)
{
    readonly Shades _cloth = Shades.Of(suit.Cloth), _panel = Shades.Of(suit.Panel), _colour = Shades.Of(suit.Colour), _metal = Shades.Of(metal),
        _stone = Shades.Of(suit.Stone.Color());

    /// <summary>The weapon lies in the right hand of the picture.</summary>
    void Hold()
    {
        puppet.Parameter("Weapon", 0, 1, steps: true);
        puppet.Parameter("Blade", -180, 180);
        var grip = Frame.Down(frame.ArmJoint(1), 1, Frame.UpperArm + Frame.Forearm + 24);
        puppet.Node("weapon", "handR", grip.X, grip.Y);
        puppet.Bend("Blade", "weapon", RigChannel.Angle, -1);
        var weapons = new Weapons(look, suit, metal);
        var weapon = puppet.Part("weapon", 68, puppet.On("weapon"), c => c.Move(grip.X, grip.Y, () => weapons.Draw(c))).In("Weapon", 1).In("PlaceR", ArmParts.Beside);
        puppet.Again(weapon, "weaponBehind", 13).In("Weapon", 1).In("PlaceR", ArmParts.Behind);
        puppet.Again(weapon, "weaponBefore", 170).In("Weapon", 1).In("PlaceR", ArmParts.Before);
    }

    Hold Trunk => puppet.Along(p => p.Y, (310, "chest"), (430, "hips"));

    public void Add()
    {
        puppet.Parameter("Halo", 0, 1, 1);
        puppet.Parameter("HaloTurn", -30, 30);
        puppet.Sway("HaloTurn", 7, 9);
        puppet.Node("halo", "neck", 0, -30);
        puppet.Bend("HaloTurn", "halo", RigChannel.Angle, 1);
        puppet.Part("halo", 2, puppet.On("halo"), Halo).FadesBy("Halo");
        foreach (var (side, name) in Frame.Sides) Ribbons(side, name);
        puppet.Part("neckSkin", 34, puppet.Along(p => p.Y, (104, "head"), (140, "neck"), (176, "chest")), Neck, 26);
        puppet.Part("body", 40, Trunk, Body, 40);
        Legs();
        Lower();
        puppet.Part("belt", 48, puppet.On("hips"), Belt);
        puppet.Part("collar", 56, puppet.Along(p => p.Y, (128, "neck"), (178, "chest")), Collar, 34);
        puppet.Node("core", "chest", 0, 226);
        puppet.Bend("Breath", "core", RigChannel.ScaleX, .04f);
        puppet.Bend("Breath", "core", RigChannel.ScaleY, .04f);
        puppet.Part("core", 58, puppet.On("core"), Core);
        foreach (var (side, name) in Frame.Sides)
        {
            var joint = frame.ArmJoint(side);
            puppet.Node("pad" + name, "chest", joint.X, joint.Y);
            puppet.Bend("Arm" + name, "pad" + name, RigChannel.Angle, -side * .45f);
            puppet.Part("pad" + name, 76, puppet.On("pad" + name), c => Pad(c, side, joint));
        }
        Hold();
        puppet.Part("crest", 167, puppet.On("hairFront"), Crest);
    }

    void Halo(SKCanvas c) => c.Move(0, -38, () =>
    {
        using var disc = Geo.Disc(0, 0, 176);
        c.Fill(disc, new SKPoint(0, -176), new SKPoint(0, 176), Tone.White.Fade(.9f), suit.Glow.Mix(Tone.White, .35f).Fade(.78f), _stone.Base.Mix(Tone.White, .45f).Fade(.6f));
        c.Dots(disc, new(0, -20), new(60, 180), _stone.Base.Fade(.35f), 11);
        for (var i = 0; i < 12; i++)
        {
            if (i is 5 or 6) continue;
            var tall = i % 3 == 0 ? 52 : 29;
            c.Move(0, 0, () => c.Move(0, -198, () =>
            {
                using var shard = Curve.Poly(0, -tall, 10.5f, -4, 0, tall * .5f, -10.5f, -4);
                c.Rim(shard, _stone.Line, 1.6f);
                c.Fill(shard, Tone.White, _stone.Base);
                using var glint = Curve.Poly(0, -tall, 10.5f, -4, 0, 2);
                c.Fill(glint, Tone.White.Fade(.6f));
            }), turn: i * 30 - 90);
        }
        c.Line(disc, _metal.Base, 5.5f);
        using var inner = Geo.Disc(0, 0, 161);
        c.Line(inner, Tone.White.Fade(.9f), 2.6f);
    });

    /// <summary>Ribbons hang on three joints in a row, so that they wave.</summary>
    void Ribbons(int side, string name)
    {
        var band = new Ribbon(Curve.Points($"{side * 24},150 {side * 128},204 {side * 196},330 {side * 218},450 {side * 262},580"), Ribbon.Widths(9, 26, 36, 33, 3));
        var stops = new List<(float, string)> { (.02f, "chest") };
        var parent = "chest";
        foreach (var (t, letter) in new[] { (.05f, "a"), (.35f, "b"), (.65f, "c") })
        {
            var (at, tip) = (band.Point(t, 0), band.Point(MathF.Min(1, t + .4f), 0));
            puppet.Node($"ribbon{letter}{name}", parent, at.X, at.Y, new RigSpring(new(tip.X, tip.Y), 34, 4.5f, .8f, .35f, 3.5f));
            parent = $"ribbon{letter}{name}";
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
            using var fold = band.Slice(.2f, .95f, t => -.2f + .2f * MathF.Sin(t * 9), t => -.12f + .2f * MathF.Sin(t * 9));
            c.Fill(fold, _colour.Line.Thin(.45f));
        }, 40);
    }

    void Neck(SKCanvas c)
    {
        var (n, skin) = (frame.Neck, Shades.Skin(look.Skin));
        using var neck = Curve.Closed($"{-n},62! {-n + 1},112 {-n - 3},146! {n + 3},146! {n - 1},112 {n},62!");
        c.Part(neck, skin, 1.6f, 0);
        using var shade = Curve.Closed($"{-n},60! {-n + 2},104 0,124 {n - 1},118! {n},60!");
        c.Fill(shade, skin.Shade);
        using var high = Curve.Both($"0,124 {n + 2},114! {n + 3},150 {n + 12},164! 0,176");
        c.Part(high, _panel, 2, .5f);
    }

    void Body(SKCanvas c)
    {
        var (s, w, h, n) = (frame.Shoulder, frame.Waist, frame.Hip, frame.Neck);
        using var body = Curve.Both($"0,158 {n + 6},146! {s * .62f},164 {s - 4},188 {s - 3},220 {s - 14},264 {s - 16},292 {w},368 {h + 1},458 {h},{frame.Low(548)}! 7,{frame.Low(560)}! 0,536");
        c.Part(body, _cloth);
        c.Inside(body, () =>
        {
            using var middle = Curve.Both($"0,140! {n + 2},120! {n * 1.25f},172 {w * .74f},264 {w * .44f},396! 0,396!");
            c.Part(middle, _panel, 2, .7f);
            foreach (var side in new[] { -1, 1 })
            {
                using var flank = Curve.Closed($"{side * (s + 6)},226! {side * (s - 22)},274 {side * (w - 11)},360 {side * (w + 2)},416! {side * (w + 60)},392!");
                c.Part(flank, _colour, 2, .6f);
                Seam(c, $"{side * n * 1.15f},156 {side * w * .80f},266 {side * w * .50f},392", 3.6f);
                Seam(c, $"{side * (s - 24)},236 {side * (s - 33)},282 {side * (w - 19)},360", 2.2f);
            }
            if (!frame.Build.Curved) return;
            using var bust = Ribbon.Stroke($"{-w * .84f},292 {-w * .4f},303 0,296 {w * .4f},303 {w * .88f},290", 6, .5f, .02f);
            c.Fill(bust, _panel.Line.Thin(.3f));
        });
    }

    void Seam(SKCanvas c, FormattableString points, float width)
    {
        using var glow = Ribbon.Stroke(points, width * 2.6f, .5f, .5f);
        c.Fill(glow, suit.Glow.Fade(.35f));
        using var line = Ribbon.Stroke(points, width, .5f, .5f);
        c.Fill(line, suit.Glow.Mix(Tone.White, .35f));
    }

    void Legs()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            var (h, l) = (frame.Hip, frame.Build.Leg / 40);
            var width = Ribbon.Widths(h * .5f, h * .48f - 1, 36 * l, 28 * l, 29 * l, 24 * l, 17 * l);
            var leg = new Ribbon(frame.Leg(side), width);
            var hold = puppet.Along(p => p.Y, (frame.Knee - 46, "leg" + name), (frame.Knee, "knee" + name), (frame.Knee + 46, "shin" + name));
            var tone = suit.Cut == SuitCut.Skirt ? _panel : _cloth;
            puppet.Part("legRim" + name, 17, hold, c =>
            {
                using var shape = leg.Slice(0, .3f, _ => -1, _ => 1);
                c.Line(shape, tone.Line, 3.4f);
                c.Fill(shape, tone.Line);
            }, 34);
            puppet.Part("leg" + name, side < 0 ? 44 : 43, hold, c =>
            {
                Limbs.Cloth(c, leg, tone, 0, 1);
                using var seam = leg.Slice(.05f, .52f, _ => side * .55f, _ => side * .47f);
                c.Fill(seam, suit.Glow);
                Limbs.Cloth(c, new Ribbon([.. Enumerable.Range(0, 9).Select(i => leg.Point(.5f + i / 16f, 0))], t => width(.5f + t / 2) + 5), _colour, 0, 1);
                using var ring = leg.Slice(.485f, .525f, _ => -1.2f, _ => 1.2f);
                c.Part(ring, _metal, 2, .3f);
                var knee = leg.Point(.56f, 0);
                using var plate = Curve.Poly(knee.X, knee.Y - 30, knee.X + 15, knee.Y - 4, knee.X, knee.Y + 30, knee.X - 15, knee.Y - 4);
                c.Part(plate, _stone, 1.9f, .4f);
            }, 34);
            puppet.Part("shoe" + name, side < 0 ? 42 : 41, puppet.On("foot" + name), c => c.Move(side * h * .46f, frame.Ankle, () =>
            {
                using var boot = Curve.Closed($"-19,-24! 18,-24! 21,4 29,26 32,50! -20,50! -21,8");
                c.Part(boot, _colour, 2.3f);
                using var cap = Curve.Closed($"2,50! 2,30 16,24 30,32 33,50!");
                c.Part(cap, _metal, 1.9f, .4f);
            }, mirror: side < 0));
        }
    }

    void Lower()
    {
        var (w, h) = (frame.Waist, frame.Hip);
        switch (suit.Cut)
        {
            case SuitCut.Skirt:
                puppet.Node("skirt", "hips", 0, 396, new RigSpring(new(0, 560), 80, 9, .8f, .4f, .8f));
                puppet.Part("skirt", 46, puppet.Along(p => p.Y, (396, "hips"), (540, "skirt")), Pleats, 40);
                break;
            case SuitCut.Tails:
                foreach (var (side, name) in Frame.Sides)
                {
                    Tail("tail" + name, 20, side, $"{side * 6},396! {side * (h + 4)},404! {side * (h + 46)},580 {side * (h + 62)},780! {side * (h - 26)},724! {side * 10},620!", 780);
                    Tail("hip" + name, 46, side, $"{side * (w - 26)},396! {side * (h + 5)},404! {side * (h + 18)},508! {side * (h + 2)},556! {side * (h - 40)},456!", 540);
                }
                break;
            default:
                foreach (var (side, name) in Frame.Sides)
                    Tail("coat" + name, 46, side, $"{side * 22},396! {side * (h + 4)},402! {side * (h + 26)},560 {side * (h + 44)},800! {side * (h * .56f)},770! {side * (h * .40f + 14)},560", 800);
                break;
        }
    }

    void Tail(string name, float depth, int side, FormattableString shape, float end)
    {
        puppet.Node(name, "hips", side * frame.Waist * .7f, 400, new RigSpring(new(side * frame.Hip, end), 50, 6, .7f, .5f, 1.6f));
        puppet.Part(name, depth, puppet.Along(p => p.Y, (400, "hips"), (end, name)), c =>
        {
            using var tail = Curve.Closed(shape);
            c.Part(tail, _colour);
            c.Inside(tail, () => c.Line(tail, suit.Glow, 8.5f));
            c.Line(tail, _colour.Line, 1.6f);
        }, 44);
    }

    /// <summary>Every pleat is a part of its own; the outer ones lie below.</summary>
    void Pleats(SKCanvas c)
    {
        var (w, wide) = (frame.Waist, frame.Hip + 52);
        foreach (var i in new[] { -3, 3, -2, 2, -1, 1, 0 })
        {
            var (top, low, half, drop) = (i * w * .29f, i * wide * .29f, wide * .19f, 548 - MathF.Abs(i) * 8);
            using var pleat = Curve.Closed($"{top - w * .2f},394! {top + w * .2f},394! {low + half},{drop - 7}! {low},{drop + 8}! {low - half},{drop - 7}!");
            c.Part(pleat, _cloth, 2.2f, .8f, false);
            c.Inside(pleat, () =>
            {
                using var hem = Curve.Open($"{low - half},{drop - 16}! {low},{drop - 1}! {low + half},{drop - 16}!");
                c.Line(hem, _colour.Base, 6.5f);
            });
        }
    }

    void Belt(SKCanvas c)
    {
        var w = frame.Waist;
        using var belt = Curve.Both($"0,380 {w + 4},364! {w + 11},393! 0,414");
        c.Part(belt, Shades.Of(Tone.Night), 2.4f, .6f);
        using var buckle = Curve.Poly(0, 370, 27, 397, 0, 430, -27, 397);
        c.Part(buckle, _metal, 2.3f, .6f);
        c.Move(0, 399, () => Emblems.Draw(c, look.Team, Tone.Night), .30f);
    }

    void Collar(SKCanvas c)
    {
        var n = frame.Neck;
        using var right = suit.Collar switch
        {
            SuitCollar.Wings => Curve.Closed($"{n - 8},182! {n + 7},138 {n + 22},102! {n + 62},84! {n + 55},146 {n + 29},202!"),
            SuitCollar.High => Curve.Closed($"{n - 6},186! {n + 4},142 {n + 8},96! {n + 36},88! {n + 44},150 {n + 34},206!"),
            _ => Curve.Closed($"{n - 10},200! {n + 2},140 {n + 10},122! {n + 40},132 {frame.Shoulder - 4},170 {frame.Shoulder + 22},232! {frame.Shoulder - 20},236 {n + 20},214"),
        };
        using var left = right.Mirrored();
        foreach (var wing in new[] { left, right })
        {
            c.Part(wing, _colour, 2.5f, .7f);
            c.Inside(wing, () => c.Line(wing, suit.Glow, 6.5f));
            c.Line(wing, _colour.Line, 1.6f);
        }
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
        var size = side < 0 ? 1.05f : .84f;
        foreach (var (turn, length, width) in new[] { (74f, 70f, 17f), (46f, 94f, 21f), (16f, 68f, 17f) }) Crystal(c, turn * side, length * size, width);
        using var plate = Curve.Closed($"{side * -31},-12! {side * -5},-24 {side * 24},-11 {side * 35},28! {side * 6},20! {side * -24},15!");
        c.Part(plate, _colour, 2.5f, .7f);
        c.Inside(plate, () => c.Line(plate, _metal.Base, 5.5f));
        c.Line(plate, _colour.Line, 1.6f);
    });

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
        foreach (var (turn, length, width) in new[] { (96f, 44f, 11f), (20f, 46f, 11f), (56f, 78f, 14f) }) Crystal(c, turn, length, width);
        using var knob = Geo.Disc(0, 0, 14);
        c.Part(knob, _metal, 2.2f, .4f);
        c.Spot(0, 0, 9, 9, _stone.Base, .8f);
        c.Spot(-2.5f, -3, 3.4f, 3.4f, Tone.White, .6f);
    });
}
