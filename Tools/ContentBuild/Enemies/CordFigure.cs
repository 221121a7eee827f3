/*
 * Describes one enemy to EnemyFigure.Add: a ball wound of cords on two feet, with a dial round its
 * mask and two receivers for arms. Add makes the joints feet, bust and head before it calls Build,
 * which hangs the parts on them; the mask, the arrow and the bends for breaking and falling come
 * after. All is drawn with the ground at 0 and upwards negative.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Telephones that were never hung up, rolled into a ball by their own cords. It throws the receivers.</summary>
sealed class CordFigure(Puppet puppet, SKColor colour) : EnemyFigure(puppet, colour)
{
    static readonly SKColor Cord = Tone.Hex("1F8F7E"), Dark = Tone.Hex("0C2C40"), Shell = Tone.Hex("23405E");

    protected override (float X, float Y, float Size) Mask => (40, -196, 1.36f);
    protected override SKPoint Pierced => new(104, -108);
    protected override float Width => 160;

    protected override void Lost(SKCanvas c) => LostThings.Receiver(c);

    /// <summary>
    /// The body sinks to .68 of its height, and the base stretches the head by 1 / .68, about 1.47,
    /// so that the mask keeps its own.
    /// </summary>
    protected override float Sunk => .68f;

    protected override void Collapse()
    {
        Fallen("near", RigChannel.Angle, 60);
        Fallen("far", RigChannel.Angle, -60);
    }

    /// <summary>
    /// The order of the calls counts besides the depths: Shatter throws its dice for the parts in
    /// the order they were added, so a new one in between changes how those after it fly apart.
    /// </summary>
    protected override void Build()
    {
        Receiver("far", -1, 8);
        // Down the back: plate 0 stands at 20,-322, plate 3 at about -69,-255 and plate 6 at about
        // -143,-56, each turned 21 degrees further left. The middle one is longest, 106 against 79
        // at both ends.
        for (var i = 0; i < 7; i++)
            Crystal("plate" + i, 14 + i * .1f, "center", 20 - i * 32 + i * i * .8f, -322 + i * i * 7.4f, 10 - i * 21, 106 - Math.Abs(i - 3) * 9, 30);
        foreach (var (name, x) in new[] { ("footFar", -58f), ("footNear", 66) })
            Part(name, 18, Feet, new(x, -18), c =>
            {
                using var foot = Curve.Closed($"{x - 44},0! {x - 40},-30 {x},-46 {x + 44},-30 {x + 54},0!");
                Solid(c, foot, Shell.Mix(Tone.White, .15f), Dark);
                for (var i = 0; i < 3; i++) c.Trace($"{x - 14 + i * 21},-4 {x - 14 + i * 21},-17", Brass, 7);
            });
        Part("ball", 30, "center", new(0, -170), Ball);
        // Each crack starts at the heart's own -64,-118, where its ribbon is thickest; if the
        // heart moves, these points must move too.
        Core("center", 33, -64, -118, 20, $"-64,-118 -88,-146 -80,-168 -104,-190|-64,-118 -38,-92 -44,-70|-64,-118 -94,-100 -104,-80");
        Part("dial", 40, "head", new(Mask.X, Mask.Y), Dial);
        Receiver("near", 1, 72);
    }

    void Ball(SKCanvas c)
    {
        using var ball = Curve.Closed($"0,-328 92,-300 150,-226 156,-142 112,-58 30,-24 -58,-28 -132,-76 -158,-158 -138,-248 -78,-308");
        c.Rim(ball, Outline, Line * 1.3f);
        c.Fill(ball, Dark, Outline);
        c.Inside(ball, () =>
        {
            c.Spot(-60, -120, 120, 110, Stone.Base, .1f);
            foreach (var cord in new FormattableString[]
            {
                $"-170,-90 -90,-180 20,-200 170,-120", $"-150,-260 -60,-170 40,-60 100,-10", $"-60,-340 -100,-220 -80,-100 -20,-10",
                $"170,-250 60,-290 -60,-280 -170,-180", $"-170,-150 -60,-70 70,-60 170,-110", $"90,-330 130,-230 110,-120 40,-10",
                $"-120,-330 20,-330 130,-260 180,-170",
                $"-40,-10 -110,-70 -150,-150 -130,-260",
            }) Coil(c, cord, 30);
        });
        c.Crescent(ball, new(-26, -18), Outline.Fade(.5f));
        c.Crescent(ball, new(9, 8), Glow.Fade(.75f));
        c.Crescent(ball, new(3, 3), Tone.White.Fade(.8f));
    }

    /// <summary>A telephone's cord: one turn beside the other.</summary>
    void Coil(SKCanvas c, FormattableString line, float width)
    {
        var path = Curve.Points(line);
        var band = new Ribbon(path, _ => width / 2);
        using var outline = band.Outline;
        c.Line(outline, Outline, 9);
        c.Fill(outline, Cord.Mix(Dark, .45f));
        // A length of 350 gives 29 turns of a little over 12 each. Below 12 there are none, and
        // the loop never divides by zero.
        var turns = (int)(band.Length / 12);
        for (var i = 0; i < turns; i++)
        {
            var t = (i + .5f) / turns;
            // A turn slants from one edge, a quarter step before its middle, to the other edge,
            // .35 after it. Even the first and last stay between 0 and 1 on the ribbon.
            var (a, b, m) = (band.Point(t - .25f / turns, -1), band.Point(t + .35f / turns, 1), band.Point(t, 0));
            c.Trace($"{a.X},{a.Y} {m.X},{m.Y} {b.X},{b.Y}", Stone.Base.Mix(Cord, .35f), 8);
            var (p, q) = (band.Point(t - .2f / turns, -.7f), band.Point(t - .05f / turns, -.05f));
            c.Trace($"{p.X},{p.Y} {q.X},{q.Y}", Glow.Mix(Tone.White, .3f), 3.4f);
        }
    }

    /// <summary>Its ring of holes frames the mask.</summary>
    void Dial(SKCanvas c)
    {
        using var disc = Curve.Oval(Mask.X + 4, Mask.Y, 104, 108);
        Solid(c, disc, Tone.Hex("4A6E92"), Dark);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            using var hole = Curve.Oval(Mask.X + 4 + cos * 88, Mask.Y + sin * 91, 11, 11);
            c.Line(hole, Steel, 4);
            c.Fill(hole, Outline);
        }
    }

    void Receiver(string name, int side, float depth)
    {
        var (sx, sy, hx, hy) = side > 0 ? (132f, -112f, 214f, -176f) : (-112, -226, -196, -262);
        Joint(name, "center", sx, sy);
        Joint(name + "Hand", name, hx, hy);
        Puppet.Bend("Idle", name, RigChannel.Angle, side * 12);
        // The hand hangs on the arm and turns against it: 12 and -16 leave the near receiver a
        // swing of only -4.
        Puppet.Bend("Idle", name + "Hand", RigChannel.Angle, side * -16);
        Puppet.Bend("Flutter", name + "Hand", RigChannel.Y, side * 5);
        Blow(name, RigChannel.Angle, side * -58, side > 0 ? 26 : 8);
        // The 58 is not mirrored, so both arms strike the same way: the near receiver by 26 + 58 =
        // 84 degrees, the far one by 8 + 58 = 66.
        Blow(name + "Hand", RigChannel.Angle, side * -30, 58);
        Loom(name, -.1f, side > 0 ? .85f : .1f);
        // The cord hangs on the arm, not on the hand, and ends under the grip, which lies .1
        // further forward and hides the end.
        Part(name + "Cord", depth, name, new(sx, sy), c => Coil(c, $"{sx - side * 22},{sy + 14} {sx + side * 26},{sy + 22} {hx - side * 6},{hy + 20}", 27));
        Part(name + "Phone", depth + .1f, name + "Hand", new(hx, hy), c => c.Move(hx, hy, () =>
        {
            using var grip = Curve.Closed($"-16,-50 -30,0 -16,50! 14,56 6,0 14,-56!");
            Solid(c, grip, Tone.Hex("5A86A8"), Shell);
            foreach (var end in new[] { -1, 1 })
            {
                using var cup = Curve.Closed($"-24,{end * 46}! -22,{end * 84} 20,{end * 88} 46,{end * 72}! 44,{end * 38}! 8,{end * 36}");
                Solid(c, cup, Tone.Hex("5A86A8"), Shell);
                using var rim = Curve.Closed($"40,{end * 34}! 58,{end * 40} 60,{end * 68} 44,{end * 76}!");
                c.Part(rim, Stone, 4, .5f);
            }
        }, 1.06f, side > 0 ? 12 : 192));
    }
}
