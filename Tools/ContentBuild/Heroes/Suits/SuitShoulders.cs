using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Armour, feathers or cloth on one shoulder or on both. It follows the raised arm half-way.</summary>
sealed class SuitShoulders(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>So far from the joint the upper arm reaches.</summary>
    float Round => Look.Build.Arm + 4;

    /// <summary>A sleeve turns with the arm, plates lie half round it, horn rather stays as it is, and a cape hangs down.</summary>
    float Plumb => Suit.Shoulder switch
    {
        SuitShoulder.Puffs => 0,
        SuitShoulder.Plate or SuitShoulder.Cog => .2f,
        SuitShoulder.Inverness => .8f,
        _ => .55f,
    };

    bool Alone => Suit.Shoulder is SuitShoulder.Star or SuitShoulder.Flame or SuitShoulder.Leaf or SuitShoulder.Plate or SuitShoulder.Cog;

    public override void Add()
    {
        // a small cat leaps into the fight out of a film in which it wears no plate
        if (Suit.Shoulder == SuitShoulder.None || Frame.IsSmall && Suit.Below == SuitBelow.Bolt) return;
        foreach (var (side, name) in Frame.Sides)
        {
            if (Alone && side > 0) continue;
            var joint = Frame.ArmJoint(side);
            var sewn = Suit.Shoulder == SuitShoulder.Puffs;
            Puppet.Node("pad" + name, "arm" + name, joint.X, joint.Y);
            Puppet.Bend("Arm" + name, "pad" + name, RigChannel.Angle, side * Plumb);
            // puffs come out of the armhole, a cape hides the elbow that is raised under it, and leaves grow behind the arm that draws the bow
            var depth = Suit.Shoulder switch { SuitShoulder.Puffs => 53.6f, SuitShoulder.Inverness => 81, SuitShoulder.Leaf => 38, _ => 76 };
            // hair would hide small ones below a large head
            var pad = Puppet.Part("pad" + name, depth, Puppet.On("pad" + name), c => c.Move(joint.X, joint.Y + (sewn ? 16 : 0), () => Pad(c),
                sewn && Frame.IsSmall ? 1.24f : 1, mirror: side < 0));
            // on the far shoulder a cape comes out from behind the chest
            if (Suit.Shoulder == SuitShoulder.Inverness && !Frame.IsSmall) ArmParts.AddFar(Puppet, pad, side, 39.5f);
        }
    }

    /// <summary>Painted for the right side, with the joint at 0,0.</summary>
    void Pad(SKCanvas c)
    {
        Action<SKCanvas> draw = Suit.Shoulder switch
        {
            SuitShoulder.Star => Star,
            SuitShoulder.Flame => Flame,
            SuitShoulder.Epaulettes => Epaulettes,
            SuitShoulder.Leaf => Leaf,
            SuitShoulder.Puffs => Puffs,
            SuitShoulder.Plate => Plate,
            SuitShoulder.Cog => Cog,
            _ => Inverness,
        };
        draw(c);
    }

    void Star(SKCanvas c)
    {
        var r = Round;
        Sew(c, $"{-r - 22},40! {-r - 30},-12 {-r * .6f},{-r - 32} {r * .5f},{-r - 30} {r + 27},-16 {r + 26},42! {r * .5f},68 {-r * .5f},66", Colour, Metal.Base,
            5.4f, stuff: Steel);
        // it bends with the guard on which it is fixed
        c.Save();
        c.Translate(2, 6);
        c.Scale(.96f, 1.06f);
        using (var star = Geo.Star(0, 0, 58, 8, .56f, 3, 10))
        {
            c.Throw(star, 3, 6);
            Forge(c, star, 2.6f);
        }
        using (var disc = Geo.Disc(0, 0, 27)) c.Part(disc, Shades.Of(Tone.Dusk), 3, .5f);
        using (var compass = Geo.Star(0, 0, 21, 4, .32f, 0)) c.Fill(compass, Tone.White);
        c.Restore();
    }

    void Flame(SKCanvas c)
    {
        foreach (var (turn, length, width) in new[] { (96f, 84f, 20f), (66, 122, 26), (36, 150, 27), (8, 96, 22) })
            c.Move(0, 4, () =>
            {
                using var flame = Curve.Closed($@"{-width},0! {-width * .9f},{-length * .5f} {width * .3f},{-length}! {width * 1.1f},{-length * .48f}
                    {width},0!");
                Sew(c, flame, Colour, Glow, 3, () => c.Fill(flame, Tone.Yellow, Tone.Orange, Colour.Base));
            }, turn: turn);
        Sew(c, $"{-Round - 6},-14! 0,{-Round - 8} {Round + 12},-8 {Round + 18},44! 6,34 {-Round},22!", Boots, Metal.Base, 4, stuff: Steel);
    }

    void Epaulettes(SKCanvas c)
    {
        c.Move(6, -4, () =>
        {
            for (var x = -Round + 2; x <= Round + 16; x += 9)
                Forge(c, $"{x},-6! {x + 7},-6! {x + 9},{46 - MathF.Abs(x - 8) * .3f}! {x},{46 - MathF.Abs(x - 8) * .3f}!", 1.5f);
            Sew(c, $"{-Round - 10},-20! 0,{-Round - 5} {Round + 12},-18 {Round + 22},6! 0,10 {-Round - 6},4!", Colour, Metal.Base, 4);
        }, 1.24f);
    }

    void Leaf(SKCanvas c)
    {
        foreach (var (turn, length, width) in new[] { (150f, 196f, 50f), (116, 166, 44), (84, 116, 36) })
            c.Move(-10, -12, () =>
            {
                using var leaf = Curve.Closed($"0,14! {width},{-length * .44f} 0,{-length}! {-width},{-length * .4f}");
                Sew(c, leaf, Colour, Glow, 3.4f, () =>
                {
                    c.Trace($"0,10 3,{-length * .5f} 0,{-length}", Glow, 4);
                    for (var t = .25f; t < .85f; t += .17f)
                        foreach (var s in new[] { -1, 1 }) c.Stroke($"0,{-length * t} {s * 16},{-length * t - 8} {s * 34},{-length * t - 30}", 3.4f,
                            Colour.Line.Thin(.5f), .1f);
                });
            }, turn: turn);
        Stud(c, -10, -10, 13);
    }

    /// <summary>Gathered where it is sewn on, and again where the glove begins.</summary>
    void Puffs(SKCanvas c) =>
        Sew(c, $"0,{-Round - 12} {Round + 14},{-Round * .5f} {Round + 20},28 {Round * .7f},52! {-Round},46! {-Round - 8},0 {-Round * .6f},{-Round}", Cloth,
            null, 0, () =>
        {
            foreach (var x in new[] { -.7f, -.1f, .5f }) Fold(c, $"{x * Round + 4},50 {x * Round * 1.5f + 6},10 {x * Round * .6f + 4},{-Round}", Cloth, 10);
        });

    /// <summary>A dome lies over the joint, and two plates come out from under it.</summary>
    void Plate(SKCanvas c)
    {
        var r = Round;
        foreach (var (y, half) in new[] { (50f, r + 3), (28, r + 8) })
            Sew(c, $"{-half},{y - 26}! {half},{y - 26}! {half + 2},{y + 8}! 0,{y + 20} {-half},{y + 6}!", Colour, Metal.Base, 3.4f, stuff: Steel);
        Sew(c, $"{-r - 14},22! {-r - 18},-14 {-r * .5f},{-r - 18} {r * .5f},{-r - 16} {r + 16},-10 {r + 14},24! 0,34", Colour, Metal.Base, 4.4f, stuff: Steel);
        c.Move(0, 0, () => Badge(c), r / 40);
    }

    /// <summary>What the plate is fastened with tells whose it is.</summary>
    void Badge(SKCanvas c)
    {
        switch (Suit.Weapon)
        {
            case Weapon.Claw:
                Raise($"0,-7! 12,-2 19,13 11,22 0,18 -11,22 -19,13 -12,-2");
                foreach (var (x, y) in new[] { (-22, -7), (-8, -20), (8, -20), (22, -7) })
                    Raise($"{x},{y - 9} {x + 6.5f},{y} {x},{y + 8} {x - 6.5f},{y}");
                break;
            case Weapon.Cannon:
                using (var cog = Cogs.Pierced(29, 8, 10))
                {
                    c.Throw(cog, 2, 4);
                    Forge(c, cog);
                }
                break;
            case Weapon.Ruler:
                using (var half = Curve.Closed($"-34,16! -32,-4 -20,-20 0,-26 20,-20 32,-4 34,16!"))
                using (var window = Curve.Closed($"-17,7! -13,-5 0,-10 13,-5 17,7!"))
                using (var protractor = half.Op(window, SKPathOp.Difference)!)
                {
                    c.Throw(protractor, 2, 4);
                    Forge(c, protractor);
                    c.Inside(protractor, () =>
                    {
                        for (var turn = -72; turn <= 72; turn += 24) c.Move(0, 12, () => c.Trace($"0,-40! 0,-29!", Metal.Line, 2), turn: turn);
                    });
                }
                break;
            default: Stud(c, 0, 2, 9); break;
        }

        void Raise(FormattableString outline)
        {
            using var shape = Curve.Closed(outline);
            c.Throw(shape, 2, 3);
            Forge(c, shape, 1.8f);
        }
    }

    /// <summary>A dome of bronze with a toothed rim, on a pad of hide.</summary>
    void Cog(SKCanvas c)
    {
        var r = Round;
        // the pad reaches from the neck over the shoulder, and throws its shadow on the sleeve
        using (var pad = Curve.Closed($"{-r - 48},-44! {-r * .2f},{-r - 12} {r + 8},-16 {r + 12},44! 0,60 {-r - 10},42! {-r - 34},4"))
        {
            c.Throw(pad, 0, 12);
            Sew(c, pad, Boots, Metal.Base, 3.4f, stuff: Leather);
        }
        c.Move(-6, -14, () =>
        {
            using (var wheel = Cogs.Shape(r + 24, 12)) Forge(c, wheel, 2.6f);
            using var dome = Geo.Disc(0, 0, r + 7);
            Sew(c, dome, Colour, Metal.Light, 3, stuff: Steel);
            using var hub = Geo.Disc(0, 0, r * .36f);
            Forge(c, hub);
        });
    }

    /// <summary>A cape over the upper arm, under a board of gold braid.</summary>
    void Inverness(SKCanvas c)
    {
        var cape = new Drapery($"{-Round - 52},-48 -6,{-Round - 8} {Round + 8},-14", $"{-Round - 28},44 0,50 {Round + 36},38",
            $"{-Round - 2},132 14,150 {Round + 72},112", 4, 3.4f, 2, 4, 2, 3) { Late = .8f };
        cape.Draw(c, Coat, Colour.Shade.Mix(Colour.Line, .5f), Lustre.Velvet, trim: Metal.Base, border: .05f, print: () => Panes(c, cape, 4, 4, .46f));
        c.Move(-8, -18, () =>
        {
            using var board = Curve.Closed($@"{-Round - 20},-18! {-Round * .3f},-30 {Round * .8f},-16 {Round + 12},8 {Round},24
                {-Round * .4f},10 {-Round - 18},8!");
            c.Throw(board, 2, 7);
            Sew(c, board, Cloth, Metal.Base, 4.4f);
            Stud(c, Round * .62f, 2, 8);
        });
    }
}
