using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large cloths that hang and fly, each worn by one hero alone.</summary>
sealed class Drapes(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    /// <summary>A stage star's stole: from one shoulder behind the back to the other elbow, and down from there.</summary>
    public void Stole()
    {
        var (cloth, side) = (Shades.Of(Tone.Hex("FFE7B8")), frame.Free);
        var (name, elbow, x) = (side < 0 ? "L" : "R", frame.Elbow(side), -side * frame.Shoulder * .6f);
        puppet.Node("stole", "elbow" + name, elbow.X, elbow.Y, new RigSpring(new(elbow.X, elbow.Y + 460), 34, 4, .3f, 0, 2.2f));
        Frame.Plumb(puppet, "stole", side, "Arm");
        puppet.Part("stole", 81.5f, puppet.Along(p => p.Y, (elbow.Y - 40, "elbow" + name), (elbow.Y + 70, "stole")),
            c => c.Move(elbow.X, elbow.Y, () => Hanging(c, 490), mirror: side < 0), 40);
        puppet.Part("stoleBack", 7, puppet.Along(p => p.X * side, (-frame.Shoulder * .4f, "chest"), (elbow.X * side, "elbow" + name)), c =>
        {
            using var back = new Ribbon([new(x, 190), new(x * .4f, 300), new(elbow.X * .5f, elbow.Y + 44), new(elbow.X + side * 2, elbow.Y + 32)],
                Ribbon.Widths(44, 44, 40, 26)).Outline;
            c.Part(back, cloth.Far, 3.0f, 1);
        }, 30);
        new Trunk(puppet, frame).Round(puppet.Part("stoleFront", 53.4f, puppet.Along(p => p.Y, (290, "chest"), (430, "hips")),
            c => c.Move(x, frame.Slope(x) + 16, () => Hanging(c, 250, .74f), mirror: side > 0), 40), 10);

        void Hanging(SKCanvas c, float length, float wide = 1) => c.Move(0, 0, () =>
        {
            length /= wide;
            // the half that lies behind looks out beside the one in front
            Fall(c, cloth.Far, $@"0,-40! 34,-30 44,20 52,{length * .4f} 78,{length * .7f} 96,{length * .9f}! 40,{length * .96f}!
                10,{length * .5f}", length * .93f, 44, 92);
            Fall(c, cloth, $@"-34,-14 -24,-44 6,-52 32,-34 38,8 30,{length * .3f} 40,{length * .62f} 62,{length - 8}! -22,{length + 12}!
                -16,{length * .6f} -30,{length * .3f} -36,20",
                length, -20, 60);
        }, wide);

        void Fall(SKCanvas c, Shades tone, FormattableString outline, float hem, float left, float right)
        {
            using var shape = Curve.Closed(outline);
            for (var x = left + 3; x < right; x += 11)
            {
                c.Trace($"{x},{hem - 6} {x + 3},{hem + 30}", tone.Line, 7);
                c.Trace($"{x},{hem - 6} {x + 3},{hem + 29}", Tone.Hex("E2A83A"), 4);
            }
            c.Throw(shape, 3, 6);
            c.Part(shape, tone, 3.0f, 0);
            c.Inside(shape, () =>
            {
                using var border = Curve.Poly(left - 40, hem - 44, right + 40, hem - 56, right + 40, hem - 32, left - 40, hem - 20);
                c.Fill(border, Tone.Hex("E2A83A"));
                // all folds begin where the cloth lies over the arm
                c.Turned(tone, Cloth.Cotton, $"22,-40! 14,60 16,{hem * .5f} 36,{hem + 30}! {right + 60},{hem + 30}! 60,-40!");
                c.Fold(tone, Cloth.Cotton, 30, $"-6,-46 -14,{hem * .22f} -6,{hem * .62f}");
                c.Fold(tone, Cloth.Cotton, 22, $"{left + 14},{hem + 20} -12,{hem * .7f} -16,{hem * .44f}");
                c.Stroke($"-22,-20 -24,{hem * .3f} -10,{hem * .6f}", 7, tone.Light, .4f);
            });
        }
    }

    /// <summary>Tied round the neck, it drags along the floor behind the arm that has nothing to carry.</summary>
    public void Blanket()
    {
        var (cloth, lining, gold) = (Shades.Of(Tone.Hex("7F6CC8")), Shades.Of(Tone.Hex("F6D9E8")).Far, Shades.Of(Tone.Hex("FFE9B8")));
        var (s, n, low) = (frame.Shoulder, frame.Neck, frame.Low(900));
        puppet.Node("blanket", "chest", 0, 200, new RigSpring(new(90, low), 50, 8, .6f, .7f, .8f));
        puppet.Part("blanketBack", 5, puppet.Along(p => p.Y, (200, "chest"), (low, "blanket")), c =>
        {
            using var inside = Curve.Closed($@"0,150 {s * .8f},160 {s + 22},206 {s + 40},330 {s + 74},500 {s + 130},660
                {s + 218},{low - 20}! {s + 120},{low - 4}
                {s + 30},{low - 66} 0,{low - 96} {-s * .7f},{low - 150}! {-s * .9f},560 {-s - 4},400 {-s - 14},210 {-s * .8f},160");
            c.Part(inside, lining, 3.6f, 0);
            c.Inside(inside, () =>
            {
                foreach (var (x, end) in new[] { (-.6f, -.5f), (-.1f, .4f), (.45f, 1.4f), (.9f, 2.3f) })
                    c.Fold(lining, Cloth.Cotton, 46, $"{end * s},{low + 10} {(x + end) * .52f * s},600 {x * s},330");
                using var under = Curve.Closed($"{-s - 40},140! {s + 60},140! {s + 50},520! {-s - 40},500!");
                c.Shade(under, lining);
                // the outside is turned up along the edge that flies
                using var turned = new Ribbon([new(s + 16, 196), new(s + 40, 330), new(s + 74, 500), new(s + 130, 660), new(s + 222, low)],
                    Ribbon.Widths(20, 26, 30, 40, 56)).Outline;
                c.Part(turned, cloth, 2.6f, 1);
            });
            c.Line(inside, gold.Base, 3);
        }, 50);
        puppet.Part("blanketFront", 61, puppet.Along(p => p.Y, (132, "neck"), (190, "chest")), c =>
        {
            using var round = Curve.Both($"0,196 {n + 8},150! {n + 28},138 {s * .86f},176 {s + 2},214! {s * .6f},226 20,246 0,248");
            c.Throw(round);
            c.Part(round, cloth, 3, 0);
            c.Inside(round, () =>
            {
                foreach (var x in new[] { -1, 1 })
                {
                    c.Fold(cloth, Cloth.Cotton, 20, $"{x * 4},220 {x * s * .4f},196 {x * s * .76f},186");
                    c.Fold(cloth, Cloth.Cotton, 14, $"{x * 4},230 {x * s * .4f},220 {x * s * .8f},212");
                }
                c.Stroke($"{-s - 4},216 {-s * .5f},230 0,246 {s * .5f},230 {s + 4},216", 7, gold.Base, end: .8f);
            });
            using var clasp = Geo.Star(0, 222, 21, 5, .5f);
            c.Part(clasp, Shades.Of(Tone.Gold), 2, .5f);
        }, 40);
    }

    /// <summary>Tails of a coat that float as if there were no air.</summary>
    public void Tails()
    {
        var (cloth, light) = (Shades.Of(wear.Jacket?.Color ?? wear.BottomColor), Shades.Of(look.Accent));
        foreach (var (side, name) in Frame.Sides)
        {
            var (x, length) = (side * frame.Waist * .7f, side == frame.Free ? 560f : 440);
            puppet.Node("tail" + name, "hips", x, 400, new RigSpring(new(x + side * 120, 400 + length), 30, 5, .7f, .6f, 2.6f));
            puppet.Part("tail" + name, 8 + side * .1f, puppet.Along(p => p.Y, (400, "hips"), (560, "tail" + name)), c => c.Move(x, 390, () =>
            {
                var band = new Ribbon(Curve.Points($"0,0 44,{length * .25f} 70,{length * .5f} 130,{length * .78f} 236,{length * .96f}"),
                    Ribbon.Widths(46, 60, 66, 54, 3));
                using var shape = band.Outline;
                c.Part(shape, cloth, 3.4f, 1.6f);
                using var lining = band.Slice(.12f, 1, _ => .1f, _ => .98f);
                c.Fill(lining, light.Base.Mix(cloth.Base, .25f));
                using var trim = band.Slice(0, 1, _ => .06f, _ => .14f);
                c.Fill(trim, Tone.Paper);
                c.Stroke($"30,40 80,{length * .46f} 150,{length * .8f}", 15, light.Shade.Thin(.7f), .6f);
            }, mirror: side < 0), 40);
        }
    }

    /// <summary>Sleeves in which forty cards have room.</summary>
    public void Sleeves()
    {
        var (cloth, lining) = (Shades.Of(wear.Top.Color), Shades.Of(look.Accent));
        foreach (var (side, name) in Frame.Sides)
        {
            var wrist = frame.Wrist(side);
            var (x, y) = (wrist.X, wrist.Y - 26);
            puppet.Node("sleeve" + name, "fore" + name, x, y, new RigSpring(new(x, y + 250), 44, 6, .3f, 0, 1.4f));
            Frame.Plumb(puppet, "sleeve" + name, side, "Arm", "Fore");
            var piece = puppet.Part("sleeve" + name, 79.5f, puppet.On("sleeve" + name), c => c.Move(x, y, () =>
            {
                // open towards the hand, so that one looks in; the lower corner swings out
                using var inside = Curve.Closed($"-10,-36! 36,-26! 52,60 74,160 112,232! 72,262! 20,200");
                c.Part(inside, lining.Far, 3.2f, 1);
                using var bag = Curve.Closed($"-46,-22 -20,-42 14,-40 30,-30! 30,40 42,130 74,258! 30,274 -30,264 -72,232! -62,140 -52,60");
                c.Throw(bag, 5, 2);
                c.Part(bag, cloth, 3.2f, 0);
                c.Inside(bag, () =>
                {
                    c.Down(bag, 110, 268, cloth.Base.WithAlpha(0), lining.Base.Mix(cloth.Base, .2f));
                    c.Turned(cloth, Cloth.Cotton, $"30,-40! 4,30 10,120 36,290! 120,290! 90,-40!");
                    foreach (var (sx, sy, r) in new[] { (-34f, 190f, 11f), (6, 226, 12), (34, 176, 8), (-46, 232, 7), (-10, 146, 6) })
                    {
                        using var star = Geo.Star(sx, sy, r, 4, .34f);
                        c.Fill(star, Tone.Gold);
                    }
                    c.Fold(cloth, Cloth.Cotton, 30, $"-26,-40 -36,60 -28,190");
                    c.Fold(cloth, Cloth.Cotton, 24, $"8,-40 -4,80 -8,210");
                    c.Fold(cloth, Cloth.Cotton, 18, $"-62,250 -44,190 -44,120");
                    c.Stroke($"-46,-10 -54,90 -66,226", 6, cloth.Light, .6f);
                });
                using var hem = new Ribbon([new(-70, 230), new(-28, 260), new(30, 270), new(73, 254)], _ => 3.4f).Outline;
                c.Part(hem, Shades.Of(Tone.Gold), 1.4f, 0);
            }, mirror: side < 0));
            piece.In("Place" + name, (float)ArmPlace.Beside);
            puppet.Again(piece, $"sleeve{name}Before", 170).In("Place" + name, (float)ArmPlace.Before);
        }
    }
}
