using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large cloths that hang and fly, each worn by one hero alone.</summary>
sealed class Drapes(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    /// <summary>A stage star's stole: behind the back, over both elbows, and down from there.</summary>
    public void Stole()
    {
        var cloth = Shades.Of(Tone.Hex("FFE7B8"));
        foreach (var (side, name) in Frame.Sides)
        {
            var elbow = frame.Elbow(side);
            puppet.Node("stole" + name, "elbow" + name, elbow.X, elbow.Y, new RigSpring(new(elbow.X, elbow.Y + 460), 34, 4, .3f, 0, 2.2f));
            Frame.Plumb(puppet, "stole" + name, side, "Arm");
            puppet.Part("stole" + name, 81.5f, puppet.Along(p => p.Y, (elbow.Y - 40, "elbow" + name), (elbow.Y + 70, "stole" + name)),
                c => c.Move(elbow.X, elbow.Y, () => End(c, side == frame.Free ? 470 : 380), mirror: side < 0), 40);
        }
        var low = frame.Elbow(1);
        puppet.Part("stoleBack", 7, puppet.Along(p => p.X, (-low.X, "elbowL"), (-40, "chest"), (40, "chest"), (low.X, "elbowR")), c =>
        {
            using var back = new Ribbon([new(-low.X, low.Y - 12), new(-low.X * .55f, low.Y + 42), new(0, low.Y + 58), new(low.X * .55f, low.Y + 42),
                new(low.X, low.Y - 12)], _ => 40).Outline;
            c.Part(back, cloth.Far, 3.0f, 1);
        }, 30);

        void End(SKCanvas c, float length)
        {
            var band = new Ribbon(Curve.Points($"2,-22 18,2 26,50 8,{length * .36f} 30,{length * .7f} 16,{length}"), Ribbon.Widths(28, 32, 32, 38, 46, 52));
            using var body = band.Outline;
            using var bend = Curve.Closed($"-34,-4 -26,-34 2,-50 28,-38 38,-6 30,30 -8,26");
            using var shape = body.Op(bend, SKPathOp.Union) ?? new SKPath(body);
            c.Throw(shape, 3, 6);
            c.Part(shape, cloth, 3.0f, 1.2f);
            foreach (var (from, to, u) in new[] { (.12f, .55f, .35f), (.3f, .96f, -.25f), (.55f, .98f, .55f) })
            {
                var (a, b, e) = (band.Point(from, u * .6f), band.Point((from + to) / 2, u), band.Point(to, u));
                c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", 12, cloth.Shade, .7f);
            }
            using var hem = band.Slice(.9f, .95f, _ => -1, _ => 1);
            c.Fill(hem, Tone.Hex("E2A83A"));
            for (var i = -4; i <= 4; i++)
            {
                var at = band.Point(1, i * .24f);
                c.Trace($"{at.X},{at.Y - 2} {at.X - 1},{at.Y + 26}", cloth.Line, 7);
                c.Trace($"{at.X},{at.Y - 2} {at.X - 1},{at.Y + 25}", Tone.Hex("E2A83A"), 4);
            }
        }
    }

    /// <summary>Round the shoulders and almost to the ground, wider all the way.</summary>
    public void Blanket()
    {
        var cloth = Shades.Of(Tone.Hex("7F6CC8"));
        var (s, low) = (frame.Shoulder, frame.Low(830));
        puppet.Node("blanket", "hips", 0, 420, new RigSpring(new(0, low), 60, 9, .6f, .7f, .5f));
        var hold = puppet.Along(p => p.Y, (260, "chest"), (430, "hips"), (low, "blanket"));
        puppet.Part("blanketBack", 5, hold, c =>
        {
            using var inside = Curve.Both($"0,150 {s + 26},190 {s + 70},420 {s + 84},620 {s + 92},{low - 90} {s + 60},{low - 6} 30,{low}! 0,{low - 16}");
            c.Part(inside, Shades.Of(Tone.Hex("F6D9E8")).Far, 3.6f, 2.4f);
            foreach (var x in new[] { -.7f, -.34f, .1f, .52f, .84f })
                c.Stroke($"{x * s},430 {x * (s + 60)},700 {x * (s + 100)},{low - 20}", 17, cloth.Shade.Thin(.45f), .7f);
        }, 60);
        foreach (var (side, name) in Frame.Sides)
            puppet.Part("blanket" + name, 77 + side * .1f, hold, c => c.Move(0, 0, () =>
            {
                var far = side == frame.Free;
                using var front = Curve.Closed($@"{frame.Neck + 10},150! {s * .7f},158 {s + 26},200 {s + 56},320 {s + 72},480 {s + 96},620 {s + 110},{low - 60}
                    {s + 84},{low + 8}! {s + 46},{low - 50} {s + (far ? 20 : 30)},640 {s + 6},520 {s - 4},380 {s - 20},290 {s * .5f},214 {frame.Neck},188!");
                c.Throw(front, -6, 9);
                c.Part(front, cloth, 3.6f, 1.8f);
                c.Inside(front, () =>
                {
                    foreach (var (x, y, r) in new[] { (40f, 300f, 11f), (72, 420, 8), (66, 560, 13), (106, 650, 8), (88, 760, 11), (30, 218, 7),
                        (118, 800, 8) })
                    {
                        using var star = Geo.Star(s - 14 + x, y, r, 5, .46f);
                        c.Fill(star, Tone.Hex("FFE9B8"));
                    }
                    c.Stroke($"{s - 6},260 {s + 34},480 {s + 74},{low - 30}", 20, cloth.Shade.Thin(.8f), .6f);
                });
                using var hem = new Ribbon([new(frame.Neck + 4, 178), new(s * .5f, 212), new(s - 20, 288), new(s - 4, 380), new(s + 6, 520),
                    new(s + (far ? 20 : 30), 640), new(s + 80, low)], _ => 7).Outline;
                c.Part(hem, Shades.Of(Tone.Hex("FFE9B8")), 2, .3f);
            }, mirror: side < 0), 50);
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
                using var bag = Curve.Closed($"-34,-30 0,-38 34,-30 50,60 62,170 70,246! 0,262 -66,240! -58,150 -46,60");
                c.Throw(bag, 3, 6);
                c.Part(bag, cloth, 3.2f, 1.7f);
                c.Inside(bag, () =>
                {
                    c.Down(bag, 120, 262, cloth.Base.WithAlpha(0), lining.Base.Mix(cloth.Base, .35f));
                    foreach (var (sx, sy, r) in new[] { (-24f, 196f, 10f), (18, 160, 7), (34, 214, 11), (-4, 228, 6) })
                    {
                        using var star = Geo.Star(sx, sy, r, 4, .34f);
                        c.Fill(star, Tone.Gold);
                    }
                    c.Stroke($"-8,0 -14,100 -22,250", 13, cloth.Shade.Thin(.8f), .6f);
                    c.Stroke($"20,10 30,120 40,240", 10, cloth.Shade.Thin(.8f), .6f);
                });
            }, mirror: side < 0));
            piece.In("Place" + name, (float)ArmPlace.Beside);
            puppet.Again(piece, $"sleeve{name}Before", 170).In("Place" + name, (float)ArmPlace.Before);
        }
    }
}
