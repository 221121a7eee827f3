using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large cloths that hang and fly, each worn by one hero alone.</summary>
sealed class Drapes(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    /// <summary>A stage star's stole: it runs behind the back, lies over both elbows, and its ends swing outwards.</summary>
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
            var band = new Ribbon([new(-far, low), new(-far * .6f, low - 34), new(0, low - 52), new(far * .6f, low - 34), new(far, low)],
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
            puppet.Part("tail" + name, 48 + side * .1f, puppet.Along(p => p.Y, (400, "hips"), (560, "tail" + name)), c => c.Move(x, 390, () =>
            {
                var band = new Ribbon(Curve.Points($"0,0 56,{length * .22f} 120,{length * .46f} 214,{length * .7f} 350,{length * .86f}"),
                    Ribbon.Widths(44, 52, 50, 38, 2));
                using var shape = band.Outline;
                c.Part(shape, cloth, 3.4f, 1.6f);
                using var lining = band.Slice(.12f, 1, _ => .1f, _ => .98f);
                c.Fill(lining, light.Base.Mix(cloth.Base, .25f));
                using var trim = band.Slice(0, 1, _ => .06f, _ => .14f);
                c.Fill(trim, Tone.Paper);
                var (top, middle, low) = (band.Point(.14f, .6f), band.Point(.5f, .5f), band.Point(.82f, .6f));
                c.Stroke($"{top.X},{top.Y} {middle.X},{middle.Y} {low.X},{low.Y}", 15, light.Shade.Thin(.7f), .6f);
            }, mirror: side < 0), 40);
        }
    }

    /// <summary>
    /// Sleeves in which forty cards have room. They fall from the whole forearm: three cloths side by side that hang straight down, however it turns, and
    /// share one outline.
    /// </summary>
    public void Sleeves()
    {
        var (cloth, lining) = (Shades.Of(wear.Top.Color), Shades.Of(look.Accent));
        foreach (var (side, name) in Frame.Sides)
            for (var i = 0; i < 3; i++)
            {
                var (fall, at) = ($"sleeve{i}{name}", Frame.Down(frame.Elbow(side), side, Frame.Forearm - 30 - i * 42));
                puppet.Node(fall, "fore" + name, at.X, at.Y, new RigSpring(new(at.X, at.Y + 250), 44, 6, .3f, 0, 1.4f));
                Frame.Plumb(puppet, fall, side, "Arm", "Fore");
                var atHand = i == 0;
                Layer("Line", 79.3f, c => c.Rim(Fall(), cloth.Line, 3.2f));
                Layer("", 79.5f - i * .01f, c => FallOf(c, cloth, lining, atHand));

                void Layer(string part, float depth, Action<SKCanvas> paint)
                {
                    var piece = puppet.Part(fall + part, depth, puppet.On(fall), c => c.Move(at.X, at.Y, () => paint(c), mirror: side < 0));
                    piece.In("Place" + name, (float)ArmPlace.Beside);
                    puppet.Again(piece, $"{fall}{part}Before", depth + 90.5f).In("Place" + name, (float)ArmPlace.Before);
                }
            }
    }

    static SKPath Fall() => Curve.Closed("-30,-14 0,-26 30,-14 38,60 46,150 54,232! 0,246 -54,232! -46,150 -38,60");

    /// <param name="atHand">one looks into the sleeve there, and most stars are on it</param>
    static void FallOf(SKCanvas c, Shades cloth, Shades lining, bool atHand)
    {
        using var fall = Fall();
        c.Fill(fall, cloth.Base);
        c.Inside(fall, () =>
        {
            c.Down(fall, 90, 240, cloth.Base, lining.Base.Mix(cloth.Base, .25f));
            c.Fold(cloth, Cloth.Cotton, 26, $"-14,-26 -20,70 -12,200");
            c.Fold(cloth, Cloth.Cotton, 18, $"-42,250 -30,170 -28,90");
            if (atHand) c.Part($"26,-20! 30,60 36,150 40,250! 80,250! 70,-20!", lining.Far, .4f);
            foreach (var (x, y, r) in atHand ? [(-24f, 196f, 11f), (12, 160, 8), (14, 214, 6)] : new[] { (-8f, 204f, 7f) })
            {
                using var star = Geo.Star(x, y, r, 4, .34f);
                c.Fill(star, Tone.Gold);
            }
            c.Stroke($"-60,232 0,244 60,232", 9, Tone.Gold, end: 1);
        });
    }
}
