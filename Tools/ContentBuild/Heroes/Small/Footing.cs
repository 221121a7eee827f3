using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How a figure fights; poses that end in a dot and its name take the place of the usual ones.</summary>
enum FightStyle { Swing, Thrust, Shoot, Draw, Beast }

/// <summary>What heroes and enemies share: the ground with their shadow, and the light that a weapon leaves.</summary>
static class Footing
{
    public const float Ground = 440;

    /// <summary>By how much a soft figure narrows as it becomes taller.</summary>
    const float Slimming = .7f;

    /// <summary>Ends with the node "center", on which the figure itself hangs.</summary>
    /// <param name="shadow">half its width</param>
    public static void Add(Puppet puppet, float centerY, float shadow)
    {
        foreach (var (name, range) in new[] { ("BodyX", 1200f), ("BodyY", 1200), ("Lean", 400), ("Breath", 1) }) puppet.Parameter(name, -range, range);
        AddGround(puppet, Ground, shadow, 1);
        puppet.Sway("Breath", 1, 2.4f);
        puppet.Bend("BodyX", "ground", RigChannel.X, 1);
        puppet.Node("center", "ground", 0, centerY);
        puppet.Bend("BodyY", "center", RigChannel.Y, 1);
        puppet.Bend("Lean", "center", RigChannel.Angle, 1);
        ShrinkShadow(puppet, 1);
    }

    /// <summary>Whoever leaps throws a smaller one.</summary>
    public static void ShrinkShadow(Puppet puppet, float unit)
    {
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) puppet.Bend("BodyY", "shadow", channel, (-200 * unit, -.55f), (0, 0));
    }

    /// <summary>The node "ground", with the shadow of the figure that will stand on it.</summary>
    public static void AddGround(Puppet puppet, float y, float shadow, float unit)
    {
        puppet.Parameter("Squash", -.5f, .5f);
        puppet.Parameter("Face", 0, SmallHead.Faces.Length - 1, steps: true);
        puppet.Parameter("Eyes", 0, 1, 1, blinks: true);
        puppet.Parameter("Mirror", -1, 1, 1, steps: true);
        puppet.Node("mirror", null, 0, y);
        puppet.Bend("Mirror", "mirror", RigChannel.ScaleX, (-1, -2), (1, 0));
        puppet.Node("ground", "mirror", 0, y);
        puppet.Bend("Squash", "ground", RigChannel.ScaleX, -Slimming);
        puppet.Bend("Squash", "ground", RigChannel.ScaleY, 1);
        puppet.Node("shadow", "ground", 0, y);
        puppet.Part("shadow", -6, puppet.On("shadow"), c =>
        {
            c.Spot(0, y, shadow, 21 * unit, Tone.Ink.Fade(.34f), .55f);
            // darkest where the soles keep all light away
            c.Spot(0, y - 2 * unit, shadow * .8f, 11 * unit, Tone.Ink.Fade(.42f), .5f);
        });
    }

    /// <summary>Keeps its shape, however the figure on which it sits is pressed or stretched.</summary>
    public static void Harden(Puppet puppet, string node)
    {
        puppet.Bend("Squash", node, RigChannel.ScaleX, Slimming);
        puppet.Bend("Squash", node, RigChannel.ScaleY, (-.25f, 1 / .75f - 1), (0, 0), (.25f, 1 / 1.25f - 1));
    }

    /// <summary>Flares up at a blow and widens while it fades.</summary>
    /// <param name="heat">the colour in which its white core ends</param>
    /// <param name="at">where the blow lands, before the resting figure</param>
    public static void AddTrail(Puppet puppet, FightStyle style, SKColor colour, SKColor heat, SKPoint at, float size)
    {
        const float y = 300;
        // the arc of a swing is as long as the hero is tall, and soft
        var painted = style == FightStyle.Swing ? 1.1f : 1.6f;
        puppet.Parameter("Trail", 0, 1);
        puppet.Node("trail", "ground", -120 * painted, y);
        Hold(RigChannel.X, at.X - 120 * (size - painted), 0);
        Hold(RigChannel.Y, at.Y - y, 0);
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) Hold(channel, size / painted - 1, .16f);
        puppet.Part("trail", 190, puppet.On("trail"), c => c.Move(0, y, () => Trail(c, style, colour, heat), painted), 60).FadesBy("Trail");

        void Hold(RigChannel channel, float amount, float faded) => puppet.Bend("Trail", "trail", channel, (0, amount + faded), (1, amount));
    }

    static void Trail(SKCanvas c, FightStyle style, SKColor colour, SKColor heat)
    {
        switch (style)
        {
            case FightStyle.Thrust:
                for (var i = -2; i <= 2; i++) Streak($"{-210 + Math.Abs(i) * 30},{i * 42} -90,{i * 32} {-10 - Math.Abs(i) * 14},{i * 22}", 13);
                break;
            case FightStyle.Shoot or FightStyle.Draw:
                using (var ring = Curve.Oval(-20, 0, 24, 78))
                {
                    c.Line(ring, colour, 13);
                    c.Line(ring, Tone.White, 5);
                }
                for (var i = -1; i <= 1; i++) Streak($"-30,{i * 16} 50,{i * 34} {150 - Math.Abs(i) * 40},{i * 54}", i == 0 ? 34 : 13);
                break;
            default:
                // to the tip of the blade, and below the face of who is struck
                var arc = new Ribbon(Curve.Points($"112,-214 158,-120 182,-10 178,90 150,178"), static t => 28 * MathF.Sin(MathF.Pow(t, 1.4f) * MathF.PI));
                foreach (var (from, outer, tone) in new[] { (0, -1f, colour), (.08f, -.35f, heat), (.2f, .25f, Tone.White) })
                {
                    using var layer = arc.Slice(from, 1, _ => outer, static _ => 1);
                    c.Fill(layer, tone);
                }
                break;
        }

        void Streak(FormattableString line, float width)
        {
            using var glow = Ribbon.Stroke(line, width, .6f);
            c.Fill(glow, colour);
            using var core = Ribbon.Stroke(line, width * .55f, .6f);
            c.Fill(core, Tone.White);
        }
    }
}
