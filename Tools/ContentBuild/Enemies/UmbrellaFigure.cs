/*
 * Builds a puppet figure from umbrella pieces: Build declares joints, poses and parts, and each
 * part is drawn in the figure's coordinates and follows the joint it names. The hood rests on Tip,
 * which turns a rib number into a point; the cloth, ribs, folds and frayed hem all get their
 * places from it and so stay aligned. Arm chains three joints, shoulder to elbow to hand, and
 * hangs one part on each, with Rod drawing the two bars. Collapse bends some of these joints by
 * name, so renaming one in Build or Arm means renaming it there too.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Umbrellas that nobody came back for: one spread behind the head like a cobra's hood, one folded as a body, and ribs for claws.</summary>
sealed class UmbrellaFigure(Puppet puppet, SKColor colour) : EnemyFigure(puppet, colour)
{
    const int Panels = 8;
    /// <summary>
    /// The centre serves as the joint, the part's pivot and the origin of Tip at once, so scaling
    /// the hood folds it about the point where the ribs meet.
    /// </summary>
    const float HoodX = -6, HoodY = -262, Radius = 196;

    static readonly SKColor Cloth = Tone.Hex("4A2F86"), Deep = Tone.Hex("1D1240"), Lining = Tone.Hex("6B46B8"), Wood = Tone.Hex("C97B3E");

    protected override (float X, float Y, float Size) Mask => (26, -266, 1.42f);
    protected override SKPoint Pierced => new(44, -172);

    protected override void Lost(SKCanvas c) => LostThings.Umbrella(c);

    protected override void Collapse()
    {
        Fallen("hood", RigChannel.Angle, -34);
        Fallen("near", RigChannel.Angle, 62);
        Fallen("nearFore", RigChannel.Angle, 40);
        Fallen("far", RigChannel.Angle, -40);
        Fallen("farFore", RigChannel.Angle, -50);
    }

    protected override void Build()
    {
        // The hood hangs on the bust while the horns hang on the head, so a turn of the head
        // leaves the hood where it is.
        Joint("hood", "bust", HoodX, HoodY);
        Puppet.Bend("Idle", "hood", RigChannel.Angle, -4);
        Puppet.Bend("Flutter", "hood", RigChannel.ScaleY, .018f);
        Blow("hood", RigChannel.ScaleX, -.3f, .1f);
        Blow("hood", RigChannel.ScaleY, .05f, .08f);
        Hood();
        Arm("far", -1, 14);
        Trunk("body", 30, new(0, -130), Body, new RigSpring(new(0, Ground + 60), 150, 12, .12f, 0, 1.6f));
        // Four cracks, separated by bars, start at the core's own position 12,-138; if the core
        // moves, each of these starting points must move with it.
        Core("bust", 34, 12, -138, 27,
            $"12,-138 40,-176 36,-200 58,-226|12,-138 -20,-164 -16,-190 -40,-214|12,-138 34,-96 22,-70 42,-34|12,-138 -24,-110 -18,-84 -44,-60");
        Horn("hornFar", 58, -38, -320, -1);
        Horn("hornNear", 59, 92, -322, 1);
        Arm("near", 1, 70);
    }

    static (float X, float Y) Tip(float i, float radius)
    {
        // The ribs fan over 236 degrees, 29.5 for each panel. With y downwards, rib 0 at -208
        // points left and slightly down, rib 4 at -90 straight up to (-6, -458) for the full
        // radius, and rib 8 at 28 right and slightly down. As i is a float, fractions give points
        // between ribs.
        var (sin, cos) = MathF.SinCos((-208 + 236 * i / Panels) * MathF.PI / 180);
        return (HoodX + cos * radius, HoodY + sin * radius);
    }

    void Hood() => Part("hoodCloth", 10, "hood", new(HoodX, HoodY), c =>
    {
        using var b = new SKPathBuilder();
        b.MoveTo(HoodX, HoodY);
        // Eight panels need nine ribs, hence the inclusive limit; the loop over the panels
        // themselves stops one earlier.
        for (var i = 0; i <= Panels; i++)
        {
            var (x, y) = Tip(i, Radius);
            if (i == 0) b.LineTo(x, y);
            else
            {
                // The control point halfway between two ribs is pulled in to .74 of the radius, so
                // the hem curves inwards: in the middle of a panel it lies at about 167 instead of
                // 196.
                var (mx, my) = Tip(i - .5f, Radius * .74f);
                b.QuadTo(mx, my, x, y);
            }
        }
        b.Close();
        using var hood = b.Detach();
        // These rib ends start 14 inside the rim and are drawn before the cloth, which hides their
        // inner part and leaves only the spikes sticking out.
        for (var i = 0; i <= Panels; i++)
        {
            var ((x, y), (ex, ey)) = (Tip(i, Radius - 14), Tip(i, Radius + 34));
            c.Trace($"{x},{y} {ex},{ey}", Outline, 15);
            c.Trace($"{x},{y} {ex},{ey}", Steel.Mix(Tone.White, .5f), 6);
        }
        c.Rim(hood, Outline, Line * 1.6f);
        c.Fill(hood, Lining, Cloth);
        // The panels overshoot the scalloped hem, so they have to be drawn inside this clip.
        c.Inside(hood, () =>
        {
            for (var i = 0; i < Panels; i++) Panel(c, i);
            c.Spot(HoodX + 8, HoodY, 150, 150, Deep.Fade(.9f), .3f);
            c.Spot(HoodX + 12, HoodY - 8, 120, 120, Stone.Base.Fade(.7f), .1f);
        });
        c.Crescent(hood, new(6, 6), Glow.Fade(.85f));
        for (var i = 0; i <= Panels; i++)
        {
            var (x, y) = Tip(i, Radius);
            c.Trace($"{HoodX},{HoodY} {x},{y}", Outline, 8);
            c.Trace($"{HoodX},{HoodY} {x},{y}", Steel, 3.4f);
        }
    });

    /// <summary>Between two ribs the cloth sags: one side of it is dark, and folds run to its hem, which has frayed.</summary>
    static void Panel(SKCanvas c, int i)
    {
        // The shadow starts at .42 of the panel and ends at the next rib, at 1.1 of the radius, so
        // that it reaches past the hem before it is clipped.
        var ((mx, my), (bx, by)) = (Tip(i + .42f, Radius), Tip(i + 1, Radius * 1.1f));
        using (var dark = Curve.Closed($"{HoodX},{HoodY}! {mx},{my}! {bx},{by}!")) c.Fill(dark, Deep.Fade(.55f));
        foreach (var (at, from, wide) in new[] { (.2f, .5f, 11f), (.4f, .34f, 15), (.66f, .42f, 13), (.84f, .56f, 9) })
        {
            // The upper ends are squeezed together and the lower ones spread: at .2 a fold runs
            // from .41 to .2 of the panel, at .84 from about .6 to .84.
            var ((sx, sy), (hx, hy)) = (Tip(i + .35f + at * .3f, Radius * from), Tip(i + at, Radius * .9f));
            c.Stroke($"{sx},{sy} {hx},{hy}", wide, Deep.Fade(.7f), .85f);
        }
        var ((lx, ly), (rx, ry)) = (Tip(i + .12f, Radius * .3f), Tip(i + .1f, Radius * .92f));
        c.Stroke($"{lx},{ly} {rx},{ry}", 9, Lining.Mix(Tone.White, .25f).Fade(.8f), .7f);
        // The sixths 0 and 6 are left out, since the ribs lie there. Odd strokes end at .72 of the
        // radius and even ones at .68, which makes the fray uneven.
        for (var k = 1; k < 6; k++)
        {
            var ((ox, oy), (ix, iy)) = (Tip(i + k / 6f, Radius), Tip(i + k / 6f + .03f, Radius * (k % 2 == 0 ? .68f : .72f)));
            c.Stroke($"{ox},{oy} {ix},{iy}", 7, Outline, .2f);
        }
    }

    void Body(SKCanvas c)
    {
        using var body = Curve.Closed(
            $"-34,-238! 44,-238! 78,-190 62,-120 92,-60 132,2! 92,-14 66,6! 40,-22 12,8! -18,-22 -48,6! -70,-18 -122,4! -96,-56 -62,-116 -74,-188");
        Solid(c, body, Cloth.Mix(Tone.White, .08f), Deep, () =>
        {
            foreach (var (from, to) in new[] { (-44, -96), (-24, -34), (2, 20), (30, 74), (52, 112) })
            {
                // The fold bends through a middle point taken from both ends: -44 and -96 give x
                // -35.2, -58.8 and -96 from top to bottom.
                c.Stroke($"{from * .8f},-226 {(from + to) * .42f},-120 {to},6", 20, Outline.Fade(.55f), .8f);
                c.Stroke($"{from * .8f + 9},-220 {(from + to) * .42f + 10},-116 {to + 12},0", 7, Lining.Mix(Tone.White, .3f).Fade(.75f), .7f);
            }
            c.Spot(12, -138, 100, 96, Stone.Base.Fade(.55f), .1f);
        });
        // The strap that holds it together, with its button.
        using var strap = Curve.Closed($"-68,-82! 0,-66 74,-84! 80,-62! 0,-42 -76,-60!");
        Solid(c, strap, Tone.Hex("7A55CC"), Cloth, line: 3.4f);
        using var button = Curve.Oval(48, -66, 10, 10);
        c.Part(button, Shades.Of(Brass), 3, .5f);
    }

    /// <summary>The handle of an umbrella, bent like a hook.</summary>
    void Horn(string name, float depth, float x, float y, int side) => Part(name, depth, "head", new(x, y), c =>
    {
        // Multiplying by side mirrors the hook, so the two horns curl away from each other.
        FormattableString hook = $"{x},{y + 12} {x + side * 20},{y - 40} {x + side * 52},{y - 84} {x + side * 92},{y - 84} {x + side * 104},{y - 52}";
        c.Trace(hook, Outline, 33);
        c.Trace(hook, Wood.Mix(Outline, .35f), 23);
        // The small offsets to the left are not multiplied by side, so the light falls on both
        // horns from the same direction.
        c.Trace($"{x - 3},{y + 10} {x + side * 20 - 3},{y - 42} {x + side * 52 - 2},{y - 88} {x + side * 92},{y - 88} {x + side * 103},{y - 56}", Wood, 13);
        c.Trace($"{x + side * 4 - 6},{y - 12} {x + side * 22 - 7},{y - 48} {x + side * 54 - 3},{y - 92} {x + side * 86},{y - 92}", Tone.Hex("FFD9A0"), 4.6f);
        c.Trace($"{x - 13},{y - 4} {x + 16},{y + 2}", Outline, 15);
        c.Trace($"{x - 12},{y - 4} {x + 15},{y + 2}", Brass, 9);
    });

    void Arm(string name, int side, float depth)
    {
        // The elbow lies lower than both shoulder and hand, so the forearm is raised; the two
        // sides have their own positions.
        var (sx, sy, ex, ey, hx, hy) = side > 0 ? (70f, -176f, 132f, -116f, 182f, -190f) : (-50, -206, -128, -142, -164, -214);
        Joint(name, "bust", sx, sy);
        Joint(name + "Fore", name, ex, ey);
        Joint(name + "Hand", name + "Fore", hx, hy);
        Puppet.Bend("Idle", name, RigChannel.Angle, side * 7);
        // It works against the shoulder, whose bend it inherits: 7 and -10 leave the near forearm
        // at -3.
        Puppet.Bend("Idle", name + "Fore", RigChannel.Angle, side * -10);
        Puppet.Bend("Flutter", name + "Hand", RigChannel.Angle, side * 6);
        Blow(name, RigChannel.Angle, side > 0 ? -12 : 40, side > 0 ? -26 : 26);
        Blow(name + "Fore", RigChannel.Angle, side > 0 ? 14 : -20, side > 0 ? 52 : 30);
        Blow(name + "Hand", RigChannel.Angle, -20, 22);
        Loom(name, .2f, side > 0 ? .62f : 0);

        // Each bar follows the joint at its start and ends on the pivot of the next one, so the
        // limb stays connected when that joint bends.
        Part(name + "Upper", depth, name, new(sx, sy), c => Rod(c, sx, sy, ex, ey, 20));
        Part(name + "Web", depth + .1f, name + "Fore", new(ex, ey), c =>
        {
            using var web = Curve.Closed($"{ex},{ey}! {hx},{hy}! {hx - side * 12},{hy + 64} {hx + side * 4},{hy + 118}! "
                + $"{ex + side * 22},{ey + 20} {ex + side * 10},{ey + 58}! {ex - side * 14},{ey + 22}");
            Solid(c, web, Cloth, Deep);
            // Drawn after the web, so that the bar lies on top of the cloth.
            Rod(c, ex, ey, hx, hy, 17);
        }, new RigSpring(new(ex, Ground + ey + 100), 160, 10, .4f, 0, 2));
        Part(name + "Claws", depth + .2f, name + "Hand", new(hx, hy), c =>
        {
            // With side * 16 added, the near claws stand at -30, 0, 30 and 60 degrees, the far
            // ones at -62, -32, -2 and 28.
            foreach (var (turn, length) in new[] { (-46f, 74f), (-16, 96), (14, 100), (44, 84) })
                c.Move(hx, hy, () =>
                {
                    using var claw = Curve.Closed($"-9,0! -12,{-length * .5f} {side * 18},{-length}! {4 + side * 8},{-length * .46f} 9,0!");
                    c.Rim(claw, Outline, Line);
                    c.Fill(claw, Tone.White, Steel, Tone.Hex("6C6FA8"));
                    c.Stroke($"-5,-8 -7,{-length * .5f} {side * 12},{-length * .9f}", 4, Tone.White, .4f);
                }, turn: turn + side * 16);
            // It comes last to cover the roots of the claws, which reach 9 to either side of the
            // pivot.
            using var knuckle = Curve.Oval(hx, hy + 2, 19, 17);
            c.Part(knuckle, Shades.Of(Brass), 4, .7f);
        });
    }

    static void Rod(SKCanvas c, float x, float y, float toX, float toY, float width)
    {
        // The strokes go from widest to narrowest, and the lighter ones shift up and left. A width
        // of 20 gives an outline of 29, 4.5 on each side.
        c.Trace($"{x},{y} {toX},{toY}", Outline, width + 9);
        c.Trace($"{x},{y} {toX},{toY}", Tone.Hex("5B5F96"), width);
        c.Trace($"{x - 3},{y - 3} {toX - 3},{toY - 3}", Steel, width * .45f);
        c.Trace($"{x - 5},{y - 4} {toX - 5},{toY - 4}", Tone.White.Fade(.9f), width * .16f);
        // Only the start gets a knob; the part that follows along the limb covers the far end with
        // its own.
        using var joint = Curve.Oval(x, y, width * .78f, width * .78f);
        c.Part(joint, Shades.Of(Brass), 4, .6f);
    }
}
