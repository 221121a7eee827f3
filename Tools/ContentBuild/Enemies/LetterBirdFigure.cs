/*
 * Draws a bird of letters and glass and hangs its pieces on joints, so that EnemyFigure can move
 * them. Build sets the order in depth, from the far wing at 10 over tail, legs, body and ruff to
 * the near wing at 66, and gives the loose pieces springs. Both wings come from one method, which
 * mirrors itself by the sign of its lean. The other methods only draw, all in the same
 * coordinates, where up is negative.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>A goodbye that nobody ran after: letters that came back for plumage, panes of a carriage window for wings, and tickets for a tail.</summary>
sealed class LetterBirdFigure(Puppet puppet, SKColor colour) : EnemyFigure(puppet, colour)
{
    static readonly SKColor Feather = Tone.Hex("2C2A78"), Deep = Tone.Hex("120F3A"), Paper = Tone.Hex("EEF2FF"), Crease = Tone.Hex("9FB0E6");

    /// <summary>
    /// Mask and Pierced are places in the drawing: the mask sits just over the top of the body at
    /// 40,-262, and the pierced point lies close to the core at 36,-140. They have to move along
    /// with the body.
    /// </summary>
    protected override (float X, float Y, float Size) Mask => (56, -276, 1.2f);
    protected override SKPoint Pierced => new(46, -158);
    protected override bool HasBeak => true;
    protected override float Width => 110;
    protected override float Thrust => 84;

    protected override void Lost(SKCanvas c) => LostThings.Letter(c);

    /// <summary>
    /// The names must be those of the joints that Build gives to Wing. Each wing turns on to the
    /// side it leans to, near below zero and far above it, while the whole bird sinks by 40.
    /// </summary>
    protected override void Collapse()
    {
        Fallen("center", RigChannel.Y, 40);
        Fallen("near", RigChannel.Angle, -58);
        Fallen("far", RigChannel.Angle, 62);
    }

    protected override void Build()
    {
        // It hovers.
        Puppet.Bend("Idle", "center", RigChannel.Y, (-1, -42), (1, -22));
        // The sign of the last number is the side of the wing: 38 makes it open to the right, the
        // -34 of the near one to the left.
        Wing("far", 10, 30, -226, 38);
        Part("tail", 14, "center", new(-50, -110), Tail, new RigSpring(new(-150, Ground - 10), 70, 6, .8f, .2f, 5));
        Part("legs", 16, "center", new(4, -90), Legs, new RigSpring(new(4, Ground), 80, 6, .8f, .5f, 3));
        Part("body", 30, "center", new(0, -150), Body);
        // The three lines all start at 36,-140, the place of the core itself, and Body puts its
        // glow there too. Change all of them together.
        Core("center", 34, 36, -140, 22, $"36,-140 10,-166 14,-186 -8,-204|36,-140 62,-112 54,-94|36,-140 8,-118 14,-98 -8,-84");
        Part("ruff", 40, "center", new(30, -220), Ruff);
        // From the brow backwards each crystal is 22 further left, 14 lower, 24 more slanted and
        // 15 shorter: the first has -8 and 108, the last -80 and 63. Depth falls by .1 each time,
        // so those in front overlap those behind.
        for (var i = 0; i < 4; i++) Crystal("crest" + i, 50 - i * .1f, "head", 34 - i * 22, -326 + i * 14, -8 - i * 24, 108 - i * 15, 17);
        Wing("near", 66, -34, -206, -34);
    }

    void Wing(string name, float depth, float x, float y, float lean)
    {
        Joint(name, "center", x, y);
        // Either 1 or -1; it mirrors every turn and offset below. A lean of 0 would give 0 and
        // fold the wing into a line.
        var side = MathF.Sign(lean);
        Puppet.Bend("Flutter", name, RigChannel.Angle, side * 13);
        Puppet.Bend("Flutter", name, RigChannel.ScaleY, .05f);
        Blow(name, RigChannel.Angle, side * -16, side > 0 ? 34 : -30);
        Blow(name, RigChannel.X, 0, 14);
        Blow(name, RigChannel.ScaleY, .08f, .24f);
        // Counts down so that the outermost pane comes first and lowest, at depth itself, and pane
        // 0 last at depth + .6.
        for (var i = 6; i >= 0; i--)
        {
            // The panes fan out by 15 degrees each. For the far wing pane 0 turns by 23, pane 1 by
            // the lean of 38 and pane 6 by 113. Pane 2 is the longest with 205.6, and pane 6 has
            // only 121.6.
            var (turn, length) = (lean + side * (i - 1) * 15f, 214 - MathF.Abs(i - 1.6f) * 21);
            // Only panes 0, 2, 4 and 6 get a spring, so neighbours do not swing as one stiff
            // sheet.
            Part($"{name}Pane{i}", depth + (6 - i) * .1f, name, new(x, y), c => Pane(c, x + side * i * 3, y - 18, turn, length, 25),
                i % 2 == 0 ? new RigSpring(new(x, Ground + y - length), 200, 10, .3f, 0, 1.4f) : null);
        }
        // At depth + 2 the arm lies over all the panes and hides where they meet.
        Part(name + "Arm", depth + 2, name, new(x, y), c =>
        {
            using var arm = Curve.Closed($"{x - side * 24},{y + 30} {x - side * 30},{y - 22} {x + side * 8},{y - 74} "
                + $"{x + side * 58},{y - 92}! {x + side * 66},{y - 52} {x + side * 42},{y + 4}");
            Solid(c, arm, Stone.Base.Mix(Feather, .25f), Stone.Base.Mix(Feather, .8f));
            for (var i = 0; i < 3; i++) Letter(c, x + side * (2 + i * 19), y + 4 - i * 25, side * (16 + i * 8), .62f - i * .07f);
        });
    }

    /// <summary>A long splinter of glass, clear at the edge.</summary>
    void Pane(SKCanvas c, float x, float y, float turn, float length, float width) => c.Move(x, y, () =>
    {
        using var pane = Curve.Poly(-width * .5f, 10, -width, -length * .62f, width * .1f, -length, width * .9f, -length * .52f, width * .5f, 10);
        c.Rim(pane, Outline, Line);
        c.Fill(pane, Tone.White, Glow.Mix(Tone.White, .3f), Stone.Base, Feather);
        // Shares its tip, its right corner and its lower right corner with the pane, so a change
        // to the one outline needs the same in the other.
        using var dark = Curve.Poly(width * .1f, -length, width * .9f, -length * .52f, width * .5f, 10, width * .05f, 10);
        c.Fill(dark, Stone.Shade.Fade(.15f), Stone.Shade.Mix(Feather, .5f).Fade(.9f));
        using var shine = Curve.Poly(-width * .7f, -length * .56f, -width * .06f, -length * .9f, -width * .12f, -length * .3f, -width * .5f, -length * .24f);
        c.Fill(shine, Tone.White.Fade(.72f));
        c.Trace($"{-width * .2f},{-length * .5f} {width * .3f},{-length * .42f} {width * .1f},{-length * .3f}", Tone.White.Fade(.8f), 2.4f);
    }, turn: turn);

    void Body(SKCanvas c)
    {
        using var body = Curve.Closed($"40,-262 84,-214 86,-150 46,-92 -2,-74 -58,-88 -104,-60! -88,-126 -70,-180 -26,-238");
        Solid(c, body, Feather.Mix(Tone.White, .1f), Deep, () =>
        {
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 6; i++)
                {
                    // Every second row is shifted by 16, half the distance of 32, so that the
                    // marks lie like scales. Rows climb by 34, from -106 to -208.
                    var (x, y) = (-82 + i * 32 + row % 2 * 16, -106 - row * 34f);
                    c.Stroke($"{x - 15},{y - 10} {x},{y + 12} {x + 15},{y - 10}", 5, Stone.Base.Mix(Tone.White, .1f).Fade(.5f), .5f, .5f);
                }
            c.Spot(36, -140, 84, 80, Stone.Base.Fade(.7f), .1f);
        });
    }

    /// <summary>The letters stand up round its neck.</summary>
    void Ruff(SKCanvas c)
    {
        // The two minus signs make the letters at the ends lower: the first is at -201, the fourth
        // at -212, the last at -202. They turn from -52 to 53, like a fan.
        for (var i = 0; i < 6; i++) Letter(c, -26 + i * 21, -214 - MathF.Abs(i - 2.6f) * -5, -52 + i * 21, .82f);
    }

    void Letter(SKCanvas c, float x, float y, float turn, float size) => c.Move(x, y, () =>
    {
        using var sheet = Curve.Poly(-38, -26, 38, -26, 36, 26, -37, 27);
        // Move scales everything by size, so the width is divided by it: letters of .62 and of .82
        // both get a rim of .8 * Line. The fold and the seal do shrink with the letter.
        c.Rim(sheet, Outline, Line / size * .8f);
        c.Fill(sheet, Tone.White, Paper, Crease);
        c.Trace($"-38,-26! 0,6! 38,-26!", Crease.Mix(Feather, .3f), 4);
        using var seal = Curve.Oval(0, 4, 9, 9);
        c.Fill(seal, Stone.Base);
    }, size, turn);

    void Tail(SKCanvas c)
    {
        foreach (var (bend, length) in new[] { (-62f, 150f), (-26, 186), (16, 142) })
        {
            // With var this would become a string at once, in the culture of the machine, where a
            // decimal comma could not be told from the comma between x and y.
            FormattableString strip = $"-46,-112 {-90},{-96 + bend * .4f} {-50 - length * .62f},{-76 + bend} {-50 - length},{-42 + bend * 1.3f}";
            using var band = new Ribbon(Curve.Points(strip), static t => 15 + t * 5).Outline;
            Solid(c, band, Paper, Crease);
            for (var i = 1; i <= 3; i++)
            {
                // The holes sit on the middle of the strip at a quarter, a half and three quarters
                // of its way, so they follow its bend.
                var at = new Ribbon(Curve.Points(strip), static _ => 10).Point(i * .25f, 0);
                using var hole = Curve.Oval(at.X, at.Y, 5.5f, 5.5f);
                c.Fill(hole, Feather);
            }
        }
    }

    void Legs(SKCanvas c)
    {
        foreach (var x in new[] { -14f, 34 })
        {
            // The wider dark line goes first and leaves 4 on either side of the steel one.
            c.Trace($"{x},-96 {x + 5},-50", Outline, 17);
            c.Trace($"{x},-96 {x + 5},-50", Steel, 9);
            // Three claws spread from the end of the leg at x + 5,-50; each is drawn hanging
            // straight down and then turned.
            foreach (var turn in new[] { -52, -8, 34 })
                c.Move(x + 5, -50, () =>
                {
                    using var claw = Curve.Closed($"-8,0! -10,26 8,52! 10,24 8,0!");
                    c.Rim(claw, Outline, Line);
                    c.Fill(claw, Tone.White, Steel);
                }, turn: turn);
        }
    }
}
