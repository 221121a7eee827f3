using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large cloths that hang and fly, each worn by one hero alone.</summary>
sealed class Drapes(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    /// <summary>A stage star's stole: it sags behind the back, lies over both elbows, and its ends swing outwards.</summary>
    public void Stole()
    {
        var cloth = Shades.Of(Tone.Hex("FFE7B8"));
        foreach (var (side, name) in Frame.Sides)
        {
            var elbow = frame.Elbow(side);
            puppet.Node("stole" + name, "elbow" + name, elbow.X, elbow.Y, new RigSpring(new(elbow.X, elbow.Y + 460), 34, 4, .3f, 0, 2.2f));
            Frame.Plumb(puppet, "stole" + name, side, "Arm");
            puppet.Part("stole" + name, 81.5f, puppet.Along(p => p.Y, (elbow.Y - 40, "elbow" + name), (elbow.Y + 70, "stole" + name)),
                c => c.Move(elbow.X, elbow.Y, () => End(c, cloth, side == frame.Free ? 430 : 330), mirror: side < 0), 40);
        }
        var (far, low) = (frame.Elbow(1).X, frame.Elbow(1).Y);
        puppet.Part("stoleBack", 7, puppet.Along(p => p.X, (-far, "elbowL"), (-40, "chest"), (40, "chest"), (far, "elbowR")), c =>
        {
            var band = new Ribbon([new(-far, low), new(-far * .72f, low + 74), new(0, low + 128), new(far * .72f, low + 74), new(far, low)],
                Ribbon.Widths(26, 44, 54, 44, 26));
            using var back = band.Outline;
            c.Part(back, cloth.Far, 3, 0);
            foreach (var u in new[] { -.4f, .1f, .55f })
            {
                using var fold = new Ribbon([band.Point(.02f, u * .4f), band.Point(.5f, u), band.Point(.98f, u * .4f)], _ => 3).Outline;
                c.Shade(fold, cloth);
            }
        }, 30);
    }

    /// <summary>Narrow where it lies over the arm, and wide at the fringe.</summary>
    static void End(SKCanvas c, Shades cloth, float length)
    {
        var band = new Ribbon([new(-8, -16), new(20, 34), new(22, length * .34f), new(44, length * .66f), new(118, length)], Ribbon.Widths(24, 27, 30, 36, 48));
        using var body = band.Outline;
        using var bend = Curve.Closed($"-30,0 -30,-26 -4,-44 24,-34 40,0 34,34 -12,28");
        using var shape = body.Op(bend, SKPathOp.Union) ?? new SKPath(body);
        for (var i = -4; i <= 4; i++)
        {
            var (from, to) = (band.Point(.985f, i * .23f), band.Beside(1, i * 11f) + new SKPoint(13, 24));
            c.Trace($"{from.X},{from.Y} {to.X},{to.Y}", cloth.Line, 7);
            c.Trace($"{from.X},{from.Y} {to.X},{to.Y}", Tone.Hex("E2A83A"), 4);
        }
        c.Throw(shape, 3, 6);
        c.Part(shape, cloth, 3, 0);
        c.Inside(shape, () =>
        {
            using var hem = band.Slice(.86f, .93f, _ => -1, _ => 1);
            c.Fill(hem, Tone.Hex("E2A83A"));
            using var away = band.Slice(0, 1, _ => -1.1f, t => -.75f + .75f * t);
            c.Shade(away, cloth);
            // all folds begin where the cloth lies over the arm
            foreach (var (u, to) in new[] { (.1f, .8f), (.62f, .55f) })
            {
                var (a, b, e) = (band.Point(0, u * .5f), band.Point(to * .5f, u), band.Point(to, u * .8f));
                c.Fold(cloth, Cloth.Cotton, 20, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
            }
            c.Edge(shape, cloth);
        });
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
                var band = new Ribbon(Curve.Points($"0,0 56,{length * .22f} 120,{length * .46f} 214,{length * .7f} 350,{length * .86f}"),
                    Ribbon.Widths(44, 52, 50, 38, 2));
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
